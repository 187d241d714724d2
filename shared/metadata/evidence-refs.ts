import { findAnySpace, type TextPlace } from '../text/find-any-space.ts';
import { lowerCaseInPlace } from '../text/lower-case-in-place.ts';
import { textOf } from '../text/text-forms.ts';
import type { EvidenceRef } from './records/evidence-ref.ts';

const SHORTEST_SNIPPET = 2;
/** So much of a long snippet is searched for when the whole stands nowhere. */
const SNIPPET_START = 18;
const QUOTE_LENGTH = 220;
const LONGEST_QUOTED_LINE = 260;
const WINDOW = 90;
const SHORTEST_WINDOW_VALUE = 24;

/** Where the snippet stands in the text, in any case; null when it does not. A number must stand alone. */
export function findEvidenceRef(text: unknown, snippet: unknown): EvidenceRef | null {
  const source = textOf(text);
  const wanted = textOf(snippet).trim();
  if (!source || wanted.length < SHORTEST_SNIPPET) return null;
  const place = findSnippet(lowerCaseInPlace(source), lowerCaseInPlace(wanted));
  if (!place) return null;
  const { start, end } = place;

  const lineBreak = source.indexOf('\n', start);
  const line = source
    .slice(source.lastIndexOf('\n', start) + 1, lineBreak < 0 ? source.length : lineBreak)
    .trim();
  return {
    chunkId: `line:${lineNumberAt(source, start)}`,
    quote: (line.length > LONGEST_QUOTED_LINE ? windowAround(source, start, end - start) : line).slice(
      0,
      QUOTE_LENGTH,
    ),
    startOffset: start,
    endOffset: Math.min(source.length, end),
  };
}

/** Whether the text is a number, which a longer one must not count as evidence for. */
export function isNumericEvidenceCandidate(candidate: string): boolean {
  return /\d/.test(candidate) && !/\p{L}/u.test(candidate);
}

/**
 * The first place where the number stands alone, or -1. Both texts are in lower case. A digit beside it makes it a
 * part of a longer number, letters on both sides a part of an identifier; a letter on one side is a currency or a
 * unit.
 */
export function findNumericOffset(lowerSource: string, lowerCandidate: string): number {
  for (
    let at = lowerSource.indexOf(lowerCandidate);
    at >= 0;
    at = lowerSource.indexOf(lowerCandidate, at + 1)
  ) {
    const before = lowerSource.charAt(at - 1);
    const after = lowerSource.charAt(at + lowerCandidate.length);
    const isBuried = isLetter(before) && isLetter(after);
    if (!/\d/.test(before + after) && !isBuried) return at;
  }
  return -1;
}

function findSnippet(source: string, snippet: string): TextPlace | null {
  const placeOf = (start: number, { length }: string) => (start < 0 ? null : { start, end: start + length });
  if (isNumericEvidenceCandidate(snippet)) return placeOf(findNumericOffset(source, snippet), snippet);
  const whole = findAnySpace(source, snippet);
  if (whole || snippet.length <= SNIPPET_START) return whole;
  return placeOf(source.indexOf(snippet.slice(0, SNIPPET_START)), snippet);
}

function lineNumberAt(text: string, offset: number): number {
  let number = 1;
  for (let at = text.indexOf('\n'); at >= 0 && at < offset; at = text.indexOf('\n', at + 1)) number++;
  return number;
}

function windowAround(text: string, start: number, length: number): string {
  const end = start + Math.max(length, SHORTEST_WINDOW_VALUE) + WINDOW;
  return text
    .slice(Math.max(0, start - WINDOW), end)
    .replace(/\s+/g, ' ')
    .trim();
}

function isLetter(character: string): boolean {
  return /\p{L}/u.test(character);
}
