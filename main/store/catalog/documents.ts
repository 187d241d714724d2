/*
 * Builds references to documents and finds the folder in which a live one lies. Both ids must
 * match the row, so a reference to another incarnation finds nothing.
 */
import type { DocumentRef, FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { folderRefOrRoot } from './folders.ts';

export function documentRef(entityId: string, incarnationId: string): DocumentRef {
  return { kind: 'document', entityId, incarnationId };
}

export interface LiveDocument {
  /** Null for the root. */
  readonly folder: FolderRef | null;
}

/** A document's row stands for its current lifetime alone. */
export function liveDocument(
  db: DatabaseHandle,
  { entityId, incarnationId }: DocumentRef,
): LiveDocument | null {
  const row = db.get<{ id: string | null; incarnation: string | null }>(
    `SELECT folder_id AS id, folder_incarnation AS incarnation FROM catalog_documents
     WHERE entity_id = ? AND incarnation_id = ?`,
    entityId,
    incarnationId,
  );
  // Null means that no such live document exists, while an object with a null folder means one at
  // the root.
  return row ? { folder: folderRefOrRoot(row.id, row.incarnation) } : null;
}
