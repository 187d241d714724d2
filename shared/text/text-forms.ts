/** The text of a value that should be one: a number or a flag reads as written, anything else as nothing. */
export function textOf(value: unknown): string {
  if (typeof value === 'string') return value;
  if (typeof value === 'number' || typeof value === 'boolean' || typeof value === 'bigint')
    return String(value);
  return '';
}

/** The text with every run of white space made one space, and none around it. */
export function cleanText(value: unknown): string {
  return textOf(value).replace(/\s+/g, ' ').trim();
}

/**
 * The form in which captions, names and values are compared: lower case, with every run of characters
 * other than a to z and 0 to 9 made one space. A value written only in another script becomes empty.
 */
export function comparableText(value: unknown): string {
  return cleanText(value)
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();
}
