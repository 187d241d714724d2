/*
 * Weighs how believable a value is that a labelled pattern found on a line. It starts from a fixed
 * score and adds or subtracts points for the value's digits, the words on the line, the document
 * type and any form the line names. A separate check drops two general keys on lines that belong
 * to a more specific number. The result has a floor of zero but no upper limit, so scores are for
 * comparing and are not percentages.
 */
import { wholeWords } from '../../text/word-patterns.ts';
import type { IdentifierKey } from './identifier-keys.ts';
import type { IdentifierPattern } from './identifier-patterns.ts';
import type { Surroundings } from './surroundings.ts';

/**
 * A key that is absent gets no change, so tables list only the kinds of number they speak for or
 * against.
 */
type Points = Readonly<Partial<Record<IdentifierKey, number>>>;

const BASE_SCORE = 4;

/**
 * Found anywhere on the line, so a hyphen inside the value earns the point too.
 */
const MARK = /[:-]/;
const LOAN_ACCOUNT = /\bloan\s+(?:account|acct|a\/c)\b/i;
const BOOKING = wholeWords('booking reference|booking ref|pnr');

/**
 * Worth one point in all, however many of these words the line holds.
 */
const CAPTION_WORDS = wholeWords(
  'no|number|id|ref|policy|passport|invoice|receipt|certificate|claim|application|registration|license|aadhaar',
  'pan|gstin|consumer|folio|visa|booking|pnr|loan|account|vehicle|ein|ssn|uscis|i-94|i94|parcel|apn|routing|aba',
  'group|vin',
);
/**
 * Counts only against values of up to eight digits, the most that a date such as 12/05/2024 has.
 */
const DATE_WORDS = wholeWords('date|dob|expiry|issue|valid till');
const AMOUNT_WORDS = wholeWords('amount|premium|total|invoice');
/**
 * The lookahead keeps "account no" from matching the start of "account note"; the hash needs no
 * such check.
 */
const ACCOUNT_NUMBER = /\baccount\s*(?:(?:no\.?|number)(?![a-z0-9_])|#)/i;

/** The captions of a party's tax number: only the issuer's own says something about the document. */
const PARTY_TAX_ID =
  /\b(?:recipient|payer|borrower|employer|employee|deductor|issuer|supplier|vendor|filer|student)(?:'?s)?\s+(?:tin|tax id)\b/i;
const ISSUER_TAX_ID = /\b(?:payer|employer|filer|issuer|lender)(?:'?s)?\s+(?:tin|tax id)\b/i;

/** Numbers of a form that hardly anything else has. */
const TELLING_KEYS: ReadonlySet<string> = new Set<IdentifierKey>([
  'passport_number',
  'pan_number',
  'gstin',
  'aadhaar_number',
  'visa_number',
  'vehicle_registration_number',
  'ssn',
  'ein',
  'uscis_receipt_number',
  'alien_registration_number',
  'i94_number',
  'vin',
  'booking_reference',
]);

/**
 * Applies only when the document type is exactly 'Tax'.
 */
const TAX_POINTS: Points = {
  pan_number: 3,
  gstin: 3,
  tax_id: 3,
  certificate_number: 3,
  ssn: 3,
  ein: 3,
  employee_id: -2,
  member_id: -2,
  account_number: -2,
};

/** What a form that the line names says about the kinds of number on it. */
const FORM_POINTS: readonly { readonly words: RegExp; readonly points: Points }[] = [
  { words: /\bform\s?w-?2\b|\bwage and tax statement\b/i, points: { ein: 4, ssn: -1 } },
  { words: /\bform\s?1099\b/i, points: { ein: 2, tax_id: 2, account_number: 2, ssn: -1 } },
  {
    words: wholeWords('irs|internal revenue service|notice'),
    points: { document_id: 2, reference_number: 2, ssn: -1, ein: -1, tax_id: -1 },
  },
  {
    words: wholeWords('parcel|apn|assessor|property tax|county recorder'),
    points: { parcel_number: 3, apn: 3 },
  },
  {
    words: wholeWords('uscis|i-797|i797|i-94|i94|alien registration|admission record'),
    points: { uscis_receipt_number: 4, alien_registration_number: 4, i94_number: 4, passport_number: -1 },
  },
  {
    words: wholeWords('dmv|vin|vehicle identification|vehicle registration'),
    points: { vin: 3, vehicle_registration_number: 3, license_number: -1 },
  },
];

/** Numbers that are asked for on lines which another number's pattern finds as well. */
export function shouldSkipGenericIdentifierPattern({ key }: IdentifierPattern, line: Surroundings): boolean {
  // On a line such as "Loan account no" the word "account" would also fit the plain account
  // pattern, so the number is left to the loan key.
  if (key === 'account_number') return line.holds(LOAN_ACCOUNT);
  return key === 'reference_number' && line.holds(BOOKING);
}

/** How much speaks for a value that a labelled pattern found on a line. */
export function scoreIdentifierPatternMatch(
  { key }: Pick<IdentifierPattern, 'key'>,
  rawValue: string,
  line: Surroundings,
  docType = 'Other',
): number {
  const value = rawValue.trim();
  // Only digits are counted, so separators and letters do not affect the length checks.
  const digits = value.replace(/\D/g, '').length;
  let score = BASE_SCORE;
  if (line.holds(MARK)) score += 1;
  if (line.holds(CAPTION_WORDS)) score += 1;
  // Values of 17 to 20 digits fall between the two checks and neither gain nor lose.
  if (digits >= 6 && digits <= 16) score += 1;
  if (digits > 20) score -= 1;
  if (key === 'document_id' && line.holds(AMOUNT_WORDS)) score -= 2;
  if (key === 'account_number' && line.holds(ACCOUNT_NUMBER) && /[a-z]/i.test(value)) score += 2;
  if (key === 'tax_id' && line.holds(PARTY_TAX_ID)) {
    // "Payer's TIN: 12-3456789" scores 4, plus 1 for the mark, 1 for nine digits and 2 here, which
    // is 8. The same line for a recipient loses 6 and ends at 0.
    score += line.holds(ISSUER_TAX_ID) && /^\d{2}-\d{7}$/.test(value) ? 2 : -6;
  }
  if (TELLING_KEYS.has(key)) score += 2;
  if (docType === 'Tax') score += TAX_POINTS[key] ?? 0;
  if (digits <= 8 && line.holds(DATE_WORDS)) score -= 2;
  // Matching rows add up: for `tax_id`, a line with both "Form 1099" and "IRS" gains 2 and loses
  // 1.
  for (const { words, points } of FORM_POINTS) {
    const change = points[key];
    if (change && line.holds(words)) score += change;
  }
  // Penalties can exceed the start: "Recipient TIN: 12345" comes to 4 + 1 - 6 = -1 and is returned
  // as 0.
  return Math.max(0, score);
}
