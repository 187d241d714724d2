import { deflateRawSync } from 'node:zlib';
import { textOf } from '@korvano/shared/text/text-forms.ts';

// A reader that got stuck repeats itself: a character, a word, a phrase. Such a text is long, says little, and shrinks
// to almost nothing when it is compressed, whatever it repeats.

/** Shorter texts, in bytes, compress poorly whatever they hold, and are not judged. */
export const MIN_COMPRESSION_SAMPLE = 300;

/** Below this ratio a text carries too little information. */
export const MIN_COMPRESSION_RATIO = 0.2;

/** With as many different words a repetitive text is a real one: a statement of a hundred equal rows. */
export const MIN_UNIQUE_TOKENS_FOR_READABLE = 12;

/** The text's compressed size by its size; nothing when it is too short to tell. */
export function compressionRatio(value: unknown, minSample = MIN_COMPRESSION_SAMPLE): number | undefined {
  const bytes = Buffer.from(textOf(value).trim());
  if (bytes.length === 0 || bytes.length < minSample) return undefined;
  try {
    return deflateRawSync(bytes, { level: 9, windowBits: 15, memLevel: 8 }).length / bytes.length;
  } catch {
    return undefined;
  }
}

export function isLowInformationText(value: unknown, minSample?: number): boolean {
  const ratio = compressionRatio(value, minSample);
  return ratio !== undefined && ratio < MIN_COMPRESSION_RATIO;
}

/** Whether the text holds so many different words and numbers, in any letter case. Most show it in their first lines. */
function hasManyTokens(text: string): boolean {
  const tokens = new Set<string>();
  for (const [token] of text.matchAll(/[\p{L}\p{N}]+/gu))
    if (tokens.add(token.toLowerCase()).size >= MIN_UNIQUE_TOKENS_FOR_READABLE) return true;
  return false;
}

/** Whether a text is nothing but a repetition, so that nothing can be read from it. */
export function isUnreadableText(value: unknown, minSample?: number): boolean {
  const text = textOf(value);
  // Blanks part columns, and repeat nothing.
  return !hasManyTokens(text) && isLowInformationText(text.replace(/\s+/g, ' '), minSample);
}
