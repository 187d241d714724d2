import type { Caption, PageSigns } from '../judged-values/page-signs.ts';
import type { PrintedNumber } from '../judged-values/printed-numbers.ts';

const RELATIVES = 'father|mother|parent|guardian|spouse|husband|wife|nominee|depend[ae]nt';
const OF_OTHERS = new RegExp(
  `(?<!\\p{L})(?:${[
    'co|company|irdai?|affiliation|employer|che(?:que|ck)|chq|vat|approval|sheet',
    'auth code|approval code|merchant|terminal|clia|npi|gmc',
    'pay (?:to|into|by bank transfer)',
    `(?:${RELATIVES})['’]?s (?:(?!name)[^\\s:]+ ){0,3}(?:no|number|id)`,
    `(?:no\\.?|number|id|card|aadhaar|pan) of (?:the )?(?:${RELATIVES})`,
    // "Nominee: Tom Ashby, National Insurance No."
    `(?:${RELATIVES}): [^:,]+, [^:,]+`,
  ].join('|')})(?!\\p{L})`,
  'iu',
);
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
