import { textOf } from '../../text/text-forms.ts';
import type { CandidateStatus, Rejected } from '../records/field-candidate.ts';
import type { DecisionStatus } from '../records/field-decision.ts';
import type { FieldResolution } from '../records/field-resolution.ts';

/** A candidate with the score by which its resolver ranked it. */
export type Scored<Candidate> = Candidate & { readonly resolverScore: number };

/** The form in which names, titles and the like are compared: the letters and numbers of every script. */
export function comparedValue(value: unknown): string {
  return textOf(value)
    .normalize('NFC')
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ')
    .trim();
}

/** The first item of each key. An item whose key is empty is left out. */
export function uniqueBy<Item>(items: Iterable<Item>, keyOf: (item: Item) => string): Item[] {
  const kept = new Map<string, Item>();
  for (const item of items) {
    const key = keyOf(item);
    if (key && !kept.has(key)) kept.set(key, item);
  }
  return [...kept.values()];
}

/** Parts the candidates that may become the field's value from those that have a reason against them. */
export function screen<Candidate>(
  candidates: readonly Candidate[],
  rejectionReason: (candidate: Candidate) => string,
): { readonly valid: Candidate[]; readonly rejected: Rejected<Candidate>[] } {
  const valid: Candidate[] = [];
  const rejected: Rejected<Candidate>[] = [];
  for (const candidate of candidates) {
    const rejectedReason = rejectionReason(candidate);
    if (rejectedReason) rejected.push({ ...candidate, rejectedReason });
    else valid.push(candidate);
  }
  return { valid, rejected };
}

/** The candidates with their scores, best first. Equals keep their order. */
export function rank<Candidate>(
  candidates: readonly Candidate[],
  scoreOf: (candidate: Candidate) => number,
): Scored<Candidate>[] {
  return candidates
    .map((candidate) => ({ ...candidate, resolverScore: roundToFour(scoreOf(candidate)) }))
    .sort((left, right) => right.resolverScore - left.resolverScore);
}

/** A choice can stand when nothing asks for a review and its producer accepted it. */
export function settledStatus(reviewRequired: boolean, status: CandidateStatus | undefined): DecisionStatus {
  if (reviewRequired) return 'needs_review';
  return status === 'accepted' ? 'accepted' : 'estimated';
}

export function nothingSelected<Candidate>(
  reason: string,
  rejected: readonly Rejected<Candidate>[] = [],
): FieldResolution<Candidate> {
  return {
    status: 'missing',
    selected: null,
    alternates: [],
    rejected,
    reason,
    reviewRequired: false,
    confidence: 0,
  };
}

/** What a field takes that has a best candidate; a person looks at it where `reviewRequired` says so. */
export function selectedValue<Candidate extends { readonly confidence: number }>(
  selected: Scored<Candidate>,
  decision: Pick<FieldResolution<Candidate>, 'alternates' | 'rejected' | 'reason' | 'reviewRequired'>,
): FieldResolution<Candidate> {
  return {
    status: decision.reviewRequired ? 'needs_review' : 'accepted',
    selected,
    ...decision,
    confidence: selected.confidence,
  };
}

export function roundToFour(value: number): number {
  return Math.round(value * 10_000) / 10_000;
}

export function clamp(value: number, least: number, greatest: number): number {
  return Math.min(greatest, Math.max(least, value));
}
