import { tokenSimilarity } from './token-similarity.ts';

/** Words of nearly every document. */
const COMMON_WORDS = new Set(
  (
    'about account after also and authority been before certificate document from have identity information issued ' +
    'number other page registration shall that the this with your'
  ).split(' '),
);
const MIN_WORD_LENGTH = 4;
const MIN_DIGITS = 4;
/** The words and numbers read of each text. */
const MAX_TOKENS = 900;
/** With less on either side there is nothing to go by. */
const MIN_COMPARED_TOKENS = 6;
/** A fragment shares all of its words with whatever it was taken from. */
const MAX_SIZE_RATIO = 3;

/** A number printed in groups of four to be read more easily. */
const GROUPED_NUMBER = /(?<![\p{L}\p{N}_])\d{4}(?:[ \u00a0]\d{4}){2,3}(?![\p{L}\p{N}_])/gu;

/**
 * How much of two texts' words and numbers is shared, from 0 to 1 at three decimals. Null when there is too little
 * text on a side to tell, which says nothing about the two.
 */
export function measureTextOverlap(
  left: string | null | undefined,
  right: string | null | undefined,
): number | null {
  const [leftTokens, rightTokens] = [tokenizeForOverlap(left), tokenizeForOverlap(right)];
  const smaller = Math.min(leftTokens.size, rightTokens.size);
  const larger = Math.max(leftTokens.size, rightTokens.size);
  if (smaller < MIN_COMPARED_TOKENS || larger > smaller * MAX_SIZE_RATIO) return null;
  return tokenSimilarity(leftTokens, rightTokens);
}

/** What two texts are compared on: their telling words, and their numbers whole. */
export function tokenizeForOverlap(text: string | null | undefined): ReadonlySet<string> {
  const tokens: string[] = [];
  for (const token of tokensOf(text ?? '')) if (tokens.push(token) === MAX_TOKENS) break;
  return new Set(tokens);
}

function* tokensOf(text: string): Generator<string> {
  for (const [word] of text.toLowerCase().matchAll(/[a-z0-9]+/g))
    if (word.length >= MIN_WORD_LENGTH && !COMMON_WORDS.has(word) && /[a-z]/.test(word)) yield word;
  const ungrouped = text.replace(GROUPED_NUMBER, (digits) => digits.replace(/\D/g, ''));
  for (const [stretch] of ungrouped.matchAll(/\d[\d,./-]*\d/g)) {
    const digits = stretch.replace(/\D/g, '');
    if (digits.length >= MIN_DIGITS) yield digits;
  }
}
