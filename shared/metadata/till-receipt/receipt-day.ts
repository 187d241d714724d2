import { type CalendarDay, isoDay } from '../../time/calendar-days.ts';
import { findDates } from '../date-metadata/find-dates.ts';
import type { DateOrder } from '../date-metadata/printed-dates.ts';
import type { FormValue } from '../form-values.ts';

const OLDEST_YEARS = 15;
/** "16:02", perhaps behind the name of the day. */
const TIME = /^\W{0,3}(?:\(?\p{L}{3}\)?\W{1,2})?\d{1,2}[:.]\d{2}\b/u;

/** The day of the sale: the only one that the receipt prints, or the only one with a time. */
export function readReceiptDay(
  lines: readonly string[],
  today: CalendarDay,
  order: DateOrder,
): FormValue | null {
  const days = lines.flatMap((line) =>
    findDates(line, order)
      .filter(({ value }) => isPast(value, today))
      .map(({ value, end }) => ({ value, evidence: line, isTimed: TIME.test(line.slice(end)) })),
  );
  const timed = days.filter(({ isTimed }) => isTimed);
  const [first, ...others] = timed.length > 0 ? timed : days;
  const isSale =
    first !== undefined &&
    others.every(({ value }) => value === first.value) &&
    days.every(({ value }) => !isMisreadOf(value, first.value));
  return isSale ? { value: first.value, evidence: first.evidence } : null;
}

/** Whether the same day may have been printed twice, and one digit was misread. */
function isMisreadOf(day: string, other: string): boolean {
  return Array.from(day).filter((digit, index) => digit !== other[index]).length === 1;
}

function isPast(day: string, today: CalendarDay): boolean {
  return day <= isoDay(today) && Number(day.slice(0, 4)) >= today.year - OLDEST_YEARS;
}
