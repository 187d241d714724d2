import { cleanBlockText } from '../../text/block-text.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';
import { DATE_VALUES } from './date-values.ts';

const E_STAMP = /\bIN-[A-Z]{2}[A-Z0-9]{8,40}\b/gi;
const AADHAAR = /\b[2-9]\d{3}-?\d{4}-?\d{4}\b/g;
const PAN = /\b[A-Z]{5}\d{4}[A-Z]\b/g;
const PASSPORT = /\b[A-Z]\d{7}\b/g;
const DIGITS = /\b\d[\d-]{4,18}\d\b/g;
const LONG_CODE = /\b[A-Z0-9][A-Z0-9/-]{5,38}[A-Z0-9]\b/g;
const GSTIN = /\b\d{2}[A-Z]{5}\d{4}[A-Z][A-Z\d]Z[A-Z\d]\b/g;
/** Numbers the printed form, the same on everybody's. */
const FORM_APPROVAL = /\bOMB\s+No\.?\s*[\d-]+|\bForm\s+(?:W-?\d|\d{4}(?:-[A-Z]+)?)\b/gi;
const USCIS_RECEIPT = /\b[A-Z]{3}[\s-]?\d{10}\b/g;

/** The forms in which numbers of a kind are printed. */
const SHAPES_BY_KEY: Readonly<Partial<Record<IdentifierKey, readonly RegExp[]>>> = {
  aadhaar_number: [AADHAAR],
  pan_number: [PAN],
  gstin: [GSTIN],
  passport_number: [PASSPORT],
  visa_number: [/\b[A-Z0-9][A-Z0-9/-]{5,20}[A-Z0-9]\b/g],
  registration_number: [
    E_STAMP,
    /\bSUBIN-[A-Z0-9/-]{10,44}\b/gi,
    /\b(?:Property|PROP|BRS|TM|REG|DOC)[A-Z0-9/-]{3,42}\b/gi,
    /\b[A-Z0-9]{2,8}\/[A-Z0-9]{2,12}\/\d{2,4}\/\d{2,8}\b/gi,
    DIGITS,
  ],
  certificate_number: [E_STAMP, LONG_CODE],
  application_number: [LONG_CODE, DIGITS],
  receipt_number: [LONG_CODE],
  account_number: [/\b[A-Z0-9][A-Z0-9 -]{5,38}[A-Z0-9]\b/g],
  loan_account_number: [/\b[A-Z0-9][A-Z0-9/ -]{5,38}[A-Z0-9]\b/g],
  roll_number: [/\b[A-Z0-9][A-Z0-9/-]{4,24}[A-Z0-9]\b/g],
  uan: [/\b\d[\d-]{6,14}\d\b/g],
  uscis_receipt_number: [USCIS_RECEIPT],
  ssn: [/\b\d{3}-?\d{2}-?\d{4}\b/g],
  ein: [/\b\d{2}-?\d{7}\b/g],
  vin: [/\b[A-HJ-NPR-Z0-9]{17}\b/g],
};
const OTHER_SHAPES: readonly RegExp[] = [
  E_STAMP,
  PAN,
  AADHAAR,
  PASSPORT,
  USCIS_RECEIPT,
  /\b[A-Z0-9]{2}[A-Z0-9/-]{3,38}[A-Z0-9]\b/g,
];

/** The distinct numbers of a value that may be of the kind. Digits in groups are one number, but none goes on over a date or a line's end. */
export function extractCandidateTokens(value: string, key: IdentifierKey): string[] {
  const text = cleanBlockText(value)
    .replace(DATE_VALUES, '\n')
    .replace(FORM_APPROVAL, '\n')
    .replace(/(?<=\d)[^\S\n]+(?=\d)/g, '');
  const tokens = (SHAPES_BY_KEY[key] ?? OTHER_SHAPES).flatMap((shape) =>
    Array.from(text.matchAll(shape))
      .filter(({ 0: token, index }) => !isPartOfNumber(text, index, index + token.length))
      .map(([token]) => token),
  );
  return [...new Set(tokens)];
}

/** "118204" in "2023/118204", which is the number. */
function isPartOfNumber(text: string, start: number, end: number): boolean {
  return (
    /\w[/.-]$/.test(text.slice(Math.max(0, start - 2), start)) || /^[/-]\w/.test(text.slice(end, end + 2))
  );
}
