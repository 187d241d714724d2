import { RowsInTurn, WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { fillFacetValues } from '../../store/documents/facet-values.ts';
import { fillKnownColumns } from '../../store/documents/known-columns.ts';

/** Works out what lists tell of documents that an earlier build stored: the first were done when the database opened. */
export async function fillEarlierDocuments(
  store: Pick<DocumentStoreService, 'db' | 'isDatabaseReady'>,
): Promise<void> {
  const turns = new WorkInTurns();
  for (const fill of [fillKnownColumns, fillFacetValues]) {
    const rows = new RowsInTurn();
    do await turns.pause();
    while (store.isDatabaseReady() && rows.read((count) => fill(store.db, count)));
  }
}
