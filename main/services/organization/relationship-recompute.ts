import { inBackground } from '../../background/window-first.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentRelationshipService } from './document-relationship-service.ts';

export const RELATIONSHIP_RECOMPUTE_LIMIT = 20;

/**
 * Works a document's relationships out anew whenever something has changed on which documents are compared. One after the
 * other: a hundred papers may have been read at once.
 */
export function attachRelationshipRecompute({
  documentStoreService,
  documentRelationshipService,
  onRecompute,
}: {
  readonly documentStoreService: Pick<DocumentStoreService, 'setIdentifierFactsChangedListener'>;
  readonly documentRelationshipService: Pick<
    DocumentRelationshipService,
    'computeSimilarityGraph' | 'requestComparison'
  >;
  readonly onRecompute?: (documentId: string) => void;
}): void {
  const waiting = new Set<string>();
  let isWorking = false;
  const workThrough = async () => {
    isWorking = true;
    for (const documentId of waiting) {
      waiting.delete(documentId);
      onRecompute?.(documentId);
      await documentRelationshipService
        .computeSimilarityGraph(documentId, { limit: RELATIONSHIP_RECOMPUTE_LIMIT })
        .catch(tell);
    }
    isWorking = false;
  };
  documentStoreService.setIdentifierFactsChangedListener((documentId) => {
    documentRelationshipService.requestComparison(documentId);
    waiting.add(documentId);
    if (!isWorking) void inBackground(workThrough);
  });
}

function tell(error: unknown): void {
  if (!isVaultLockedError(error))
    console.warn('[identifier-relationships] Saved, but not yet compared:', (error as Error)?.message);
}
