import { countMrzDates, toMrzCharacters } from '@korvano/shared/metadata/mrz-line.ts';
import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import { middleOf, placeOf, type Word, type WordLine } from './word-lines.ts';

/** Words that are less sure are often no words at all. */
export const SURE = 0.7;
const LETTERS_OR_DIGITS = /[\p{L}\p{N}]{2}/u;
/** Looking for scattered text, Tesseract takes every stain for a letter or two. */
const WORD = /[\p{L}\p{N}]{3}/u;

/** From this share of the smaller box on, two boxes are about the same place. */
const SAME_PLACE = 0.4;
/** From this share of the larger box on, they hold the same word. */
const SAME_WORD = 0.5;
/** Words of one line share so much of their height and lie no further apart than so many heights. */
const SAME_LINE = 0.6;
const WIDEST_GAP = 3;
const SCATTERED = 'scattered';
const SHORTEST_ZONE_LINE = 20;
const MARKS_AROUND = /^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu;

export function isSureWord({ text, confidence }: Word): boolean {
  return confidence >= SURE && LETTERS_OR_DIGITS.test(text);
}

export function countSureWords(lines: readonly WordLine[]): number {
  return lines.reduce((total, { words }) => total + words.filter(isSureWord).length, 0);
}

/**
 * Two readings of one picture as one. A word that both read alike is surer than either says; of two different ones the
 * surer stands, less sure than before. What only one of them surely read is added in its place. A machine-readable zone
 * is taken whole from the reading that proves more of it: its words are never sure, and parts of two make none.
 *
 * @param shape The picture's width by its height.
 */
export function joinReadings(
  one: readonly WordLine[],
  other: readonly WordLine[],
  shape: number,
): readonly WordLine[] {
  const zone = [one, other]
    .map((lines) => lines.filter(isZoneLine))
    .reduce((best, lines) => (countProofs(lines) > countProofs(best) ? lines : best));
  const [first, second] = [one, other].map((lines) => without(lines, zone)) as [WordLine[], WordLine[]];
  const [better, further] =
    countSureWords(second) > countSureWords(first) ? [second, first] : [first, second];
  const seconds = further.flatMap(({ words }) => words);
  const compared = better.map((line) => ({
    ...line,
    words: line.words.map((word) => compare(word, seconds)),
  }));
  const known = better.flatMap(({ words }) => words);
  const added = further
    .map((line, index) => ({
      paragraph: `added ${index}`,
      words: line.words.filter(
        (word) => isSureWord(word) && !known.some(({ box }) => overlap(box, word.box) > 0),
      ),
    }))
    .filter(({ words }) => words.length > 0);
  return added
    .reduce<readonly WordLine[]>((lines, line) => insert(lines, line, shape), compared)
    .concat(zone.map(asOneWord));
}

function isZoneLine(line: WordLine): boolean {
  const text = textOf(line);
  return text.length >= SHORTEST_ZONE_LINE && (/<.*<.*</.test(text) || countProofs([line]) === 2);
}

function countProofs(lines: readonly WordLine[]): number {
  return lines.reduce((total, line) => total + countMrzDates(toMrzCharacters(textOf(line))), 0);
}

/** The zone has no blanks, and a line that is one word is read as one. */
function asOneWord(line: WordLine): WordLine {
  const confidence = Math.min(...line.words.map((word) => word.confidence));
  return { ...line, words: [{ text: textOf(line), box: placeOf(line), confidence }] };
}

const textOf = ({ words }: WordLine) => words.map(({ text }) => text).join('');

/** The lines without the words at the place of others. */
function without(lines: readonly WordLine[], others: readonly WordLine[]): WordLine[] {
  const places = others.map(placeOf);
  return lines
    .map((line) => ({
      ...line,
      words: line.words.filter(({ box }) =>
        places.every((place) => overlap(place, box) < SAME_PLACE * areaOf(box)),
      ),
    }))
    .filter(({ words }) => words.length > 0);
}

function compare(word: Word, seconds: readonly Word[]): Word {
  const [second, ...others] = seconds.filter(
    ({ box }) => overlap(box, word.box) > SAME_PLACE * Math.min(areaOf(box), areaOf(word.box)),
  );
  const isRead =
    second !== undefined &&
    others.length === 0 &&
    overlap(second.box, word.box) > SAME_WORD * Math.max(areaOf(second.box), areaOf(word.box));
  if (!isRead) return word;
  const [surer, doubted] = second.confidence > word.confidence ? [second, word] : [word, second];
  const isAlike = surer.text.replace(MARKS_AROUND, '') === doubted.text.replace(MARKS_AROUND, '');
  const confidence = isAlike
    ? 1 - (1 - surer.confidence) * (1 - doubted.confidence)
    : surer.confidence * (1 - doubted.confidence / 2);
  return { ...surer, confidence };
}

/** What was read as scattered words, in rows. */
export function joinRows(lines: readonly WordLine[], shape: number): readonly WordLine[] {
  return lines
    .filter(({ words }) => words.some(isSureWord) || words.some(({ text }) => WORD.test(text)))
    .map((line) => ({ ...line, paragraph: SCATTERED }))
    .reduce<readonly WordLine[]>((rows, line) => insert(rows, line, shape), []);
}

/** The lines with one more: at an end of the one it belongs to, else behind the last one that stands before it. */
function insert(lines: readonly WordLine[], added: WordLine, shape: number): readonly WordLine[] {
  const place = placeOf(added);
  const row = lines.findIndex((line) => isOneLine(placeOf(line), place, shape));
  const joined = lines[row];
  if (joined) {
    const words = [...joined.words, ...added.words].sort((left, right) => left.box.x - right.box.x);
    return lines.with(row, { ...joined, words });
  }
  const before = lines.findLastIndex((line) => standsBefore(placeOf(line), place));
  return lines.toSpliced(before + 1, 0, added);
}

function isOneLine(line: LayoutBox, other: LayoutBox, shape: number): boolean {
  const gap = Math.max(other.x - line.x - line.width, line.x - other.x - other.width) * shape;
  return isOneRow(line, other) && gap >= 0 && gap < WIDEST_GAP * Math.min(line.height, other.height);
}

function isOneRow(line: LayoutBox, other: LayoutBox): boolean {
  const shared = Math.min(line.y + line.height, other.y + other.height) - Math.max(line.y, other.y);
  return shared > SAME_LINE * Math.min(line.height, other.height);
}

function standsBefore(line: LayoutBox, other: LayoutBox): boolean {
  return isOneRow(line, other) ? line.x < other.x : middleOf(line) < middleOf(other);
}

const areaOf = ({ width, height }: LayoutBox) => width * height;

function overlap(one: LayoutBox, other: LayoutBox): number {
  const width = Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x);
  const height = Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y);
  return width > 0 && height > 0 ? width * height : 0;
}
