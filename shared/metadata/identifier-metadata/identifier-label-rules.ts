/*
 * Holds the captions that tell what kind of number stands beside them, without looking at the
 * number itself. The rules are built once, when the module loads, from short caption expressions;
 * small helpers add the words for "number" or "id" and the condition at the end. Several rules may
 * fit one text, so score, then tie weight, then position in the list decide between them. For
 * instance, "EIN" fits both the employer rule with score 10 and the tax rule with score 8, and the
 * higher score speaks for the employer rule.
 */
import { captionExpression, NUMBER_WORD } from './expression-parts.ts';
import type { IdentifierKey } from './identifier-keys.ts';

/**
 * Carries everything needed to choose between captions. Key and label together do not identify a
 * rule: the loan account number has two rules with the same pair, one with weight 54 and one with
 * weight 13.
 */
export interface IdentifierLabelRule {
  /**
   * Several captions can lead to one key: a notice number, a permit number and an acknowledgement
   * number are all filed under `document_id`, and only the label keeps them apart.
   */
  readonly key: IdentifierKey;
  /**
   * Also feeds the list of known captions, where equal labels are merged, so a changed spelling
   * here adds a new entry there.
   */
  readonly label: string;
  /** Finds the caption anywhere in a text. */
  readonly regex: RegExp;
  /** 7 to 10: how much the caption alone says about the value beside it. */
  readonly score: number;
  /** Decides between rules of equal score; after it, the earlier rule wins. */
  readonly tieWeight: number;
}

/** Ends a caption at a word's end, so that a mark counts only when a letter or digit follows it. */
const CLOSED = '\\b';
/**
 * Sets no condition on what follows. "BP No4711" is found this way, while a word's end after "No"
 * would fail there because a digit follows directly.
 */
const OPEN = '';

