import { textOf } from '@korvano/shared/text/text-forms.ts';

/** The one form in which searches compare texts: composed letters, single spaces, lower case. */
export function normalize(value: unknown): string {
  const text = textOf(value);
  const composed = /[\u0080-\uffff]/.test(text) ? text.normalize('NFC') : text;
  return composed.replace(/\s+/g, ' ').trim().toLowerCase();
}

/** A number without whatever groups its digits: "AB-12 34" and "ab1234" name one document. */
export const identityOf = (text: string): string => normalize(text).replace(/[^\p{L}\p{N}]+/gu, '');
