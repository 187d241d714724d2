import { textOf } from '../../text/text-forms.ts';
import { addDays, type CalendarDay, isoDay } from '../../time/calendar-days.ts';
import { collectGroundedIsoDates } from '../date-metadata/date-tokens.ts';
import { isoDateOf } from '../date-metadata/printed-dates.ts';
import type { SubtypeLabel } from '../document-type/document-subtype-labels.ts';
import { isMrzChecked, readMrzDates, toMrzCharacters, toMrzDigits, toMrzLetters } from '../mrz-line.ts';
import type { IdentityPaper, IdentityPaperNumber } from './identity-paper.ts';
import { readZoneName } from './zone-name.ts';

interface MrzDateOptions {
  /** In UTC: two-digit years are read from here. */
  readonly currentYear: number;
  /** An expiry date always lies in this century. */
  readonly future?: boolean;
}

type ZoneNumbers = Pick<IdentityPaper, 'dateOfBirth' | 'expiryDate'> & {
  readonly documentNumber: string | null;
};

/** The zone's lines by what they hold; a line may hold several of these. */
interface Zone {
  readonly numbers: ZoneNumbers;
  readonly first: string;
  readonly names: string;
  readonly evidence: string;
}

const SHORTEST_LINE = 24;
const LONGEST_LINE = 60;
/** A line without a filler is one of a zone when it is written together. */
const MOST_WORDS = 3;

/** Before the dates of a line with the number: the number, its check digit and the country. */
const START_OF_DATES = 13;
/** Before a card's number: the kind of card and the country. */
const START_OF_CARD_NUMBER = 5;
/** With its check digit. */
const NUMBER_LENGTH = 10;
const FEWEST_DIGITS_OF_DATES = 5;
/** With how many letters a number may begin that goes on in digits. */
const LEADING_LETTERS = [0, 1, 2, 3];
/** Of the three check digits, so that no other row of digits is taken for a zone. */
const FEWEST_PROOFS = 2;

const PASSPORT_NAME_LINE = /^P<[A-Z]{3}[A-Z<]*<<[A-Z<]+$/;
const CARD_LINE = /^I[D<][A-Z]{3}[A-Z0-9<]{9,}<</;
const CARD_NAME_LINE = /^[A-Z]{2}[A-Z<]*<<[A-Z<]+$/;
const KINDS: readonly (readonly [start: RegExp, subtype: SubtypeLabel])[] = [
  [/^P/, 'Passport'],
  [/^V/, 'Visa'],
  [/^(?:[AIC]R|RP|C[12I])/, 'Residence Permit'],
  [/^[IL1][D<]/, 'National Identity Card'],
];

/**
 * Reads the machine-readable zone of a passport, an identity card or a visa wherever it stands in a recognised text; null
 * when there is none. Characters are read by their position, so that a letter among digits is the digit that it looks
 * like. Of numbers and dates only those are given that a check digit proves. The zone does not hold the issue date: it is
 * the printed day from which whole years, or else months, lead to the expiry date.
 */
export function readMachineZone(
  text: unknown,
  options: Pick<MrzDateOptions, 'currentYear'>,
): IdentityPaper | null {
  const lines = textOf(text).split(/\r?\n/);
  const zoneLines = lines.filter(isZoneLine).map(toMrzCharacters);
  const zone = findZone(zoneLines, options);
  if (!zone) return null;
  const page = lines.filter((line) => !isZoneLine(line)).join('\n');
  const subtype = KINDS.find(([start]) => start.test(zone.first))?.[1] ?? null;
  const { documentNumber, dateOfBirth, expiryDate } = zone.numbers;
  return {
    source: 'mrz_document_structure',
    subtype,
    holder: readZoneName(toMrzLetters(zone.names), page),
    number: documentNumber ? describeNumber(documentNumber, subtype) : null,
    dateOfBirth,
    expiryDate,
    issueDate: findIssueDate(page, zone.numbers),
    evidence: zone.evidence,
  };
}

function describeNumber(value: string, subtype: SubtypeLabel | null): IdentityPaperNumber {
  return subtype === 'Passport'
    ? { key: 'passport_number', label: 'Passport Number', value }
    : { key: 'document_id', label: 'Document Number', value };
}

/** The ISO date of six digits YYMMDD, or null. */
export function parseMrzDate(value: string, options: MrzDateOptions): string | null {
  const parts = /^(\d{2})(\d{2})(\d{2})$/.exec(value);
  if (!parts) return null;
  const [year, month, day] = parts.slice(1).map(Number) as [number, number, number];
  return isoDateOf(options.future ? 2000 + year : fullYear(year, options.currentYear), month, day);
}

function isZoneLine(line: string): boolean {
  if (line.length > 3 * LONGEST_LINE) return false;
  const { length } = toMrzCharacters(line);
  if (length < SHORTEST_LINE || length > LONGEST_LINE) return false;
  const small = /[A-Z]/.test(line) ? (line.match(/[a-z]/g)?.length ?? 0) : 0;
  if (/[<«]/.test(line)) return 2 * small < length;
  return small === 0 && /\d{5}/.test(line) && line.trim().split(/\s+/).length <= MOST_WORDS;
}

