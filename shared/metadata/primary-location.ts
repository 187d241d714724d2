import { textOf } from '../text/text-forms.ts';
import { collectLocationCandidates, type LocatedExtraction } from './primary-location/location-candidates.ts';
import { scoreLocationCandidate } from './primary-location/location-scores.ts';
import type {
  LocationCandidate,
  LocationDecision,
  ScoredLocationCandidate,
} from './records/location-decision.ts';

/** What the place that a document is about is chosen from. */
export interface LocationInput extends LocatedExtraction {
  readonly documentProfile?: { readonly id: string } | null;
  readonly docType?: string | null;
}

const MAX_LISTED = 5;
const WEAK_CONFIDENCE = 0.72;
const WEAK_SCORE = 0.8;
/** Another place that scores no further below, and is sure enough itself, makes the choice doubtful. */
const CLOSE_SCORES = 0.12;
const RIVAL_CONFIDENCE = 0.7;

/** The place that the document is about, rather than one where somebody lives or an office stands. */
export function resolvePrimaryLocation(extraction: LocationInput): LocationDecision {
  const context = {
    profileId: textOf(extraction.documentProfile?.id),
    docType: textOf(extraction.docType),
  };
  const { candidates, rejected } = collectLocationCandidates(extraction);
  // A passport is not about the town where its holder was born.
  const isAbout = ({ role }: LocationCandidate) =>
    context.profileId !== 'identity_document' || role !== 'event_place';
  const [selected, ...others] = candidates
    .filter(isAbout)
    .map((candidate) => scoreLocationCandidate(candidate, context))
    .sort((left, right) => Number(isDoubtful(left)) - Number(isDoubtful(right)) || right.score - left.score);
  if (!selected) {
    return {
      version: 'v1',
      status: 'missing',
      selected: null,
      alternates: [],
      rejected: rejected.slice(0, MAX_LISTED),
      confidence: 0,
      reviewRequired: false,
      reason: 'no_location_candidates',
    };
  }
  const doubt = findDoubt(selected, others[0], context.profileId === 'property_record');
  const isWeak = selected.confidence < WEAK_CONFIDENCE || selected.score < WEAK_SCORE;
  const status = doubt || isWeak ? 'needs_review' : 'accepted';
  return {
    version: 'v1',
    status,
    selected: { ...selected, status },
    alternates: others.slice(0, MAX_LISTED),
    rejected: rejected.slice(0, MAX_LISTED),
    confidence: selected.confidence,
    reviewRequired: status === 'needs_review',
    reason:
      doubt ??
      (selected.role === 'property_location' ? 'property_location_selected' : 'best_location_candidate'),
  };
}

/** What its reader itself would ask a person about is no rival of what it is sure of. */
function isDoubtful({ status }: LocationCandidate): boolean {
  return status === 'needs_review';
}

/** Why the best place may not be the right one. */
function findDoubt(
  selected: ScoredLocationCandidate,
  rival: ScoredLocationCandidate | undefined,
  isPropertyRecord: boolean,
): string | null {
  const isRival = rival && isDoubtful(rival) === isDoubtful(selected);
  if (isRival && selected.score - rival.score < CLOSE_SCORES && rival.confidence >= RIVAL_CONFIDENCE) {
    return 'ambiguous_location_candidates';
  }
  if (isPropertyRecord && selected.role !== 'property_location') return 'property_location_not_explicit';
  const lacksEvidence =
    selected.status === 'needs_review' || /missing_(?:text_)?evidence/i.test(selected.reason);
  return lacksEvidence ? 'location_missing_text_evidence' : null;
}
