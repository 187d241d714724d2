import type { CalendarDay } from '../../time/calendar-days.ts';
import type { ScanLimits } from '../scan-lines.ts';
import { DATE_ROLES, hasDateKeyword, OTHER_DATE_CAPTIONS, ROLE_CONFIG } from './date-roles.ts';
import { findDateTokens, isAmbiguousNumericDate, normalizeDateToken } from './date-tokens.ts';
import {
  type DateOrder,
  japaneseDateToIsoDate,
  monthNameToIsoDate,
  numericTokenToIsoDate,
} from './printed-dates.ts';

export interface DateSignalOptions extends ScanLimits {
  /** Reads what the other converters leave: pass the one of `date-normalization`. */
  readonly toIsoDate: (value: string) => string | null;
  /** Dates yet to come tell an expiry from an issue. */
  readonly today: CalendarDay;
  readonly dateOrder?: DateOrder;
  /** Leaves a date unread that could be two days, unless `dateOrder` settles it. */
  readonly strictAmbiguousDates?: boolean;
}

/** A date of a line, and the part of the line that leads to it. */
export interface LineDate {
  readonly value: string;
  readonly own: string;
  /** The same without the date. */
  readonly before: string;
}

/** The dates of a line in order, each read by the first converter that can. */
export function datesOf(line: string, options: DateSignalOptions): LineDate[] {
  const dates: LineDate[] = [];
  let from = 0;
  for (const { 0: token, index } of findDateTokens(line)) {
    const text = normalizeDateToken(token);
    const own = line.slice(from, index + token.length);
    if (isLeftUnread(text, options)) continue;
    const value =
      numericTokenToIsoDate(text, options.dateOrder) ??
      monthNameToIsoDate(text) ??
      japaneseDateToIsoDate(text) ??
      options.toIsoDate(text);
    if (!value) continue;
    dates.push({ value, own, before: line.slice(from, index) });
    from = index + token.length;
  }
  return dates;
}

export function isLeftUnread(token: string, { strictAmbiguousDates, dateOrder }: DateSignalOptions): boolean {
  return strictAmbiguousDates === true && !dateOrder && isAmbiguousNumericDate(token);
}

/** Whether the text in front of a date says what the date is. */
export function isCaptioned(own: string): boolean {
  const lower = own.toLowerCase();
  return (
    DATE_ROLES.some((role) => hasDateKeyword(lower, ROLE_CONFIG[role].keywords)) ||
    hasDateKeyword(lower, OTHER_DATE_CAPTIONS)
  );
}
