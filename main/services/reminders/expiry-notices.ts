import { cardExpirationIso, effectiveAlertDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import type { ReminderItem } from '@korvano/shared/reminders/reminder-item.ts';
import { expiryNotice } from '../../notifications/notices.ts';
import type { ReminderServices } from './reminder-service.ts';

/** More than stand in the notification centre at once; the others come next time. */
const MOST_NOTICES = 200;

/**
 * Keeps what the notification centre says of dates true: a notice goes when its date was changed or dealt with, and when
 * a later one tells of the same date. The others get the name that the document has now.
 */
export function settleExpiryNotices(services: ReminderServices, upcoming: readonly ReminderItem[]): void {
  const { notificationService } = services;
  const told = new Set<string>();
  const notices =
    notificationService?.listNotifications({ types: ['expiry_reminder'], limit: MOST_NOTICES }) ?? [];
  for (const notice of notices) {
    const { documentId: id, payload } = notice;
    const date = payload['expiryDate'];
    if (!id || typeof date !== 'string') continue;
    const isToldLater = told.has(`${id} ${date}`);
    told.add(`${id} ${date}`);
    if (isToldLater || !isStillAhead(services, id, date)) {
      notificationService?.dismiss(notice.id);
      continue;
    }
    const item = upcoming.find((each) => each.id === id && each.alertDate === date);
    if (item) notificationService?.reword(notice, wordsFor(notice, item));
  }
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
  const document = store.getDocument(id);
  if (document) return effectiveAlertDate(document) === date;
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
