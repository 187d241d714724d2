import type { DateOrder } from '../date-metadata/printed-dates.ts';
import { readLastDays } from './read-last-days.ts';

/** Of days that somebody else takes for last ones of the paper, those on which nothing ends and nothing has to be paid. */
export function refuseDays(
  days: readonly string[],
  text: string,
  cameOn: string,
  order?: DateOrder,
): readonly string[] {
  if (days.length === 0) return [];
  const { idle, pay, namedToPay } = readLastDays(text, cameOn, { order });
  // A bill that was paid names its day all the same.
  return days.filter((day) => idle.includes(day) || (pay === null && namedToPay?.value === day));
}
