import { rememberLongTexts } from './remember-long-texts.ts';

/** The text of a value that should be one: a number or a flag reads as written, anything else as nothing. */
export function textOf(value: unknown): string {
  if (typeof value === 'string') return value;
  if (typeof value === 'number' || typeof value === 'boolean' || typeof value === 'bigint')
    return String(value);
  return '';
}

/** White space that is not one space already: most of a text's is, and replacing that takes long. */
const UNCLEAN_SPACE = /[^\S ]\s*| \s+/g;

/** The text with every run of white space made one space, and none around it. */
export function cleanText(value: unknown): string {
  return textOf(value).replace(UNCLEAN_SPACE, ' ').trim();
}

/** `cleanText` of which only the first characters are wanted, for a text that may be very long. */
export function startOfCleanText(text: string, length: number): string {
  for (let end = 2 * length; end < text.length; end *= 2) {
    const start = cleanText(text.slice(0, end));
    if (start.length > length) return start.slice(0, length);
  }
  return cleanText(text).slice(0, length);
}

/**
 * The form in which names and values are compared: lower case, with every run of characters other than
 * a to z and 0 to 9 made one space. A value written only in another script becomes empty.
 */
export function comparableText(value: unknown): string {
  return toComparable(textOf(value));
}

/** Finding that takes a text that is comparable already a tenth of the time of changing nothing. */
const NOT_COMPARABLE = /[^a-z0-9 ]| {2}|^ | $/;
/** What stands between words, unless it is one space already: most of a text is, and replacing that takes long. */
const GAPS = /[^a-z0-9 ][^a-z0-9]*| [^a-z0-9]+/g;

const toComparable = rememberLongTexts((text) =>
  NOT_COMPARABLE.test(text) ? text.toLowerCase().replace(GAPS, ' ').trim() : text,
);

/** The form in which printed captions and document names are compared: as above, with "&" read as "and". */
export function comparableCaption(value: unknown): string {
  return comparableText(textOf(value).replaceAll('&', ' and '));
}

const GAPS_OF_ANY_SCRIPT = /[^\p{L}\p{N} ][^\p{L}\p{N}]*| [^\p{L}\p{N}]+/gu;

/** The same for every script: letters and numbers in lower case, one space where anything else stood. */
export function comparableAnyScript(value: unknown): string {
  return textOf(value).toLowerCase().replace(GAPS_OF_ANY_SCRIPT, ' ').trim();
}

/** The text without the given characters at its start and end. */
export function trimCharacters(text: string, characters: string): string {
  let start = 0;
  let end = text.length;
  while (start < end && characters.includes(text.charAt(start))) start++;
  while (end > start && characters.includes(text.charAt(end - 1))) end--;
  return text.slice(start, end);
}

/** Whether there is no value, or only blanks. */
export function isBlank(value: unknown): boolean {
  return value === undefined || value === null || (typeof value === 'string' && value.trim() === '');
}
