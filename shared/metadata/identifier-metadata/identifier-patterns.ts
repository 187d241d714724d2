/*
 * Finds labelled numbers on a line: a caption, something that links it to the value, and the value
 * as the one captured group. Each expression is put together from these parts when the module
 * loads. Kinds of number with a fixed form spell it out, while the others share a general form of
 * letters, digits and a few marks. The looser the value, the more the caption or the link has to
 * say, and narrow patterns for a key stand before broad ones because the first find is kept.
 */
import { captionExpression, NUMBER_WORD } from './expression-parts.ts';
import type { IdentifierKey } from './identifier-keys.ts';

/**
 * Ties a key and its caption to an expression that captures the value, unlike a label rule, which
 * recognises the caption alone.
 */
export interface IdentifierPattern {
  /**
   * May occur in several patterns. For `receipt_number`, the `cin` pattern that wants digits
   * followed by letters stands before the one that takes any general value; swapped, the broad one
   * would claim the number first.
   */
  readonly key: IdentifierKey;
  /** The caption shown with a value that the pattern found. */
  readonly label: string;
  /** Global: search with `matchAll`. Its one group is the value. */
  readonly regex: RegExp;
}

// What stands between a caption and its value. White space is never spelled twice in a row, so that a long
// run of blanks is read once.
const WORD_OR_MARK = `(?:${NUMBER_WORD}\\s*(?:[:-]\\s*)?|[:-]\\s*)`;
/**
 * Insists on a number word or a mark, so "Policy: PC-2231-77" is read but "policy holder" is not.
 * This suits captions that are ordinary words and say little by themselves.
 */
const WORD_OR_COLON = `\\s*${WORD_OR_MARK}`;
/**
 * Lets "id" take the place of the number word, with or without a mark after it, as in "Member ID
 * M-22817".
 */
const WORD_OR_COLON_WITH_ID = `\\s*(?:id\\s*(?:[:-]\\s*)?|${WORD_OR_MARK})`;
/**
 * A blank alone is enough as well, so "UAN 12345678" is read. The pattern that uses it accepts
 * digits only, which keeps ordinary words out.
 */
const WORD_COLON_OR_BLANK = `(?:${WORD_OR_COLON}|\\s+)`;
/**
 * Nothing at all need stand between caption and value. That is bearable for a PAN, whose value
 * must be five letters, four digits and a letter.
 */
const OPTIONAL_WORD_OR_COLON = `\\s*${WORD_OR_MARK}?`;
/**
 * Has no place for a number word, so captions that may be followed by one must include it
 * themselves, as the routing and parcel captions do.
 */
const COLON_OPTIONAL = '\\s*(?:[:-]\\s*)?';
/**
 * Also allows a hash, so that "Alien number #123456789" is read.
 */
const COLON_OR_HASH_OPTIONAL = '\\s*(?:[:#-]\\s*)?';
/**
 * A blank is not enough here: "GSTIN" must be followed by a colon or a hyphen before a value is
 * looked for.
 */
const COLON_REQUIRED = '\\s*[:-]\\s*';

/** Ends a value at a word's end. */
const WORD_END = '\\b';

/**
 * The labelled numbers that the reader finds on one line. The first pattern that finds a value for a key
 * keeps it, so the order counts.
 */
