/*
 * Stores reminders and turns their rows back into objects, with the recipients sealed by the
 * column cipher. Each write passes through `#changed`, which runs the SQL, reads the row back,
 * touches the document and logs an audit event in one transaction. Reading passes through
 * `#toReminder`, which opens the recipients and puts up with damaged JSON. A reminder starts as
 * pending, or as a phone sent it, and `cancel` or `markDelivered` gives it a closing status.
 */
import { randomUUID } from 'node:crypto';
import { leadingNameOf } from '@korvano/shared/documents/device-file-names.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import type {
  DeliveryResults,
  DocumentReminder,
  DocumentReminderStatus,
  ListedDocumentReminder,
  ReminderChannel,
} from '@korvano/shared/reminders/document-reminder.ts';
import { AuditRepository } from './audit-repository.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { touchDocument } from './document-touch.ts';
import { spokenTitlesOf } from './documents/document-titles.ts';
import type { ColumnCipher } from './field-cipher.ts';
import { parseJson, parseJsonList } from './json-columns.ts';

export interface DocumentReminderInput {
  /**
   * Due times are compared as text in SQL, so this needs the same ISO form as the time given to
   * `listDue`.
   */
  readonly scheduledAt: string;
  readonly channels: readonly ReminderChannel[];
  /**
   * Undefined, null and an empty string all mean that no recipient was given; `update` then
   * decides whether the stored one goes.
   */
  readonly recipientEmail?: string | null;
  readonly recipientPhone?: string | null;
  readonly message?: string | null;
}

/** A reminder as a phone left it; only pending ones change. */
export interface PhoneReminder {
  readonly id: string;
  readonly documentId: string;
  readonly scheduledAt: string;
  readonly message: string;
  readonly status: 'pending' | 'cancelled';
  /**
   * Becomes the row's `updated_at`, and for a reminder that is not stored yet its `created_at`
   * too.
   */
  readonly editedAt: string;
}

interface ReminderRow {
  readonly id: string;
  readonly document_id: string;
  readonly scheduled_at: string;
  readonly channels_json: string;
  /**
   * Holds ciphertext, bound to the record type and the reminder's id; `#toReminder` opens it.
   */
  readonly recipient_email: string | null;
  readonly recipient_phone: string | null;
  readonly message: string | null;
  readonly status: DocumentReminderStatus;
  /**
   * Left null by `create` and filled by `markDelivered`.
   */
  readonly delivery_json: string | null;
  readonly created_at: string;
  readonly updated_at: string;
}

/**
 * The extra fields must match the column aliases in `SELECT_WITH_DOCUMENT`.
 */
interface ListedRow extends ReminderRow {
  readonly document_name: string;
  readonly document_sha256: string;
  readonly doc_type: string | null;
}

/** Rows of older builds name others than `local`, the only one that is still written. */
const CHANNELS: readonly unknown[] = [
  'local',
  'email',
  'sms',
  'whatsapp',
  'macos-mail',
  'windows-outlook',
] satisfies readonly ReminderChannel[];

/**
 * The test for the trash stands in the join, so a caller can append a WHERE clause or go straight
 * to ORDER BY.
 */
const SELECT_WITH_DOCUMENT = `
  SELECT reminder.*, d.original_name AS document_name, d.sha256 AS document_sha256, d.doc_type
  FROM document_reminders reminder
  JOIN documents d ON d.id = reminder.document_id AND d.deleted_at IS NULL`;

/**
 * The reminders that people set on documents. Those of a document in the trash stay, but are neither due nor on any
 * list but the document's own. Every change sends the document to the phones again.
 */
export class DocumentReminderRepository {
  readonly #db: DatabaseHandle;
  readonly #cipher: ColumnCipher;
  readonly #audit: AuditRepository;

  constructor(db: DatabaseHandle, cipher: ColumnCipher) {
    this.#db = db;
    this.#cipher = cipher;
    // Shares the database handle, so events logged inside a transaction of `#changed` are undone
    // along with it.
    this.#audit = new AuditRepository(db);
  }

