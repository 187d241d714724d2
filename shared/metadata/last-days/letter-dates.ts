import { normalizeDateToken } from '../date-metadata/date-tokens.ts';
import { findDates, type PrintedDate, readDateToken } from '../date-metadata/find-dates.ts';
import { FOREIGN_MONTH_PATTERN, MONTH_NAME_PATTERN } from '../date-metadata/month-names.ts';
import type { DateOrder } from '../date-metadata/printed-dates.ts';

const MONTH = `(?:${MONTH_NAME_PATTERN}|${FOREIGN_MONTH_PATTERN})`;
/** "19 January", "the 3rd of Feb." and "January 19th", without a year of their own. */
const DAY_AND_MONTH = new RegExp(
  String.raw`(?<![\d/.,-])\d{1,2}(?:st|nd|rd|th|er|\.)? ?(?:of |de )?${MONTH}(?!\p{L})|(?<!\p{L})${MONTH}\.? \d{1,2}(?:st|nd|rd|th)?(?![\d:]|[.,]\d)`,
  'giu',
);
/** "5 may" is a day, "you may 5 times" is none. */
const IS_MAY_A_VERB = /^may\b/;
/** Letters speak of days to come, and of few that are past. */
const LONGEST_PAST = 120 * 86_400_000;
const YEAR = 365 * 86_400_000;
/** "We last saw you on 12 March 2026": a letter's own date has a caption at most. */
const IN_SENTENCE = /(?:\S+ ){3}(?:on|since|le|am|seit)(?: the)? $/;
const SENTENCE_REACH = 80;

/**
 * The dates of a letter with their places. One without a year is the next after the letter's own first date, or after the
 * day on which it came.
 */
export function findLetterDates(text: string, order: DateOrder, cameOn: string): PrintedDate[] {
  const full = findDates(text, order);
  const writtenOn = findOwnDate(text, full[0], cameOn);
  const isTaken = (start: number, end: number) => full.some((date) => start < date.end && date.start < end);
  const short = Array.from(text.matchAll(DAY_AND_MONTH), ({ 0: token, index }) => {
    const end = index + token.length;
    const value = IS_MAY_A_VERB.test(token) || isTaken(index, end) ? null : dateAfter(writtenOn, token);
    return value === null ? null : { value, start: index, end };
  }).filter((date) => date !== null);
  return [...full, ...short].sort((one, other) => one.start - other.start);
}

/** When it was written, as far as it tells. What it says of the past year is no date of its own. */
function findOwnDate(text: string, first: PrintedDate | undefined, cameOn: string): string {
  if (!first) return cameOn;
  const isOfPastYear = first.value <= cameOn && Date.parse(cameOn) - Date.parse(first.value) < YEAR;
  const isTold = IN_SENTENCE.test(text.slice(Math.max(0, first.start - SENTENCE_REACH), first.start));
  return isOfPastYear && isTold ? cameOn : first.value;
}

function dateAfter(writtenOn: string, token: string): string | null {
  const year = Number(writtenOn.slice(0, 4));
  const earliest = Date.parse(writtenOn) - LONGEST_PAST;
  for (const candidate of [year - 1, year, year + 1]) {
    const value = readDateToken(normalizeDateToken(`${token.replace(/ of /i, ' ')} ${candidate}`));
    if (value !== null && Date.parse(value) >= earliest) return value;
  }
  return null;
}
