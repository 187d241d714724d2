import type { DatabaseHandle } from './db/database-handle.ts';

/**
 * What an UPDATE of `documents` sets `updated_at` to; it takes the current time as its one placeholder. The
 * value always moves forward, even after the clock went back: phones and the search index learn of a change
 * by it.
 */
export const MOVED_UPDATED_AT_SQL =
  "MAX(?, COALESCE(strftime('%Y-%m-%dT%H:%M:%fZ', documents.updated_at, '+0.001 seconds'), ''))";

/**
 * Sends a live document to the phones again, because something that travels with it has changed: its filing,
 * labels or reminders. A document in the trash travels by its deletion.
 */
export function touchDocument(db: DatabaseHandle, documentId: string): void {
  db.run(
    `UPDATE documents SET updated_at = ${MOVED_UPDATED_AT_SQL} WHERE id = ? AND deleted_at IS NULL`,
    new Date().toISOString(),
    documentId,
  );
}
