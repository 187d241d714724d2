import { numericTokenToIsoDate } from '../date-metadata/printed-dates.ts';
import type { IdentityPaper, IdentityPaperHolder } from './identity-paper.ts';
import { inTitleCase } from './zone-name.ts';

/** How licences of one part of the world fill the numbered fields that all of them have. */
interface LicenceForm {
  readonly heading: RegExp;
  readonly dateOrder: 'day-first' | 'month-first';
  /** Before the licence's own number. */
  readonly number: string;
  /** What only a licence prints, in capitals. */
  readonly captions: RegExp;
}

const AMERICAN: LicenceForm = {
  heading: /\bdriver'?s? ?licen[sc]e|\bidentification card\b/i,
  dateOrder: 'month-first',
  number: String.raw`(?:4 ?d\W{0,3}(?:dln?|lic|idn?|no)?|\b(?:dln?|\wdn|id no)|lic(?:ense)? ?(?:no|#|t)?)`,
  captions: /\b(?:DLN|DOB|ISS|EXP|CLASS|END|REST|SEX|HGT|WGT|EYES|HAIR|DONOR|DD)\b/g,
};
const EUROPEAN: LicenceForm = {
  heading:
    /\bdriving licen[cs]e|\bpermis de|\bf[uü]hrerschein|\brijbewijs|\bpatente di|\bpermiso de cond|\bcarta de condu|\bprawo jazdy|\bk[oö]rkort|\bk[oø]rekort|\bajokortti/i,
  dateOrder: 'day-first',
  number: String.raw`(?:^|\s)5`,
  captions: /^(?:[1-57-9]|4[ABCD])[.,)](?= ?\S)/gm,
};

/** How the recogniser reads a day in figures, with blanks and letters among them. */
const TWO_DIGITS = '[0-9OQI] ?[0-9OQI]';
const DATE = String.raw`(${TWO_DIGITS} ?[./-] ?${TWO_DIGITS} ?[./-] ?${TWO_DIGITS}(?: ?${TWO_DIGITS})?)(?![0-9])`;
/** A day that is none of the holder's: the design of the licence was revised then. */
const REVISION = /\brev\b/i;
const MARK = String.raw`(?:[.,:)]\s*|\s+)`;
const NAME = String.raw`['"“”]?([\p{Lu}][\p{L}.' -]{1,40})`;
const GIVEN_NAMES_REACH = 3;
/** British licences print it before the given names. */
const TITLE = /^(?:MR|MRS|MISS|MS|DR)\.? /;
const NUMBER_CAPTION =
  /^4 ?d\W{0,2} ?(?:customer identifier|licen[cs]e (?:number|no)|dl(?:n| number| no))\b/i;
const NUMBER_VALUE = /^(?=(?:\D*\d){5})[A-Z0-9][A-Z0-9-]{4,18}$/;
const LONGEST_HEADING = 6;
const FEWEST_CAPTIONS = 3;

const LEAST_AGE = 15;
const LONGEST_TERM = 16;

/**
 * Reads the numbered fields of a driving licence: 1 and 2 are the holder's names, 3, 4a and 4b the days of birth, issue
 * and expiry, and 5 (4d in America) the licence's number. Null for any other paper.
 */
export function readDrivingLicence(text: string): IdentityPaper | null {
  const lines = text.split(/\r?\n/).map((line) => line.trim());
  const form = [AMERICAN, EUROPEAN].find(({ heading }) => lines.some((line) => isHeading(line, heading)));
  if (!form) return null;
  const holder = readHolder(lines);
  const number = readNumber(lines, form);
  const dates = readDates(lines, form);
  const isCard = /\bidentification card\b/i.test(text);
  const isFilled = [holder, number, dates.dateOfBirth].filter(Boolean).length >= 2;
  if (!isFilled && new Set(text.toUpperCase().match(form.captions)).size < FEWEST_CAPTIONS) return null;
  return {
    source: 'licence_field_numbers',
    subtype: isCard ? 'State ID Card' : 'Driver License',
    holder,
    number: number
      ? isCard
        ? { key: 'document_id', label: 'Document Number', value: number }
        : { key: 'license_number', label: 'Driver License Number', value: number }
      : null,
    ...dates,
    evidence: [holder?.name, number].filter(Boolean).join(' '),
  };
}

/** Other papers name a licence in a sentence, or with its number. */
function isHeading(line: string, heading: RegExp): boolean {
  return heading.test(line) && !/[\d:]/.test(line) && line.split(/\s+/).length <= LONGEST_HEADING;
}

