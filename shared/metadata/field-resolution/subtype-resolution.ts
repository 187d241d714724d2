import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText, comparableText } from '../../text/text-forms.ts';
import type { SubtypeCandidate } from '../records/field-candidate.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { clamp, comparedValue, nothingSelected, rank, screen, selectedValue, uniqueBy } from './ranking.ts';

const LONGEST = 100;
const MAX_ALTERNATES = 4;
const DEFAULT_CONFIDENCE = 0.6;
const GENERIC = /^(?:other|unknown|document|general document|n ?a)$/;

/** The kind was guessed from words anywhere in the text, when nothing else was found. */
const GUESSED_SOURCE = 'profile_signal';

/**
 * Which kind of document it is. Competing kinds send nothing to review: the best one stands. One that the document only
 * speaks of waits for a person.
 */
export function resolveDocumentSubtype(
  candidates: readonly SubtypeCandidate[],
): FieldResolution<SubtypeCandidate> {
  const distinct = uniqueBy(candidates.map(normalizeSubtype), ({ value }) => comparedValue(value));
  const { valid, rejected } = screen(distinct, ({ value }) => {
    if (GENERIC.test(comparableText(value))) return 'generic_subtype_candidate';
    return value.length > LONGEST ? 'subtype_length_invalid' : '';
  });
  const [selected, ...others] = rank(
    valid,
    ({ confidence, score }) => confidence + clamp(score ?? 0, 0, 10) / 40,
  );
  if (!selected) return nothingSelected('no_valid_subtype_candidate', rejected);
  const reviewRequired = selected.status === 'needs_review' || selected.source === GUESSED_SOURCE;
  return selectedValue(selected, {
    alternates: others.slice(0, MAX_ALTERNATES),
    rejected,
    reason: 'schema_subtype_selected',
    reviewRequired,
  });
}

function normalizeSubtype(candidate: SubtypeCandidate): SubtypeCandidate {
  return {
    ...candidate,
    value: cleanText(candidate.value),
    originalValue: cleanText(candidate.originalValue) || null,
    confidence: confidenceOf(candidate.confidence, DEFAULT_CONFIDENCE),
    source: cleanText(candidate.source) || 'subtype_candidate',
    reason: cleanText(candidate.reason) || 'candidate',
    evidence: cleanText(candidate.evidence) || null,
  };
}
