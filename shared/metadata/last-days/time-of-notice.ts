import { parseIsoDateParts } from '../../expiry/expiry-policy.ts';
import { addDays, type CalendarDay, dayFromNumber, dayNumber, isoDay } from '../../time/calendar-days.ts';
import { COUNT, countOf } from './number-words.ts';

const MONTHS = 'months?|monate?n?|mois|mes(?:es)?|mes[ei]|maand(?:en)?';
const WEEKS = 'weeks?|wochen|semaines?|semanas?|settiman[ae]|weken';
const TIME = new RegExp(
  String.raw`(?<![\p{L}\d])(?<count>${COUNT})\)?\s(?:(?:calendar|full|clear)\s)?(?:(?<months>${MONTHS})|(?<weeks>${WEEKS})|days?|tagen?|jours|días|giorni|dagen)(?!\p{L})`,
  'giu',
);
/** "Mit einer Frist von drei Monaten", "opzegtermijn: 1 maand" */
const BEFORE = /(?:notice|frist|préavis|preavviso|opzegtermijn)(?!\p{L})[^.,;\d]{0,15}$/iu;
/** "Two months' notice", "at least two months before", "con un mes de antelación" */
const BEHIND =
  /^[^.,;\d]{0,25}(?<!\p{L})(?:notice|before|prior|vor|voor|avant|antelación|antes|prima|anticipo|tevoren)(?!\p{L})/iu;
/** Other notice is given of a visit or a higher rent. */
const ENDS_CONTRACT =
  /cancel|terminat|\brenews?\b.{0,300}?\bunless\b|\bended\b|\bends? (?:it|this)|kündig|résili|dénonc|opze(?:g|t)|disd(?:ett|ic|ir)|reced|recess|de baja|\b(?:not|no|non|nicht|pas|niet)(?: \p{L}+)?[ -](?:renew|renov|rinnov|verläng|renouvel|verleng)/isu;
const SENTENCE_END = /(?<=[.;!?])\s|\n\s*\n/;

/** How long before its end a contract must be cancelled. */
export interface TimeOfNotice {
  readonly quote: string;
  readonly evidence: string;
  /** The last day for it, where the contract ends on the given one. */
  readonly lastDay: (end: string) => string | null;
}

/** Every such time that a text names. */
export function findTimesOfNotice(text: string): readonly TimeOfNotice[] {
  return text
    .split(SENTENCE_END)
    .filter((sentence) => ENDS_CONTRACT.test(sentence))
    .flatMap((evidence) =>
      Array.from(evidence.matchAll(TIME))
        .filter(
          ({ 0: quote, index }) =>
            BEFORE.test(evidence.slice(0, index)) || BEHIND.test(evidence.slice(index + quote.length)),
        )
        .map(({ 0: quote, groups = {} }) => ({
          quote,
          evidence,
          lastDay: (end) => {
            const day = parseIsoDateParts(end);
            return day && isoDay(dayBefore(day, groups));
          },
        })),
    );
}

function dayBefore(
  end: CalendarDay,
  { count, months, weeks }: Record<string, string | undefined>,
): CalendarDay {
  const number = countOf(count);
  if (!months) return addDays(end, -number * (weeks ? 7 : 1));
  const month = end.month - number;
  // Where the month has no such day it is its last one.
  return dayFromNumber(
    Math.min(dayNumber({ ...end, month }), dayNumber({ ...end, month: month + 1, day: 0 })),
  );
}
