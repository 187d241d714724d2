import type { PrintedDate } from '../date-metadata/find-dates.ts';

/** A printed day without a year of its own. */
export interface DayOfYear {
  readonly start: number;
  readonly end: number;
  /** The first one from the given ISO date on, unless the calendar has none. */
  readonly from: (earliest: string) => string | null;
}

/** Between the first and the last day of a period, as in "from 1 May 2027 to 1 January". */
const UNTIL = /^\s*(?:[-–—]|to|till|until|bis(?: zum)?|au|al|tot|t\/m)\s*$/i;
/** Between days of a list, as in "15 January, 15 February and on 15 March 2027", as the source of a case-insensitive expression. */
export const LISTED = String.raw`\.?(?:,|,?\s(?:and|und|et|y|ed?|en|&|\+))\s(?:\p{L}{1,3}\s)?`;
const IS_LISTED = new RegExp(`^${LISTED}$`, 'iu');
const LONGEST_LINK = 12;
const UP_TO_MONTH = 7;
const UP_TO_DAY = 10;

/**
 * The days in the year that the next one of a period or a list names, or else after the one before them. Any other is the first
 * from the earliest on.
 */
export function settleYears(
  text: string,
  dates: readonly PrintedDate[],
  days: readonly DayOfYear[],
  earliest: string,
): readonly PrintedDate[] {
  const all = [...dates, ...days].sort((one, other) => one.start - other.start);
  const values = all.map((date) => ('value' in date ? date.value : null));
  const isLinked = (place: number, link: RegExp) => {
    const [from = 0, to = 0] = [all[place]?.end, all[place + 1]?.start];
    return to - from <= LONGEST_LINK && link.test(text.slice(from, to));
  };
  const yearless = all.flatMap((date, place) => ('from' in date ? [{ date, place }] : []));
  for (const { date, place } of yearless.toReversed()) {
    const next = values[place + 1];
    const isPeriod = isLinked(place, UNTIL);
    if (!next || !(isPeriod || isLinked(place, IS_LISTED))) continue;
    // A list may go back within a month: "15 March and 8 March 2027".
    const length = isPeriod ? UP_TO_DAY : UP_TO_MONTH;
    const year = Number(next.slice(0, 4));
    const value = [year, year - 1]
      .map((one) => date.from(`${one}-01-01`))
      .find((one) => one && one.slice(0, length) <= next.slice(0, length));
    if (value && (isPeriod || value >= earliest)) values[place] = value;
  }
  for (const { date, place } of yearless) {
    const former = values[place - 1];
    const first =
      former && isLinked(place - 1, UNTIL)
        ? former
        : former && isLinked(place - 1, IS_LISTED)
          ? `${former.slice(0, UP_TO_MONTH)}-01`
          : earliest;
    values[place] ??= date.from(first);
  }
  return yearless.flatMap(({ date: { start, end }, place }) => {
    const value = values[place];
    return value ? [{ value, start, end }] : [];
  });
}
