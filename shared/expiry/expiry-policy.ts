import { numberOf } from '../text/number-forms.ts';
import {
  addDays,
  type CalendarDay,
  dayNumber,
  isoDay,
  localDay,
  localInstant,
} from '../time/calendar-days.ts';

/**
 * The one set of date rules behind "how many days until", "which date raises the alert" and "is this soon".
 * No operation throws: what is no date, or no finite number of days, gives null or the answer stated.
 */

/** Dates at most this far ahead, and every overdue one, belong on the lists. */
export const LOOKAHEAD_DAYS = 180;
/** Notifications fire for dates at most this far ahead, and for overdue ones. */
export const NOTIFY_LOOKAHEAD_DAYS = 30;
export const CRITICAL_DAYS = 30;
export const SOON_DAYS = 90;
export const LIST_LIMIT = 500;
/** What had ended so long before it came into the vault is kept for its own sake, and nobody has to do anything. */
export const ENDED_BEFORE_ARRIVAL_DAYS = 30;
/** So long after its day to pay nobody is told of a bill any more once the next one is there. */
export const PAYMENT_GIVES_WAY_DAYS = 30;
export const SNOOZE_MIN_DAYS = 1;
export const SNOOZE_MAX_DAYS = 60;
/** How many days before a date the scheduled alerts fire. */
export const NOTIFY_LEAD_DAYS: readonly number[] = [30, 7, 1, 0];
/** The local hour at which scheduled alerts fire. */
export const NOTIFY_HOUR_LOCAL = 9;

const DEFAULT_SNOOZE_DAYS = 7;

type DateText = string | null | undefined;

export interface ExpiringRecord {
  readonly expiryDate?: DateText;
  readonly renewalDate?: DateText;
}

export type AlertDateKind = 'expiry' | 'renewal';
export type Urgency = 'missing' | 'expired' | 'critical' | 'soon' | 'upcoming' | 'distant';
export type AlertsUrgency = 'critical' | 'soon' | 'upcoming';

/** A stretch in which a date is announced once. `legacyDay` names it in the older bookkeeping by day. */
export interface ReminderWindow {
  readonly key: 'overdue' | 'today' | 'one_day' | 'seven_days' | 'thirty_days';
  readonly legacyDay: number;
}

/**
 * The day at the start of the text, which may go on with a time. The year must lie in 1900 to 2100; the day
 * is not checked against the length of its month, and counts on into the next.
 */
export function parseIsoDateParts(value: DateText): CalendarDay | null {
  const match = /^(\d{4})-(\d{2})-(\d{2})/.exec((value ?? '').trim());
  if (!match) return null;
  const [year, month, day] = match.slice(1).map(Number) as [number, number, number];
  const valid = year >= 1900 && year <= 2100 && month >= 1 && month <= 12 && day >= 1 && day <= 31;
  return valid ? { year, month, day } : null;
}

/** Today's date in the time zone, the computer's own when none is given. */
export function localIsoDate(now: Date, timeZone?: string): string {
  return isoDay(localDay(now, timeZone));
}

/** The date moved by whole days; the result may leave the years that count as dates. */
export function addDaysIso(isoDate: DateText, days: number): string | null {
  const day = parseIsoDateParts(isoDate);
  if (!day || !Number.isFinite(days)) return null;
  const moved = addDays(day, days);
  return Number.isNaN(moved.year) ? null : isoDay(moved);
}

/** Calendar days from today to the date: 0 today, 1 tomorrow, -1 yesterday, whatever the hour. */
export function daysUntilIsoDate(isoDate: DateText, now: Date, timeZone?: string): number | null {
  const day = parseIsoDateParts(isoDate);
  const today = parseIsoDateParts(localIsoDate(now, timeZone));
  return day && today ? dayNumber(day) - dayNumber(today) : null;
}

/** The earlier of the record's expiry and renewal dates, as they are written. */
export function effectiveAlertDate(record: ExpiringRecord): string | null {
  const dates = [dateTextOf(record.expiryDate), dateTextOf(record.renewalDate)];
  return dates.filter((date) => date !== null).sort()[0] ?? null;
}

/** Which of the record's dates the alert date is; a date that is both, or neither, is an expiry. */
export function alertDateKind(
  record: ExpiringRecord,
  alertDate: DateText = effectiveAlertDate(record),
): AlertDateKind | null {
  if (!alertDate) return null;
  const renewal = dateTextOf(record.renewalDate);
  return renewal === alertDate && renewal !== dateTextOf(record.expiryDate) ? 'renewal' : 'expiry';
}

/** The last day of a payment card's expiry month. A year of two characters is one of this century. */
export function cardExpirationIso(
  month: string | number | null | undefined,
  year: string | number | null | undefined,
): string | null {
  const monthNumber = numberOf(month);
  const yearText = String(year ?? '').trim();
  const yearNumber = Number(yearText) + (yearText.length === 2 ? 2000 : 0);
  if (monthNumber === null || !Number.isInteger(monthNumber) || monthNumber < 1 || monthNumber > 12)
    return null;
  if (!Number.isInteger(yearNumber)) return null;
  const leapYear = yearNumber % 4 === 0 && (yearNumber % 100 !== 0 || yearNumber % 400 === 0);
  const lastDay = monthNumber === 2 ? (leapYear ? 29 : 28) : [4, 6, 9, 11].includes(monthNumber) ? 30 : 31;
  return isoDay({ year: yearNumber, month: monthNumber, day: lastDay });
}

export function isWithinListHorizon(days: number | null | undefined): boolean {
  return isDayCount(days) && days <= LOOKAHEAD_DAYS;
}

