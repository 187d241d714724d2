import type { DatabaseHandle } from './db/database-handle.ts';
import { keepEntryUpToDate } from './search/search-entries.ts';

const TIME = "'%Y-%m-%dT%H:%M:%fZ'";
const AFTER_CURSORS = `COALESCE(
  (SELECT strftime(${TIME}, latest_cursor, '+0.001 seconds') FROM sync_horizon), '')`;
/** Phones get documents of one stamp in one piece. */
const SHARING_STAMP = 500;

/** The time of a change that phones learn of by it: later than all they have seen, even after the clock went back. */
export function changedNowSql(now = '?'): string {
  return `MAX(${now}, ${AFTER_CURSORS})`;
}

/**
 * What a write to `documents` sets `updated_at` to, from the expression that gives the current time. The value
 * always moves forward, even after the clock went back: phones and the search index learn of a change by it. One
 * statement that changes many documents gives them stamps some milliseconds apart.
 */
export function movedUpdatedAtSql(now = '?'): string {
  const earlier = `COALESCE(strftime(${TIME}, documents.updated_at, '+0.001 seconds'), '')`;
  return `strftime(${TIME}, MAX(${now}, ${earlier}, ${AFTER_CURSORS}),
    '+' || (documents.rowid / ${SHARING_STAMP} * 0.001) || ' seconds')`;
}

/**
 * Sends a live document to the phones again, because something that travels with it has changed: its filing,
 * labels or reminders. No search reads them, so its search entry stays up to date. A document in the trash travels by
 * its deletion.
 */
export function touchDocument(db: DatabaseHandle, documentId: string): void {
  const earlier = db.value<string>(
    'SELECT updated_at FROM documents WHERE id = ? AND deleted_at IS NULL',
    documentId,
  );
  if (earlier === undefined) return;
  touchSearchedDocument(db, documentId);
  keepEntryUpToDate(db, documentId, earlier);
}

/** The same for what searches read: the search entry has to be made again. */
export function touchSearchedDocument(db: DatabaseHandle, documentId: string): void {
  db.run(
    `UPDATE documents SET updated_at = ${movedUpdatedAtSql()} WHERE id = ? AND deleted_at IS NULL`,
    new Date().toISOString(),
    documentId,
  );
}
