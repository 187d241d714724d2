/*
 * Masks the query, collects the spans of both phrase lists and answers only when a single span is
 * left with no negation before it. Offsets found in the mask cut the source from the raw query, so
 * both must be equally long.
 */
import { literalMask } from './evidence.ts';
import { isInside, matchSpans, occurrencesOf } from './patterns.ts';
import { CONFIRMED_REVIEW_PHRASE_SOURCE, REQUIRED_REVIEW_PHRASE_SOURCE } from './review-state-patterns.ts';

const NEGATION_WINDOW = 40;
const ENDS_NEGATED = /\b(?:not|never|without)(?:\s+\S+){0,2}\s*$/iu;

export interface ReviewStateEvidence {
  readonly value: 'required' | 'confirmed';
  readonly source: string;
}

/** Whether the search asks for documents that wait for a review or had one; null unless it says so exactly once. */
export function reviewStateEvidence(query: string): ReviewStateEvidence | null {
  const text = literalMask(query);
  const required = matchSpans(text, occurrencesOf(REQUIRED_REVIEW_PHRASE_SOURCE));
  // "Not yet reviewed" also contains a confirmed "reviewed"; counted separately, the two spans
  // would give null.
  const confirmed = matchSpans(text, occurrencesOf(CONFIRMED_REVIEW_PHRASE_SOURCE)).filter(
    (span) => !required.some((outer) => isInside(span, outer)),
  );
  const [only, another] = [...required, ...confirmed];
  if (!only || another) return null;
  // "Never reviewed" matches as confirmed, so the words before it must rule it out.
  if (ENDS_NEGATED.test(text.slice(Math.max(0, only.start - NEGATION_WINDOW), only.start))) return null;
  return {
    value: required.length > 0 ? 'required' : 'confirmed',
    source: query.slice(only.start, only.end),
  };
}
