import { JUDGED } from '../field-resolution/name-resolution.ts';
import { findEvidenceRef } from '../heuristic-extraction/text/evidence-refs.ts';
import type { OwnerCandidate, ProviderCandidate } from '../records/field-candidate.ts';
import type { JudgedName } from './judge-names.ts';

const MOST_CANDIDATES = 8;

/** Who may have written the paper, the likeliest first. */
export function issuerCandidates(names: readonly JudgedName[], text: string): ProviderCandidate[] {
  return toCandidates(names, text);
}

/** Whose paper it may be, the likeliest first. */
export function ownerCandidates(names: readonly JudgedName[], text: string): OwnerCandidate[] {
  return toCandidates(names, text).map((candidate, index) => ({
    ...candidate,
    id: `owner_${index + 1}`,
    label: 'Owner / Subject',
    role: 'document_holder',
  }));
}

function toCandidates(names: readonly JudgedName[], text: string) {
  return names.slice(0, MOST_CANDIDATES).map(({ value, share, evidence }) => ({
    value,
    source: JUDGED,
    reason: 'signs_around_name',
    confidence: share,
    evidence,
    evidenceRef: findEvidenceRef(text, value) ?? findEvidenceRef(text, evidence),
    status: 'accepted' as const,
  }));
}
