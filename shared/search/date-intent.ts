import {
  addDays,
  type CalendarDay,
  dayFromNumber,
  dayNumber,
  isoDay,
  localDay,
} from '../time/calendar-days.ts';
import { wordsOf } from './query-terms.ts';

/** The dates that a search asks about: inclusive bounds as YYYY-MM-DD, either of which may be open. */
export interface DateIntent {
  /** Which of a document's dates is meant; "any" is every date it has. */
  readonly field: 'expiry' | 'issue' | 'any';
  readonly from?: string;
  readonly to?: string;
  /** The words of the query that said so, and that no document need hold as text. */
  readonly words: readonly string[];
}

interface Phrase {
  readonly from: CalendarDay;
  readonly to: CalendarDay;
  readonly length: number;
}

const EXPIRY_WORDS = new Set([
  'expire',
  'expires',
  'expired',
  'expiring',
  'expiry',
  'expiration',
  'renew',
  'renews',
  'renewal',
  'renewing',
  'due',
  'valid',
  'validity',
  'lapse',
  'lapses',
  'lapsing',
]);
const ISSUE_WORDS = new Set(['issued', 'dated']);
const PAST_DUE_WORDS = new Set(['expired', 'overdue', 'lapsed']);
const SOON_DAYS = 90;
const MAX_COUNT = 3650;

/** First and last day of single words, counted from today. */
const DAY_WORDS = new Map<string, readonly [number, number]>([
  ['today', [0, 0]],
  ['tomorrow', [1, 1]],
  ['yesterday', [-1, -1]],
  ['soon', [0, SOON_DAYS]],
]);
const SHIFTS = new Map([
  ['this', 0],
  ['next', 1],
  ['last', -1],
  ['previous', -1],
  ['past', -1],
]);
/** Whether "in 30 days" and the like look ahead (1) or back (-1). */
const SPAN_DIRECTIONS = new Map([
  ['next', 1],
  ['within', 1],
  ['in', 1],
  ['last', -1],
  ['past', -1],
]);
const UNIT_DAYS = new Map([
  ['day', 1],
  ['days', 1],
  ['week', 7],
  ['weeks', 7],
  ['month', 30],
  ['months', 30],
  ['year', 365],
  ['years', 365],
]);

/**
 * The date range that the plain words of a query name ("expiring next month", "overdue"), or null when they
 * name none. Days are those of the time zone, the computer's own when none is given.
 */
export function parseDateIntent(
  query: string | null | undefined,
  now: Date,
  timeZone?: string,
): DateIntent | null {
  const words = wordsOf(query);
  const today = localDay(now, timeZone);
  const firstOf = (vocabulary: ReadonlySet<string>) => words.find((word) => vocabulary.has(word));
  const expiryWord = firstOf(EXPIRY_WORDS);
  const issueWord = firstOf(ISSUE_WORDS);
  const pastDueWord = firstOf(PAST_DUE_WORDS);

  const range = firstPhrase(words, today) ?? pastDue(pastDueWord, today);
  if (!range) return null;
  const field = expiryWord || pastDueWord ? 'expiry' : issueWord ? 'issue' : 'any';
  const noted = [...range.words, expiryWord, field === 'issue' ? issueWord : undefined];
  return { field, ...range.bounds, words: [...new Set(noted.filter((word) => word !== undefined))] };
}

/** Whether a stored date, which may go on with a time, lies in the range. */
export function dateInRange(date: string | null | undefined, intent: DateIntent | null | undefined): boolean {
  const day = (date ?? '').slice(0, 10);
  if (!intent || !/^\d{4}-\d{2}-\d{2}$/.test(day)) return false;
  return (!intent.from || day >= intent.from) && (!intent.to || day <= intent.to);
}

interface Range {
  readonly bounds: { readonly from?: string; readonly to: string };
  readonly words: readonly string[];
}

function firstPhrase(words: readonly string[], today: CalendarDay): Range | null {
  for (let position = 0; position < words.length; position += 1) {
    const phrase = readPhrase(words.slice(position, position + 3), today);
    if (phrase)
      return {
        bounds: { from: isoDay(phrase.from), to: isoDay(phrase.to) },
        words: words.slice(position, position + phrase.length),
      };
  }
  return null;
}

function pastDue(word: string | undefined, today: CalendarDay): Range | null {
  return word === undefined ? null : { bounds: { to: isoDay(addDays(today, -1)) }, words: [word] };
}

function readPhrase(
  [first = '', second = '', third = '']: readonly string[],
  today: CalendarDay,
): Phrase | null {
  const days = DAY_WORDS.get(first);
  if (days) return { from: addDays(today, days[0]), to: addDays(today, days[1]), length: 1 };

  const shift = SHIFTS.get(first);
  const period = shift === undefined ? null : calendarPeriod(second, shift, today);
  if (period) return { ...period, length: 2 };

  const direction = SPAN_DIRECTIONS.get(first);
  const unit = UNIT_DAYS.get(third);
  const count = /^[0-9]+$/.test(second) ? Number(second) : 0;
  if (!direction || !unit || count < 1 || count > MAX_COUNT) return null;
  const other = addDays(today, direction * count * unit);
  return direction > 0 ? { from: today, to: other, length: 3 } : { from: other, to: today, length: 3 };
}

/** The whole week (from Monday), month or year that lies `shift` of them from today's. */
function calendarPeriod(unit: string, shift: number, today: CalendarDay): Omit<Phrase, 'length'> | null {
  if (unit === 'week') {
    const number = dayNumber(today);
    // Day 0, 1 January 1970, was a Thursday.
    const monday = number - ((((number + 3) % 7) + 7) % 7) + 7 * shift;
    return { from: dayFromNumber(monday), to: dayFromNumber(monday + 6) };
  }
  if (unit === 'month') {
    const firstDayOf = (months: number) => dayNumber({ ...today, month: today.month + months, day: 1 });
    return { from: dayFromNumber(firstDayOf(shift)), to: dayFromNumber(firstDayOf(shift + 1) - 1) };
  }
  if (unit !== 'year') return null;
  const year = today.year + shift;
  return { from: { year, month: 1, day: 1 }, to: { year, month: 12, day: 31 } };
}
