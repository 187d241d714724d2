import { textOf } from '../../text/text-forms.ts';
import { type CalendarDay, isoDay } from '../../time/calendar-days.ts';
import { confidenceOf, type DateRoleCandidate } from './date-choice.ts';
import { RANGE_CONFIDENCE } from './date-ranges.ts';
import { isCeremonial, LAST_DAY } from './date-scores.ts';
import { findDateToken, normalizeDateToken } from './date-tokens.ts';
import { type DateSignalOptions, isLeftUnread } from './line-dates.ts';
import { MONTH_NAMES } from './month-names.ts';
import { monthNameToIsoDate, numericTokenToIsoDate } from './printed-dates.ts';

const LETTER_SCORE = 6;
const LETTER_DATE_LINES = 6;
const LONE_DATE_LINES = 16;
const OLDEST_LETTER_YEARS = 15;
/** Without a salutation an old date may as well be that of a birth. */
const OLDEST_LONE_YEARS = 5;
/** What stands below the day of a hearing, a visit or a concert. A receipt has but the time. */
const APPOINTMENT =
  /^(?:venue|arriv(?:e|al)|come to|doors?(?: open)?|show(?: ?time)?|kick-?off)\b|\bcourt ?room\b|^time\b[^\n]*\n(?:\d[^\n]*\n)?(?:where|place|clinic|ward|room|test cent(?:re|er))\b/im;
const APPOINTMENT_LINES = 3;
/** "Date of Marriage" in the cell beside it. */
const OTHER_DAY = /\bdate of (?!issue|this|letter|report|notice)/i;
/** A short line that begins with a date, perhaps with the number of the page behind it. */
const RUNNING_HEAD =
  /^[^\S\n]*((?:\d|[A-Z][a-z]{2,8}\.? \d)[^\n]{5,24}?)(?:[^\S\n](?:\S[^\S\n])?page[^\S\n]\d[^\n]{0,12})?[^\S\n]*$/gim;
const FEWEST_PAGES = 3;
/** No caption within the text speaks as clearly. */
const RUNNING_SCORE = 14;
/** A statement that is written on its last day keeps the end of its period. */
const RUNNING_CONFIDENCE = RANGE_CONFIDENCE - 0.01;
/** "12:00 hours" in front of the date. */
const HOUR_OF_COVER = /^\d{1,2}[:.]\d{2} ?(?:hours|hrs)$/i;
const SALUTATION =
  /^\s*(?:dear|hello|hi|sehr geehrte[rs]?|guten tag|liebe[rs]?|bonjour|ch[eè]re?|madame|monsieur|estimad[oa]|geachte)[\s,]+\S/i;
