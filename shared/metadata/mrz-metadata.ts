import { textOf } from '../text/text-forms.ts';
import { isoDateOf } from './date-metadata/printed-dates.ts';
import { MRZ_LINE_PATTERN, mrzCheckDigit } from './mrz-line.ts';

/** What a passport's machine-readable zone says. */
export interface MrzMetadata {
  readonly present: true;
  readonly source: 'mrz_document_structure';
  readonly name: MrzName | null;
  readonly fields: MrzFields | null;
  /** The zone does not hold it: the latest printed date before a checked expiry date. */
  readonly issueDate: MrzVisibleDate | null;
  /** Every printed day-first date, in text order. */
  readonly visibleDates: readonly MrzVisibleDate[];
  readonly confidence: number;
}

export interface MrzName {
  /** Given names, then the surname. */
  readonly value: string;
  readonly issuingCountry: string;
  readonly evidence: string;
}

/** The second line. A date is only given when its check digit holds; the number also when it does not. */
export interface MrzFields {
  readonly passportNumber: string;
  readonly passportNumberValid: boolean;
  readonly nationality: string;
  readonly dateOfBirth: string | null;
  readonly dateOfBirthValid: boolean;
  readonly sex: string;
  readonly expiryDate: string | null;
  readonly expiryDateValid: boolean;
  readonly evidence: string;
  /** How many of the three check digits hold. */
  readonly validCheckCount: number;
}

export interface MrzVisibleDate {
  readonly value: string;
  /** As printed. */
  readonly evidence: string;
  readonly index: number;
}

interface MrzDateOptions {
  /** In UTC: two-digit years are read from here. */
  readonly currentYear: number;
  /** An expiry date always lies in this century. */
  readonly future?: boolean;
}

const NAME_LINE = /^P<([A-Z]{3})([A-Z<]+)$/;
const NAME_LINE_START = /^P<[A-Z]{3}/;
const SECOND_LINE_START = /^[A-Z0-9<]{9}\d[A-Z<]{3}\d{6}/;
const VISIBLE_DATE = /\b(\d{1,2})[/-](\d{1,2})[/-](\d{2,4})\b/g;

/** A date of birth may be so many years ahead before it means the century before. */
const YEARS_AHEAD = 10;

/** Reads a passport's machine-readable zone wherever it stands in a text; null when there is none. */
export function extractMrzMetadata(
  text: unknown,
  options: Pick<MrzDateOptions, 'currentYear'>,
): MrzMetadata | null {
  const content = textOf(text);
  const lines = content.toUpperCase().match(MRZ_LINE_PATTERN) ?? [];
  const name = parseMrzName(lines.find((line) => NAME_LINE_START.test(line)));
  const fields = parseMrzSecondLine(
    lines.find((line) => SECOND_LINE_START.test(line)),
    options,
  );
  if (!name && !fields) return null;
  const visibleDates = readVisibleDates(content, options);
  return {
    present: true,
    source: 'mrz_document_structure',
    name,
    fields,
    issueDate: inferIssueDate(visibleDates, fields),
    visibleDates,
    confidence: fields && fields.validCheckCount >= 2 ? 0.97 : 0.84,
  };
}

/** The ISO date of six digits YYMMDD, or null. */
export function parseMrzDate(value: string, options: MrzDateOptions): string | null {
  const parts = /^(\d{2})(\d{2})(\d{2})$/.exec(value);
  if (!parts) return null;
  const [year, month, day] = parts.slice(1).map(Number) as [number, number, number];
  return isoDateOf(options.future ? 2000 + year : fullYear(year, options.currentYear), month, day);
}

function parseMrzName(line: string | undefined): MrzName | null {
  const parts = NAME_LINE.exec(line ?? '');
  if (!line || !parts) return null;
  const [, issuingCountry = '', names = ''] = parts;
  const [surname, givenNames] = names.split('<<').map((part) => part.replace(/<+/g, ' ').trim());
  const value = [givenNames, surname]
    .filter(Boolean)
    .join(' ')
    .toLowerCase()
    .replace(/(?<=^| )[a-z]/g, (letter) => letter.toUpperCase());
  return value ? { value, issuingCountry, evidence: line } : null;
}

function parseMrzSecondLine(
  line: string | undefined,
  options: Pick<MrzDateOptions, 'currentYear'>,
): MrzFields | null {
  if (!line) return null;
  const number = line.slice(0, 9);
  const birth = line.slice(13, 19);
  const expiry = line.slice(21, 27);
  const passportNumberValid = isChecked(number, line[9]);
  const dateOfBirthValid = isChecked(birth, line[19]);
  const expiryDateValid = isChecked(expiry, line[27]);
  return {
    passportNumber: number.replace(/<+$/, ''),
    passportNumberValid,
    nationality: line.slice(10, 13),
    dateOfBirth: dateOfBirthValid ? parseMrzDate(birth, options) : null,
    dateOfBirthValid,
    sex: line.charAt(20),
    expiryDate: expiryDateValid ? parseMrzDate(expiry, { ...options, future: true }) : null,
    expiryDateValid,
    evidence: line,
    validCheckCount: [passportNumberValid, dateOfBirthValid, expiryDateValid].filter(Boolean).length,
  };
}

function isChecked(segment: string, checkDigit: string | undefined): boolean {
  return checkDigit === String(mrzCheckDigit(segment));
}

function readVisibleDates(text: string, { currentYear }: MrzDateOptions): MrzVisibleDate[] {
  return Array.from(text.matchAll(VISIBLE_DATE), (match) => {
    const [day, month, year] = match.slice(1).map(Number) as [number, number, number];
    const value = isoDateOf(year < 100 ? fullYear(year, currentYear) : year, month, day);
    return value === null ? null : { value, evidence: match[0], index: match.index };
  }).filter((date) => date !== null);
}

/** Without a checked expiry date the latest printed date might be the expiry itself, and so none is taken. */
function inferIssueDate(
  visibleDates: readonly MrzVisibleDate[],
  fields: MrzFields | null,
): MrzVisibleDate | null {
  const { expiryDate, dateOfBirth } = fields ?? {};
  if (!expiryDate) return null;
  return visibleDates
    .filter(({ value }) => value !== dateOfBirth && value < expiryDate)
    .reduce<MrzVisibleDate | null>(
      (latest, date) => (!latest || date.value > latest.value ? date : latest),
      null,
    );
}

function fullYear(year: number, currentYear: number): number {
  const candidate = currentYear - (currentYear % 100) + year;
  return candidate > currentYear + YEARS_AHEAD ? candidate - 100 : candidate;
}
