import { WorkInTurns } from '../../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { DocumentRelationshipService } from '../../organization/document-relationship-service.ts';

/** So few that nobody is held up. */
const DOCUMENTS_IN_ONE_TURN = 5;

/**
 * Gives facts that were stored under older rules the keys of today, and has the changed documents compared again. Goes on
 * where the last run stopped; when documents had to be put off, the next run begins anew.
 */
export async function renewIdentifierKeys({
  documentStoreService: store,
  documentRelationshipService: relationships,
}: {
  readonly documentStoreService: DocumentStoreService;
  readonly documentRelationshipService: Pick<DocumentRelationshipService, 'requestComparison'>;
}): Promise<void> {
  let { cursor, completed, deferred } = store.getCanonicalIdentifierBackfillState();
  const turns = new WorkInTurns();
  const totals = { scanned: 0, changed: 0 };
  while (!completed) {
    await turns.pause();
    if (!store.isDatabaseReady() || !store.hasVaultKey()) return;
    const batch = store.backfillCanonicalIdentifierFacts({
      afterDocumentId: cursor,
      limit: DOCUMENTS_IN_ONE_TURN,
    });
    for (const id of batch.changedDocumentIds) relationships.requestComparison(id);
    totals.scanned += batch.scanned;
    totals.changed += batch.changed;
    deferred += batch.deferred;
    cursor = batch.nextCursor;
    const isEnd = !batch.hasMore || batch.scanned === 0;
    completed = isEnd;
    store.saveCanonicalIdentifierBackfillState(
      isEnd ? { cursor: '', completed: deferred === 0, deferred: 0 } : { cursor, completed: false, deferred },
    );
  }
  if (totals.changed > 0 || deferred > 0)
    console.info('[identifier-backfill]', JSON.stringify({ ...totals, deferred }));
}
