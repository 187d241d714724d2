import type { Picture } from './grey-picture.ts';
import { cutOut } from './picture.ts';
import type { Word, WordLine } from './word-lines.ts';

const DAY = /(?<!\d)(\d{1,4})[./-](\d{1,2})[./-](\d{2,4})(?!\d)/;
const SUM = /(?<![\d.,])\d{1,6}[.,]\d{2}(?!\d)/;
/** Sums that are surer than this are rarely misread. */
const SURE_SUM = 0.6;
const CONFIRMED = 0.65;
const CONTRADICTED = 0.3;
/** A photographed page has no more of them that matter. */
const MOST_WORDS = 20;

/**
 * Reads each day, and each sum that was read with doubt, once more: alone and larger. Two readings that agree make it
 * sure; a day that reads as another one becomes doubtful. Misread digits are else as sure as any.
 */
export async function lookAgain(
  lines: readonly WordLine[],
  picture: Picture,
  read: (picture: Picture) => Promise<readonly WordLine[]>,
): Promise<readonly WordLine[]> {
  const asked = lines
    .flatMap(({ words }) => words)
    .filter(({ text, confidence }) => isDay(text) || (confidence < SURE_SUM && SUM.test(text)))
    .slice(0, MOST_WORDS);
  const judged = new Map<Word, Word>();
  for (const word of asked) {
    const crop = await cutOut(picture, word.box);
    const again = crop ? (await read(crop)).flatMap(({ words }) => words.map(({ text }) => text)) : [];
    judged.set(word, { ...word, confidence: compare(word, again.join('')) });
  }
  return lines.map((line) => ({ ...line, words: line.words.map((word) => judged.get(word) ?? word) }));
}

function compare({ text, confidence }: Word, again: string): number {
  const form = isDay(text) ? DAY : SUM;
  const [first, second] = [text, again].map((one) => form.exec(one)?.[0].replace(/\D/g, ''));
  // What can't be read alone says nothing.
  if (!first || !second) return confidence;
  if (first === second) return Math.max(confidence, CONFIRMED);
  // The picture may have cut a figure off; that is no other reading.
  const isOther = !first.includes(second) && !second.includes(first);
  return form === DAY && isDay(again) && isOther ? Math.min(confidence, CONTRADICTED) : confidence;
}

function isDay(text: string): boolean {
  const [, first = 0, second = 0, third = 0] = DAY.exec(text)?.map(Number) ?? [];
  const [day, year] = first > 31 ? [third, first] : [first, third];
  const isYear = year < 100 || (year >= 1900 && year < 2100);
  return isYear && day >= 1 && day <= 31 && second >= 1 && second <= 31 && Math.min(day, second) <= 12;
}