export const IDENTIFIER_PATTERNS: readonly IdentifierPattern[] = [
  pattern('uan', 'UAN', 'uan|universal account number', WORD_COLON_OR_BLANK, String.raw`\d{8,16}`, WORD_END),
  pattern('policy_number', 'Policy Number', 'policy', WORD_OR_COLON, general(5, 44)),
  pattern('roll_number', 'Roll Number', 'roll|student', WORD_OR_COLON_WITH_ID, general(4, 34)),
  pattern(
    'ein',
    'Employer Identification Number',
    String.raw`(?:federal )?employer identification (?:number|no\.?)|f?ein`,
    COLON_OPTIONAL,
    String.raw`\d{2}[\s-]?\d{7}`,
    WORD_END,
  ),
  pattern(
    'alien_registration_number',
    'Alien Registration Number',
    String.raw`alien registration number|alien number|a(?:-| |)number|uscis\s*(?:number|#)`,
    COLON_OR_HASH_OPTIONAL,
    String.raw`(?:a\s?)?\d{3}[\s-]?\d{3}[\s-]?\d{3}`,
    WORD_END,
  ),
  pattern(
    'uscis_receipt_number',
    'USCIS Receipt Number',
    String.raw`uscis receipt number|receipt number|receipt\s*#`,
    COLON_OPTIONAL,
    String.raw`[a-z]{3}[\s-]?\d{10}`,
    WORD_END,
  ),
  pattern(
    'i94_number',
    'I-94 Number',
    String.raw`i[\s-]?94\s*(?:admission\s*)?${NUMBER_WORD}|admission record number`,
    COLON_OPTIONAL,
    general(10, 17, ' -'),
    WORD_END,
  ),
  pattern(
    'parcel_number',
    'Parcel Number',
    String.raw`parcel\s*(?:id|${NUMBER_WORD})|property id|tax parcel`,
    COLON_OPTIONAL,
    general(5, 44),
    WORD_END,
  ),
  pattern(
    'parcel_number',
    'Khasra / Survey Number',
    String.raw`(?:khasra|gata|survey)\s*${NUMBER_WORD}`,
    COLON_OPTIONAL,
    String.raw`\d{1,5}(?:\s*\/\s*[a-z0-9]{1,4})?`,
    '(?![a-z0-9/])',
  ),
  pattern(
    'apn',
    'Assessor Parcel Number',
    `apn|assessor'?s? parcel number`,
    COLON_OPTIONAL,
    general(5, 44),
    WORD_END,
  ),
  pattern(
    'routing_number',
    'Routing Number',
    String.raw`routing\s*${NUMBER_WORD}|aba(?:\s*${NUMBER_WORD})?`,
    COLON_OPTIONAL,
    String.raw`\d{9}`,
    WORD_END,
  ),
  pattern('group_number', 'Group Number', 'group', WORD_OR_COLON, general(4, 34)),
  pattern('case_number', 'Case Number', 'case', WORD_OR_COLON, general(5, 44)),
  pattern('patient_id', 'Patient ID', 'patient', WORD_OR_COLON_WITH_ID, general(5, 44)),
  pattern('employee_id', 'Employee Code', String.raw`emp\s*code`, COLON_OPTIONAL, '[a-z0-9]{3,16}', WORD_END),
  pattern(
    'employee_id',
    'Employee ID',
    String.raw`emp(?:loyee)?\s*(?:id|code|${NUMBER_WORD})`,
    COLON_OPTIONAL,
    general(5, 44),
  ),
  pattern('account_number', 'Account Number', ownAccount(), WORD_OR_COLON, general(6, 44, ' -')),
  pattern(
    'loan_account_number',
    'Loan Account Number',
    String.raw`loan\s*(?:(?:account|acct|a\/c)${WORD_OR_COLON}|id\s*(?:(?:#|no\.?|number)\s*)?(?:[:-]\s*)?)`,
    '',
    general(5, 44),
  ),
  pattern('member_id', 'Member ID', 'member', WORD_OR_COLON_WITH_ID, general(5, 44, ' -')),
  pattern(
    'document_id',
    'Document ID',
    '(?:unique )?document|identity',
    WORD_OR_COLON_WITH_ID,
    general(5, 44),
  ),
  // A penalty charge notice has a PCN number. A card for medicines has a PCN as well, which nobody calls a number.
  pattern(
    'document_id',
    'Notice Number',
    String.raw`notice|pcn(?=\s*${NUMBER_WORD})`,
    WORD_OR_COLON,
    general(5, 44),
  ),
  pattern(
    'registration_number',
    'Allotment Number',
    String.raw`allotment\s*(?:no\.?|number)`,
    COLON_OPTIONAL,
    general(5, 44, '/-'),
  ),
  pattern(
    'registration_number',
    'Deed Number',
    '(?:(?:sale|lease|transfer) )?deed',
    WORD_OR_COLON,
    general(5, 44),
  ),
  pattern(
    'registration_number',
    'Registered Document Number',
    'registered document',
    WORD_OR_COLON,
    general(5, 44),
  ),
  pattern('document_id', 'Acknowledgement Number', 'acknowledge?ment', WORD_OR_COLON, general(5, 44)),
  pattern('document_id', 'Residence Card Number', 'residence card', WORD_OR_COLON, general(5, 44)),
  pattern('document_id', 'Permit Number', '(?:residence )?permit', WORD_OR_COLON, general(5, 44)),
  pattern(
    'iban',
    'IBAN',
    'iban',
    COLON_OPTIONAL,
    String.raw`[a-z]{2}\d{2}(?:\s?[a-z0-9]{4}){2,8}(?:\s?[a-z0-9]{1,4})?`,
    WORD_END,
  ),
  pattern(
    'booking_reference',
    'Booking Reference',
    `booking reference|booking ref|booking id|pnr|confirmation (?:code|${NUMBER_WORD})`,
    COLON_OPTIONAL,
    general(5, 26),
  ),
  pattern(
    'identity_reference',
    'EPIC Number',
    String.raw`epic\s*${NUMBER_WORD}`,
    COLON_OPTIONAL,
    String.raw`[a-z]{3}\d{7}`,
    WORD_END,
  ),
  pattern(
    'member_id',
    'ABHA Number',
    String.raw`abha\s*${NUMBER_WORD}`,
    COLON_OPTIONAL,
    String.raw`\d{2}(?:[\s-]?\d{4}){3}`,
    WORD_END,
  ),
  pattern(
    'account_number',
    'PRAN',
    String.raw`(?:pran|permanent retirement account number)(?:\s*${NUMBER_WORD})?`,
    COLON_OPTIONAL,
    String.raw`\d{12}`,
    WORD_END,
  ),
  pattern(
    'vehicle_registration_number',
    'License Plate',
    String.raw`licen[cs]e plate|plate\s*${NUMBER_WORD}`,
    COLON_OPTIONAL,
    general(4, 12, ' -'),
    WORD_END,
  ),
  pattern(
    'reference_number',
    'Reference Number',
    'reference|ref|police intimation',
    WORD_OR_COLON,
    general(5, 44),
  ),
  pattern(
    'passport_number',
    'Passport Number',
    'passport',
    WORD_OR_COLON,
    '[a-z][a-z0-9][a-z0-9 -]{4,18}',
    WORD_END,
  ),
  {
    key: 'aadhaar_number',
    label: 'Aadhaar Number',
    regex: new RegExp(
      String.raw`(?:\b(?:aadhaar|aadhar|uidai|uid)\b|आधार)${WORD_OR_COLON}([2-9]\d{3}(?:[\s-]?\d{4}){2})\b`,
      'gi',
    ),
  },
  pattern(
    'pan_number',
    'PAN',
    String.raw`pan(?: of (?:the )?(?:employee|deductee|taxpayer|assessee))?|permanent account number(?:\s*\(pan\))?`,
    OPTIONAL_WORD_OR_COLON,
    String.raw`[a-z]{5}\d{4}[a-z]`,
    WORD_END,
  ),
  pattern(
    'gstin',
    'GSTIN',
    String.raw`gstin|gst(?:\s*${NUMBER_WORD})?`,
    COLON_REQUIRED,
    String.raw`\d{2}[a-z]{5}\d{4}[a-z][a-z0-9]z[a-z0-9]`,
    WORD_END,
  ),
  pattern('invoice_number', 'Invoice Number', 'invoice|bill', WORD_OR_COLON, general(5, 44)),
  pattern('receipt_number', 'Receipt Number', 'receipt', WORD_OR_COLON, general(5, 44)),
  pattern(
    'receipt_number',
    'Payment Transaction Number',
    String.raw`payment transaction(?:\s*${NUMBER_WORD})?`,
    COLON_OPTIONAL,
    general(5, 44, '/-'),
  ),
  pattern(
    'receipt_number',
    'Challan Identification Number',
    'cin',
    COLON_OPTIONAL,
    String.raw`\d{8,20}[a-z]{2,8}`,
    WORD_END,
  ),
  pattern(
    'receipt_number',
    'Challan Identification Number',
    String.raw`challan identification number|cin|challan (?:no\.?|number)`,
    COLON_OPTIONAL,
    general(5, 44),
  ),
  pattern('certificate_number', 'Certificate Number', 'certificate', WORD_OR_COLON, general(5, 44)),
  pattern(
    'certificate_number',
    'Beneficiary Reference ID',
    'beneficiary reference id',
    COLON_OPTIONAL,
    String.raw`\d{8,20}`,
    WORD_END,
  ),
  pattern('claim_number', 'Claim Number', 'claim', WORD_OR_COLON_WITH_ID, general(5, 44)),
  pattern('application_number', 'Application Number', 'application', WORD_OR_COLON_WITH_ID, general(5, 44)),
  pattern('license_number', 'License Number', 'licen[cs]e|dl', WORD_OR_COLON, general(5, 44)),
  pattern(
    'registration_number',
    'Registration Number',
    'registration|regn|reg',
    WORD_OR_COLON,
    general(5, 44),
  ),
  pattern(
    'vehicle_registration_number',
    'Vehicle Registration Number',
    String.raw`vehicle (?:registration|regn|reg)|registration certificate|rc\s*${NUMBER_WORD}`,
    COLON_OPTIONAL,
    general(5, 44),
  ),
  pattern('vin', 'VIN', 'vin|vehicle identification number', COLON_OPTIONAL, '[a-hj-npr-z0-9]{17}', WORD_END),
  pattern('customer_id', 'Customer ID', 'customer|client', WORD_OR_COLON_WITH_ID, general(5, 44)),
  pattern('consumer_number', 'Consumer Number', 'consumer|subscriber|service', WORD_OR_COLON, general(5, 44)),
  pattern('folio_number', 'Folio Number', 'folio', WORD_OR_COLON, general(5, 44)),
  pattern('visa_number', 'Visa Number', 'visa', WORD_OR_COLON, general(5, 44)),
  pattern(
    'tax_id',
    'Tax ID',
    String.raw`tax id|(?:tin|ein)(?![a-z])|vat\s*(?:id|number|no\.?)`,
    COLON_OPTIONAL,
    general(5, 34),
  ),
  pattern(
    'ssn',
    'Social Security Number',
    String.raw`ssn|social security(?:\s*${NUMBER_WORD})?`,
    COLON_OPTIONAL,
    String.raw`\d{3}[\s-]?\d{2}[\s-]?\d{4}`,
    WORD_END,
  ),
];

