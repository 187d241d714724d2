import type { Side } from './field-agreement.ts';

const WORD = /[\p{L}\p{N}]+/gu;
/** Below that one text is a bad reading of the other rather than a part of it. */
const LONGER = 1.5;
/** Exact ones differ by a footer or a stamp at most. */
const LONGER_EXACT = 1.1;
/** A bad reading has more words than were printed, and fewer. */
const MARGIN = 1.15;

/**
 * The texts as they can be compared: where one is much longer, as a whole paper is beside a photograph of one page, only
 * the stretch of it that has most words of the other. Tells which side is the shorter one then. Of exact texts it is as long as
 * the other: what another paper in the same file says before or behind it would speak against the two.
 */
export function cutToSameStretch(
  left: string,
  right: string,
  isExact: boolean,
): { readonly left: string; readonly right: string; readonly shorter: Side | null } {
  const [leftWords, rightWords] = [left, right].map((text) => [...text.matchAll(WORD)]) as [
    RegExpExecArray[],
    RegExpExecArray[],
  ];
  const [fewer, more] = [leftWords.length, rightWords.length].sort((a, b) => a - b) as [number, number];
  if (fewer === 0 || more <= fewer * (isExact ? LONGER_EXACT : LONGER)) return { left, right, shorter: null };
  return leftWords.length < rightWords.length
    ? { left, right: stretchLike(right, rightWords, leftWords, isExact), shorter: 'left' }
    : { left: stretchLike(left, leftWords, rightWords, isExact), right, shorter: 'right' };
}

function stretchLike(
  text: string,
  words: readonly RegExpExecArray[],
  shorter: readonly RegExpExecArray[],
  isExact: boolean,
): string {
  // What stands before it may well end with a word of the other, but hardly with two in a row.
  const inRow = isExact ? 2 : 1;
  const rowAt = (all: readonly RegExpExecArray[], index: number) =>
    isExact ? `${all[index]?.[0]} ${all[index + 1]?.[0]}` : all[index]?.[0];
  const wanted = new Set(shorter.slice(inRow - 1).map((_, index) => rowAt(shorter, index)));
  const isWanted = (index: number) => (wanted.has(rowAt(words, index)) ? 1 : 0);
  const length = Math.min(words.length, Math.ceil(shorter.length * (isExact ? 1 : MARGIN)));
  const rows = length - inRow + 1;
  let found = 0;
  for (let index = 0; index < rows; index++) found += isWanted(index);
  let [most, start] = [found, 0];
  for (let index = rows; index <= words.length - inRow; index++) {
    found += isWanted(index) - isWanted(index - rows);
    if (found > most) [most, start] = [found, index - rows + 1];
  }
  const last = words[start + length - 1];
  return text.slice(words[start]?.index, last && last.index + last[0].length);
}
