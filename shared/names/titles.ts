import { PROFESSIONAL_TITLES, TITLES } from './vocabulary.ts';

/** A part of an expression: what somebody is addressed by, with its full stop. */
export const TITLE = String.raw`(?:${[...TITLES, ...PROFESSIONAL_TITLES].join('|')})(?![a-zà-ɏ\d])\.?`;

const LEADING_TITLES = new RegExp(String.raw`^(?:${TITLE}\s+)+(?=\S)`, 'iu');

const ADDRESSED = new RegExp(String.raw`^(?:${TITLES.join('|')})(?![a-zà-ɏ\d])\.?\s+(?=\S)`, 'iu');

/** Whether the text begins as an address does: "Mrs Anita Rao", but not "Dr Anita Rao", who may have signed. */
export function isAddressed(text: string): boolean {
  return ADDRESSED.test(text);
}

/** Whether the line holds nothing but a title, as above the name in German addresses. */
export function isTitle(line: string): boolean {
  return isAddressed(`${line} x`) && !isAddressed(line);
}

/** "Mrs. Anita Rao" as "Anita Rao". */
export function withoutTitle(name: string): string {
  return name.replace(LEADING_TITLES, '');
}
