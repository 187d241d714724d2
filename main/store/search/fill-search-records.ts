import { RowsInTurn, WorkInTurns } from '../../background/work-in-turns.ts';
import type { VaultDatabase } from '../document-store/vault-database.ts';
import { SEARCH_RECORD_VERSION, storeSearchRecord } from './search-records.ts';

/**
 * Looks at the documents that have no search record: an earlier build stored them, or they came from a phone. A lock ends
 * it; the next unlock goes on.
 */
export async function fillSearchRecords(store: VaultDatabase): Promise<void> {
  const isOpen = () => store.isDatabaseReady() && store.hasVaultKey();
  const turns = new WorkInTurns();
  const step = new RowsInTurn();
  for (let last: string | undefined = ''; last !== undefined; ) {
    await turns.pause();
    if (!isOpen()) return;
    const rows: { id: string; version: number | null }[] = step.read((count) =>
      store.db.all(
        `SELECT d.id, record.version FROM documents d LEFT JOIN search_records record ON record.document_id = d.id
         WHERE d.id > ? ORDER BY d.id LIMIT ?`,
        last ?? '',
        count,
      ),
    );
    const waiting = rows.filter(({ version }) => version !== SEARCH_RECORD_VERSION);
    while (waiting.length > 0) {
      await turns.pause();
      if (!isOpen()) return;
      // Each commit waits for the disk.
      store.db.transaction(() => {
        for (let row = waiting.pop(); row; row = turns.isDue ? undefined : waiting.pop())
          storeSearchRecord(store.db, store.cipher, row.id);
      });
    }
    last = rows.at(-1)?.id;
  }
}
