import type { DocumentReminder, ListedDocumentReminder } from '../reminders/document-reminder.ts';
import type { ReminderItem, UpcomingReminders } from '../reminders/reminder-item.ts';

/** What the vault knows to end: documents and payment cards. An id is a document's or a card's. */
export interface RemindersApi {
  /** What ends within so many days, 180 at most, and what has ended. */
  listUpcoming(windowDays?: number, limit?: number): Promise<ListedReminders>;
  /** The documents of `listUpcoming` alone. Right after an unlock they are there long before the cards. */
  listUpcomingPapers(): Promise<UpcomingReminders>;
  /** What the person has put aside. */
  listArchived(limit?: number): Promise<readonly ReminderItem[]>;
  /** What the person has put off, and what comes back by itself. */
  listSnoozed(limit?: number): Promise<readonly ReminderItem[]>;
  /**
   * Puts it aside until its date changes, or notes that the document is paid. A document may have two alerts: the date says
   * which of them is meant, else the one that comes first.
   */
  ack(id: string, isPayment?: boolean, date?: string): Promise<ReminderActionAnswer>;
  /** Hides it for 1 to 60 days, 7 unless given. */
  snooze(id: string, days?: number, date?: string): Promise<ReminderActionAnswer>;
  /** Brings it back. Without a date that one is meant which was dealt with last. */
  reset(id: string, date?: string): Promise<ReminderActionAnswer>;
  /** Whether there is something to do by the day of a question. It is not asked again. */
  answerQuestion(id: string, date: string, isSomethingToDo: boolean): Promise<void>;
}

export interface ListedReminders extends UpcomingReminders {
  /** How many documents had ended long before they came into the vault, and are in no list. */
  readonly endedOnArrival: number;
}

export interface ReminderActionAnswer {
  readonly ok: true;
  readonly snoozeUntil?: string | null;
  /** Of a bill that is paid in parts the day of the next one, now that this one is. */
  readonly nextPayment?: string | null;
  /** Nothing was changed, because a later action is stored. */
  readonly skipped?: true;
}

export interface DocumentReminderRequest {
  /** Any text that reads as a date with a time. */
  readonly scheduledAt: string;
  /** At most 500 characters are kept. */
  readonly message: string;
}

/** The reminders that people set themselves, each of one document at a time of their choice. */
export interface DocumentRemindersApi {
  /** Of one document, whatever became of them; the latest time first. */
  list(documentId: string): Promise<readonly DocumentReminder[]>;
  /** Of all documents, the soonest first. */
  listPending(limit?: number): Promise<readonly ListedDocumentReminder[]>;
  /** The pending ones, the soonest first, then all others. */
  listAll(limit?: number): Promise<readonly ListedDocumentReminder[]>;
  create(documentId: string, request: DocumentReminderRequest): Promise<DocumentReminder>;
  update(reminderId: string, request: DocumentReminderRequest): Promise<DocumentReminder>;
  cancel(reminderId: string): Promise<DocumentReminder>;
  /** Resolves also when it could not be delivered: the answer's status tells. */
  sendNow(documentId: string, request: Pick<DocumentReminderRequest, 'message'>): Promise<DocumentReminder>;
}
