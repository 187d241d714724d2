import { randomUUID } from 'node:crypto';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import {
  CENTRE_LENGTH,
  DOCUMENT_READY,
  type Notification,
  type NotificationListOptions,
  type NotificationSummary,
} from '@korvano/shared/notifications/notification.ts';
import { isDiskRefusal } from '../domain/disk-refusal.ts';
import { AuditRepository } from './audit-repository.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { parseJsonObject } from './json-columns.ts';

export interface NewNotification {
  readonly id?: string;
  /** `system` unless given. */
  readonly type?: string;
  /** `info` unless given; `warning`, `danger` and `critical` have priority. */
  readonly severity?: string;
  readonly title?: string;
  readonly body?: string;
  readonly route?: string | null;
  readonly documentId?: string | null;
  /** A key names one notification for as long as its row exists, read and dismissed ones included. */
  readonly dedupeKey?: string | null;
  readonly payload?: object;
}

interface NotificationRow {
  readonly id: string;
  readonly type: string;
  readonly severity: string;
  readonly title: string;
  readonly body: string | null;
  readonly route: string | null;
  readonly document_id: string | null;
  readonly dedupe_key: string | null;
  readonly payload_json: string | null;
  readonly read_at: string | null;
  readonly dismissed_at: string | null;
  readonly delivery_status: string | null;
  readonly delivered_at: string | null;
  readonly created_at: string;
  readonly updated_at: string;
}

const DEFAULT_LIMIT = 30;
const MAX_LIMIT = 200;
const MAX_TYPES = 10;

const DAY_MS = 86_400_000;
/** The types that follow from today's date. */
const TOLD_BY_TIME = `'expiry_reminder', 'document_reminder', 'backup_reminder', 'backup_verification_reminder'`;

const NEWEST_FIRST = 'ORDER BY created_at DESC, rowid DESC';
/**
 * Whatever is unread is found in the notification centre, but for old news of documents that were read. Those dismissed keep
 * their places among the newest: no older one comes back for them, and the number of unread ones goes down.
 */
const IN_CENTRE = `rowid IN (
  SELECT rowid FROM notifications
    WHERE read_at IS NULL AND dismissed_at IS NULL AND type <> '${DOCUMENT_READY}'
  UNION SELECT rowid FROM
    (SELECT rowid, dismissed_at FROM notifications ${NEWEST_FIRST} LIMIT ${CENTRE_LENGTH})
    WHERE dismissed_at IS NULL)`;

/** A dismissed notification counts as read. */
const DISMISS = 'dismissed_at = COALESCE(dismissed_at, @now), read_at = COALESCE(read_at, @now)';

/**
 * The keys of what was raised while the disk took no changes: a person hears of it all the same, and once. They outlive the
 * connection, whose place another one takes as soon as there is room.
 */
const RAISED_UNSTORED = new Set<string>();

/** The notification centre's entries, and which reminders have been delivered already. */
export class NotificationRepository {
  readonly #db: DatabaseHandle;
  readonly #audit: AuditRepository;

  constructor(db: DatabaseHandle) {
    this.#db = db;
    this.#audit = new AuditRepository(db);
  }

  /** Writes nothing when there is a notification of that dedupe key already, and gives that one. */
  createNotification(input: NewNotification = {}): { created: boolean; notification: Notification } {
    const dedupeKey = trimmed(input.dedupeKey);
    const existing = this.getNotificationByDedupeKey(dedupeKey);
    if (existing) return { created: false, notification: existing };
    const now = new Date().toISOString();
    const row: NotificationRow = {
      id: trimmed(input.id) ?? randomUUID(),
      type: trimmed(input.type) ?? 'system',
      severity: trimmed(input.severity) ?? 'info',
      title: trimmed(input.title) ?? 'Korvano notification',
      body: trimmed(input.body),
      route: trimmed(input.route),
      document_id: trimmed(input.documentId),
      dedupe_key: dedupeKey,
      payload_json: JSON.stringify(input.payload ?? {}),
      read_at: null,
      dismissed_at: null,
      delivery_status: 'pending',
      delivered_at: null,
      created_at: now,
      updated_at: now,
    };
    const isNew = !RAISED_UNSTORED.has(dedupeKey ?? '');
    try {
      this.#store(row);
      RAISED_UNSTORED.delete(dedupeKey ?? '');
    } catch (error) {
      if (!dedupeKey || !isDiskRefusal(error)) throw error;
      RAISED_UNSTORED.add(dedupeKey);
    }
    return { created: isNew, notification: toNotification(row) };
  }

