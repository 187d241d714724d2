import { editDistance } from '../text/edit-distance.ts';
import { textOf } from '../text/text-forms.ts';

type Tokens = ReadonlySet<string> | readonly string[];

/** A near miss may differ in at most this share of the longer text, in percent. */
const NEAR_MISS_PERCENT = 15;
const SHORTEST_COMPARED_LENGTH = 6;
const LONG_CODE_LENGTH = 10;

/** Characters that scanning takes for one another. */
const CONFUSABLE = ['0oqd', '1lij7', '2z', '5s', '6gb', '8b', '9gq', 'mn', 'uv', 'ce'];

/** Shared tokens over all tokens, so that containment is no identity; null when a side has none. */
export function jaccardSimilarity(left: Tokens, right: Tokens): number | null {
  const [leftSet, rightSet] = [new Set(left), new Set(right)];
  if (leftSet.size === 0 || rightSet.size === 0) return null;
  let shared = 0;
  for (const token of leftSet) if (rightSet.has(token)) shared += 1;
  return shared / (leftSet.size + rightSet.size - shared);
}

/** The same at three decimals; null, too, when a side has fewer than `minimumTokens` tokens. */
export function tokenSimilarity(left: Tokens, right: Tokens, minimumTokens = 0): number | null {
  if (Math.min(new Set(left).size, new Set(right).size) < minimumTokens) return null;
  const similarity = jaccardSimilarity(left, right);
  return similarity === null ? null : Math.round(similarity * 1000) / 1000;
}

/**
 * Whether two texts of several words may be one that was misread. It never makes them equal: their difference
 * only stops counting as proof of two. A text with a digit is a code and gets no tolerance here.
 */
export function isNearMissValue(left: unknown, right: unknown): boolean {
  const [a, b] = [readable(left), readable(right)];
  if (a === '' || b === '') return false;
  if (a === b) return true;
  if (/[0-9]/.test(a + b) || !/\s/.test(a) || !/\s/.test(b)) return false;
  const allowed = Math.floor((Math.max(a.length, b.length) * NEAR_MISS_PERCENT) / 100);
  return allowed >= 1 && Math.abs(a.length - b.length) <= allowed && editDistance(a, b, allowed) <= allowed;
}

/** Whether two codes of one length differ only in a character or two that scanning confuses. */
export function isLikelyMisread(left: unknown, right: unknown): boolean {
  const [a, b] = [readable(left), readable(right)];
  if (a === b || a.length !== b.length || a.length < SHORTEST_COMPARED_LENGTH) return false;
  let allowed = a.length >= LONG_CODE_LENGTH ? 2 : 1;
  for (let position = 0; position < a.length; position += 1) {
    const [one, other] = [a.charAt(position), b.charAt(position)];
    if (one === other) continue;
    if (allowed === 0 || !CONFUSABLE.some((group) => group.includes(one) && group.includes(other)))
      return false;
    allowed -= 1;
  }
  return true;
}

function readable(value: unknown): string {
  return textOf(value).trim().toLowerCase();
}
