import { wholeWords } from '../../text/word-patterns.ts';
import type { IdentifierContextStrength } from '../records/identifier-records.ts';
import { AADHAAR_WORDS } from './expression-parts.ts';
import { addIdentifierCandidate, type IdentifierReading } from './identifier-candidates.ts';
import type { IdentifierKey } from './identifier-keys.ts';
import { isLikelyFalsePositive, isLikelyIdentifierValue } from './identifier-screening.ts';
import type { IdentifierSegment } from './identifier-segments.ts';
import { compactIdentifierValue, getContextWindow, valueLooksDateLike } from './identifier-text.ts';
import { Surroundings } from './surroundings.ts';

interface UnlabeledIdentifierRole {
  readonly key: IdentifierKey;
  readonly label: string;
  readonly score: number;
  readonly contextStrength: IdentifierContextStrength;
}

interface RoleRule {
  readonly key: IdentifierKey;
  readonly label: string;
  readonly score: number;
  readonly words: RegExp;
  /** The form that the compact value must have. */
  readonly value?: RegExp;
  /** The words may also stand in the document's opening. */
  readonly inOpening?: boolean;
}

const OPENING_LENGTH = 12_000;

const AADHAAR_DIGITS = /^[2-9]\d{11}$/;
const PAN_VALUE = /^[A-Z]{5}\d{4}[A-Z]$/;

const IDENTIFIER_WORDS = new RegExp(
  String.raw`\b(?:${[
    'no|number|id|reference|ref|account|policy|certificate|registration|application|invoice|bill|receipt|case|roll',
    'employee|member|uan|pan|aadhaar|aadhar|uidai|passport|license|licence|loan|customer|client|consumer',
  ].join('|')})\b|आधार`,
  'i',
);

/** The roles by the words around a value. The first whose words and value fit is taken. */
const ROLE_RULES: readonly RoleRule[] = [
  {
    key: 'vid_number',
    label: 'Virtual ID',
    score: 7,
    words: wholeWords('vid|virtual id'),
    value: /^\d{16}$/,
    inOpening: true,
  },
  {
    key: 'aadhaar_number',
    label: 'Aadhaar Number',
    score: 10,
    words: AADHAAR_WORDS,
    value: AADHAAR_DIGITS,
    inOpening: true,
  },
  {
    key: 'passport_number',
    label: 'Passport Number',
    score: 10,
    words: wholeWords('passport|pansport'),
    value: /^[A-Z][A-Z0-9]{6,8}$/,
    inOpening: true,
  },
  {
    key: 'visa_number',
    label: 'Visa Number',
    score: 10,
    words: wholeWords('visa'),
    value: /^[A-Z0-9]{6,12}$/,
  },
  {
    key: 'pan_number',
    label: 'PAN',
    score: 10,
    words: wholeWords('pan|permanent account'),
    value: PAN_VALUE,
    inOpening: true,
  },
  { key: 'document_id', label: 'Residence Card Number', score: 9, words: wholeWords('residence card') },
  { key: 'document_id', label: 'Permit Number', score: 9, words: /\bresidence permit|permit number\b/i },
  { key: 'iban', label: 'IBAN', score: 9, words: wholeWords('iban') },
  { key: 'policy_number', label: 'Policy Number', score: 9, words: wholeWords('policy|insurance') },
  {
    key: 'registration_number',
    label: 'Registration Number',
    score: 9,
    words: wholeWords('registration|registrar|registry|deed|property'),
  },
  { key: 'certificate_number', label: 'Certificate Number', score: 9, words: wholeWords('certificate|cert') },
  {
    key: 'application_number',
    label: 'Application Number',
    score: 8,
    words: wholeWords('application|applicant'),
  },
  {
    key: 'receipt_number',
    label: 'Challan Identification Number',
    score: 9,
    words: wholeWords('challan|cin'),
  },
  { key: 'receipt_number', label: 'Receipt Number', score: 9, words: wholeWords('receipt') },
  { key: 'document_id', label: 'Acknowledgement Number', score: 9, words: wholeWords('acknowledge?ment') },
  { key: 'invoice_number', label: 'Invoice Number', score: 8, words: wholeWords('invoice|bill') },
  { key: 'account_number', label: 'Account Number', score: 8, words: wholeWords('account|loan') },
  { key: 'case_number', label: 'Case Number', score: 8, words: wholeWords('case|court|petition|filing') },
  { key: 'employee_id', label: 'Employee ID', score: 8, words: wholeWords('emp|employee|employment|staff') },
  { key: 'uan', label: 'UAN', score: 9, words: wholeWords('uan') },
  { key: 'member_id', label: 'Member ID', score: 8, words: wholeWords('member|membership') },
  { key: 'roll_number', label: 'Roll Number', score: 8, words: wholeWords('roll|student|enroll?ment') },
  { key: 'customer_id', label: 'Customer ID', score: 7, words: wholeWords('customer|client|consumer') },
  { key: 'reference_number', label: 'Reference Number', score: 7, words: wholeWords('reference|ref') },
  { key: 'license_number', label: 'License Number', score: 8, words: wholeWords('licen[cs]e|driving|dl') },
  {
    key: 'ssn',
    label: 'Social Security Number',
    score: 10,
    words: wholeWords('ssn|social security'),
    value: /^(?!000|666|9)\d{3}(?!00)\d{2}(?!0000)\d{4}$/,
    inOpening: true,
  },
];

