export type ReminderChannel = 'local' | 'email' | 'sms' | 'whatsapp' | 'macos-mail' | 'windows-outlook';

/** `pending` until it has run or been cancelled; the others are final. */
export type DocumentReminderStatus = 'pending' | 'sent' | 'partially_sent' | 'failed' | 'cancelled';

/** The characters of its message; the rest is cut. */
export const REMINDER_MESSAGE_MAX = 500;

/** A reminder of a document that a person asked for, at a time of their choice. */
export interface DocumentReminder {
  readonly id: string;
  readonly documentId: string;
  /** ISO-8601 UTC. */
  readonly scheduledAt: string;
  readonly channels: readonly ReminderChannel[];
  /** Null also while the vault is locked. */
  readonly recipientEmail: string | null;
  readonly recipientPhone: string | null;
  readonly message: string;
  readonly status: DocumentReminderStatus;
  /** Null until it has run. */
  readonly delivery: DeliveryResults | null;
  readonly createdAt: string;
  readonly updatedAt: string;
}

export interface ListedDocumentReminder extends DocumentReminder {
  readonly documentName: string;
  /** The digest of its file. */
  readonly documentSha256: string;
  readonly docType: string;
}

/** How each channel fared. */
export type DeliveryResults = Readonly<Partial<Record<ReminderChannel, DeliveryResult>>>;

export interface DeliveryResult {
  readonly ok: boolean;
  readonly notificationId?: string | null;
  readonly error?: string;
}
