import { isoDay } from '../../time/calendar-days.ts';
import { isCalendarDay } from '../value-coercion.ts';
import { MONTH_NAME_PATTERN, monthNumber } from './month-names.ts';

/** How a document writes a date in figures, as far as it is known. */
export type DateOrder = 'month-first' | 'day-first' | '';

/** How a paper writes a date in figures, as far as anybody can tell. */
export interface DateOrderGuess {
  readonly order: Exclude<DateOrder, ''>;
  /** Otherwise it may as well be the other one, and a person has to look. */
  readonly isSure: boolean;
}

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;
/** Two-digit years from here on belong to the twentieth century. */
const CENTURY_PIVOT = 50;
/** The year before the first one of the Reiwa era. */
const REIWA_START = 2018;

const ORDINAL = String.raw`(?:\s*(?:st|nd|rd|th))?`;
const NUMERIC = /^(\d{1,2})[-/.](\d{1,2})[-/.](\d{2,4})$/;
const DAY_THEN_MONTH = new RegExp(
  String.raw`^(\d{1,2})${ORDINAL}(?:\s+(?:day\s+of\s+)?|\s*-\s*|)(${MONTH_NAME_PATTERN})\.?,?\s*(?:-\s*)?(\d{2,4})$`,
  'i',
);
const MONTH_THEN_DAY = new RegExp(
  String.raw`^(${MONTH_NAME_PATTERN})\.?\s*(\d{1,2})${ORDINAL},?\s*(\d{2,4})$`,
  'i',
);
const YEAR_THEN_MONTH = new RegExp(String.raw`^(\d{4})\s+(${MONTH_NAME_PATTERN})\s+(\d{1,2})$`, 'i');
const JAPANESE = /^(?:(令和)\s*(\d{1,2})|(\d{4}))\s*[年년]\s*(\d{1,2})\s*[月월]\s*(\d{1,2})\s*[日일]$/;

/** The ISO form of a day of the calendar, or null when there is no such day. */
export function isoDateOf(year: number, month: number, day: number): string | null {
  return isCalendarDay(year, month, day) ? isoDay({ year, month, day }) : null;
}

/** The same, for the years in which a document's numeric date can lie. */
export function recentIsoDateOf(year: number, month: number, day: number): string | null {
  return year >= FIRST_YEAR && year <= LAST_YEAR ? isoDateOf(year, month, day) : null;
}

/** 00 to 49 are 2000 to 2049, 50 to 99 are 1950 to 1999. */
export function parseTwoDigitYear(year: string): number {
  const number = Number(year);
  return number < CENTURY_PIVOT ? 2000 + number : 1900 + number;
}

/**
 * Reads "25/04/2026". A month-first order is absolute; otherwise the day comes first, unless only the second
 * number can be one.
 */
export function numericTokenToIsoDate(token: string, dateOrder: DateOrder = ''): string | null {
  const parts = NUMERIC.exec(token.trim());
  if (!parts) return null;
  const [first, second] = [Number(parts[1]), Number(parts[2])];
  const isMonthFirst = dateOrder === 'month-first' || (first <= 12 && second > 12);
  const year = fullYear(parts[3]);
  return isMonthFirst ? recentIsoDateOf(year, first, second) : recentIsoDateOf(year, second, first);
}

/** Reads "12th day of March, 2020", "Mar. 5 2020" and "2020 March 5". */
export function monthNameToIsoDate(token: string): string | null {
  const text = token.trim();
  const dayFirst = DAY_THEN_MONTH.exec(text);
  if (dayFirst) return namedDate(dayFirst[1], dayFirst[2], dayFirst[3]);
  const yearFirst = YEAR_THEN_MONTH.exec(text);
  if (yearFirst) return namedDate(yearFirst[3], yearFirst[2], yearFirst[1]);
  const monthFirst = MONTH_THEN_DAY.exec(text);
  return monthFirst ? namedDate(monthFirst[2], monthFirst[1], monthFirst[3]) : null;
}

/** Reads 2024年3月5日, and 令和6年3月5日 and the Korean 2024년 3월 5일 for the same day. */
export function japaneseDateToIsoDate(token: string): string | null {
  const parts = JAPANESE.exec(token.trim());
  if (!parts) return null;
  const [, era, eraYear, year, month, day] = parts;
  if (era && Number(eraYear) === 0) return null;
  return isoDateOf(era ? REIWA_START + Number(eraYear) : Number(year), Number(month), Number(day));
}

function namedDate(day = '', month = '', year = ''): string | null {
  return isoDateOf(fullYear(year), monthNumber(month) ?? 0, Number(day));
}

function fullYear(year = ''): number {
  return year.length === 2 ? parseTwoDigitYear(year) : Number(year);
}
