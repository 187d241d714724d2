/*
 * Turns a list of owner candidates into one decision. It doesn't sort: the caller must put the
 * best candidate first, and the others serve only to cast doubt on it. An empty or absent list
 * gives a decision of the same shape with status 'missing'.
 */
import { comparableText } from '../../../text/text-forms.ts';
import type { OwnerCandidate } from '../../records/field-candidate.ts';
import type { OwnerDecision } from '../../records/field-decision.ts';

const LABEL = 'Owner / Subject';
/** Another person who scores no further below makes the owner doubtful. */
const CLOSE_SCORES = 2;
const CERTAIN_CONFIDENCE = 0.7;

/** The first candidate as the owner. The same person read twice is agreement, and no rival. */
export function createOwnerDecisionFromSignals(
  signals: readonly OwnerCandidate[] | null | undefined,
  { strategy }: { readonly strategy?: string } = {},
): OwnerDecision {
  const items = signals ?? [];
  const [owner, ...others] = items;
  if (!owner) return missingOwner(strategy ?? 'heuristic');
  const name = comparableText(owner.value);
  // The first with another name is the only rival compared, so the order of the rest matters too.
  const rival = others.find(({ value }) => comparableText(value) !== name);
  // Scores of 9 and 7 are ambiguous, 9 and 6 are not. A missing score counts as 0, and a rival
  // that scores higher also raises doubt.
  const ambiguous = rival !== undefined && (owner.score ?? 0) - (rival.score ?? 0) <= CLOSE_SCORES;
  const reviewRequired = ambiguous || owner.confidence < CERTAIN_CONFIDENCE;
  return {
    status: reviewRequired ? 'needs_review' : (owner.status ?? 'accepted'),
    value: owner.value,
    label: owner.label ?? LABEL,
    confidence: owner.confidence,
    reason: ambiguous ? 'ambiguous_owner_candidates' : (owner.reason ?? 'owner_detected'),
    source: owner.source || strategy || 'owner_signal',
    evidence: owner.evidence ?? null,
    evidenceRef: owner.evidenceRef ?? null,
    candidateCount: items.length,
    ambiguous,
    reviewRequired,
    items,
  };
}

function missingOwner(source: string): OwnerDecision {
  return {
    status: 'missing',
    value: null,
    label: LABEL,
    confidence: 0,
    reason: 'owner_not_detected',
    source,
    evidence: null,
    evidenceRef: null,
    candidateCount: 0,
    ambiguous: false,
    reviewRequired: false,
    items: [],
  };
}
