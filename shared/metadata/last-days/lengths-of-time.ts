import { parseIsoDateParts } from '../../expiry/expiry-policy.ts';
import { addDays, type CalendarDay, dayFromNumber, dayNumber, isoDay } from '../../time/calendar-days.ts';
import { COUNT, countOf } from './number-words.ts';

const MONTHS = 'months?|monate?n?|mois|mes(?:es)?|mes[ei]|maand(?:en)?';
const WEEKS = 'weeks?|wochen?|semaines?|semanas?|settiman[ae]|week|weken';
const YEARS = 'years?|jahre?n?|an(?:s|née|nées)?|años?|ann[oi]|jaar';
const LENGTH = new RegExp(
  String.raw`(?<![\p{L}\d])(?<count>${COUNT}|a)\)?[\s-](?:(?:calendar|full|clear|volle|weitere[ns]?)\s)?(?:(?<months>${MONTHS})|(?<weeks>${WEEKS})|(?<years>${YEARS})|days?|tage?n?|jours?|d[ií]as?|giorn[oi]|dag(?:en)?)(?!\p{L})`,
  'giu',
);

/** "Mit zweimonatiger Frist", "14-tägig" */
const AS_ADJECTIVE =
  /(?<![\p{L}\d])(?<count>\d{1,2}|ein|zwei|drei|vier|sechs|acht)-?(?:(?<months>monat)|(?<weeks>wöch)|(?<years>jähr)|täg)ig(?:e[mnrs]?)?(?!\p{L})/giu;

/** "One month", "14 Tage": a length of time with its place in the text. */
export interface LengthOfTime {
  readonly start: number;
  readonly end: number;
  readonly unit: 'day' | 'week' | 'month' | 'year';
  readonly count: number;
}

export function findLengths(text: string): readonly LengthOfTime[] {
  const found = [LENGTH, AS_ADJECTIVE].flatMap((form) => [...text.matchAll(form)]);
  return found.map(({ 0: words, index, groups = {} }) => ({
    start: index,
    end: index + words.length,
    unit: groups['months'] ? 'month' : groups['weeks'] ? 'week' : groups['years'] ? 'year' : 'day',
    // "A month"
    count: countOf(groups['count']) || 1,
  }));
}

/** The day that lies so long before another one. */
export const dayBefore = (day: string, { unit, count }: LengthOfTime): string | null =>
  countOn(day, { unit, count: -count });

/** The day that lies so long after another one. */
export const dayAfter = (day: string, length: LengthOfTime): string | null => countOn(day, length);

function countOn(from: string, { unit, count }: Pick<LengthOfTime, 'unit' | 'count'>): string | null {
  const day = parseIsoDateParts(from);
  return day && isoDay(addLength(day, unit, count));
}

function addLength(day: CalendarDay, unit: LengthOfTime['unit'], count: number): CalendarDay {
  if (unit === 'day' || unit === 'week') return addDays(day, count * (unit === 'week' ? 7 : 1));
  const month = day.month + count * (unit === 'year' ? 12 : 1);
  // Where the month has no such day it is its last one.
  return dayFromNumber(
    Math.min(dayNumber({ ...day, month }), dayNumber({ ...day, month: month + 1, day: 0 })),
  );
}
