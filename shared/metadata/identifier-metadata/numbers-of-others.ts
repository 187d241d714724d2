import { A_RELATIVE, PERSONAL_NUMBERS } from '../../names/relatives.ts';
import { withoutLatinAccents } from '../../text/latin-accents.ts';
import type { Caption, PageSigns } from '../judged-values/page-signs.ts';
import type { PrintedNumber } from '../judged-values/printed-numbers.ts';

const A_NUMBER = `no\\.?|number|id|card|${PERSONAL_NUMBERS}`;
const OF_RELATIVES = [
  `(?:${A_RELATIVE})['’]?s (?:(?!name)[^\\s:]+ ){0,3}(?:${A_NUMBER})`,
  `(?:${A_RELATIVE}) (?:${PERSONAL_NUMBERS})`,
  `(?:${A_NUMBER}) (?:of (?:the )?|\\()(?:${A_RELATIVE})`,
  // "Nominee: Tom Ashby, National Insurance No."
  `(?:${A_RELATIVE})(?: name| details)?: [^:,]+, [^:,]+`,
];
const TO_PAYEE = ['pay (?:to|into|by bank transfer)'];
/** Of an account that several hold the paper is the first one's. */
const OF_FURTHER_HOLDERS = `(?:joint|second|third|2nd|3rd) holder(?:['’]?s)? (?:${PERSONAL_NUMBERS})`;
const OF_OTHERS = apartFromLetters(
  OF_FURTHER_HOLDERS,
  'co|company|irdai?|affiliation|employer|che(?:que|ck)|chq|vat|approval|sheet',
  'auth code|approval code|merchant|terminal|clia|npi|gmc',
  ...TO_PAYEE,
  ...OF_RELATIVES,
);
const RELATIVES_NUMBER = apartFromLetters(...OF_RELATIVES);
const RELATIVE = apartFromLetters(`(?:${A_RELATIVE})s?`);
const PAYEES_ACCOUNT = apartFromLetters(...TO_PAYEE);
/** An invoice tells to which account the money goes. */
const BANK_ACCOUNT = /(?<!\p{L})(?:sort code|bank|bsb|ifsc|iban)(?!\p{L})/iu;

/** Those who write papers, those to whom money goes and relatives have numbers too, and so have single payments. */
export function isOfOthers(
  { places }: PrintedNumber,
  captions: readonly Caption[],
  page: PageSigns,
): boolean {
  if (captions.some(({ text }) => OF_OTHERS.test(text))) return true;
  return page.topic === 'invoice' && places.some(({ cell }) => BANK_ACCOUNT.test(page.lineOf(cell)));
}

/** Whether a text speaks of somebody's relative. */
export const speaksOfRelative = (text: string): boolean => RELATIVE.test(withoutLatinAccents(text));

/** Whether the words before a number say that it is a relative's. */
export const isBeforeRelativesNumber = (words: string): boolean => RELATIVES_NUMBER.test(words);

/** Whether the words before an account say that money is to be sent there. */
export const isBeforePayeesAccount = (words: string): boolean => PAYEES_ACCOUNT.test(words);

/** Finds one of them also where a figure touches it: "IBAN12". */
function apartFromLetters(...patterns: readonly string[]): RegExp {
  return new RegExp(`(?<!\\p{L})(?:${patterns.join('|')})(?!\\p{L})`, 'iu');
}
