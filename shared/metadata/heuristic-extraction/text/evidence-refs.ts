import { lowerCaseInPlace } from '../../../text/lower-case-in-place.ts';
import { textOf } from '../../../text/text-forms.ts';
import type { EvidenceRef } from '../../records/evidence-ref.ts';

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
  const start = findSnippet(lowerCaseInPlace(source), lowerCaseInPlace(wanted));
  if (start < 0) return null;

  const lineBreak = source.indexOf('\n', start);
  const line = source
    .slice(source.lastIndexOf('\n', start) + 1, lineBreak < 0 ? source.length : lineBreak)
    .trim();
  return {
    chunkId: `line:${lineNumberAt(source, start)}`,
    quote: (line.length > LONGEST_QUOTED_LINE ? windowAround(source, start, wanted.length) : line).slice(
      0,
      QUOTE_LENGTH,
    ),
    startOffset: start,
    endOffset: Math.min(source.length, start + wanted.length),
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

function findSnippet(source: string, snippet: string): number {
  if (isNumericEvidenceCandidate(snippet)) return findNumericOffset(source, snippet);
  const whole = source.indexOf(snippet);
  if (whole >= 0) return whole;
  const apart = snippet.includes(' ') ? findAcrossColumns(source, snippet) : -1;
  return apart < 0 && snippet.length > SNIPPET_START
    ? source.indexOf(snippet.slice(0, SNIPPET_START))
    : apart;
}

/** The snippet's place where the text parts its words by more than one blank. */
function findAcrossColumns(source: string, snippet: string): number {
  const words = snippet.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`).split(/\s+/);
  return source.search(new RegExp(words.join(String.raw`[^\S\n]+`)));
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
