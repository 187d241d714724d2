import type { DateOrder } from '../date-metadata/printed-dates.ts';
import { findLetterDates } from './letter-dates.ts';
import { readLastDays } from './read-last-days.ts';

/**
 * Of days that somebody else takes for last ones of the paper, those on which nothing ends and nothing has to be paid, and those
 * that it prints in another year only.
 */
export function refuseDays(
  days: readonly string[],
  text: string,
  cameOn: string,
  order?: DateOrder,
): readonly string[] {
  if (days.length === 0) return [];
  const { idle, pay, namedToPay } = readLastDays(text, cameOn, { order });
  const printed = findLetterDates(text, order ?? '', cameOn).map(({ value }) => value);
  const isOfOtherYear = (day: string) =>
    !printed.includes(day) && printed.some((other) => other.slice(4) === day.slice(4));
  return days.filter(
    (day) =>
      idle.includes(day) ||
      isOfOtherYear(day) ||
      // A bill that was paid names its day all the same.
      (pay === null && namedToPay?.value === day),
  );
}
