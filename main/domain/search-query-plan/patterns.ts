import { withoutLatinAccents } from '@korvano/shared/text/latin-accents.ts';
import { wholeWords } from '@korvano/shared/text/word-patterns.ts';

/** The text as a pattern that matches nothing but itself. */
function escapePattern(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
}

/** Each small letter with the forms that it has with accents. */
const ACCENTED = new Map<string, string>();
for (const [first, last] of [
  [0xdf, 0x24f],
  [0x1e00, 0x1eff],
] as const)
  for (let code = first; code <= last; code += 1) {
    const letter = String.fromCharCode(code);
    const plain = withoutLatinAccents(letter);
    if (plain !== letter && letter === letter.toLowerCase())
      ACCENTED.set(plain, (ACCENTED.get(plain) ?? plain) + letter);
  }

/**
 * The pattern of a text's words for any case, with or without accents, whatever white space stands between them; empty for a
 * blank text.
 */
export function wordsPattern(text: string): string {
  const plain = withoutLatinAccents(text).toLowerCase();
  const words = plain.trim().split(/\s+/u).filter(Boolean).map(escapePattern);
  return words
    .join(String.raw`\s+`)
    .replace(/(?<!\\)[a-z]/g, (letter) => (ACCENTED.has(letter) ? `[${ACCENTED.get(letter)}]` : letter));
}

/** Finds every occurrence of one of the wordings as whole words, in any case. Each call gives a fresh matcher. */
export function occurrencesOf(...wordings: readonly string[]): RegExp {
  return new RegExp(wholeWords(...wordings).source, 'giu');
}

/** The text with a stretch of it replaced by as many spaces. */
export function blankOut(text: string, { start, end }: { start: number; end: number }): string {
  return text.slice(0, start) + ' '.repeat(end - start) + text.slice(end);
}

export function isInside(
  inner: { readonly start: number; readonly end: number },
  outer: { readonly start: number; readonly end: number },
): boolean {
  return inner.start >= outer.start && inner.end <= outer.end;
}

/** Where a pattern with the flag "g" matches, in order. */
export function matchSpans(text: string, pattern: RegExp): { start: number; end: number; text: string }[] {
  return [...text.matchAll(pattern)].map((match) => ({
    start: match.index,
    end: match.index + match[0].length,
    text: match[0],
  }));
}