/** The kinds of number that a caption names by itself. */
export const IDENTIFIER_LABEL_RULES: readonly IdentifierLabelRule[] = [
  rule('uan', 'UAN', 9, 36, 'uan|universal account number'),
  rule(
    'ein',
    'Employer Identification Number',
    10,
    96,
    '(?:federal )?employer identification number|employer identification no|f?ein',
  ),
  {
    key: 'alien_registration_number',
    label: 'Alien Registration Number',
    regex:
      /\b(?:alien\s+registration\s+number|alien\s+number|a(?:-|\s+|)number|uscis\s+number)\b|\buscis\s*#/i,
    score: 10,
    tieWeight: 85,
  },
  rule('uscis_receipt_number', 'USCIS Receipt Number', 10, 41, numbered('uscis receipt', 'optional')),
  rule('i94_number', 'I-94 Number', 10, 41, String.raw`i[\s-]?94|admission record number`),
  rule('parcel_number', 'Parcel Number', 9, 67, 'parcel (?:id|no|number)|property id|tax parcel'),
  rule('parcel_number', 'Khasra / Survey Number', 9, 45, numbered('(?:khasra|gata|survey)'), OPEN),
  rule(
    'account_number',
    'BO ID',
    9,
    88,
    String.raw`bo\s*id|beneficiary owner id|demat (?:account|a\/c)(?: (?:no\.?|number|id))?`,
  ),
  rule('apn', 'Assessor Parcel Number', 9, 38, `apn|assessor(?:'?s)? parcel number`),
  rule('routing_number', 'Routing Number', 7, 40, 'routing (?:no|number)|aba'),
  rule('group_number', 'Group Number', 7, 30, numbered('group')),
  rule('policy_number', 'Policy Number', 8, 31, numbered('policy')),
  rule('certificate_number', 'Certificate Number', 8, 36, numbered('certificate')),
  rule('certificate_number', 'Beneficiary Reference ID', 9, 32, 'beneficiary reference id'),
  rule('document_id', 'Document ID', 8, 50, numberedOrId('(?:unique )?document')),
  rule('document_id', 'Notice Number', 8, 31, numbered('(?:notice|pcn)')),
  rule('registration_number', 'Allotment Number', 8, 32, String.raw`allotment\s*(?:no\.?|number)`),
  rule('document_id', 'Residence Card Number', 9, 41, numbered('residence card')),
  rule('document_id', 'Permit Number', 9, 54, numbered('(?:residence )?permit')),
  rule('iban', 'IBAN', 10, 8, 'iban'),
  rule('member_id', 'Member ID', 8, 34, numberedOrId('member')),
  rule('employee_id', 'Employee ID', 8, 49, String.raw`emp(?:loyee)?\s*(?:id|code|${NUMBER_WORD})`),
  rule('account_number', 'Account Number', 8, 67, numbered('account(?<!permanent (?:retirement )?account)')),
  rule(
    'loan_account_number',
    'Loan Account Number',
    9,
    54,
    numbered(String.raw`loan\s*(?:account|acct|a\/c)`, 'optional'),
  ),
  rule('reference_number', 'Reference Number', 7, 42, numbered('(?:reference|ref)')),
  rule('invoice_number', 'Invoice Number', 7, 41, numbered('(?:invoice|bill)')),
  rule('receipt_number', 'Receipt Number', 8, 32, numbered('receipt')),
  rule('receipt_number', 'Payment Transaction Number', 9, 47, numbered('payment transaction', 'optional')),
  rule(
    'receipt_number',
    'Challan Identification Number',
    9,
    70,
    'challan identification number|cin|challan (?:no|number)',
  ),
  rule('document_id', 'Acknowledgement Number', 9, 41, numbered('acknowledge?ment')),
  rule('customer_id', 'Customer ID', 7, 47, numberedOrId('(?:customer|client)')),
  rule('consumer_number', 'Consumer Number', 8, 56, numbered('(?:consumer|subscriber|service)')),
  rule('folio_number', 'Folio Number', 8, 30, numbered('folio')),
  rule(
    'vehicle_registration_number',
    'Vehicle Registration Number',
    8,
    94,
    `vehicle (?:registration|regn|reg)|registration certificate|${numbered('rc')}`,
  ),
  rule('vin', 'VIN', 9, 41, 'vin|vehicle identification number'),
  rule('visa_number', 'Visa Number', 9, 29, numbered('visa')),
  rule(
    'booking_reference',
    'Booking Reference',
    8,
    84,
    `booking reference|booking ref|pnr|confirmation (?:code|${NUMBER_WORD})`,
  ),
  rule('identity_reference', 'EPIC Number', 9, 27, numbered('epic'), OPEN),
  rule('member_id', 'ABHA Number', 9, 27, numbered('abha'), OPEN),
  rule('account_number', 'PRAN', 9, 48, 'pran|permanent retirement account number'),
  rule(
    'registration_number',
    'Entry Number',
    9,
    65,
    numbered('(?:mutation|register|registration) entry'),
    OPEN,
  ),
  rule('vehicle_registration_number', 'License Plate', 9, 51, `licen[cs]e plate|${numbered('plate')}`, OPEN),
  rule('certificate_number', 'Diploma Number', 9, 30, numbered('diploma'), OPEN),
  rule('loan_account_number', 'Loan Account Number', 9, 13, 'loan id'),
  rule('consumer_number', 'Consumer Number', 8, 23, String.raw`bp\s*(?:no\.?|number)`, OPEN),
  rule(
    'account_number',
    'Deposit Number',
    8,
    54,
    String.raw`(?:fd|fixed deposit|deposit)\s*(?:no\.?|number|a\/c)`,
    OPEN,
  ),
  rule('booking_reference', 'Booking Reference', 8, 33, String.raw`booking\s*(?:id|no\.?|number)`),
  rule('tax_id', 'Tax ID', 8, 50, String.raw`tax id|tin|ein|vat\s*(?:id|number|no\.?)`),
  rule(
    'registration_number',
    'Registration Number',
    7,
    53,
    numbered(String.raw`(?:registration|regn|reg)\.?`),
  ),
  rule('claim_number', 'Claim Number', 7, 33, numberedOrId('claim')),
  rule('application_number', 'Application Number', 7, 39, numberedOrId('application')),
  rule('pan_number', 'PAN', 9, 36, 'pan|permanent account number'),
  {
    key: 'aadhaar_number',
    label: 'Aadhaar Number',
    regex: /\b(?:aadhaar|aadhar|uidai|uid)\b|आधार/i,
    score: 9,
    tieWeight: 41,
  },
  rule('passport_number', 'Passport Number', 9, 33, numbered('passport')),
  rule('patient_id', 'Patient ID', 8, 35, numberedOrId('patient')),
  rule('roll_number', 'Roll Number', 8, 44, numberedOrId('roll')),
  rule('roll_number', 'Student ID', 8, 44, numberedOrId('student')),
  rule('case_number', 'Case Number', 8, 29, numbered('case')),
  rule('license_number', 'License Number', 8, 42, numbered('(?:licen[cs]e|dl)')),
  rule('vid_number', 'Virtual ID Number', 9, 12, 'vid|virtual id'),
  rule('gstin', 'GSTIN', 9, 10, String.raw`gstin|gst (?:id|reg(?:istration)?\.?|${NUMBER_WORD})`),
  rule('registration_number', 'Deed Number', 8, 20, numbered('(?:registered )?(?:deed|document)')),
  rule('ssn', 'Social Security Number', 10, 49, String.raw`ssn|social security(?:\s*(?:no\.?|number))?`),
];

/**
 * Builds a rule from the source text of an expression, not from plain words: a dot that is meant
 * literally must be escaped, which is why such captions use `String.raw`. Leaving out the last
 * argument asks for a word's end after the caption. The two rules written as literals set their
 * own borders, since they need them on some alternatives only.
 */
function rule(
  key: IdentifierKey,
  label: string,
  score: number,
  tieWeight: number,
  caption: string,
  end = CLOSED,
): IdentifierLabelRule {
  // Case is ignored, and there is no global flag, so the shared expression can be tested
  // repeatedly without remembering a position.
  return { key, label, regex: new RegExp(`${captionExpression(caption)}${end}`, 'i'), score, tieWeight };
}

/**
 * Appends the number word, which is required unless 'optional' is passed: a bare "policy" is no
 * caption, but a bare "USCIS receipt" is. A caption with alternatives must bring its own group, as
 * `(?:notice|pcn)` does; without it the number word would belong to the last alternative only.
 */
function numbered(caption: string, presence?: 'optional'): string {
  return String.raw`${caption}(?:\s*${NUMBER_WORD})${presence ? '?' : ''}`;
}

/**
 * Accepts "id" as well as the number word, and one of them must be there. The blank before it may
 * be missing, so "MemberID" fits too. The word's end that `rule` adds keeps "id" from matching the
 * start of a longer word, as in "member identity". Alternatives need a group of their own here as
 * well.
 */
function numberedOrId(caption: string): string {
  return String.raw`${caption}\s*(?:id|${NUMBER_WORD})`;
}
