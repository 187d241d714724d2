import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import {
  type AlertDateKind,
  addDaysIso,
  alertDateKind,
  clampSnoozeDays,
  effectiveAlertDate,
  isActionSuppressed,
  LIST_LIMIT,
  LOOKAHEAD_DAYS,
  localIsoDate,
  snoozeEnd,
} from '@korvano/shared/expiry/expiry-policy.ts';
import { EFFECTIVE_ALERT_DATE_SQL } from './alert-date-sql.ts';
import { AuditRepository } from './audit-repository.ts';
import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import { listedDocumentsById } from './documents-by-id.ts';
import { IS_SILENT_SQL } from './organization/paper-standing.ts';

/** What a person did about the reminder of one date. Dates are YYYY-MM-DD. */
export interface ReminderAction {
  readonly action: string;
  /** The local day on which a snooze ends. */
  readonly snooze_until: string | null;
  readonly acted_at: string;
}

/** A document with the date that raises its alert; its text is left unread. */
export interface AlertItem extends DocumentListRecord {
  readonly alertDate: string;
  readonly dateKind: AlertDateKind;
  /** The date is the last day to pay: the document is then due, and neither ends nor is renewed. */
  readonly isPaymentDue: boolean;
}

export interface ReminderActionResult {
  readonly ok: true;
  readonly snoozeUntil?: string | null;
  /** Nothing was changed, because a later action is stored. */
  readonly skipped?: true;
}

interface AlertRow {
  readonly id: string;
  readonly alert_date: string;
  readonly action: string | null;
  readonly snooze_until: string | null;
}

const READ_TOGETHER = 20;

/**
 * Live documents with an alert date and the action taken on that very date. One that the phone has dated by a cloud
 * reading alerts while this computer is still reading it.
 */
const alertsFrom = (tables: string) => `
  SELECT d.id, ${EFFECTIVE_ALERT_DATE_SQL} AS alert_date, act.action, act.snooze_until
  FROM ${tables}
    ON act.document_id = d.id AND act.expiry_date = ${EFFECTIVE_ALERT_DATE_SQL}
  WHERE d.deleted_at IS NULL AND (d.expiry_date <> '' OR d.renewal_date <> '')
    AND (d.status IN ('ready', 'needs_review') OR
      (d.extraction_source = 'cloud_ai' AND d.status IN ('queued', 'ocr_processing', 'extracting')))`;
const ALL_ALERTS = alertsFrom('documents d LEFT JOIN reminder_actions act');
/** A person acts on few of all alerts: this never looks through the documents. */
const ALERTS_ACTED_ON = alertsFrom('reminder_actions act CROSS JOIN documents d');

/**
 * Which documents are due for an expiry or renewal reminder, and what people did about each reminder. An action
 * counts for the date that it was taken on; payment cards have their actions here too, under their own ids.
 */
export class ReminderRepository {
  readonly #db: DatabaseHandle;
  readonly #audit: AuditRepository;

  constructor(db: DatabaseHandle) {
    this.#db = db;
    this.#audit = new AuditRepository(db);
  }

  /**
   * The open reminders for dates up to that many days ahead, soonest date first. Over the limit the coming dates
   * stay, and of the overdue ones the latest.
   */
  listReminderCandidates(windowDays = LOOKAHEAD_DAYS, limit = LIST_LIMIT): AlertItem[] {
    const alerts = [...this.readUpcomingRenewals(windowDays, limit)];
    return alerts.sort((a, b) => compareText(a.alertDate, b.alertDate));
  }

  /**
   * The same in no order, for whoever has others to serve meanwhile: the documents lie all over a large database, and are
   * read a few at a time.
   */
  *readUpcomingRenewals(windowDays = LOOKAHEAD_DAYS, limit = LIST_LIMIT): Generator<AlertItem> {
    const rows = this.#findUpcoming(windowDays, limit);
    for (let start = 0; start < rows.length; start += READ_TOGETHER)
      yield* this.#withDocuments(rows.slice(start, start + READ_TOGETHER));
  }

  listUpcomingRenewals(windowDays?: number, limit?: number): AlertItem[] {
    return this.listReminderCandidates(windowDays, limit);
  }

