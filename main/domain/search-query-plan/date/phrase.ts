import {
  addDays,
  type CalendarDay,
  dayFromNumber,
  dayNumber,
  isoDay,
  localDay as localCalendarDay,
} from '@korvano/shared/time/calendar-days.ts';
import type { DateField } from '../search-plan.ts';
import { MONTHS, SEASONS, WEEKDAYS } from './calendar-names.ts';
import { relativeDay } from './spelling.ts';

/** Days "YYYY-MM-DD", both included; null leaves a side open. */
export interface DateRange {
  readonly from: string | null;
  readonly to: string | null;
}

export interface DateReference {
  readonly now: Date;
  /** An IANA name; the computer's own zone when absent. */
  readonly timezone?: string | undefined;
  /** By which the person writes dates; without it "12/03/2027" is two days. */
  readonly locale?: string | undefined;
  /** Which date the phrase is about: a bare "April" is the coming one for an expiry, the past one for an issue date. */
  readonly field?: DateField | undefined;
  /** The phrase tells of something that already happened ("expired this year"). */
  readonly isPast?: boolean | undefined;
}

interface Period {
  readonly first: CalendarDay;
  readonly last: CalendarDay;
}

interface Reading {
  readonly today: CalendarDay;
  readonly locale: string | undefined;
  readonly looksBack: boolean;
}

type PeriodForm = readonly [
  pattern: RegExp,
  read: (parts: readonly string[], reading: Reading) => Period | null,
];

const MAX_PHRASE_LENGTH = 200;
const MAX_DAYS_AHEAD = 3660;
/** What "soon" means elsewhere in the application too. */
const SOON_DAYS = 90;
/** And "recent". */
const RECENT_DAYS = 30;
const SHIFTS: Readonly<Record<string, number>> = { last: -1, past: -1, this: 0, next: 1, coming: 1 };
const ORDINALS = ['first', 'second', 'third', 'fourth'];
const NUMBER_WORDS = [
  'a',
  'two',
  'three',
  'four',
  'five',
  'six',
  'seven',
  'eight',
  'nine',
  'ten',
  'eleven',
  'twelve',
];
const FORWARD_FIELDS: ReadonlySet<DateField | undefined> = new Set([
  'expiry',
  'renewal',
  'paymentDue',
  undefined,
]);

const MONTH = `(${MONTHS.join('|')})`;
const SEASON = `(${Object.keys(SEASONS).join('|')})`;
const COUNT = String.raw`(\d+|${NUMBER_WORDS.join('|')})`;

/** "in the first quarter", but not "in 3 months". */
const INTRODUCTION = new RegExp(`^(?:in|during) (?!${COUNT} (?:day|week|month|year)s?$)(?:the )?`);

