import type { DocumentReminderRequest } from '@korvano/shared/bridge/reminders.ts';
import {
  type DocumentReminder,
  type ListedDocumentReminder,
  REMINDER_MESSAGE_MAX,
} from '@korvano/shared/reminders/document-reminder.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import type { DocumentReminderInput } from '../../store/document-reminder-repository.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** How far back a time may lie that still counts as now. */
const PAST_GRACE_MS = 60_000;

export interface DocumentReminderOptions {
  readonly documentStoreService: Pick<
    DocumentStoreService,
    | 'createDocumentReminder'
    | 'updateDocumentReminder'
    | 'cancelDocumentReminder'
    | 'listDocumentReminders'
    | 'listPendingDocumentReminders'
    | 'listAllDocumentReminders'
  >;
  readonly now?: () => number;
}

/** Whether a reminder for that instant would never fire. */
export function isScheduledInPast(scheduledMs: number, nowMs: number): boolean {
  return scheduledMs < nowMs - PAST_GRACE_MS;
}

/** The reminders that people set on documents: checked, and kept in the vault. Failures are sentences for the person. */
export class DocumentReminderService {
  readonly #store: DocumentReminderOptions['documentStoreService'];
  readonly #now: () => number;

  constructor({ documentStoreService, now = () => Date.now() }: DocumentReminderOptions) {
    this.#store = documentStoreService;
    this.#now = now;
  }

  create(documentId: string, request: DocumentReminderRequest): DocumentReminder {
    const id = required(documentId, 'A document is required to schedule a reminder.');
    return this.#store.createDocumentReminder(id, this.normalizePayload(request));
  }

  update(reminderId: string, request: DocumentReminderRequest): DocumentReminder {
    const id = required(reminderId, 'A reminder id is required.');
    return this.#store.updateDocumentReminder(id, this.normalizePayload(request));
  }

  /** A reminder that has run can no longer be cancelled. */
  cancel(reminderId: string): DocumentReminder {
    return this.#store.cancelDocumentReminder(required(reminderId, 'A reminder id is required.'));
  }

  list(documentId: string): DocumentReminder[] {
    return this.#store.listDocumentReminders(
      required(documentId, 'A document is required to list reminders.'),
    );
  }

  listPending(limit?: number): ListedDocumentReminder[] {
    return this.#store.listPendingDocumentReminders(limit);
  }

  listAll(limit?: number): ListedDocumentReminder[] {
    return this.#store.listAllDocumentReminders(limit);
  }

  normalizePayload({ scheduledAt, message }: DocumentReminderRequest): DocumentReminderInput {
    const instant = Date.parse(scheduledAt.trim());
    if (Number.isNaN(instant)) throw new Error('Pick a valid date and time for the reminder.');
    if (isScheduledInPast(instant, this.#now()))
      throw new Error('Pick a time in the future — a reminder set in the past will never fire.');
    return {
      scheduledAt: new Date(instant).toISOString(),
      channels: ['local'],
      recipientEmail: null,
      recipientPhone: null,
      message: cutText(message.trim(), REMINDER_MESSAGE_MAX),
    };
  }
}

function required(id: string, otherwise: string): string {
  const trimmed = id.trim();
  if (!trimmed) throw new Error(otherwise);
  return trimmed;
}
