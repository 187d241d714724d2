import type { DatabaseHandle } from '../db/database-handle.ts';
import { EPOCH, noteGivenCursor, startAfter } from './begin-anew.ts';

export interface WaitingChanges {
  /** Up to which the phone has read. */
  readonly cursor: string;
  readonly changedCount: number;
  readonly deletedCount: number;
  readonly organizationCount: number;
}

/**
 * Up to where each phone has read the documents. A cursor is a time; what changes afterwards has a later one. `readUpTo` is
 * what a session knows better than the database.
 */
export interface DocumentCursors {
  countWaiting(pairingId: string, readUpTo?: string): WaitingChanges;
  /**
   * Where the phone's next page begins. A cursor later than any that this database has given out comes from before a
   * backup was restored: what the phone has read since then holds no longer, and it begins anew.
   */
  startFor(pairingId: string, cursor: string | null): string;
  /** Later than all there is and earlier than every change to come, whatever the clock does. */
  takeCursor(now: number): string;
  /** The phone is given this cursor, whether it gets it or not. */
  noteGiven(pairingId: string, cursor: string): void;
  note(pairingId: string, cursor: string): void;
}

const COUNTS = `
  SELECT
    (SELECT COUNT(*) FROM documents WHERE deleted_at IS NULL AND updated_at > @cursor) AS changedCount,
    (SELECT COUNT(*) FROM documents trashed
      WHERE deleted_at > '' AND (deleted_at > @cursor OR EXISTS
        (SELECT 1 FROM document_deletions WHERE document_id = trashed.id AND deleted_at > @cursor))) AS deletedCount,
    (SELECT COUNT(*) FROM vault_folders WHERE updated_at > @cursor)
      + (SELECT COUNT(*) FROM smart_collections WHERE updated_at > @cursor) AS organizationCount`;

const LATEST = `
  SELECT MAX(@now, COALESCE((SELECT latest_cursor FROM sync_horizon), ''),
    COALESCE((SELECT MAX(updated_at) FROM documents WHERE deleted_at IS NULL), ''),
    COALESCE((SELECT MAX(deleted_at) FROM document_deletions), ''),
    COALESCE((SELECT MAX(updated_at) FROM vault_folders), ''),
    COALESCE((SELECT MAX(updated_at) FROM smart_collections), ''))`;

export function documentCursors(db: DatabaseHandle): DocumentCursors {
  /** After a power cut phones may have to read some of it again. */
  const writeInPassing = (sql: string, ...values: readonly string[]) =>
    void db.transactionInPassing(() => db.run(sql, ...values));
  const notedFor = (pairingId: string) =>
    db.value<string>('SELECT last_cursor FROM sync_state WHERE device_id = ?', pairingId);
  return {
    countWaiting(pairingId, readUpTo = notedFor(pairingId)) {
      const cursor = readUpTo || EPOCH;
      const counts = db.get<Omit<WaitingChanges, 'cursor'>>(COUNTS, { cursor });
      return { cursor, changedCount: 0, deletedCount: 0, organizationCount: 0, ...counts };
    },

    startFor(pairingId, cursor) {
      const latest = db.value<string>('SELECT latest_cursor FROM sync_horizon');
      const isAfterAll = latest !== undefined && cursor !== null && cursor > latest;
      return !cursor || isAfterAll ? EPOCH : startAfter(db, pairingId, cursor);
    },

    takeCursor(now) {
      // Of this very millisecond there may be more to come.
      const cursor = db.value<string>(LATEST, { now: new Date(now - 1).toISOString() }) ?? EPOCH;
      writeInPassing(
        `INSERT INTO sync_horizon (id, latest_cursor) VALUES (1, ?)
         ON CONFLICT (id) DO UPDATE SET latest_cursor = excluded.latest_cursor`,
        cursor,
      );
      return cursor;
    },

    noteGiven: (pairingId, cursor) => noteGivenCursor(db, pairingId, cursor),

    note(pairingId, cursor) {
      writeInPassing(
        `INSERT INTO sync_state (device_id, last_cursor, updated_at)
         SELECT id, ?, ? FROM paired_devices WHERE id = ?
         ON CONFLICT (device_id) DO UPDATE SET last_cursor = excluded.last_cursor, updated_at = excluded.updated_at`,
        cursor,
        new Date().toISOString(),
        pairingId,
      );
    },
  };
}
