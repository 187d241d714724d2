import { TITLES } from './vocabulary.ts';

/** A part of an expression: what somebody is addressed by, with its full stop. */
export const TITLE = String.raw`(?:${TITLES.join('|')})(?![\p{L}\d])\.?`;

const LEADING_TITLES = new RegExp(String.raw`^(?:${TITLE}\s*)+(?=\S)`, 'iu');

/** Whether the text begins with a title and a name behind it. */
export function isTitled(text: string): boolean {
  return LEADING_TITLES.test(text);
}

/** "Mrs. Anita Rao" as "Anita Rao". */
export function withoutTitle(name: string): string {
  return name.replace(LEADING_TITLES, '');
}
