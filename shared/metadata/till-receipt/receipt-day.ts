import { type CalendarDay, isoDay } from '../../time/calendar-days.ts';
import { DATE_TOKEN_REGEX, normalizeDateToken } from '../date-metadata/date-tokens.ts';
import { monthNameToIsoDate, numericTokenToIsoDate } from '../date-metadata/printed-dates.ts';
import { toIsoDate } from '../date-normalization.ts';
import { inferNumericDateOrder } from '../heuristic-extraction/numeric-date-order.ts';

export interface ReceiptDay {
  /** An ISO date. */
  readonly value: string;
  readonly evidence: string;
}

const OLDEST_YEARS = 15;

/** The day of the sale: the only one that the receipt prints. */
export function readReceiptDay(lines: readonly string[], today: CalendarDay): ReceiptDay | null {
  const order = inferNumericDateOrder(lines.join('\n'));
  const days = lines.flatMap((line) =>
    Array.from(line.matchAll(DATE_TOKEN_REGEX), ([token]) => {
      const printed = normalizeDateToken(token);
      const value =
        numericTokenToIsoDate(printed, order) ?? monthNameToIsoDate(printed) ?? toIsoDate(printed);
      return value && isPast(value, today) ? { value, evidence: line } : null;
    }).filter((day) => day !== null),
  );
  const [first] = days;
  return first && days.every(({ value }) => value === first.value) ? first : null;
}

function isPast(day: string, today: CalendarDay): boolean {
  return day <= isoDay(today) && Number(day.slice(0, 4)) >= today.year - OLDEST_YEARS;
}