export function urgencyForDays(days: number | null | undefined): Urgency {
  if (!isDayCount(days)) return 'missing';
  if (days < 0) return 'expired';
  if (days <= CRITICAL_DAYS) return 'critical';
  if (days <= SOON_DAYS) return 'soon';
  return days <= LOOKAHEAD_DAYS ? 'upcoming' : 'distant';
}

/** The urgency in the three levels of the Alerts list: what is overdue is critical, what is far off upcoming. */
export function alertsUrgencyForDays(days: number | null | undefined): AlertsUrgency {
  const urgency = urgencyForDays(days);
  if (urgency === 'expired') return 'critical';
  return urgency === 'missing' || urgency === 'distant' ? 'upcoming' : urgency;
}

const REMINDER_WINDOWS: readonly (ReminderWindow & { readonly upTo: number })[] = [
  { key: 'today', legacyDay: 0, upTo: 0 },
  { key: 'one_day', legacyDay: 1, upTo: 1 },
  { key: 'seven_days', legacyDay: 7, upTo: 7 },
  { key: 'thirty_days', legacyDay: 30, upTo: 30 },
];

/** The window that the day count lies in now; windows that were skipped are not made up for. */
export function resolveReminderWindow(days: number | null | undefined): ReminderWindow | null {
  if (!isDayCount(days)) return null;
  if (days < 0) return { key: 'overdue', legacyDay: 0 };
  const window = REMINDER_WINDOWS.find(({ upTo }) => days <= upTo);
  return window ? { key: window.key, legacyDay: window.legacyDay } : null;
}

/** When the alert for a date fires: at the local hour, that many days before. Null once that has passed. */
export function localNotifyAt(
  isoDate: DateText,
  leadDays: number | null | undefined,
  now: Date,
  hour: number = NOTIFY_HOUR_LOCAL,
  timeZone?: string,
): Date | null {
  const day = parseIsoDateParts(isoDate);
  if (!day) return null;
  const instant = localInstant(addDays(day, -(leadDays ?? 0)), hour, timeZone);
  return instant > now ? instant : null;
}

export function clampSnoozeDays(days: number | null | undefined): number {
  if (!isDayCount(days)) return DEFAULT_SNOOZE_DAYS;
  return Math.min(SNOOZE_MAX_DAYS, Math.max(SNOOZE_MIN_DAYS, Math.round(days)));
}

/**
 * The day on which a snooze truly ends: the day before the date at the latest, so that nobody misses it. One that is
 * chosen on that day or later lasts as chosen.
 */
export function snoozeEnd(chosen: string, alertDate: DateText, chosenOn: string): string {
  const dayBefore = addDaysIso(alertDate, -1);
  return dayBefore && chosenOn < dayBefore && chosen.slice(0, 10) > dayBefore ? dayBefore : chosen;
}

/**
 * Whether it was over long before it came into the vault. What came while the clock ran a year ahead came by today, once that is
 * put right.
 */
export function hadEndedOnArrival(alertDate: DateText, importedAt: DateText, today: string): boolean {
  const cameOn = importedAt && importedAt > today ? today : importedAt;
  const latest = addDaysIso(cameOn, -ENDED_BEFORE_ARRIVAL_DAYS);
  const date = dateTextOf(alertDate);
  return latest !== null && date !== null && date < latest;
}

/** Whether a reminder stays hidden today: for good once acknowledged, until the day that a snooze names. */
export function isActionSuppressed(action: DateText, snoozeUntil: DateText, today: string): boolean {
  if (action === 'ack') return true;
  return action === 'snooze' && (snoozeUntil ?? '').slice(0, 10) > today;
}

export function notificationIdentifier(kind: string, id: string, extra: string): string {
  return ['korvano', kind, id, extra].join('.');
}

/**
 * Which alert dates a filter lets through, for any store to put into its own words. Dates compare as
 * YYYY-MM-DD text, and every bound given must hold. `missing` lets records without an alert date through
 * too; without bounds it lets only those through.
 */
export interface AlertDateCondition {
  readonly missing?: true;
  readonly after?: string;
  readonly from?: string;
  readonly upTo?: string;
  readonly before?: string;
}

/**
 * The alert dates of an urgency bucket, counted from today; "none" stands for missing or distant. Null for
 * a name that is no bucket, which lets nothing through.
 */
export function expiryBucketCondition(bucket: DateText, today: string): AlertDateCondition | null {
  const ahead = (days: number) => addDaysIso(today, days) ?? today;
  switch ((bucket ?? '').trim().toLowerCase()) {
    case 'missing':
      return { missing: true };
    case 'expired':
      return { before: today };
    case 'critical':
      return { from: today, upTo: ahead(CRITICAL_DAYS) };
    case 'soon':
      return { after: ahead(CRITICAL_DAYS), upTo: ahead(SOON_DAYS) };
    case 'upcoming':
      return { after: ahead(SOON_DAYS), upTo: ahead(LOOKAHEAD_DAYS) };
    case 'distant':
      return { after: ahead(LOOKAHEAD_DAYS) };
    case 'none':
      return { missing: true, after: ahead(LOOKAHEAD_DAYS) };
    default:
      return null;
  }
}

/** The alert dates of everything that expires soon, overdue ones included. */
export function expiringHorizonCondition(today: string): AlertDateCondition {
  return { upTo: addDaysIso(today, SOON_DAYS) ?? today };
}

function isDayCount(days: number | null | undefined): days is number {
  return Number.isFinite(days);
}

function dateTextOf(value: DateText): string | null {
  return parseIsoDateParts(value) && (value ?? '').trim().slice(0, 10);
}