  #store(row: NotificationRow): void {
    this.#db.transaction(() => {
      this.#db.run(
        `INSERT INTO notifications (id, type, severity, title, body, route, document_id, dedupe_key, payload_json,
           delivery_status, created_at, updated_at)
         VALUES (@id, @type, @severity, @title, @body, @route, @document_id, @dedupe_key, @payload_json,
           @delivery_status, @created_at, @updated_at)`,
        { ...row },
      );
      const { type, severity, document_id: documentId, route } = row;
      this.#audit.logAuditEvent('notification_created', row.id, { type, severity, documentId, route });
    });
  }

  getNotification(id: string): Notification | null {
    return this.#find('id = ?', id);
  }

  getNotificationByDedupeKey(key: string | null | undefined): Notification | null {
    const dedupeKey = trimmed(key);
    return dedupeKey ? this.#find('dedupe_key = ?', dedupeKey) : null;
  }

  /** Newest first. */
  listNotifications(options: NotificationListOptions = {}): Notification[] {
    if (options.forCentre)
      return this.#db
        .all<NotificationRow>(`SELECT * FROM notifications WHERE ${IN_CENTRE} ${NEWEST_FIRST}`)
        .map(toNotification);
    const { includeDismissed = false, unreadOnly = false, types = [] } = options;
    const named = types.map((type) => type.trim()).filter(Boolean);
    const isWanted = '(@includeDismissed OR dismissed_at IS NULL) AND (NOT @unreadOnly OR read_at IS NULL)';
    // Those of a type may be few and old: an index finds them without all the others.
    const found = types.length
      ? `rowid IN (SELECT rowid FROM notifications
           WHERE type IN (SELECT value FROM json_each(@types)) AND ${isWanted} ${NEWEST_FIRST} LIMIT @limit)`
      : `@types IS NULL AND ${isWanted}`;
    return this.#db
      .all<NotificationRow>(`SELECT * FROM notifications WHERE ${found} ${NEWEST_FIRST} LIMIT @limit`, {
        includeDismissed: Number(includeDismissed),
        unreadOnly: Number(unreadOnly),
        types: types.length > 0 ? JSON.stringify(named.slice(0, MAX_TYPES)) : null,
        limit: limitWithin(options.limit || DEFAULT_LIMIT, DEFAULT_LIMIT, MAX_LIMIT),
      })
      .map(toNotification);
  }

  getNotificationSummary(): NotificationSummary {
    const counts = this.#db.get<Omit<NotificationSummary, 'latest'>>(
      `SELECT COUNT(*) AS total,
         (SELECT COUNT(*) FROM notifications WHERE read_at IS NULL AND ${IN_CENTRE}) AS unread,
         COUNT(*) FILTER (WHERE dismissed_at IS NULL AND severity IN ('warning', 'danger', 'critical')) AS priority
       FROM notifications`,
    );
    const [latest = null] = this.listNotifications({ limit: 1 });
    return { total: 0, unread: 0, priority: 0, ...counts, latest };
  }

  /** Keeps the time of the first reading. */
  markNotificationRead(id: string): Notification | null {
    return this.#update(id, 'read_at = COALESCE(read_at, @now)');
  }

  markAllNotificationsRead(): { updated: number } {
    const { changes } = this.#db.run(
      'UPDATE notifications SET read_at = @now, updated_at = @now WHERE read_at IS NULL AND dismissed_at IS NULL',
      { now: new Date().toISOString() },
    );
    return { updated: changes };
  }

  dismissNotification(id: string): Notification | null {
    return this.#update(id, DISMISS);
  }

  /** What it told is over. It may be told again, which a dismissed one is not. */
  takeBackNotification(id: string): Notification | null {
    return this.#update(id, `${DISMISS}, dedupe_key = NULL`);
  }

  dismissNotifications(ids: readonly string[]): void {
    this.#db.run(
      `UPDATE notifications SET ${DISMISS}, updated_at = @now
       WHERE id IN (SELECT value FROM json_each(@ids))`,
      { ids: JSON.stringify(ids), now: new Date().toISOString() },
    );
  }

  /** Says the same anew, for whoever has not dismissed it. */
  rewordNotification(id: string, { title, body }: Pick<Notification, 'title' | 'body'>): Notification | null {
    return this.#update(id, 'title = @title, body = @body', { title, body });
  }

  /** Notes how far the system's notification got. A status that begins with `shown` is a delivery. */
  updateNotificationDelivery(id: string, status: string): Notification | null {
    const deliveryStatus = trimmed(status) ?? 'unknown';
    const isDelivered = /^shown/i.test(deliveryStatus);
    return this.#update(
      id,
      `delivery_status = @deliveryStatus${isDelivered ? ', delivered_at = @now' : ''}`,
      { deliveryStatus },
    );
  }

  /** Whether the reminder of that window before that date has been delivered. */
  hasReminderWindowDelivered(documentId: string, alertDate: string, windowKey: string): boolean {
    return (
      this.#db.get(
        `SELECT 1 FROM reminder_window_notifications
         WHERE document_id = ? AND expiry_date = ? AND window_key = ?`,
        documentId,
        alertDate,
        windowKey,
      ) !== undefined
    );
  }

  /** The first record of a window stays. */
  markReminderWindowDelivered(
    documentId: string,
    alertDate: string,
    windowKey: string,
    notificationId?: string | null,
  ): void {
    this.#db.run(
      `INSERT INTO reminder_window_notifications (document_id, expiry_date, window_key, notification_id, notified_on)
       VALUES (?, ?, ?, ?, ?) ON CONFLICT DO NOTHING`,
      documentId,
      alertDate,
      windowKey,
      notificationId || null,
      new Date().toISOString(),
    );
  }

  /**
   * Takes back what was told by a clock that ran ahead, and has been put right since: its notices and their keys go, so
   * that the true ones come, people's own reminders wait for their time again, and what was put off then is open. Says
   * whether there was any.
   */
  forgetWhatClockAheadTold(): boolean {
    const now = new Date();
    // A clock that is put back by hours makes nobody read the same twice.
    const times = { now: now.toISOString(), ahead: new Date(now.getTime() + DAY_MS).toISOString() };
    const told = `type IN (${TOLD_BY_TIME}) AND created_at > @ahead`;
    const traces = [
      `SELECT 1 FROM notifications WHERE ${told}`,
      'SELECT 1 FROM reminder_window_notifications WHERE notified_on > @ahead',
      "SELECT 1 FROM reminder_actions WHERE action = 'snooze' AND acted_at > @ahead",
    ];
    if (this.#db.get(`${traces.join(' UNION ALL ')} LIMIT 1`, { ahead: times.ahead }) === undefined)
      return false;
    this.#db.transaction(() => {
      this.#db.run(`DELETE FROM notifications WHERE ${told}`, { ahead: times.ahead });
      this.#db.run('DELETE FROM reminder_window_notifications WHERE notified_on > ?', times.ahead);
      this.#db.run("DELETE FROM reminder_actions WHERE action = 'snooze' AND acted_at > ?", times.ahead);
      this.#db.run(
        `UPDATE document_reminders SET status = 'pending', delivery_json = NULL, updated_at = @now
         WHERE status IN ('sent', 'partially_sent', 'failed') AND scheduled_at > @now AND updated_at > @ahead`,
        times,
      );
      this.#audit.logAuditEvent('notices_of_clock_ahead_removed', null, {});
    });
    return true;
  }

  #find(condition: string, value: string): Notification | null {
    const row = this.#db.get<NotificationRow>(`SELECT * FROM notifications WHERE ${condition}`, value);
    return row ? toNotification(row) : null;
  }

  #update(
    id: string,
    assignments: string,
    values: Readonly<Record<string, string>> = {},
  ): Notification | null {
    this.#db.run(`UPDATE notifications SET ${assignments}, updated_at = @now WHERE id = @id`, {
      ...values,
      id,
      now: new Date().toISOString(),
    });
    return this.getNotification(id);
  }
}

function trimmed(text: string | null | undefined): string | null {
  return text?.trim() || null;
}

function toNotification(row: NotificationRow): Notification {
  return {
    id: row.id,
    type: row.type,
    severity: row.severity,
    title: row.title,
    body: row.body ?? '',
    route: row.route || null,
    documentId: row.document_id || null,
    dedupeKey: row.dedupe_key || null,
    payload: parseJsonObject(row.payload_json),
    readAt: row.read_at || null,
    dismissedAt: row.dismissed_at || null,
    deliveryStatus: row.delivery_status || 'pending',
    deliveredAt: row.delivered_at || null,
    createdAt: row.created_at,
    updatedAt: row.updated_at,
  };
}
