import { setImmediate as nextTurn } from 'node:timers/promises';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { fillFacetValues } from '../../store/documents/facet-values.ts';
import { fillKnownColumns } from '../../store/documents/known-columns.ts';

const DOCUMENTS_IN_ONE_TURN = 20;

/** Works out what lists tell of documents that an earlier build stored: the first were done when the database opened. */
export async function fillEarlierDocuments(
  store: Pick<DocumentStoreService, 'db' | 'isDatabaseReady'>,
): Promise<void> {
  for (const fill of [fillKnownColumns, fillFacetValues])
    while (store.isDatabaseReady() && fill(store.db, DOCUMENTS_IN_ONE_TURN)) await nextTurn();
}
