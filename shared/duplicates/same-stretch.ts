import type { Side } from './field-agreement.ts';

const WORD = /[\p{L}\p{N}]+/gu;
/** Below that one text is a bad reading of the other rather than a part of it. */
const LONGER = 1.5;
/** A bad reading has more words than were printed, and fewer. */
const MARGIN = 1.15;

/**
 * The texts as they can be compared: where one is much longer, as a whole paper is beside a photograph of one page, only
 * the stretch of it that has most words of the other. Tells which side is the shorter one then.
 */
export function cutToSameStretch(
  left: string,
  right: string,
): { readonly left: string; readonly right: string; readonly shorter: Side | null } {
  const [leftWords, rightWords] = [left, right].map((text) => [...text.matchAll(WORD)]) as [
    RegExpExecArray[],
    RegExpExecArray[],
  ];
  const [fewer, more] = [leftWords.length, rightWords.length].sort((a, b) => a - b) as [number, number];
  if (fewer === 0 || more <= fewer * LONGER) return { left, right, shorter: null };
  return leftWords.length < rightWords.length
    ? { left, right: stretchLike(right, rightWords, leftWords), shorter: 'left' }
    : { left: stretchLike(left, leftWords, rightWords), right, shorter: 'right' };
}

function stretchLike(
  text: string,
  words: readonly RegExpExecArray[],
  shorter: readonly RegExpExecArray[],
): string {
  const wanted = new Set(shorter.map(([word]) => word));
  const isWanted = (index: number) => (wanted.has(words[index]?.[0] ?? '') ? 1 : 0);
  const length = Math.min(words.length, Math.ceil(shorter.length * MARGIN));
  let found = 0;
  for (let index = 0; index < length; index++) found += isWanted(index);
  let [most, start] = [found, 0];
  for (let index = length; index < words.length; index++) {
    found += isWanted(index) - isWanted(index - length);
    if (found > most) [most, start] = [found, index - length + 1];
  }
  const last = words[start + length - 1];
  return text.slice(words[start]?.index, last && last.index + last[0].length);
}
