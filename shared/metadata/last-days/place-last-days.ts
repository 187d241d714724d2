import type { LastDay, LastDays } from './read-last-days.ts';

/** The two dates of a paper that ring. */
export interface RingingDates<Day> {
  readonly expiryDate: Day;
  readonly renewalDate: Day;
}

/**
 * What the last days of a paper change of the dates that it has. A paper that must be paid ends on that day; where it has an
 * end of its own, the day to pay stands in the place of the day on which it is renewed. An end that nobody has anything of
 * goes.
 */
export function placeLastDays(
  known: RingingDates<string | null>,
  { pay, ends, idle }: LastDays,
): Partial<RingingDates<LastDay | null>> {
  const isIdle = known.expiryDate !== null && idle.includes(known.expiryDate);
  const own = isIdle ? null : known.expiryDate;
  const expiry = own ?? ends?.value ?? null;
  const change = own === null && ends ? { expiryDate: ends } : isIdle ? { expiryDate: null } : {};
  if (!pay || expiry === pay.value) return change;
  if (expiry === null) return { expiryDate: pay };
  const { renewalDate } = known;
  return renewalDate === null || renewalDate > pay.value ? { ...change, renewalDate: pay } : change;
}
