/** A date of the calendar, without a time or a time zone. */
export interface CalendarDay {
  readonly year: number;
  /** 1 to 12. */
  readonly month: number;
  readonly day: number;
}

const DAY_MS = 86_400_000;

/**
 * The calendar day that the instant falls on in the given IANA time zone, or in the computer's own when
 * none is given.
 */
export function localDay(instant: Date, timeZone?: string): CalendarDay {
  if (timeZone === undefined)
    return { year: instant.getFullYear(), month: instant.getMonth() + 1, day: instant.getDate() };
  const wall = new Date(wallClock(instant, timeZone));
  return { year: wall.getUTCFullYear(), month: wall.getUTCMonth() + 1, day: wall.getUTCDate() };
}

/**
 * The instant at which clocks in the time zone (the computer's own when none is given) show that full hour
 * on that day. An hour that a clock change skips gives the instant just as far after the change.
 */
export function localInstant(day: CalendarDay, hour: number, timeZone?: string): Date {
  if (timeZone === undefined) return new Date(day.year, day.month - 1, day.day, hour);
  const wall = dayNumber(day) * DAY_MS + hour * 3_600_000;
  const offsetAt = (instant: number) => wallClock(new Date(instant), timeZone) - instant;
  const near = wall - offsetAt(wall);
  return new Date(wall - offsetAt(near));
}

/** Days from 1 January 1970; a day past the end of its month counts on into the next. */
export function dayNumber({ year, month, day }: CalendarDay): number {
  return new Date(0).setUTCFullYear(year, month - 1, day) / DAY_MS;
}

/** The calendar day with that number, the reverse of `dayNumber`. */
export function dayFromNumber(number: number): CalendarDay {
  const date = new Date(number * DAY_MS);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}

/** The day moved by whole days (fractions are dropped), on the calendar and so past any clock change. */
export function addDays(day: CalendarDay, days: number): CalendarDay {
  return dayFromNumber(dayNumber(day) + Math.trunc(days));
}

/** The day written YYYY-MM-DD, the form in which dates are stored and compared as text. */
export function isoDay({ year, month, day }: CalendarDay): string {
  const pad = (value: number, length: number) => String(value).padStart(length, '0');
  return `${pad(year, 4)}-${pad(month, 2)}-${pad(day, 2)}`;
}

const formatters = new Map<string, Intl.DateTimeFormat>();

/** What the clocks of a time zone show at the instant, as the milliseconds of the same reading in UTC. */
function wallClock(instant: Date, timeZone: string): number {
  let formatter = formatters.get(timeZone);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    formatters.set(timeZone, formatter);
  }
  const part: Record<string, number> = {};
  for (const { type, value } of formatter.formatToParts(instant)) part[type] = Number(value);
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = part;
  return Date.UTC(year, month - 1, day, hour, minute, second);
}
