import { monthNumber } from '../metadata/date-metadata/month-names.ts';
import { editDistance } from '../text/edit-distance.ts';
import { withReadDigits } from './read-digits.ts';

/** How often two texts say something else at the same place. */
export interface TextDifferences {
  readonly words: number;
  readonly figures: number;
}

const MAX_WORDS = 2500;
/** With so many the texts are two, however many more there are. */
const MOST_COUNTED = 8;
/** Shorter ones are misread too often to tell anything. */
const MIN_LENGTH = 3;
const MIN_PART_LENGTH = 4;
/** Of a word's letters, so many may be misread. */
const MISREAD_SHARE = 1 / 3;

const WRITTEN_DATE =
  /(?<![\p{L}\d])(?:(\d{1,2})(?:st|nd|rd|th)?\.?[ -])?(\p{L}{3,9})\.?,?[ -](?:(\d{1,2})(?:st|nd|rd|th)?,? )?((?:19|20)\d{2})(?!\d)/gu;

/**
 * A scan misreads words and loses lines, but it never puts another name or another sum behind the same words. Somebody
 * else's paper of the same kind does, and so does the next one about the same matter.
 */
export function findTextDifferences(leftText: string, rightText: string): TextDifferences {
  const [left, right] = [wordsOf(leftText), wordsOf(rightText)];
  const [leftKnown, rightKnown] = [new Set(left), new Set(right)];
  const differing = new Set<string>();
  for (const direction of [1, -1]) {
    const places = placesByNeighbours(right, direction);
    for (const [place, word] of left.entries()) {
      if (differing.size === MOST_COUNTED) break;
      if (differing.has(word) || rightKnown.has(word) || word.length < MIN_LENGTH) continue;
      const other = right[places.get(neighboursOf(left, place, direction)) ?? Number.NaN];
      if (!other || leftKnown.has(other) || other.length < MIN_LENGTH || isFigure(word) !== isFigure(other))
        continue;
      if (isMisreading(word, other)) continue;
      if (!hasMisreading(word, rightKnown) && !hasMisreading(other, leftKnown)) differing.add(word);
    }
  }
  const figures = [...differing].filter(isFigure).length;
  return { figures, words: differing.size - figures };
}

/** By the two words before each place, or behind it, where that is; places that are not the only one are left out. */
function placesByNeighbours(words: readonly string[], direction: number): ReadonlyMap<string, number> {
  const places = new Map<string, number>();
  const repeated = new Set<string>();
  for (const place of words.keys()) {
    const neighbours = neighboursOf(words, place, direction);
    if (places.has(neighbours)) repeated.add(neighbours);
    places.set(neighbours, place);
  }
  for (const neighbours of repeated) places.delete(neighbours);
  return places;
}

function neighboursOf(words: readonly string[], place: number, direction: number): string {
  return `${words[place - 2 * direction]} ${words[place - direction]}`;
}

function hasMisreading(word: string, others: ReadonlySet<string>): boolean {
  for (const other of others) if (isMisreading(word, other)) return true;
  return false;
}

function isMisreading(word: string, other: string): boolean {
  if (isFigure(word) !== isFigure(other)) return false;
  if (
    Math.min(word.length, other.length) >= MIN_PART_LENGTH &&
    (word.includes(other) || other.includes(word))
  )
    return true;
  if (isFigure(word)) return false;
  const allowed = Math.floor(Math.max(word.length, other.length) * MISREAD_SHARE);
  return Math.abs(word.length - other.length) <= allowed && editDistance(word, other, allowed) <= allowed;
}

/** In lower case; a number and a written date each as one. */
function wordsOf(text: string): string[] {
  const dated = withReadDigits(text).replace(WRITTEN_DATE, (written, before, name, behind, year) => {
    const month = monthNumber(name);
    return month
      ? `${year}${String(month).padStart(2, '0')}${(before ?? behind ?? '').padStart(2, '0')}`
      : written;
  });
  const words = dated.toLowerCase().match(/\d[\d.,/-]*|\p{L}+/gu) ?? [];
  return words.slice(0, MAX_WORDS).map((word) => word.replace(/[.,/-]/g, ''));
}

const isFigure = (word: string): boolean => /^\d/.test(word);
