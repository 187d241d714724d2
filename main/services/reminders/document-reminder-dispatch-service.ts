import type { DeliveryResult, DocumentReminder } from '@korvano/shared/reminders/document-reminder.ts';
import { isDiskRefusal } from '../../domain/disk-refusal.ts';
import { type NoticeDocument, nameOf } from '../../notifications/notices.ts';
import type { NotificationService } from '../../notifications/notification-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export interface DocumentReminderDispatchOptions {
  readonly documentStoreService: Pick<
    DocumentStoreService,
    'listDueDocumentReminders' | 'markDocumentReminderDelivered' | 'getDocument' | 'getDocumentTitle'
  >;
  readonly notificationService?: Pick<NotificationService, 'notify'>;
}

type Reminded = Pick<NoticeDocument, 'id' | 'originalName' | 'documentTitle'> | null;

const SWEEP_LIMIT = 50;

/**
 * Makes notifications of the reminders whose time has come. One that fails in between stays pending, and the next try
 * finds the notification that was raised already.
 */
export class DocumentReminderDispatchService {
  readonly #options: DocumentReminderDispatchOptions;

  constructor(options: DocumentReminderDispatchOptions) {
    this.#options = options;
  }

  /** The soonest first; what is over the limit waits for the next sweep. */
  runDueReminderSweep(limit: number = SWEEP_LIMIT): DocumentReminder[] {
    return this.#options.documentStoreService
      .listDueDocumentReminders(new Date().toISOString(), limit)
      .flatMap((reminder) => {
        try {
          return this.dispatchReminder(reminder);
        } catch (error) {
          // Told by now, and noted once the disk takes changes.
          if (isDiskRefusal(error)) return [];
          throw error;
        }
      });
  }

  /** Gives the reminder with what became of it. */
  dispatchReminder(reminder: DocumentReminder): DocumentReminder {
    const { documentStoreService: store } = this.#options;
    const stored = store.getDocument(reminder.documentId);
    const document = stored && { ...stored, documentTitle: store.getDocumentTitle(stored.id) };
    const name = document ? `"${nameOf(document)}"` : 'your document';
    const message = reminder.message.trim() || `Reminder: it's time to review ${name} in Korvano.`;
    return store.markDocumentReminderDelivered(reminder.id, {
      local: this.dispatchLocalReminder(reminder, document, message),
    });
  }

  /** Whoever asks for a reminder gets it, also with the notices of expiries switched off. */
  dispatchLocalReminder(reminder: DocumentReminder, document: Reminded, message: string): DeliveryResult {
    const { notificationService } = this.#options;
    if (!notificationService) return { ok: false, error: 'Local reminders are unavailable.' };
    const raised = notificationService.notify(
      {
        type: 'document_reminder',
        severity: 'info',
        title: `Reminder: ${nameOf(document)}`,
        body: message,
        route: document ? `/vault/doc/${document.id}` : '/vault',
        documentId: reminder.documentId,
        dedupeKey: `document-reminder:${reminder.id}:local`,
        payload: { reminderId: reminder.id, channel: 'local', scheduledAt: reminder.scheduledAt },
      },
      { respectSettings: false },
    );
    return 'notification' in raised
      ? { ok: true, notificationId: raised.notification.id }
      : { ok: false, error: 'Could not create the local reminder notification.' };
  }
}
