import type { DatabaseHandle } from '../db/database-handle.ts';
import { hasTable } from '../db/has-table.ts';

/** What searches keep of every document's row. */
export const KEPT_COLUMNS = [
  'id',
  'original_name',
  'imported_at',
  'doc_type',
  'status',
  'source_type',
  'provider_name',
  'issue_date',
  'expiry_date',
  'renewal_date',
  'statement_period_start',
  'statement_period_end',
  'folder_id',
  'currency',
  'amount',
  'review_required',
  'size_bytes',
] as const;
const WATCHED_COLUMNS = [...KEPT_COLUMNS, 'deleted_at'];

/** Whoever missed more than that reads everything anew. */
const MOST_NOTED = 10_000;
const valuesOf = (row: string) => `(${WATCHED_COLUMNS.map((column) => `${row}.${column}`).join(', ')})`;

/** After what a document is noted. */
const CHANGES = [
  ['INSERT ON main.documents', 'NEW.id'],
  [
    `UPDATE OF ${WATCHED_COLUMNS.join(', ')} ON main.documents WHEN ${valuesOf('NEW')} IS NOT ${valuesOf('OLD')}`,
    'NEW.id',
  ],
  ['DELETE ON main.documents', 'OLD.id'],
] as const;

/**
 * From now on the vault's one writing connection notes which documents it changes, in the same transaction, for the threads
 * that search. The triggers are the connection's own: a copy of the vault, as a phone gets it, has none.
 */
export function noteChangesForSearches(db: DatabaseHandle): void {
  db.execute(`
    CREATE TABLE IF NOT EXISTS search_changes (
      place INTEGER PRIMARY KEY, -- one more than the last
      document_id TEXT -- null where any document may have changed
    );
    CREATE TEMP TRIGGER IF NOT EXISTS search_changes_forgotten AFTER INSERT ON main.search_changes BEGIN
      DELETE FROM search_changes WHERE place <= NEW.place - ${MOST_NOTED};
    END;`);
  for (const [number, [change, id]] of CHANGES.entries())
    db.execute(`
      CREATE TEMP TRIGGER IF NOT EXISTS search_changes_${number} AFTER ${change} BEGIN
        INSERT INTO search_changes (document_id) VALUES (${id});
      END;`);
  // Nobody noted what was written in between, so that what was noted before is of no more use.
  db.transactionInPassing(() => {
    const { lastInsertRowid } = db.run('INSERT INTO search_changes (document_id) VALUES (NULL)');
    db.run('DELETE FROM search_changes WHERE place < ?', lastInsertRowid);
  });
}

/** Part of every write to an entry of the full-text index, on which no trigger may stand. */
export function noteChangedEntry(db: DatabaseHandle, documentId: string): void {
  if (hasTable(db, 'search_changes'))
    db.run('INSERT INTO search_changes (document_id) VALUES (?)', documentId);
}

export interface NotedChanges {
  /** Where to go on the next time. */
  readonly place: number;
  /** Null when any document may have changed. */
  readonly ids: readonly string[] | null;
}

/** For somebody who knows nothing yet. */
export const NO_PLACE = -1;

/** Which documents have changed since the place, or their entries in the full-text index. */
export function changesSince(db: DatabaseHandle, place: number): NotedChanges {
  // The disk may have refused the table.
  if (!hasTable(db, 'search_changes')) return { place: NO_PLACE, ids: null };
  const latest = db.value<number | null>('SELECT MAX(place) FROM search_changes') ?? NO_PLACE;
  if (place === NO_PLACE || latest < place) return { place: latest, ids: null };
  if (latest === place) return { place, ids: [] };
  const noted = db.column<string | null>(
    'SELECT document_id FROM search_changes WHERE place > ? AND place <= ?',
    place,
    latest,
  );
  const ids = new Set(noted.filter((id) => id !== null));
  const isComplete = noted.length === latest - place && !noted.includes(null);
  return { place: latest, ids: isComplete ? [...ids] : null };
}
