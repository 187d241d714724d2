import type { DatabaseHandle } from './db/database-handle.ts';

/**
 * What a write to `documents` sets `updated_at` to, from the expression that gives the current time. The value
 * always moves forward, even after the clock went back: phones and the search index learn of a change by it.
 */
export function movedUpdatedAtSql(now = '?'): string {
  return `MAX(${now}, COALESCE(strftime('%Y-%m-%dT%H:%M:%fZ', documents.updated_at, '+0.001 seconds'), ''))`;
}

/**
 * Sends a live document to the phones again, because something that travels with it has changed: its filing,
 * labels or reminders. A document in the trash travels by its deletion.
 */
export function touchDocument(db: DatabaseHandle, documentId: string): void {
  db.run(
    `UPDATE documents SET updated_at = ${movedUpdatedAtSql()} WHERE id = ? AND deleted_at IS NULL`,
    new Date().toISOString(),
    documentId,
  );
}
