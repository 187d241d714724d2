import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';
import type { RenameResult } from '../documents/document-names.ts';
import type { VaultDatabase } from './vault-database.ts';

/**
 * Renames on any of the person's devices, of which the latest stands everywhere. Both throw a `DocumentNameError` for a
 * name that cannot be, and an error for a document that is missing or in the trash.
 */
export interface DocumentRenames {
  /** Refused as a conflict when the name or its revision is no longer the one that the person saw. */
  renameDocument(
    documentId: string,
    name: string,
    expectedName?: string | null,
    expectedRevision?: number | null,
  ): RenameResult;
  /** A rename that a paired phone has made. */
  applyRemoteRename(documentId: string, name: string, stamp: Stamp): RenameResult;
}

export function documentRenames(store: VaultDatabase): DocumentRenames {
  const isLive = (documentId: string) =>
    store.db.get('SELECT 1 FROM documents WHERE id = ? AND deleted_at IS NULL', documentId) !== undefined;

  return {
    renameDocument(documentId, name, expectedName, expectedRevision) {
      const stamp = isLive(documentId) ? store.deviceClock?.tick() : undefined;
      return store.repositories.documents.renameDocument(documentId, name, {
        expectedName: expectedName ?? null,
        expectedRevision: expectedRevision ?? null,
        stamp: stamp ?? null,
      });
    },

    applyRemoteRename(documentId, name, stamp) {
      try {
        store.deviceClock?.observe(stamp.sequence);
      } catch (error) {
        // The next edit that arrives brings the clock forward.
        console.warn('[documents] the edit clock could not take in a rename:', (error as Error)?.message);
      }
      return store.repositories.documents.applyRemoteRename(documentId, name, stamp);
    },
  };
}