/** A surname behind a 1 and given names behind a 2 below it. */
function readHolder(lines: readonly string[]): IdentityPaperHolder | null {
  for (const [index, line] of lines.entries()) {
    const surname = readName(line, '[1Il]');
    if (!surname) continue;
    for (const below of lines.slice(index + 1, index + 1 + GIVEN_NAMES_REACH)) {
      const given = readName(below, '2')?.replace(TITLE, '');
      if (given) return { name: inTitleCase(`${given} ${surname}`), isSure: true };
    }
  }
  return null;
}

function readName(line: string, field: string): string | null {
  const name = new RegExp(String.raw`^\W{0,3}${field}${MARK}${NAME}\W*$`, 'u').exec(line)?.[1]?.trim();
  return name && name.replace(/[^\p{L}]/gu, '').length >= 2 ? name : null;
}

function readNumber(lines: readonly string[], { number }: LicenceForm): string | null {
  const field = new RegExp(
    String.raw`${number}${MARK}([A-Z]{0,12}[0-9][A-Z0-9]*(?:/[0-9]+)*(?: [0-9]{3,}| [0-9]{2}(?= ))*)`,
    'i',
  );
  // "DDN", which Canada prints before the day of birth, looks like a misread "DLN".
  const found = lines
    .map((line) => field.exec(line)?.[1])
    .find((value) => value && value.length >= 5 && !/^\d{4}\/\d\d\/\d\d$/.test(value));
  return found?.replaceAll(' ', '') ?? readNumberBelow(lines);
}

/** Some licences print a row of captions above a row of values, of which the number is the first. */
function readNumberBelow(lines: readonly string[]): string | null {
  const caption = lines.findIndex((line) => NUMBER_CAPTION.test(line));
  const [value = ''] = (caption < 0 ? '' : (lines[caption + 1] ?? '')).split(/\s+/);
  return NUMBER_VALUE.test(value) && !new RegExp(DATE).test(value) ? value : null;
}

const DATES = ['dateOfBirth', 'issueDate', 'expiryDate'] as const;
const NO_DATES: LicenceDates = { dateOfBirth: null, issueDate: null, expiryDate: null };

type LicenceDates = Pick<IdentityPaper, 'dateOfBirth' | 'issueDate' | 'expiryDate'>;

/** The days behind their numbers, or the only three that the licence prints: they follow each other. */
function readDates(lines: readonly string[], { dateOrder }: LicenceForm): LicenceDates {
  const dated = lines.filter((line) => !REVISION.test(line));
  const toIso = (printed = '') =>
    numericTokenToIsoDate(printed.replaceAll(' ', '').replace(/[OQ]/g, '0').replace(/I/g, '1'), dateOrder);
  const behind = (field: string) => {
    const pattern = new RegExp(String.raw`(?:^|[^0-9./-])${field}\W{0,3}${DATE}`, 'i');
    const days = new Set(dated.map((line) => toIso(pattern.exec(line)?.[1])).filter((day) => day !== null));
    return days.size === 1 ? ([...days][0] ?? null) : null;
  };
  const numbered = {
    dateOfBirth: behind(String.raw`(?:3\W{0,3}(?:dob)?|dob)`),
    issueDate: behind(String.raw`(?:4 ?a\W{0,3}(?:iss)?|iss)`),
    expiryDate: behind(String.raw`(?:4 ?b\W{0,3}(?:exp)?|exp)`),
  };
  const printed = dated.flatMap((line) =>
    Array.from(line.matchAll(new RegExp(DATE, 'g')), ([, day]) => toIso(day)),
  );
  const days = [...new Set(printed.filter((day) => day !== null))].sort();
  const [first = null, second = null, third = null] = days;
  const ordered = { dateOfBirth: first, issueDate: second, expiryDate: third };
  const isAgreed = DATES.every((date) => numbered[date] === null || numbered[date] === ordered[date]);
  if (days.length === DATES.length && isAgreed && isInOrder(ordered)) return ordered;
  // No licence is valid for so long that its first day could be another one than that of the birth.
  const born = first && second && yearsBetween(first, second) > LONGEST_TERM ? first : null;
  const completed = { ...numbered, dateOfBirth: numbered.dateOfBirth ?? born };
  return isInOrder(completed) ? completed : NO_DATES;
}

/** One day alone may be misread; several prove each other by their order. */
function isInOrder({ dateOfBirth, issueDate, expiryDate }: LicenceDates): boolean {
  if ([dateOfBirth, issueDate, expiryDate].filter(Boolean).length < 2) return false;
  const next = issueDate ?? expiryDate;
  const age = dateOfBirth && next ? yearsBetween(dateOfBirth, next) : LEAST_AGE;
  const term = issueDate && expiryDate ? yearsBetween(issueDate, expiryDate) : 1;
  return age >= LEAST_AGE && term > 0 && term <= LONGEST_TERM;
}

const yearsBetween = (from: string, to: string) => Number(to.slice(0, 4)) - Number(from.slice(0, 4));
