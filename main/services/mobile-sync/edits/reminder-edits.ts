import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { isLiveDocument } from '../../../store/phone-edits/edited-documents.ts';
import { isScheduledInPast } from '../../reminders/document-reminder-service.ts';
import { settleMarks, settleMarksOfCopies } from '../../reminders/settle-marks.ts';
import { pushedTime, trimmed } from './pushed-items.ts';

const MAX_ID_LENGTH = 64;
const MAX_MESSAGE_LENGTH = 500;
const DATE = /^\d{4}-\d{2}-\d{2}$/;

/** Stores a person's own reminder, unless a later edit of it is stored. */
export function editReminder(
  store: DocumentStoreService,
  item: JsonRecord,
): 'accepted' | 'skipped' | 'in_past' {
  const [id, documentId] = [trimmed(item['id']), trimmed(item['documentId'])];
  const { status } = item;
  const editedAt = pushedTime(item['editedAt']);
  const instant = Date.parse(trimmed(item['scheduledAt']));
  if (!id || id.length > MAX_ID_LENGTH || !editedAt || Number.isNaN(instant)) return 'skipped';
  if ((status !== 'pending' && status !== 'cancelled') || !isLiveDocument(store.db, documentId))
    return 'skipped';

  const reminders = store.repositories.documentReminders;
  const stored = reminders.get(id);
  const isOpen =
    !stored ||
    (stored.documentId === documentId && stored.status === 'pending' && stored.updatedAt < editedAt);
  if (!isOpen) return 'skipped';
  const isNewTime = !stored || Date.parse(stored.scheduledAt) !== instant;
  if (status === 'pending' && isNewTime && isScheduledInPast(instant, Date.now())) return 'in_past';

  const scheduledAt = new Date(instant).toISOString();
  const message = cutText(textOf(item['message']), MAX_MESSAGE_LENGTH);
  store.db.transactionInPassing(() =>
    reminders.storeFromPhone({ id, documentId, scheduledAt, message, status, editedAt }),
  );
  return 'accepted';
}

/** Stores what a person did about the alert of a document or a payment card. Gives its id when that counts. */
export function takeExpiryAction(store: DocumentStoreService, item: JsonRecord): string | null {
  const id = trimmed(item['documentId']);
  const date = trimmed(item['expiryDate']).slice(0, 10);
  const { action } = item;
  const actedAt = pushedTime(item['actedAt']);
  const isReset = action === 'reset';
  if (!id || id.length > MAX_ID_LENGTH || !actedAt) return null;
  if (!isReset && ((action !== 'ack' && action !== 'snooze') || !DATE.test(date))) return null;
  if (!isLiveDocument(store.db, id) && !store.repositories.credentials.get(id)) return null;
  const { reminders } = store.repositories;
  if (!isReset && (reminders.getReminderAction(id, date)?.acted_at ?? '') >= actedAt) return null;
  const until = action === 'snooze' ? trimmed(item['snoozeUntil']).slice(0, 10) || null : null;
  // A phone that names no date for which anything was done means the whole document.
  const subject = isReset && !reminders.getReminderAction(id, date) ? null : date;
  store.db.transactionInPassing(() => {
    reminders.upsertReminderAction(id, subject, String(action), until, actedAt);
    const mark = isReset ? { reopened: subject } : {};
    settleMarks(store, id, mark);
    if (isReset) settleMarksOfCopies(store, id, mark);
  });
  return id;
}
