import { scoreOf } from '../text/number-forms.ts';
import { comparableAnyScript } from '../text/text-forms.ts';
import { collectGroundedIsoDates, findDateTokens } from './date-metadata/date-tokens.ts';
import type { ReaderPage, ReaderSources } from './records/reader-sources.ts';
import { coerceAmount } from './value-coercion.ts';

/** One word as a text recogniser read it. */
export interface RecognizedWord {
  readonly text: string;
  /** 0 to 1. */
  readonly confidence: number;
}

/**
 * How sure a recogniser is of the characters that print a value, from 0 to 1: of the least sure word, at the place where
 * the value is read best. Null for a value that no recognised word prints. Dates come in ISO form, amounts as numbers.
 */
export type SurenessOf = (value: string | number) => number | null;

const ISO_DATE = /^\d{4}-\d{2}-\d{2}$/;
/** A shorter value stands by chance within other words. */
const SHORTEST_PART = 5;

/**
 * The words of a document that was photographed or scanned, as the platform read them, whichever reader's text is used;
 * none when its own text is.
 */
export function recognizedWordsOf(sources: ReaderSources | null | undefined): readonly RecognizedWord[] {
  if (!sources || sources.pdfjsPages.some(({ text }) => text?.trim())) return [];
  const { ocrPages, qwenPages } = sources;
  const isRead = new Set(ocrPages.map((page) => page.pageNumber));
  return [...ocrPages, ...qwenPages.filter((page) => !isRead.has(page.pageNumber))].flatMap(wordsOf);
}

export function createSurenessOf(words: readonly RecognizedWord[]): SurenessOf {
  const compact = words.map(({ text, confidence }) => ({ text: compactText(text), confidence }));
  const amounts = new Map<number, number>();
  for (const { text, confidence } of words) {
    const amount = /\d/.test(text) ? coerceAmount(text) : null;
    if (amount !== null) keepSurest(amounts, Math.abs(amount), confidence);
  }
  let dates: ReadonlyMap<string, number> | undefined;
  return (value) => {
    if (typeof value === 'number') return amounts.get(Math.abs(value)) ?? null;
    if (ISO_DATE.test(value)) return (dates ??= readDates(words)).get(value) ?? null;
    const wanted = compactText(value);
    if (wanted === '') return null;
    const found = [surenessOfRun(compact, wanted), surenessOfParts(compact, value)];
    return found.every((one) => one === null) ? null : Math.max(...found.map((one) => one ?? 0));
  };
}

/** Every day that the words may be stating. */
function readDates(words: readonly RecognizedWord[]): ReadonlyMap<string, number> {
  const dates = new Map<string, number>();
  let length = 0;
  const ends = words.map((word) => {
    length += word.text.length + 1;
    return length;
  });
  let first = 0;
  const text = words.map((word) => word.text).join(' ');
  for (const match of findDateTokens(text)) {
    while ((ends[first] ?? length) <= match.index) first++;
    let last = first;
    while ((ends[last] ?? length) < match.index + match[0].length) last++;
    const confidence = leastOf(words.slice(first, last + 1));
    for (const date of collectGroundedIsoDates(match[0])) keepSurest(dates, date, confidence);
  }
  return dates;
}

/** Of a value that stands in one word or in words that follow each other. */
function surenessOfRun(words: readonly RecognizedWord[], wanted: string): number | null {
  let best: number | null = null;
  for (const [index, { text, confidence }] of words.entries()) {
    if (text === '') continue;
    if (wanted.length >= SHORTEST_PART && text.includes(wanted)) best = Math.max(best ?? 0, confidence);
    if (!wanted.startsWith(text)) continue;
    let run = text;
    let next = index + 1;
    for (; run.length < wanted.length && next < words.length; next++) run += words[next]?.text ?? '';
    if (run === wanted) best = Math.max(best ?? 0, leastOf(words.slice(index, next)));
  }
  return best;
}

/** Of a value whose words stand apart, as surname and given names do. */
function surenessOfParts(words: readonly RecognizedWord[], value: string): number | null {
  const parts = comparableAnyScript(value).split(' ').map(compactText);
  const sureness = parts.map((part) => surenessOfRun(words, part));
  return sureness.includes(null) ? null : Math.min(...(sureness as number[]));
}

type Words = readonly Partial<RecognizedWord>[];

function wordsOf(page: ReaderPage): readonly RecognizedWord[] {
  const { fragments, platformWords = [] } = page as { fragments?: Words; platformWords?: Words };
  return (fragments ?? platformWords).map(({ text = '', confidence }) => ({
    text,
    confidence: scoreOf(confidence) ?? 1,
  }));
}

function keepSurest<Key>(known: Map<Key, number>, key: Key, confidence: number): void {
  known.set(key, Math.max(known.get(key) ?? 0, confidence));
}

function leastOf(words: readonly RecognizedWord[]): number {
  return words.reduce(
    (least, { text, confidence }) => (text === '' ? least : Math.min(least, confidence)),
    1,
  );
}

function compactText(text: string): string {
  return comparableAnyScript(text).replaceAll(' ', '');
}
