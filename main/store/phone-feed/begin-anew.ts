import type { DatabaseHandle } from '../db/database-handle.ts';

/** Before everything: of a phone that has read nothing yet. */
export const EPOCH = '1970-01-01T00:00:00.000Z';

/**
 * What phones have read so far is no longer what stands here. Each reads all papers and items once more, whenever it comes: up to
 * the latest cursor that any phone was given, only those hold that it is given from now on.
 */
export function letAllPhonesBeginAnew(db: DatabaseHandle): void {
  db.transaction(() => {
    db.run(
      `UPDATE paired_devices SET fresh_cursors = NULL, stale_cursor = NULLIF(MAX(
         COALESCE((SELECT latest_cursor FROM sync_horizon), ''),
         COALESCE((SELECT MAX(MAX(updated_at, last_cursor)) FROM vault_sync_state), '')), '')`,
    );
    for (const table of ['sync_state', 'vault_sync_state'])
      db.run(`UPDATE ${table} SET last_cursor = ?`, EPOCH);
  });
}

/** Where a phone goes on that comes with this cursor. */
export function startAfter(db: DatabaseHandle, pairingId: string, cursor: string): string {
  const isStale = db.value<number>(
    `SELECT stale_cursor >= @cursor AND @cursor NOT IN (SELECT value FROM json_each(COALESCE(fresh_cursors, '[]')))
     FROM paired_devices WHERE id = @pairingId`,
    { cursor, pairingId },
  );
  return isStale ? EPOCH : cursor;
}

/** The phone is given this cursor. Only one that could be taken for an earlier one has to be remembered. */
export function noteGivenCursor(db: DatabaseHandle, pairingId: string, cursor: string): void {
  if (startAfter(db, pairingId, cursor) === cursor) return;
  db.transactionInPassing(() =>
    db.run(
      "UPDATE paired_devices SET fresh_cursors = json_insert(COALESCE(fresh_cursors, '[]'), '$[#]', ?) WHERE id = ?",
      cursor,
      pairingId,
    ),
  );
}
