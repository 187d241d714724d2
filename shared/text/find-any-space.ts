/** A place in a text: up to `end`, without it. */
export interface TextPlace {
  readonly start: number;
  readonly end: number;
}

/**
 * Where the text first holds what is wanted, white space of any kind and length being alike: a text that wraps over two
 * lines or stands in two columns is the same text. Null when it does not.
 */
export function findAnySpace(text: string, wanted: string): TextPlace | null {
  const start = wanted ? text.indexOf(wanted) : -1;
  if (start >= 0) return { start, end: start + wanted.length };
  const words = wanted.split(/\s+/).filter(Boolean);
  if (words.length < 2) return null;
  const found = new RegExp(words.map(escapePattern).join(String.raw`\s+`)).exec(text);
  return found && { start: found.index, end: found.index + found[0].length };
}

function escapePattern(word: string): string {
  return word.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
}
