import {
  type AlertDateKind,
  cardExpirationIso,
  daysUntilIsoDate,
} from '@korvano/shared/expiry/expiry-policy.ts';
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import { isDateQuestion, type ReminderItem } from '@korvano/shared/reminders/reminder-item.ts';
import {
  dateQuestionNotice,
  dateQuestionsNotice,
  expiriesNotice,
  expiryNotice,
  foundDatesNotice,
} from '../../notifications/notices.ts';
import type { ReminderServices } from './reminder-services.ts';

/** More than stand in the notification centre at once; the others come next time. */
const MOST_NOTICES = 200;

/** The date of a document or card. */
interface Subject {
  readonly id: string;
  readonly date: string;
  /** Whether anything is to be done by then was asked, not told. */
  readonly isQuestion: boolean;
}

export const subjectOf = (item: ReminderItem): Subject => ({
  id: item.id,
  date: item.alertDate,
  isQuestion: isDateQuestion(item),
});

interface OpenNotice {
  readonly notice: Notification;
  /** One, unless it was told of together with others. */
  readonly subjects: readonly Subject[];
}

/**
 * Keeps what the notification centre says of dates true: a notice goes when its date was changed or dealt with, and when
 * a later one tells of the same date. The others get the name that the document has now, or the number of those that are
 * left.
 */
export function settleExpiryNotices(services: ReminderServices, upcoming: readonly ReminderItem[]): void {
  const items = new Map(upcoming.map((item) => [keyOf(subjectOf(item)), item]));
  const told = new Set<string>();
  const settled: string[] = [];
  for (const { notice, subjects } of openNotices(services)) {
    const left = subjects.filter((subject) => {
      const key = keyOf(subject);
      // What is no more among the upcoming may be put aside for some days only.
      return !told.has(key) && (items.has(key) || isStillAhead(services, subject));
    });
    for (const subject of subjects) told.add(keyOf(subject));
    if (left.length === 0) settled.push(notice.id);
    else reword(services, notice, left, items);
  }
  services.notificationService?.dismissAll(settled);
}

/** The same at once for a single document or card, whose date was changed or dealt with just now. */
export function settleNoticesOf(services: ReminderServices, settledId: string): void {
  const settled: string[] = [];
  for (const { notice, subjects } of openNotices(services)) {
    if (!subjects.some(({ id }) => id === settledId)) continue;
    const left = subjects.filter((subject) => isStillAhead(services, subject));
    if (left.length === 0) settled.push(notice.id);
    else reword(services, notice, left);
  }
  services.notificationService?.dismissAll(settled);
}

const keyOf = ({ id, date, isQuestion }: Subject): string => `${id} ${date}${isQuestion ? '?' : ''}`;

/** The newest first. */
function openNotices({ notificationService }: ReminderServices): OpenNotice[] {
  const notices =
    notificationService?.listNotifications({ types: ['expiry_reminder'], limit: MOST_NOTICES }) ?? [];
  return notices.flatMap((notice) => {
    const { documentId, payload } = notice;
    const isQuestion = payload['isQuestion'] === true;
    const told = isOfMany(notice) ? listOf(payload['together']) : [{ ...payload, id: documentId }];
    const subjects = told.flatMap((subject) => {
      const { id, expiryDate: date } = membersOf(subject);
      return typeof id === 'string' && typeof date === 'string' ? [{ id, date, isQuestion }] : [];
    });
    return subjects.length > 0 ? [{ notice, subjects }] : [];
  });
}

const isOfMany = ({ payload }: Notification): boolean => Array.isArray(payload['together']);

/** As it would be raised today: the days that are left are counted anew. */
function reword(
  { notificationService }: ReminderServices,
  notice: Notification,
  left: readonly Subject[],
  items?: ReadonlyMap<string, ReminderItem>,
): void {
  const { windowKey, isPaymentDue, dateKind, isFound, isQuestion } = notice.payload;
  if (isOfMany(notice)) {
    const kind: AlertDateKind = dateKind === 'renewal' ? 'renewal' : 'expiry';
    const told = left.map(({ id, date: expiryDate }) => ({
      id,
      expiryDate,
      daysUntilExpiry: daysUntilIsoDate(expiryDate, new Date()),
      isPaymentDue: isPaymentDue === true,
      dateKind: kind,
    }));
    const describe =
      isQuestion === true ? dateQuestionsNotice : isFound === true ? foundDatesNotice : expiriesNotice;
    notificationService?.reword(notice, describe(told, String(windowKey)));
    return;
  }
  const item = left[0] && items?.get(keyOf(left[0]));
  if (!item) return;
  const described = { ...item, expiryDate: item.alertDate };
  notificationService?.reword(
    notice,
    (isQuestion === true ? dateQuestionNotice : expiryNotice)(described, String(windowKey)),
  );
}

/** Whether that is still the date of the document or card, and nobody has dealt with it. */
export function isStillAhead(
  { documentStoreService: store, credentialVaultService: cards }: ReminderServices,
  { id, date, isQuestion }: Subject,
): boolean {
  if (isQuestion) return store.isDateAsked(id, date);
  if (store.getReminderAction(id, date)?.action === 'ack') return false;
  const document = store.getListedDocument(id);
  if (document) return store.raisesAlert(id, date);
  if (!cards) return false;
  try {
    const card = cards.getEntry(id);
    // A locked vault can't tell.
    return !card || (!card.archived && cardExpirationIso(card.expiryMonth, card.expiryYear) === date);
  } catch {
    // It is in the Trash.
    return false;
  }
}
