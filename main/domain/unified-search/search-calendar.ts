import { isCalendarDay } from '@korvano/shared/metadata/value-coercion.ts';
import {
  addDays,
  type CalendarDay,
  isoDay,
  localDay,
  localInstant,
} from '@korvano/shared/time/calendar-days.ts';

/** The instants from which and before which a document was imported, each as an ISO text in UTC. */
export interface ImportRange {
  readonly from: string;
  readonly to: string;
}

export const IMPORT_PERIODS = ['today', 'this week', 'this month'] as const;

/** Whether the text is "YYYY-MM-DD" and names a day that there is. */
export function validCalendarDate(value: unknown): value is string {
  if (typeof value !== 'string' || !/^\d{4}-\d{2}-\d{2}$/.test(value)) return false;
  const [year, month, day] = value.split('-').map(Number) as [number, number, number];
  return isCalendarDay(year, month, day);
}

export function validImportRange(range: unknown): range is ImportRange {
  if (typeof range !== 'object' || range === null) return false;
  const { from, to, ...others } = range as Partial<ImportRange>;
  return Object.keys(others).length === 0 && isInstant(from) && isInstant(to) && from < to;
}

/** From the first midnight of one day to the midnight that ends the other, as clocks in the time zone show it. */
export function importRangeFromDays(from: string, to: string, timeZone?: string): ImportRange | null {
  if (!validCalendarDate(from) || !validCalendarDate(to) || from > to) return null;
  const midnight = (day: CalendarDay) => localInstant(day, 0, timeZone).toISOString();
  return { from: midnight(dayOf(from)), to: midnight(addDays(dayOf(to), 1)) };
}

/** The range of one of `IMPORT_PERIODS` up to today, or of "between DAY and DAY". */
export function resolveImportRange(phrase: string, now: Date, timeZone?: string): ImportRange | null {
  if (Number.isNaN(now.getTime())) return null;
  if (phrase.startsWith('between ')) {
    const [, from = '', to = ''] = /^between (\S+) and (\S+)$/.exec(phrase) ?? [];
    return importRangeFromDays(from, to, timeZone);
  }
  const today = localDay(now, timeZone);
  const weekday = (new Date(`${isoDay(today)}T00:00:00Z`).getUTCDay() + 6) % 7;
  const starts: Readonly<Record<string, CalendarDay>> = {
    today,
    'this week': addDays(today, -weekday),
    'this month': { ...today, day: 1 },
  };
  const start = Object.hasOwn(starts, phrase) && starts[phrase];
  return start ? importRangeFromDays(isoDay(start), isoDay(today), timeZone) : null;
}

/** The first and the last day of the range; two empty texts for one that is none. */
export function importRangeDays(range: unknown, timeZone?: string): ImportRange {
  if (!validImportRange(range)) return { from: '', to: '' };
  const dayAt = (instant: number) => isoDay(localDay(new Date(instant), timeZone));
  return { from: dayAt(Date.parse(range.from)), to: dayAt(Date.parse(range.to) - 1) };
}

export function describeImportRange(range: unknown, timeZone?: string): string {
  const { from, to } = importRangeDays(range, timeZone);
  return `${from} through ${to} (local dates)`;
}

function dayOf(text: string): CalendarDay {
  const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
  return { year, month, day };
}

function isInstant(value: unknown): value is string {
  if (typeof value !== 'string') return false;
  const time = new Date(value);
  return !Number.isNaN(time.getTime()) && time.toISOString() === value;
}
