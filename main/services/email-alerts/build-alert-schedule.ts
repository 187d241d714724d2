import { createHash } from 'node:crypto';
import { type AlertKind, alertKey, WINDOW_BY_LEAD_DAYS } from '@korvano/shared/email-alerts/alert-key.ts';
import type { ScheduledAlert } from '@korvano/shared/email-alerts/email-alerts-state.ts';
import { localIsoDate, localNotifyAt, NOTIFY_LEAD_DAYS } from '@korvano/shared/expiry/expiry-policy.ts';
import type { DocumentReminder } from '@korvano/shared/reminders/document-reminder.ts';
import type { ReminderItem } from '@korvano/shared/reminders/reminder-item.ts';

/** How far ahead alerts are queued: as long a locked vault goes on sending. */
export const HORIZON_DAYS = 90;
/** How long after its moment an alert is still sent. */
const GRACE_HOURS = 12;

const HOUR_MS = 3_600_000;

type Upcoming = Pick<ReminderItem, 'id' | 'alertDate' | 'dateKind' | 'reminderSnoozeUntil'>;
type Reminder = Pick<DocumentReminder, 'id' | 'scheduledAt'>;

interface AlertSources {
  readonly upcoming: readonly Upcoming[];
  readonly reminders: readonly Reminder[];
}

/** What is to be sent from now on, as nothing but kinds and dates. */
export function buildAlertSchedule({ upcoming, reminders }: AlertSources, now: Date): ScheduledAlert[] {
  const horizon = now.getTime() + HORIZON_DAYS * 24 * HOUR_MS;
  const graceStart = new Date(now.getTime() - GRACE_HOURS * HOUR_MS);
  const alertAt = (
    firesAt: Date | null,
    alert: Omit<ScheduledAlert, 'sendAt' | 'key'>,
    key: string | null,
  ) =>
    key && firesAt && firesAt > graceStart && firesAt.getTime() <= horizon
      ? [{ key, ...alert, sendAt: Math.max(firesAt.getTime(), now.getTime()) }]
      : [];
  return [
    ...upcoming.flatMap((item) =>
      NOTIFY_LEAD_DAYS.flatMap((lead) =>
        alertAt(
          afterSnooze(item, localNotifyAt(item.alertDate, lead, graceStart)),
          { kind: kindOf(item), date: item.alertDate, subject: digest(`${item.id} ${item.alertDate}`) },
          dateKeyOf(item, lead),
        ),
      ),
    ),
    ...reminders.flatMap((reminder) => {
      const firesAt = new Date(reminder.scheduledAt);
      if (Number.isNaN(firesAt.getTime())) return [];
      return alertAt(firesAt, { kind: 'reminder', date: localIsoDate(firesAt) }, reminderKeyOf(reminder));
    }),
  ];
}

/** What was put off is told from the day on which it comes back, when the vault may be locked. */
function afterSnooze({ reminderSnoozeUntil }: Upcoming, firesAt: Date | null): Date | null {
  return firesAt && reminderSnoozeUntil && localIsoDate(firesAt) < reminderSnoozeUntil ? null : firesAt;
}

/** Every key that these sources can have at any time: an alert that is owed and has none of them is owed no more. */
export function liveAlertKeys({ upcoming, reminders }: AlertSources): Set<string> {
  const keys = [
    ...upcoming.flatMap((item) => NOTIFY_LEAD_DAYS.map((lead) => dateKeyOf(item, lead))),
    ...reminders.map(reminderKeyOf),
  ];
  return new Set(keys.filter((key) => key !== null));
}

const digest = (text: string): string => createHash('sha256').update(text, 'utf8').digest('base64url');

const kindOf = ({ dateKind }: Upcoming): AlertKind => (dateKind === 'renewal' ? 'renewal' : 'expiry');

const dateKeyOf = (item: Upcoming, lead: number): string | null =>
  alertKey(
    { kind: kindOf(item), sourceId: item.id, date: item.alertDate, window: WINDOW_BY_LEAD_DAYS[lead] ?? '' },
    digest,
  );

/** Made of the instant alone: the phone may be in another time zone. */
function reminderKeyOf({ id, scheduledAt }: Reminder): string | null {
  const instant = new Date(scheduledAt);
  if (Number.isNaN(instant.getTime())) return null;
  return alertKey({ kind: 'reminder', sourceId: id, date: instant.toISOString(), window: 'due' }, digest);
}