/**
 * Joins caption, link, value and end in that order. Groups inside the parts must be non-capturing,
 * or the value would no longer be the first group. Without an end condition, a general value that
 * is longer than its limit is cut at that limit; with a word's end, the match may not stop in the
 * middle of a word.
 */
function pattern(
  key: IdentifierKey,
  label: string,
  caption: string,
  between: string,
  value: string,
  end = '',
): IdentifierPattern {
  // The global flag is what `matchAll` requires, and it works on a copy of the expression, so this
  // shared one keeps its position. Calling `test` or `exec` on it instead would move `lastIndex`
  // and make the next search start late.
  return { key, label, regex: new RegExp(`${captionExpression(caption)}${between}(${value})${end}`, 'gi') };
}

/** Letters and digits, with the given marks only between them. */
function general(shortest: number, longest: number, marks = '/ -'): string {
  // The two end characters are matched apart, hence the minus two: `general(5, 44)` allows 3 to 42
  // characters between them. The shortest length must therefore be at least 2. A hyphen has to
  // stay last in `marks`, because between two others it would form a range inside the brackets.
  // The default marks include a blank, so a value can run on into the words after it: "PC-2231-77
  // Renewal" is captured whole.
  return `[a-z0-9][a-z0-9${marks}]{${shortest - 2},${longest - 2}}[a-z0-9]`;
}

/** An account that is neither a tax payer's (PAN) nor a pension saver's (PRAN). */
function ownAccount(): string {
  // The lookbehind stands after "account" and so includes that word in what it checks. "Permanent
  // account number" and "permanent retirement account number" are passed over, while "savings
  // account" still counts. The label rule for account numbers spells out the same expression, so a
  // change here belongs there too.
  return 'account(?<!permanent (?:retirement )?account)';
}
