import { MONTH_NAME_PATTERN, monthNumber } from '../metadata/date-metadata/month-names.ts';
import { editDistance } from '../text/edit-distance.ts';
import { comparableAnyScript } from '../text/text-forms.ts';
import { withoutReadAccents } from './read-accents.ts';
import { withReadDigits } from './read-digits.ts';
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
const MIN_MISREAD_LENGTH = 5;
const MAX_MISREAD = 1;
/** The words and numbers read of each text. */
const MAX_TOKENS = 900;
/** With less on either side there is nothing to go by. */
const MIN_COMPARED_TOKENS = 6;
/** A fragment shares all of its words with whatever it was taken from. */
const MAX_SIZE_RATIO = 3;

/** With fewer numbers on either side they tell nothing. */
const MIN_COMPARED_FIGURES = 3;

/** In any case, while what may stand behind it is written in small letters. */
const MONTH_NAME = MONTH_NAME_PATTERN.replace(/[a-z]/g, (letter) => `[${letter}${letter.toUpperCase()}]`);
const WRITTEN_MONTH = new RegExp(
  `(?<!\\p{L})(${MONTH_NAME})\\.?,?\\s+(?:\\d{1,2}(?:st|nd|rd|th)?,?\\s+)?((?:19|20)\\d{2})(?!\\d)`,
  'gu',
);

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

/** How alike two texts are in their numbers and dates. */
export interface FigureOverlap {
  /** The part that is shared, from 0 to 1 at three decimals. */
  readonly similarity: number;
  /** Of the text that has fewer. */
  readonly count: number;
}

/**
 * Null with too few numbers to tell. A bad photograph garbles words and keeps most numbers; the next paper of its kind
 * keeps the words and has other numbers.
 */
export function measureFigureOverlap(
  left: string | null | undefined,
  right: string | null | undefined,
): FigureOverlap | null {
  const [leftFigures, rightFigures] = [figuresIn(left), figuresIn(right)];
  const similarity = tokenSimilarity(leftFigures, rightFigures, MIN_COMPARED_FIGURES);
  return similarity === null ? null : { similarity, count: Math.min(leftFigures.size, rightFigures.size) };
}

/** The numbers and dates of a text, each once and in one spelling. */
export function figuresIn(text: string | null | undefined): ReadonlySet<string> {
  return new Set(figuresOf(text ?? ''));
}

/**
 * Whether every word of the name stands in the text, a longer one perhaps with one character misread. A recogniser may lose
 * all accents of a word.
 */
export function isNamedIn(text: string, name: string): boolean {
  const searched = text.toLowerCase();
  const isThere = (word: string) => hasWord(searched, word) || hasMisreadWord(searched, word);
  return comparableAnyScript(name)
    .split(' ')
    .every((word) => {
      const plain = withoutReadAccents(word);
      return word !== '' && (isThere(word) || (plain !== word && isThere(plain)));
    });
}

function hasWord(text: string, word: string): boolean {
  for (const found of wordsWith(text, word)) if (found === word) return true;
  return false;
}

/** One misread character leaves one half of the word as it was: only words with either are looked at. */
function hasMisreadWord(text: string, word: string): boolean {
  if (word.length < MIN_MISREAD_LENGTH) return false;
  const letters = Array.from(word);
  const middle = letters.length >> 1;
  for (const half of [letters.slice(0, middle), letters.slice(middle)])
    for (const found of wordsWith(text, half.join('')))
      if (
        Math.abs(found.length - word.length) <= MAX_MISREAD &&
        editDistance(word, found, MAX_MISREAD) <= MAX_MISREAD
      )
        return true;
  return false;
}

/** The whole words in which the part stands. */
function* wordsWith(text: string, part: string): Generator<string> {
  for (let place = text.indexOf(part); place !== -1; ) {
    let start = place;
    while (start > 0 && isOfWord(text, start - 1)) start--;
    let end = place + part.length;
    while (end < text.length && isOfWord(text, end)) end++;
    yield text.slice(start, end);
    place = text.indexOf(part, end);
  }
}

/** Either half of a character that takes two places counts as the whole. */
function isOfWord(text: string, place: number): boolean {
  const code = text.charCodeAt(place);
  if (code < 0x80) return (code >= 0x61 && code <= 0x7a) || (code >= 0x30 && code <= 0x39);
  const start = code >= 0xdc00 && code <= 0xdfff ? place - 1 : place;
  return /[\p{L}\p{N}]/u.test(String.fromCodePoint(text.codePointAt(start) ?? 0));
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
  yield* numbersOf(text);
}

function* figuresOf(text: string): Generator<string> {
  yield* numbersOf(withReadDigits(text));
  for (const [, name = '', year] of text.matchAll(WRITTEN_MONTH)) yield `${monthNumber(name)}/${year}`;
}

function* numbersOf(text: string): Generator<string> {
  const ungrouped = text.replace(GROUPED_NUMBER, (digits) => digits.replace(/\D/g, ''));
  for (const [stretch] of ungrouped.matchAll(/\d[\d,./-]*\d/g)) {
    const digits = /\D/.test(stretch) ? stretch.replace(/\D/g, '') : stretch;
    if (digits.length >= MIN_DIGITS) yield digits;
  }
}
