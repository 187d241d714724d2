/*
 * Judges whether a chosen place may become the document's primary location, and builds the
 * decision used when there is no place. Both checks read the source through `sourceOf`, so the
 * place's own source outranks that of the whole decision.
 */
import type { LocationDecision } from '@korvano/shared/metadata/records/location-decision.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { quoteOf } from '../guardrails/printed-evidence.ts';

export type LocationRejection =
  'candidate_requires_review' | 'confidence_below_canonical_threshold' | 'missing_text_evidence';

const LEAST_CONFIDENCE = 0.72;
const BY_PERSON = /trusted|manual|reviewed/i;

/** Why the chosen place may not become the document's own; null when it may, and when none was chosen. */
export function primaryLocationPromotionRejectionReason(
  decision: LocationDecision,
): LocationRejection | null {
  const { selected } = decision;
  // A person's choice skips the review, confidence and evidence checks below. Null is also
  // returned when nothing was selected, so a caller must still look at `selected`.
  if (!selected || BY_PERSON.test(sourceOf(decision))) return null;
  if (decision.reviewRequired || /^needs_review$/i.test(selected.status ?? ''))
    return 'candidate_requires_review';
  // The decision's confidence wins even when it is 0, since only null or undefined falls through.
  // A score of 0.72 passes; 0.71 or an unreadable score is refused.
  const confidence = scoreOf(decision.confidence ?? selected.confidence);
  if (confidence === null || confidence < LEAST_CONFIDENCE) return 'confidence_below_canonical_threshold';
  return quoteOf(selected) ? null : 'missing_text_evidence';
}

/** Whether a person chose the place. */
export function isLocationOfPerson(decision: LocationDecision | undefined): decision is LocationDecision {
  // A pending review overrules even a person's source here, unlike in the promotion check.
  if (!decision?.selected?.value || decision.reviewRequired) return false;
  return /trusted|manual/i.test(sourceOf(decision));
}

export function createMissingLocationDecision(reason = 'fallback_key_value_only'): LocationDecision {
  return {
    version: 'v1',
    status: 'missing',
    selected: null,
    alternates: [],
    rejected: [],
    confidence: 0,
    reviewRequired: false,
    reason,
  };
}

function sourceOf({ selected, source }: LocationDecision): string {
  return selected?.source || source || '';
}
