import { setImmediate as nextTurn } from 'node:timers/promises';
import type { VaultDatabase } from '../document-store/vault-database.ts';
import { SEARCH_RECORD_VERSION, storeSearchRecord } from './search-records.ts';

/** The main process answers the window between two turns. */
const TURN_MS = 10;
const ROWS_IN_ONE_TURN = 500;

/**
 * Looks at the documents that have no search record: an earlier build stored them, or they came from a phone. A lock ends
 * it; the next unlock goes on.
 */
export async function fillSearchRecords(store: VaultDatabase): Promise<void> {
  const isOpen = () => store.isDatabaseReady() && store.hasVaultKey();
  for (let last = ''; isOpen(); await nextTurn()) {
    const rows = store.db.all<{ id: string; version: number | null }>(
      `SELECT d.id, record.version FROM documents d LEFT JOIN search_records record ON record.document_id = d.id
       WHERE d.id > ? ORDER BY d.id LIMIT ?`,
      last,
      ROWS_IN_ONE_TURN,
    );
    const waiting = rows.filter(({ version }) => version !== SEARCH_RECORD_VERSION);
    while (waiting.length > 0) {
      const turnEnds = performance.now() + TURN_MS;
      // Each commit waits for the disk.
      store.db.transaction(() => {
        for (let row = waiting.pop(); row; row = performance.now() < turnEnds ? waiting.pop() : undefined)
          storeSearchRecord(store.db, store.cipher, row.id);
      });
      await nextTurn();
      if (!isOpen()) return;
    }
    last = rows.at(-1)?.id ?? '';
    if (rows.length < ROWS_IN_ONE_TURN) return;
  }
}
