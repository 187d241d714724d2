import { cardExpirationIso, effectiveAlertDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import type { ReminderItem } from '@korvano/shared/reminders/reminder-item.ts';
import { expiryNotice } from '../../notifications/notices.ts';
import type { ReminderServices } from './reminder-services.ts';

/** More than stand in the notification centre at once; the others come next time. */
const MOST_NOTICES = 200;

/**
 * Keeps what the notification centre says of dates true: a notice goes when its date was changed or dealt with, and when
 * a later one tells of the same date. The others get the name that the document has now.
 */
export function settleExpiryNotices(services: ReminderServices, upcoming: readonly ReminderItem[]): void {
  const items = new Map(upcoming.map((item) => [keyOf(item.id, item.alertDate), item]));
  const told = new Set<string>();
  const settled: string[] = [];
  for (const { notice, id, date } of openNotices(services)) {
    const key = keyOf(id, date);
    const item = items.get(key);
    // What is no more among the upcoming may be put aside for some days only.
    if (told.has(key) || !(item || isStillAhead(services, id, date))) settled.push(notice.id);
    else if (item) services.notificationService?.reword(notice, wordsFor(notice, item));
    told.add(key);
  }
  services.notificationService?.dismissAll(settled);
}

/** The same at once for a single document or card, whose date was changed or dealt with just now. */
export function settleNoticesOf(services: ReminderServices, settledId: string): void {
  const settled = openNotices(services).filter(
    ({ id, date }) => id === settledId && !isStillAhead(services, id, date),
  );
  services.notificationService?.dismissAll(settled.map(({ notice }) => notice.id));
}

const keyOf = (id: string, date: string): string => `${id} ${date}`;

/** The newest first. */
function openNotices({ notificationService }: ReminderServices) {
  const notices =
    notificationService?.listNotifications({ types: ['expiry_reminder'], limit: MOST_NOTICES }) ?? [];
  return notices.flatMap((notice) => {
    const { documentId: id, payload } = notice;
    const date = payload['expiryDate'];
    return id && typeof date === 'string' ? [{ notice, id, date }] : [];
  });
}

/** As it would be raised today for the day on which it was. */
function wordsFor({ payload }: Notification, item: ReminderItem) {
  const days = payload['daysUntilExpiry'];
  const daysUntilExpiry = typeof days === 'number' ? days : null;
  return expiryNotice({ ...item, expiryDate: item.alertDate, daysUntilExpiry }, String(payload['windowKey']));
}

/** Whether that is still the date of the document or card, and nobody has dealt with it. */
function isStillAhead(
  { documentStoreService: store, credentialVaultService: cards }: ReminderServices,
  id: string,
  date: string,
): boolean {
  if (store.getReminderAction(id, date)?.action === 'ack') return false;
  const document = store.getListedDocument(id);
  if (document) return effectiveAlertDate(document) === date && !store.isPaperSilent(id);
  if (!cards) return true;
  try {
    const card = cards.getEntry(id);
    // A locked vault can't tell.
    return !card || (!card.archived && cardExpirationIso(card.expiryMonth, card.expiryYear) === date);
  } catch {
    // It is in the Trash.
    return false;
  }
}