/** What a stretch of days can be called; the first form that matches the whole phrase decides. */
const PERIOD_FORMS: readonly PeriodForm[] = [
  form(String.raw`(?:the )?q([1-4]) (\d{4})`, ([quarter, year]) => quarterOf(Number(quarter), Number(year))),
  form(String.raw`(?:the )?(${ORDINALS.join('|')}) quarter (?:of )?(\d{4})`, ([ordinal, year]) =>
    quarterOf(ORDINALS.indexOf(ordinal ?? '') + 1, Number(year)),
  ),
  form(String.raw`(?:the )?(first|second) half (?:of )?(\d{4})`, ([half, year]) =>
    half === 'first' ? months(Number(year), 1, 6) : months(Number(year), 7, 6),
  ),
  form(String.raw`(?:the )?end of ${MONTH} (\d{4})`, ([month, year]) =>
    lastDayOf(months(Number(year), monthNumber(month))),
  ),
  form(
    '(?:the )?end of (?:(the|this|next|last) )?(week|month|year)',
    ([which = 'this', unit = ''], { today }) => lastDayOf(unitAround(today, unit, SHIFTS[which] ?? 0)),
  ),
  form('(rest of )?(?:the )?(last|this|next|coming) week', ([rest, which = ''], { today }) => {
    const week = unitAround(today, 'week', SHIFTS[which] ?? 0);
    return rest ? { first: today, last: week.last } : week;
  }),
  form('today', (_, { today }) => single(today)),
  form('tomorrow', (_, { today }) => single(addDays(today, 1))),
  form('yesterday', (_, { today }) => single(addDays(today, -1))),
  form('(last|this|next) (month|year)', ([which = '', unit = ''], { today }) =>
    unitAround(today, unit, SHIFTS[which] ?? 0),
  ),
  form(String.raw`([1-9]\d{3})`, ([year]) => months(Number(year), 1, 12)),
  form(
    String.raw`(?:the )?(?:next|coming|within|in)(?: the)?(?: next)? ${COUNT} (day|week|month|year)s?`,
    ([count, unit = ''], { today }) => ahead(today, countOf(count), unit),
  ),
  form(
    String.raw`(?:the )?(?:last|past) ${COUNT} (day|week|month|year)s?`,
    ([count, unit = ''], { today }) => {
      const reach = ahead(today, -countOf(count), unit);
      return reach && { first: reach.last, last: today };
    },
  ),
  form('(?:recently|newly|just) [a-z]+', (_, { today }) => ({
    first: addDays(today, -RECENT_DAYS),
    last: today,
  })),
  form('soon|shortly|running out|about to (?:expire|run out|lapse)', (_, { today }) => ({
    first: today,
    last: addDays(today, SOON_DAYS),
  })),
  form(`(?:on )?(next )?(${WEEKDAYS.join('|')})`, ([next, weekday = ''], { today }) => {
    const distance = (WEEKDAYS.indexOf(weekday) - weekdayOf(today) + 7) % 7;
    return single(addDays(today, next && distance === 0 ? 7 : distance));
  }),
  form(`next ${MONTH}`, ([month], { today }) =>
    months(monthNumber(month) > today.month ? today.year : today.year + 1, monthNumber(month)),
  ),
  form(`last ${MONTH}`, ([month], { today }) =>
    months(monthNumber(month) < today.month ? today.year : today.year - 1, monthNumber(month)),
  ),
  form(String.raw`${MONTH} (\d{4})`, ([month, year]) => months(Number(year), monthNumber(month))),
  form(`(?:this )?${MONTH}`, ([month], { today, looksBack }) => {
    const number = monthNumber(month);
    if (looksBack) return months(number <= today.month ? today.year : today.year - 1, number);
    return months(number >= today.month ? today.year : today.year + 1, number);
  }),
  form(String.raw`${SEASON} (?:of )?(\d{4})`, ([season = '', year]) =>
    months(Number(year), SEASONS[season] ?? 0, 3),
  ),
  form(`(last|this|next) ${SEASON}`, ([which = '', season = ''], { today }) =>
    seasonNear(today, which, season),
  ),
];

/** The forms that set bounds from other periods. */
const BOUND_FORMS: readonly (readonly [
  pattern: RegExp,
  read: (first: Period, second: Period) => { from?: CalendarDay; to?: CalendarDay },
])[] = [
  [/^(?:on or before|by|no later than|until|till) (.+)$/, ({ last }) => ({ to: last })],
  [/^(?:on or after|since) (.+)$/, ({ first }) => ({ from: first })],
  [/^from (.+) to (.+)$/, ({ first }, { last }) => ({ from: first, to: last })],
  [/^between (.+) and (.+)$/, ({ first }, { last }) => ({ from: first, to: last })],
  [/^before (.+)$/, ({ first }) => ({ to: addDays(first, -1) })],
  [/^after (.+)$/, ({ last }) => ({ from: addDays(last, 1) })],
];

/** The range of days that a date phrase means; null when it cannot be read for certain. */
export function resolveDatePhrase(raw: unknown, reference: DateReference): DateRange | null {
  const day = localCalendar(reference);
  if (!day || typeof raw !== 'string' || raw.length > MAX_PHRASE_LENGTH) return null;
  const written = raw.toLowerCase().replace(/\s+/gu, ' ').trim();
  const phrase = written.replace(INTRODUCTION, '');
  const reading: Reading = {
    today: day,
    locale: reference.locale,
    looksBack: reference.isPast === true || !FORWARD_FIELDS.has(reference.field),
  };
  const range = rangeOf(relativeDay(phrase) ?? phrase, reading);
  return range && bounded(withinTense(range, phrase, day, reference));
}

/** The calendar day "YYYY-MM-DD" of the moment in the zone; null for an unknown zone or no moment at all. */
export function localDay(now: Date, timezone?: string): string | null {
  const day = localCalendar({ now, timezone });
  return day && isoDay(day);
}

/** The day as text, or null when the numbers name no real day of the years 1000 to 9999. */
export function calendarDate(year: number, month: number, day: number): string | null {
  const date = realDay(year, month, day);
  return date && isoDay(date);
}