function findZone(lines: readonly string[], options: Pick<MrzDateOptions, 'currentYear'>): Zone | null {
  for (const [index, line] of lines.entries()) {
    const above = lines[index - 1]?.replace(/^<+/, '') ?? '';
    for (let at = 0; at < line.length; at++) {
      if (!readMrzDates(line, at)) continue;
      const isCard = at < START_OF_CARD_NUMBER;
      const number = isCard
        ? above.slice(START_OF_CARD_NUMBER)
        : Math.abs(at - START_OF_DATES) <= 1
          ? line
          : '';
      const numbers = readNumbers(number, line, at, options);
      if (Object.values(numbers).filter(Boolean).length < FEWEST_PROOFS) continue;
      const names = isCard ? (lines[index + 1] ?? '') : above.slice(START_OF_CARD_NUMBER);
      const evidence = (isCard ? [above, line, names] : [above, line]).filter(Boolean).join('\n');
      if (!evidence.includes('<<')) continue;
      return { numbers, first: above, names, evidence };
    }
  }
  return findZoneByForm(
    lines.map((line) => line.replace(/^<+/, '')),
    options,
  );
}

/** A zone that is known by its form alone says what the paper is, the holder's name, and what a check digit proves. */
function findZoneByForm(lines: readonly string[], options: Pick<MrzDateOptions, 'currentYear'>): Zone | null {
  const passport = lines.map(toMrzLetters).findIndex((line) => PASSPORT_NAME_LINE.test(line));
  if (passport >= 0) {
    const first = toMrzLetters(lines[passport] ?? '');
    const numbers = readNumbers('', lines[passport + 1] ?? '', START_OF_DATES, options);
    return { numbers, first, names: first.slice(START_OF_CARD_NUMBER), evidence: first };
  }
  const card = lines.findIndex((line) => CARD_LINE.test(line));
  const first = lines[card];
  const names = first && lines.slice(card + 1).find(isCardNameLine);
  if (!names) return null;
  const number = first.slice(START_OF_CARD_NUMBER);
  const numbers = readNumbers(number, lines[card + 1] ?? '', 0, options);
  // One check digit alone proves no repaired number.
  const documentNumber = number.startsWith(numbers.documentNumber ?? '') ? numbers.documentNumber : null;
  return { numbers: { ...numbers, documentNumber }, first, names, evidence: `${first}\n${names}` };
}

/** Fillers are read as digits now and then; the line of the dates has many. */
function isCardNameLine(line: string): boolean {
  return line.replace(/\D/g, '').length < FEWEST_DIGITS_OF_DATES && CARD_NAME_LINE.test(toMrzLetters(line));
}

/** What the check digits prove of the number and the dates that stand at that place of their line. */
function readNumbers(
  number: string,
  line: string,
  at: number,
  options: Pick<MrzDateOptions, 'currentYear'>,
): ZoneNumbers {
  const dates = readMrzDates(line, at);
  return {
    documentNumber: proveNumber(number.slice(0, NUMBER_LENGTH)),
    dateOfBirth: parseMrzDate(dates?.birth ?? '', options),
    expiryDate: parseMrzDate(dates?.expiry ?? '', { ...options, future: true }),
  };
}

/** The number as it is read, or else the one reading of its look-alikes that its check digit proves. */
function proveNumber(segment: string): string | null {
  if (segment.length < NUMBER_LENGTH) return null;
  const [number, checkDigit] = [segment.slice(0, -1), toMrzDigits(segment.slice(-1))];
  const isProven = (reading: string) => isMrzChecked(reading + checkDigit);
  const repaired = LEADING_LETTERS.map((count) => number.slice(0, count) + toMrzDigits(number.slice(count)));
  const proven = isProven(number) ? [number] : [...new Set(repaired)].filter(isProven);
  const value = proven.length === 1 ? proven[0]?.replace(/<[K<]*$/, '') : undefined;
  // Any check digit of zeros is right.
  return value && !/^0*$|</.test(value) ? value : null;
}

function findIssueDate(page: string, { dateOfBirth, expiryDate }: ZoneNumbers): string | null {
  if (!expiryDate) return null;
  const printed = [...collectGroundedIsoDates(page)].filter(
    (date) => date < expiryDate && date > (dateOfBirth ?? ''),
  );
  const end = dayOf(expiryDate);
  const ends = [end, addDays(end, 1)].map(isoDay);
  for (const shared of ['-MM-DD'.length, '-DD'.length]) {
    const starts = printed.filter((date) => ends.some((day) => day.endsWith(date.slice(-shared))));
    if (starts.length > 0) return starts.length === 1 ? (starts[0] ?? null) : null;
  }
  return null;
}

function dayOf(isoDate: string): CalendarDay {
  const [year = 0, month = 1, day = 1] = isoDate.split('-').map(Number);
  return { year, month, day };
}

function fullYear(year: number, currentYear: number): number {
  const candidate = currentYear - (currentYear % 100) + year;
  return candidate > currentYear ? candidate - 100 : candidate;
}
