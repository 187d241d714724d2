import { holdsWords } from '../../text/comparable-words.ts';
import { editDistance } from '../../text/edit-distance.ts';
import { singularOf } from './semantic-words.ts';

export interface MatchQuality {
  readonly kind: 'exact' | 'partial' | 'typo';
  readonly quality: number;
}

interface Word {
  readonly text: string;
  /** One bit for each letter that occurs, which tells most words apart at a glance. */
  readonly letters: number;
}

/** A field's text as it is compared, at most so many characters of it. */
export interface SearchableText {
  readonly text: string;
  readonly words: readonly Word[];
}

/** A word of a query, ready to be compared with thousands of fields. */
export interface SearchedWord extends Word {
  readonly singular: string;
}

const EXACT: MatchQuality = { kind: 'exact', quality: 1 };
const SINGULAR: MatchQuality = { kind: 'exact', quality: 0.9 };
const PARTIAL: MatchQuality = { kind: 'partial', quality: 0.72 };
const TYPO: MatchQuality = { kind: 'typo', quality: 0.58 };

const MAX_FIELD_LENGTH = 4_000;

export function searchable(normalized: string): SearchableText {
  const text = normalized.slice(0, MAX_FIELD_LENGTH);
  return { text, words: text.split(' ').filter(Boolean).map(wordOf) };
}

export const searchedWord = (text: string): SearchedWord => ({ ...wordOf(text), singular: singularOf(text) });

/**
 * How a field answers to a word. What the application writes itself is the same for every item of a kind: it is taken
 * literally, and its tags ("active", "has password") by whole words, or "act" and "pass" would find every item.
 */
export type FieldMatching = 'free' | 'literal' | 'whole-words';

/** How well a word of a query fits a field. */
export function matchQuality(
  word: SearchedWord,
  field: SearchableText,
  matching: FieldMatching,
): MatchQuality | null {
  // A name of letters would be found inside of any words.
  if (word.text.includes(' ')) return holdsWords(field.text, word.text) ? EXACT : null;
  if (matching === 'whole-words') {
    const holds = (text: string) => field.words.some((each) => each.text === text);
    return holds(word.text) ? EXACT : holds(word.singular) ? SINGULAR : null;
  }
  if (field.text.includes(word.text)) return EXACT;
  if (word.singular !== word.text && field.text.includes(word.singular)) return SINGULAR;
  const { length } = word.text;
  if (matching === 'literal' || length < 4) return null;
  for (const each of field.words) if (isBeginning(each.text, word.text)) return PARTIAL;
  if (length < 5) return null;
  for (const each of field.words) if (isSlip(each, word)) return TYPO;
  return null;
}

/** A word of one or two letters begins too many queries to mean any. */
const isBeginning = (fieldWord: string, word: string): boolean =>
  fieldWord.startsWith(word) || (fieldWord.length >= 3 && word.startsWith(fieldWord));

function isSlip(fieldWord: Word, word: Word): boolean {
  const distance = word.text.length >= 7 ? 2 : 1;
  return (
    fieldWord.text.length >= 4 &&
    Math.abs(fieldWord.text.length - word.text.length) <= distance &&
    // A replaced letter changes two bits.
    countBits(fieldWord.letters ^ word.letters) <= 2 * distance &&
    editDistance(fieldWord.text, word.text, distance) <= distance
  );
}

function wordOf(text: string): Word {
  let letters = 0;
  for (let index = 0; index < text.length; index++) letters |= 1 << (text.charCodeAt(index) & 31);
  return { text, letters };
}

function countBits(value: number): number {
  let count = 0;
  for (let bits = value; bits !== 0; bits &= bits - 1) count++;
  return count;
}