function localCalendar({ now, timezone }: DateReference): CalendarDay | null {
  try {
    return Number.isNaN(now.getTime()) ? null : localCalendarDay(now, timezone);
  } catch {
    return null;
  }
}

function rangeOf(phrase: string, reading: Reading): { from?: CalendarDay; to?: CalendarDay } | null {
  if (/^(?:(?:already )?expired|overdue)$/.test(phrase)) return { to: addDays(reading.today, -1) };
  for (const [pattern, read] of BOUND_FORMS) {
    const match = pattern.exec(phrase);
    if (!match) continue;
    const first = periodOf(match[1] ?? '', reading);
    const second = match[2] === undefined ? first : periodOf(match[2], reading);
    return first && second && read(first, second);
  }
  const period = periodOf(phrase, reading);
  return period && { from: period.first, to: period.last };
}

function periodOf(phrase: string, reading: Reading): Period | null {
  for (const [pattern, read] of PERIOD_FORMS) {
    const match = pattern.exec(phrase);
    if (match) return read(match.slice(1), reading);
  }
  const day = parseDay(phrase.replace(/^on /, ''), reading);
  return day && single(day);
}

/** What is still to expire this month or year expires from today on; what has expired did so before today. */
function withinTense(
  range: { from?: CalendarDay; to?: CalendarDay },
  phrase: string,
  today: CalendarDay,
  { field, isPast }: DateReference,
): { from?: CalendarDay; to?: CalendarDay } {
  if (field !== 'expiry') return range;
  const isAround = (day: CalendarDay | undefined) => day !== undefined && dayNumber(day) >= dayNumber(today);
  if (isPast) return isAround(range.to) ? { ...range, to: addDays(today, -1) } : range;
  return /^this (?:month|year)$/.test(phrase) && !isAround(range.from) ? { ...range, from: today } : range;
}

function bounded({ from, to }: { from?: CalendarDay; to?: CalendarDay }): DateRange | null {
  if (!from && !to) return null;
  const first = from ? calendarDate(from.year, from.month, from.day) : null;
  const last = to ? calendarDate(to.year, to.month, to.day) : null;
  if ((from && !first) || (to && !last)) return null;
  return first && last && first > last ? null : { from: first, to: last };
}

/** A single day: 2025-03-01, 1st March 2025, March 1, 2025, 1-mar-2025, or without the year the nearest one. */
function parseDay(phrase: string, reading: Reading): CalendarDay | null {
  const text = phrase
    .replace(/(\d)(?:st|nd|rd|th)\b/g, '$1')
    .replace(/(\d)([./-])([a-z]+)\2(\d{4})/g, '$1 $3 $4')
    .replace(/\b[a-z]{3}\b/g, (word) => MONTHS.find((month) => month.startsWith(word)) ?? word);
  const numeric = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})$/.exec(text);
  if (numeric) return realDay(Number(numeric[1]), Number(numeric[2]), Number(numeric[3]));
  const yearLast = /^(\d{1,2})([/.-]) ?(\d{1,2})\2 ?(\d{4})$/.exec(text);
  if (yearLast) return numberedDay(Number(yearLast[1]), Number(yearLast[3]), Number(yearLast[4]), reading);
  const dayFirst = /^(\d{1,2}) (?:of )?([a-z]+)(?: (\d{4}))?$/.exec(text);
  if (dayFirst) return writtenDay(dayFirst[3], dayFirst[2], dayFirst[1], reading);
  const monthFirst = /^([a-z]+) (\d{1,2})(?:,? (\d{4}))?$/.exec(text);
  return monthFirst ? writtenDay(monthFirst[3], monthFirst[1], monthFirst[2], reading) : null;
}

/** "31/03/2027", as the person's computer writes it; with a number above twelve nobody can be in doubt. */
function numberedDay(first: number, second: number, year: number, { locale }: Reading): CalendarDay | null {
  if (first > 12 || second > 12) return realDay(year, Math.min(first, second), Math.max(first, second));
  if (!locale) return first === second ? realDay(year, first, second) : null;
  const order = new Intl.DateTimeFormat(locale).formatToParts().map(({ type }) => type);
  const isDayFirst = order.indexOf('day') < order.indexOf('month');
  return isDayFirst ? realDay(year, second, first) : realDay(year, first, second);
}