  /** Reminders that were acknowledged, the latest first. */
  listArchivedReminders(limit = LIST_LIMIT): AlertItem[] {
    return this.#withDocuments(
      this.#findAlerts(ALERTS_ACTED_ON, "AND act.action = 'ack' ORDER BY act.acted_at DESC", {}, limit),
    );
  }

  /** Reminders that a person has put off, the first to come back first. */
  listSnoozedReminders(limit = LIST_LIMIT): AlertItem[] {
    const today = localIsoDate(new Date());
    return this.#withDocuments(
      this.#findAlerts(
        ALERTS_ACTED_ON,
        `AND act.action = 'snooze' AND SUBSTR(act.snooze_until, 1, 10) > @today AND NOT ${IS_SILENT_SQL}
         ORDER BY act.snooze_until`,
        { today },
        limit,
      ),
    );
  }

  getReminderAction(documentId: string, date: string): ReminderAction | undefined {
    return this.#db.get(
      'SELECT action, snooze_until, acted_at FROM reminder_actions WHERE document_id = ? AND expiry_date = ?',
      documentId,
      date,
    );
  }

  /** Whether the reminder stays hidden today. */
  isReminderSuppressed(documentId: string, date: string, today = localIsoDate(new Date())): boolean {
    const stored = this.getReminderAction(documentId, date);
    return stored !== undefined && isActionSuppressed(stored.action, stored.snooze_until, today);
  }

  /**
   * Records `ack` or `snooze` for the date; `reset` forgets every action of the document. Throws for any other action.
   * One that was taken elsewhere says when, and changes nothing when a later one is stored. Without a time it is taken
   * here and now, and always counts. A snooze ends before the date, wherever it was chosen.
   */
  upsertReminderAction(
    documentId: string,
    date: string | null,
    action: string,
    snoozeUntil: string | null = null,
    actedAt?: string,
  ): ReminderActionResult {
    if (action === 'reset') return this.#forgetActions(documentId, date);
    const stored = this.getReminderAction(documentId, date ?? '')?.acted_at ?? '';
    if (actedAt && stored > actedAt) return { ok: true, skipped: true };
    if (action !== 'ack' && action !== 'snooze') throw new Error('Unknown reminder action.');
    const now = new Date().toISOString();
    const chosenOn = localIsoDate(new Date(actedAt ?? now));
    const until = snoozeUntil && snoozeEnd(snoozeUntil, date, chosenOn);
    this.#db.transaction(() => {
      this.#db.run(
        `INSERT INTO reminder_actions (document_id, expiry_date, action, snooze_until, acted_at)
         VALUES (?, ?, ?, ?, ?)
         ON CONFLICT (document_id, expiry_date) DO UPDATE SET
           action = excluded.action, snooze_until = excluded.snooze_until, acted_at = excluded.acted_at`,
        documentId,
        date,
        action,
        until,
        // The clock may have gone back since the stored action.
        actedAt ?? (stored > now ? stored : now),
      );
      this.#audit.logAuditEvent(`reminder_${action}`, documentId, {
        expiryDate: date,
        snoozeUntil: until,
      });
    });
    return { ok: true, snoozeUntil: until };
  }

  /** The hint is the date that the person saw; without it the document's own counts, and without one this throws. */
  ackReminder(documentId: string, hint?: string | null): ReminderActionResult {
    return this.upsertReminderAction(documentId, this.#subjectDate(documentId, hint), 'ack');
  }

  /** Hides the reminder for 1 to 60 days, counted from today. Otherwise as `ackReminder`. */
  snoozeReminder(documentId: string, days?: number | null, hint?: string | null): ReminderActionResult {
    const date = this.#subjectDate(documentId, hint);
    const snoozeUntil = addDaysIso(localIsoDate(new Date()), clampSnoozeDays(days));
    return this.upsertReminderAction(documentId, date, 'snooze', snoozeUntil);
  }

  /** Opens every reminder of the document again. */
  resetReminder(documentId: string): ReminderActionResult {
    return this.upsertReminderAction(documentId, this.#documentDate(documentId), 'reset');
  }

  /** Whether the reminder of that many days ahead was delivered, in the older record by day. */
  hasReminderNotified(documentId: string, reminderDay: number): boolean {
    return (
      this.#db.get(
        'SELECT 1 FROM reminder_notifications WHERE document_id = ? AND reminder_day = ?',
        documentId,
        reminderDay,
      ) !== undefined
    );
  }

  /** The first record of a day stays. */
  markReminderNotified(documentId: string, reminderDay: number): void {
    this.#db.run(
      'INSERT INTO reminder_notifications (document_id, reminder_day, notified_on) VALUES (?, ?, ?) ON CONFLICT DO NOTHING',
      documentId,
      reminderDay,
      new Date().toISOString(),
    );
  }

  #findUpcoming(windowDays: number, limit: number): AlertRow[] {
    const today = localIsoDate(new Date());
    const days = Number.isFinite(windowDays) ? windowDays : LOOKAHEAD_DAYS;
    return this.#findAlerts(
      ALL_ALERTS,
      `AND alert_date <= @until AND NOT ${IS_SILENT_SQL}
       AND (act.action IS NULL OR
         (act.action = 'snooze' AND SUBSTR(COALESCE(act.snooze_until, ''), 1, 10) <= @today))
       ORDER BY alert_date < @today, CASE WHEN alert_date >= @today THEN alert_date END, alert_date DESC`,
      { today, until: addDaysIso(today, days) ?? today },
      limit,
    );
  }

  #findAlerts(
    alerts: string,
    conditionAndOrder: string,
    values: Readonly<Record<string, SqlValue>>,
    limit: number,
  ): AlertRow[] {
    return this.#db.all<AlertRow>(`${alerts} ${conditionAndOrder} LIMIT @limit`, {
      ...values,
      limit: Number.isFinite(limit) ? Math.trunc(limit) : LIST_LIMIT,
    });
  }

  #withDocuments(rows: readonly AlertRow[]): AlertItem[] {
    const ids = rows.map(({ id }) => id);
    const documents = listedDocumentsById(this.#db, ids);
    const paymentDates = this.#paymentDatesOf(ids);
    return rows.flatMap((row) => {
      const document = documents.get(row.id);
      const isPaymentDue = paymentDates.has(`${row.id} ${row.alert_date}`);
      return document ? [toAlertItem(document, row, isPaymentDue)] : [];
    });
  }

  /** The last days to pay that their texts name, each behind the document's id. */
  #paymentDatesOf(ids: readonly string[]): ReadonlySet<string> {
    const facts = this.#db.all<{ named: string }>(
      `SELECT document_id || ' ' || value AS named FROM document_facts
       WHERE document_id IN (SELECT value FROM json_each(?)) AND fact_key = 'payment_due_date'`,
      JSON.stringify(ids),
    );
    return new Set(facts.map(({ named }) => named));
  }

  #forgetActions(documentId: string, date: string | null): ReminderActionResult {
    this.#db.transaction(() => {
      this.#db.run('DELETE FROM reminder_actions WHERE document_id = ?', documentId);
      this.#audit.logAuditEvent('reminder_reset', documentId, { expiryDate: date || null });
    });
    return { ok: true };
  }

  #subjectDate(documentId: string, hint: string | null | undefined): string {
    const date = hint || this.#documentDate(documentId);
    if (!date) throw new Error('Document has no expiry date.');
    return date;
  }

  #documentDate(documentId: string): string | null {
    const dates = this.#db.get<{ expiryDate: string | null; renewalDate: string | null }>(
      `SELECT expiry_date AS expiryDate, renewal_date AS renewalDate FROM documents
       WHERE id = ? AND deleted_at IS NULL`,
      documentId,
    );
    return dates ? effectiveAlertDate(dates) || dates.expiryDate || dates.renewalDate || null : null;
  }
}

/** Of hundreds at once: the document's own record, which nobody else has, becomes the item. */
function toAlertItem(document: DocumentListRecord, row: AlertRow, isPaymentDue: boolean): AlertItem {
  return Object.assign(document, {
    reminderAction: row.action,
    reminderSnoozeUntil: row.snooze_until,
    alertDate: row.alert_date,
    dateKind: alertDateKind(document, row.alert_date) ?? 'expiry',
    isPaymentDue,
  });
}

const compareText = (a: string, b: string) => (a < b ? -1 : Number(a > b));