type DocTypeRole = Pick<UnlabeledIdentifierRole, 'key' | 'label' | 'score'>;

/** What a number on a document of the type is, when no word says so. */
const ROLE_OF_DOC_TYPE: Readonly<Record<string, DocTypeRole>> = {
  Identity: { key: 'identity_reference', label: 'Identity Reference', score: 6 },
  Property: { key: 'registration_number', label: 'Registration Number', score: 6 },
  Legal: { key: 'case_number', label: 'Case Number', score: 6 },
  Banking: { key: 'account_number', label: 'Account Number', score: 6 },
  Medical: { key: 'invoice_number', label: 'Invoice Number', score: 6 },
  Employment: { key: 'employee_id', label: 'Employee ID', score: 6 },
  Education: { key: 'roll_number', label: 'Roll Number', score: 6 },
  Insurance: { key: 'policy_number', label: 'Policy Number', score: 6 },
};
const REFERENCE: DocTypeRole = { key: 'reference_number', label: 'Reference Number', score: 5 };

const TELEPHONE_WORDS = wholeWords('phone|mobile|telephone');
const OTHER_NUMBER_WORDS = wholeWords(
  'phone|mobile|telephone|email|address|pin code|pincode|postal|zip|amount|total|balance|ifsc|micr',
);
const DATE_WORDS = wholeWords('date|dob|birth|expiry|valid|renewal|period');

/** Reads the numbers that stand without a caption on their line, and gives each a role by the words around it. */
export function addUnlabeledIdentifierCandidates(
  reading: IdentifierReading,
  segments: readonly IdentifierSegment[],
): void {
  const { docType } = reading;
  if (!IDENTIFIER_WORDS.test(reading.text) && !Object.hasOwn(ROLE_OF_DOC_TYPE, docType) && docType !== 'Tax')
    return;
  const lines = segments.map(({ text }) => text);
  const opening = new Surroundings(reading.text.slice(0, OPENING_LENGTH));
  segments.forEach((segment, index) => {
    if (segment.rule || segments[index - 1]?.isStandaloneCaption) return;
    const context = new Surroundings(getContextWindow(lines, index));
    for (const value of segment.tokens) {
      if (isUnlabeledIdentifierFalsePositive(value, context, opening)) {
        reading.rejected.push({
          key: 'unclassified',
          label: 'Identifier candidate',
          value,
          evidence: segment.text,
          source: 'unlabeled_identifier_context',
          rejectedReason: 'identifier_local_false_positive',
        });
        continue;
      }
      addIdentifierCandidate(reading, {
        ...inferUnlabeledIdentifierRole(value, context, docType, opening),
        rawValue: value,
        evidence: segment.text,
        source: 'unlabeled_identifier_context',
      });
    }
  });
}

/** Whether a bare number is a telephone number, a date, an amount or the like. */
export function isUnlabeledIdentifierFalsePositive(
  value: string,
  context: Surroundings,
  opening?: Surroundings,
): boolean {
  if (!isLikelyIdentifierValue(value) || valueLooksDateLike(value) || isLikelyFalsePositive(value, context)) {
    return true;
  }
  const compact = compactIdentifierValue(value);
  const isOnAadhaarDocument = context.holds(AADHAAR_WORDS) || opening?.holds(AADHAAR_WORDS) === true;
  if (AADHAAR_DIGITS.test(compact) && isOnAadhaarDocument && !context.holds(TELEPHONE_WORDS)) return false;
  if (context.holds(OTHER_NUMBER_WORDS)) return true;
  return /^\d{10}$/.test(compact) || (/^\d{6,12}$/.test(compact) && context.holds(DATE_WORDS));
}

export function inferUnlabeledIdentifierRole(
  value: string,
  context: Surroundings,
  docType: string,
  opening: Surroundings,
): UnlabeledIdentifierRole {
  const compact = compactIdentifierValue(value);
  for (const { key, label, score, words, value: form, inOpening } of ROLE_RULES) {
    if (form && !form.test(compact)) continue;
    if (context.holds(words)) return { key, label, score, contextStrength: 'local' };
    if (inOpening && opening.holds(words)) return { key, label, score, contextStrength: 'global' };
  }
  return { ...roleByDocType(compact, docType), contextStrength: 'doc_type' };
}

function roleByDocType(compact: string, docType: string): DocTypeRole {
  if (docType === 'Identity' && PAN_VALUE.test(compact)) return { key: 'pan_number', label: 'PAN', score: 8 };
  if (docType === 'Identity' && AADHAAR_DIGITS.test(compact)) {
    return { key: 'aadhaar_number', label: 'Aadhaar Number', score: 8 };
  }
  return (Object.hasOwn(ROLE_OF_DOC_TYPE, docType) && ROLE_OF_DOC_TYPE[docType]) || REFERENCE;
}
