/** The text as a pattern that matches nothing but itself. */
function escapePattern(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
}

/** The pattern of a text's words, whatever white space stands between them; empty for a blank text. */
export function wordsPattern(text: string): string {
  return text.trim().split(/\s+/u).filter(Boolean).map(escapePattern).join(String.raw`\s+`);
}

/** Finds every occurrence of one of the wordings as whole words, in any case. Each call gives a fresh matcher. */
export function wholeWords(...wordings: readonly string[]): RegExp {
  return new RegExp(String.raw`\b(?:${wordings.join('|')})\b`, 'giu');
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