  /** Throws with the code `vault_locked` when there is a recipient and no vault key. */
  create(documentId: string, input: DocumentReminderInput): DocumentReminder {
    // Made here and not by the database, because the recipients are sealed with the id before the
    // row exists.
    const id = randomUUID();
    const now = new Date().toISOString();
    // Sealing comes before the transaction, so a missing key throws while nothing has been
    // written.
    const recipients = {
      recipient_email: this.#sealed('reminder_recipient_email', id, input.recipientEmail),
      recipient_phone: this.#sealed('reminder_recipient_phone', id, input.recipientPhone),
    };
    // The audit event gets the time and channels only; the message and recipients stay out of the
    // log.
    return this.#changed(id, 'document_reminder_created', scheduleOf(input), () =>
      this.#db.run(
        `INSERT INTO document_reminders (id, document_id, scheduled_at, channels_json, recipient_email,
           recipient_phone, message, status, created_at, updated_at)
         VALUES (@id, @documentId, @scheduledAt, @channels, @recipient_email, @recipient_phone, @message, 'pending',
           @now, @now)`,
        { id, documentId, now, ...contentOf(input), ...recipients },
      ),
    );
  }

  get(id: string): DocumentReminder | null {
    // There is no join with the documents, so a reminder is found even while its document is in
    // the trash.
    const row = this.#row(id);
    return row ? this.#toReminder(row) : null;
  }

  /** Whatever their status, latest first. */
  listByDocument(documentId: string): DocumentReminder[] {
    return this.#db
      .all<ReminderRow>(
        'SELECT * FROM document_reminders WHERE document_id = ? ORDER BY scheduled_at DESC',
        documentId,
      )
      .map((row) => this.#toReminder(row));
  }

  /** Soonest first. */
  listPending(limit = 100): ListedDocumentReminder[] {
    return this.#list(
      "WHERE reminder.status = 'pending' ORDER BY reminder.scheduled_at",
      limitWithin(limit, 100, Number.MAX_SAFE_INTEGER),
    );
  }

  /** The pending ones, soonest first, then all others, latest first. */
  listAll(limit = 200): ListedDocumentReminder[] {
    // The first key is 0 for pending rows and 1 for the rest. The CASE gives the rest null, so
    // they tie there and the last key sorts them. Pending May and June, cancelled July and sent
    // April come out as May, June, July, April.
    return this.#list(
      `ORDER BY reminder.status <> 'pending', CASE reminder.status WHEN 'pending' THEN reminder.scheduled_at END,
         reminder.scheduled_at DESC`,
      limitWithin(limit, 200, Number.MAX_SAFE_INTEGER),
    );
  }

  /** Pending reminders whose time has come, soonest first. */
  listDue(nowIso: string, limit = 100): DocumentReminder[] {
    // The comparison includes the exact moment: a reminder for 09:00:00.000Z is due when `nowIso`
    // is that same text. A time with another offset or precision would sort wrongly.
    return this.#db
      .all<ReminderRow>(
        `SELECT reminder.* FROM document_reminders reminder
         JOIN documents d ON d.id = reminder.document_id AND d.deleted_at IS NULL
         WHERE reminder.status = 'pending' AND reminder.scheduled_at <= ?
         ORDER BY reminder.scheduled_at LIMIT ?`,
        nowIso,
        limit,
      )
      .map((row) => this.#toReminder(row));
  }

  /**
   * Replaces what a pending reminder says. An empty recipient clears the stored one, unless that could not be
   * read: then the form that the edit came from showed it empty, and it stays.
   */
  update(id: string, input: DocumentReminderInput): DocumentReminder {
    // Read before sealing, because `#sealed` needs the stored ciphertext to decide whether an
    // empty recipient clears it.
    const row = this.#existingRow(id);
    if (row.status !== 'pending') throw new Error('Only scheduled reminders can be edited.');
    const recipients = {
      recipient_email: this.#sealed(
        'reminder_recipient_email',
        id,
        input.recipientEmail,
        row.recipient_email,
      ),
      recipient_phone: this.#sealed(
        'reminder_recipient_phone',
        id,
        input.recipientPhone,
        row.recipient_phone,
      ),
    };
    return this.#changed(id, 'document_reminder_updated', scheduleOf(input), () =>
      this.#db.run(
        `UPDATE document_reminders SET scheduled_at = @scheduledAt, channels_json = @channels,
           recipient_email = @recipient_email, recipient_phone = @recipient_phone, message = @message,
           updated_at = @now
         WHERE id = @id`,
        { id, now: new Date().toISOString(), ...contentOf(input), ...recipients },
      ),
    );
  }

  /** Puts the reminder in the place of the stored one, whose channels and recipients stay. */
  storeFromPhone({ id, documentId, editedAt, ...content }: PhoneReminder): DocumentReminder {
    // The message is stored with the rest of `content` but kept out of the audit details.
    const { scheduledAt, status } = content;
    // `excluded` is the row that the insert would have written. On a conflict only the time,
    // message, status and `updated_at` are taken from it, so `document_id` and `created_at` stay
    // as stored as well. A new reminder gets the `local` channel and no recipients.
    return this.#changed(id, 'document_reminder_changed_on_phone', { scheduledAt, status }, () =>
      this.#db.run(
        `INSERT INTO document_reminders (id, document_id, scheduled_at, channels_json, message, status, created_at,
           updated_at)
         VALUES (@id, @documentId, @scheduledAt, '["local"]', @message, @status, @editedAt, @editedAt)
         ON CONFLICT (id) DO UPDATE SET scheduled_at = excluded.scheduled_at, message = excluded.message,
           status = excluded.status, updated_at = excluded.updated_at`,
        { id, documentId, editedAt, ...content },
      ),
    );
  }

  /** Cancelling twice changes nothing. A reminder that has run keeps its history and throws. */
  cancel(id: string): DocumentReminder {
    const row = this.#existingRow(id);
    // Returns before `#changed`, so a repeated cancel adds no audit event and does not touch the
    // document.
    if (row.status === 'cancelled') return this.#toReminder(row);
    if (row.status !== 'pending')
      throw new Error('Only a scheduled reminder can be cancelled; this one has already run.');
    return this.#changed(id, 'document_reminder_cancelled', {}, () =>
      this.#db.run(
        "UPDATE document_reminders SET status = 'cancelled', updated_at = ? WHERE id = ?",
        new Date().toISOString(),
        id,
      ),
    );
  }

  markDelivered(id: string, deliveryResults: DeliveryResults = {}): DocumentReminder {
    this.#existingRow(id);
    // The status is derived from the results and not passed in, so the two columns written below
    // agree.
    const status = deliveryStatusOf(deliveryResults);
    return this.#changed(id, 'document_reminder_delivered', { status, deliveryResults }, () =>
      this.#db.run(
        'UPDATE document_reminders SET status = ?, delivery_json = ?, updated_at = ? WHERE id = ?',
        status,
        JSON.stringify(deliveryResults),
        new Date().toISOString(),
        id,
      ),
    );
  }

  /** Writes a reminder with all that follows from it, or nothing. */
  #changed(id: string, eventType: string, details: object, write: () => void): DocumentReminder {
    // Anything that throws in here, the audit event included, rolls the write back.
    return this.#db.transaction(() => {
      write();
      // Read after the write, so the caller gets what is stored, and the document's id comes from
      // the row itself. A write that leaves no such row ends in an error instead of passing
      // unnoticed.
      const row = this.#existingRow(id);
      touchDocument(this.#db, row.document_id);
      this.#audit.logAuditEvent(eventType, row.document_id, { reminderId: id, ...details });
      return this.#toReminder(row);
    });
  }

  #row(id: string): ReminderRow | undefined {
    return this.#db.get('SELECT * FROM document_reminders WHERE id = ?', id);
  }

  #existingRow(id: string): ReminderRow {
    const row = this.#row(id);
    if (!row) throw new Error('Reminder not found.');
    return row;
  }

  /**
   * The first argument becomes part of the SQL text, so pass fixed strings only; the limit is
   * bound as a parameter.
   */
  #list(conditionAndOrder: string, limit: number): ListedDocumentReminder[] {
    const rows = this.#db.all<ListedRow>(`${SELECT_WITH_DOCUMENT} ${conditionAndOrder} LIMIT ?`, limit);
    // Looks the titles up for all rows in one call rather than once for each reminder.
    const titles = spokenTitlesOf(
      this.#db,
      rows.map((row) => row.document_id),
    );
    return rows.map((row) => ({
      ...this.#toReminder(row),
      documentName: leadingNameOf(row.document_name, titles.get(row.document_id)),
      documentSha256: row.document_sha256,
      docType: row.doc_type ?? '',
    }));
  }

  /** Nobody to write to needs no key. */
  #sealed(
    recordType: 'reminder_recipient_email' | 'reminder_recipient_phone',
    id: string,
    recipient: string | null | undefined,
    stored: string | null = null,
  ): string | null {
    // An empty string counts as no recipient and falls through to the next line.
    if (recipient) return this.#cipher.seal(recordType, [id], recipient);
    // With no new recipient there are three cases: nothing stored gives null, a stored value that
    // opens is cleared with null, and one that does not open is returned unchanged, so that its
    // ciphertext survives the edit.
    return stored && !this.#cipher.open(recordType, [id], stored) ? stored : null;
  }

  #toReminder(row: ReminderRow): DocumentReminder {
    // May turn out to be anything that JSON can hold. The check below lets null through, since its
    // type is also `object`, and turns a string or a number into null.
    const delivery = parseJson(row.delivery_json);
    // Channels that are not in `CHANNELS` are dropped, so callers can rely on the type. The `||`
    // makes a recipient null both when it cannot be opened and when it opens to an empty string.
    return {
      id: row.id,
      documentId: row.document_id,
      scheduledAt: row.scheduled_at,
      channels: parseJsonList(row.channels_json).filter((channel): channel is ReminderChannel =>
        CHANNELS.includes(channel),
      ),
      recipientEmail: this.#cipher.open('reminder_recipient_email', [row.id], row.recipient_email) || null,
      recipientPhone: this.#cipher.open('reminder_recipient_phone', [row.id], row.recipient_phone) || null,
      message: row.message ?? '',
      status: row.status,
      delivery: typeof delivery === 'object' ? (delivery as DeliveryResults | null) : null,
      createdAt: row.created_at,
      updatedAt: row.updated_at,
    };
  }
}

/**
 * The part of an input that goes into the audit log; adding a field here puts it there.
 */
const scheduleOf = ({ scheduledAt, channels }: DocumentReminderInput) => ({ scheduledAt, channels });

/**
 * The keys are the named parameters of the INSERT and UPDATE statements, so a rename has to be
 * made in both places. A missing message is stored as an empty string.
 */
const contentOf = ({ scheduledAt, channels, message }: DocumentReminderInput) => ({
  scheduledAt,
  channels: JSON.stringify(channels),
  message: message ?? '',
});

/** Nothing reported is a failure. */
function deliveryStatusOf(results: DeliveryResults): DocumentReminderStatus {
  const outcomes = Object.values(results).map(({ ok }) => ok);
  // An empty list holds no true, so no results at all end up here together with results that all
  // failed.
  if (!outcomes.includes(true)) return 'failed';
  // At least one channel worked by now: `local` true and `email` false give `partially_sent`,
  // `local` true alone gives `sent`.
  return outcomes.includes(false) ? 'partially_sent' : 'sent';
}
