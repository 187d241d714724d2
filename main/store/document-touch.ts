import type { DatabaseHandle } from './db/database-handle.ts';
import { keepEntryUpToDate } from './search/search-entries.ts';

/**
 * What a write to `documents` sets `updated_at` to, from the expression that gives the current time. The value
 * always moves forward, even after the clock went back: phones and the search index learn of a change by it.
 */
export function movedUpdatedAtSql(now = '?'): string {
  return `MAX(${now}, COALESCE(strftime('%Y-%m-%dT%H:%M:%fZ', documents.updated_at, '+0.001 seconds'), ''))`;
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
