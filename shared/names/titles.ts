import { PROFESSIONAL_TITLES, TITLES } from './vocabulary.ts';

/** A part of an expression: what somebody is addressed by, with its full stop. */
export const TITLE = String.raw`(?:${[...TITLES, ...PROFESSIONAL_TITLES].join('|')})(?![a-zà-ɏ\d])\.?`;

const LEADING_TITLES = new RegExp(String.raw`^(?:${TITLE}\s+)+(?=\S)`, 'iu');

/** "Mrs. Anita Rao" as "Anita Rao". */
export function withoutTitle(name: string): string {
  return name.replace(LEADING_TITLES, '');
}
