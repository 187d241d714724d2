import { textOf } from '../../text/text-forms.ts';
import { isCalendarDay } from '../value-coercion.ts';

const YEAR_FIRST = /\b(\d{4})[-/.](\d{1,2})[-/.](\d{1,2})\b/;
const YEAR_LAST = /\b(\d{1,2})[-/.](\d{1,2})[-/.](\d{4})\b/;

/** The one day that a value names, in ISO form; empty when its day and month could change places. */
export function canonicalMetadataDateValue(value: unknown): string {
  const text = textOf(value);
  const yearFirst = YEAR_FIRST.exec(text);
  if (yearFirst) return isoDay(Number(yearFirst[1]), Number(yearFirst[2]), Number(yearFirst[3]));
  const [, first, second, year] = (YEAR_LAST.exec(text) ?? []).map(Number);
  if (first === undefined || second === undefined || year === undefined) return '';
  if (first > 12) return isoDay(year, second, first);
  return second > 12 ? isoDay(year, first, second) : '';
}

function isoDay(year: number, month: number, day: number): string {
  if (year < 1000 || year > 2999 || !isCalendarDay(year, month, day)) return '';
  const twoDigits = (part: number): string => String(part).padStart(2, '0');
  return `${year}-${twoDigits(month)}-${twoDigits(day)}`;
}