function writtenDay(
  year: string | undefined,
  monthName: string | undefined,
  dayText: string | undefined,
  { today, looksBack }: Reading,
): CalendarDay | null {
  const month = monthNumber(monthName);
  const day = Number(dayText);
  if (year !== undefined) return realDay(Number(year), month, day);
  const thisYear = realDay(today.year, month, day);
  if (!thisYear) return null;
  const distance = dayNumber(thisYear) - dayNumber(today);
  if (looksBack) return distance <= 0 ? thisYear : realDay(today.year - 1, month, day);
  return distance >= 0 ? thisYear : realDay(today.year + 1, month, day);
}

function realDay(year: number, month: number, day: number): CalendarDay | null {
  if (![year, month, day].every(Number.isInteger) || year < 1000 || year > 9999) return null;
  if (month < 1 || month > 12 || day < 1 || day > 31) return null;
  const date = { year, month, day };
  return dayFromNumber(dayNumber(date)).day === day ? date : null;
}

function form(pattern: string, read: PeriodForm[1]): PeriodForm {
  return [new RegExp(`^(?:${pattern})$`), read];
}

/** The first day of the month to the last day of the one `count` months on; months past December go on. */
function months(year: number, month: number, count = 1): Period | null {
  if (year < 1000 || month < 1) return null;
  const first = dayFromNumber(dayNumber({ year, month, day: 1 }));
  return { first, last: addDays(dayFromNumber(dayNumber({ year, month: month + count, day: 1 })), -1) };
}

function monthNumber(name: string | undefined): number {
  return MONTHS.indexOf(name ?? '') + 1;
}

function quarterOf(quarter: number, year: number): Period | null {
  return months(year, 3 * quarter - 2, 3);
}

function single(day: CalendarDay): Period {
  return { first: day, last: day };
}

function lastDayOf(period: Period | null): Period | null {
  return period && single(period.last);
}

/** The week (from Monday), month or year that lies that many of them after today's. */
function unitAround(today: CalendarDay, unit: string, shift: number): Period {
  if (unit === 'week') {
    const monday = addDays(today, 7 * shift - ((weekdayOf(today) + 6) % 7));
    return { first: monday, last: addDays(monday, 6) };
  }
  const start = unit === 'year' ? [today.year + shift, 1, 1] : [today.year, today.month + shift, 1];
  const end = unit === 'year' ? [today.year + shift + 1, 1, 1] : [today.year, today.month + shift + 1, 1];
  const dayOf = ([year = 0, month = 0, day = 0]: readonly number[]) =>
    dayFromNumber(dayNumber({ year, month, day }));
  return { first: dayOf(start), last: addDays(dayOf(end), -1) };
}

/** Today to the day that many days, weeks, months or years away (before today for a negative count). */
function ahead(today: CalendarDay, count: number, unit: string): Period | null {
  const last =
    unit === 'day' || unit === 'week'
      ? addDays(today, count * (unit === 'week' ? 7 : 1))
      : monthsAway(today, count * (unit === 'year' ? 12 : 1));
  const distance = Math.abs(dayNumber(last) - dayNumber(today));
  return distance >= 1 && distance <= MAX_DAYS_AHEAD ? { first: today, last } : null;
}

/** The same day of another month, or that month's last day where it is shorter. */
function monthsAway({ year, month, day }: CalendarDay, count: number): CalendarDay {
  const start = dayFromNumber(dayNumber({ year, month: month + count, day: 1 }));
  const end = addDays(dayFromNumber(dayNumber({ ...start, month: start.month + 1 })), -1);
  return { ...start, day: Math.min(day, end.day) };
}

function countOf(text: string | undefined): number {
  const word = NUMBER_WORDS.indexOf(text ?? '');
  return word >= 0 ? word + 1 : Number(text);
}

function weekdayOf(day: CalendarDay): number {
  return new Date(dayNumber(day) * 86_400_000).getUTCDay();
}

/** The latest such season that is over, the one that is or comes this year, or the next to begin. */
function seasonNear(today: CalendarDay, which: string, season: string): Period | null {
  const start = SEASONS[season] ?? 0;
  const seasons = [-2, -1, 0, 1].map((shift) => months(today.year + shift, start, 3));
  const number = dayNumber(today);
  if (which === 'last')
    return seasons.findLast((period) => period && dayNumber(period.last) < number) ?? null;
  if (which === 'next') return seasons.find((period) => period && dayNumber(period.first) > number) ?? null;
  return seasons.find((period) => period && dayNumber(period.last) >= number) ?? null;
}