const WRITTEN_IN_FULL = new RegExp(String.raw`\b(?:${MONTH_NAMES.join('|')})\b.*\b20\d{2}\b`, 'i');
const COLUMN_BREAK = /\s{2,}/;
/** "Basel, 1 July 2020" is a letter's own day, whatever other days it tells of. */
const PLACE_AND_DAY = /^\s*\p{Lu}\p{Ll}[\p{L} .'-]{1,28},\s*(?:den |le |the )?#[\s.]*$/u;
/** "Lyon, 3 June 2026" and "12/05/2026 19:42", with a # for the date. */
const PLACE_AND_TIME =
  /^\s*(?:\p{Lu}[\p{L} .'-]{1,30},\s*)?(?:the )?#[\s,.]*(?:\d{1,2}:\d{2}(?::\d{2})?\s*(?:[ap]\.?m\.?)?)?\s*$/u;

/**
 * A letter, a bill or a receipt may print its date without a caption: above the salutation, or as the only date that
 * stands alone, perhaps behind the place.
 */
export function readLetterDate(lines: readonly string[], options: DateSignalOptions): DateRoleCandidate[] {
  const salutation = lines.findIndex((line) => SALUTATION.test(line));
  const letterhead =
    salutation < 0 ? [] : lines.slice(Math.max(0, salutation - LETTER_DATE_LINES), salutation);
  const isUnderSeal = isCeremonial(lines.join(' '));
  const cells = lines
    .slice(0, isUnderSeal ? 0 : salutation < 0 ? LONE_DATE_LINES : salutation)
    .filter((line) => !OTHER_DAY.test(line))
    .flatMap((line) => line.split(COLUMN_BREAK))
    .filter((cell) => findDateToken(cell));
  const isOne = new Set(cells.map(findDateToken)).size === 1;
  const placed = cells.filter(isPlaceAndDay);
  const first = cells[0] ?? '';
  // Written in full above all others it is the letter's own.
  const isWritten =
    placed.length === 0 &&
    isOnlyDate(first) &&
    WRITTEN_IN_FULL.test(first) &&
    !lines.some((line) => line.includes(first) && /:\s*$/.test(line.slice(0, line.indexOf(first))));
  const lone = isOne || isWritten ? cells.find(isOnlyDate) : placed.length === 1 ? placed[0] : undefined;
  const ofLetter = letterhead.flatMap((line) => line.split(COLUMN_BREAK)).find(isOnlyDate);
  const line = ofLetter ?? (lone && !isDayOfOther(lines, lone) ? lone : undefined);
  const token = normalizeDateToken(findDateToken(line ?? '') ?? '');
  if (!line || isLeftUnread(token, options)) return [];
  const value = numericTokenToIsoDate(token, options.dateOrder) ?? monthNameToIsoDate(token);
  const isLetter = salutation >= 0 || placed.includes(line);
  if (!value || !isRecent(value, options.today, isLetter ? OLDEST_LETTER_YEARS : OLDEST_LONE_YEARS))
    return [];
  return [
    { role: 'issueDate', value, evidence: line, score: LETTER_SCORE, confidence: confidenceOf(LETTER_SCORE) },
  ];
}

/** The date at the head of every page, alone or with the page's number, is that of the whole paper. */
export function readRunningHead(rawText: unknown, options: DateSignalOptions): DateRoleCandidate[] {
  const counts = new Map<string, number>();
  for (const [, date = ''] of textOf(rawText).matchAll(RUNNING_HEAD)) {
    const token = findDateToken(date);
    if (token && isOnlyDate(date)) counts.set(token, (counts.get(token) ?? 0) + 1);
  }
  const [[token, count] = ['', 0], ...others] = counts;
  if (others.length > 0 || count < FEWEST_PAGES || isLeftUnread(token, options)) return [];
  const value = numericTokenToIsoDate(token, options.dateOrder) ?? monthNameToIsoDate(token);
  const read = { value, evidence: token, score: RUNNING_SCORE, confidence: RUNNING_CONFIDENCE };
  return value ? [{ ...read, role: 'issueDate', value }] : [];
}

export function isAppointment(lines: readonly string[], index: number): boolean {
  const below = lines.slice(index + 1, index + 1 + APPOINTMENT_LINES).filter((next) => !findDateToken(next));
  return APPOINTMENT.test(below.join('\n'));
}

/** Whether a date that stands alone is the last day for something, the first hour of a cover or the day of a concert. */
function isDayOfOther(lines: readonly string[], cell: string): boolean {
  const token = findDateToken(cell) ?? '';
  return lines.some((line, index) => {
    const at = line.indexOf(token);
    if (at < 0) return false;
    return (
      LAST_DAY.test(line.slice(0, at)) ||
      HOUR_OF_COVER.test(lines[index - 1] ?? '') ||
      isAppointment(lines, index)
    );
  });
}

/** Dates that stand alone on cards are also those of a birth or an end. */
function isRecent(value: string, today: CalendarDay, oldest: number): boolean {
  const age = today.year - Number(value.slice(0, 4));
  return age >= 0 && age <= oldest && value <= isoDay(today);
}

function isPlaceAndDay(line: string): boolean {
  const token = findDateToken(line);
  return token !== undefined && PLACE_AND_DAY.test(line.replace(token, '#'));
}

function isOnlyDate(line: string): boolean {
  const token = findDateToken(line);
  return token !== undefined && PLACE_AND_TIME.test(line.replace(token, '#'));
}
