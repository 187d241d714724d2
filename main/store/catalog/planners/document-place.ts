import type { DocumentFolder } from '@korvano/shared/sync/catalog/events.ts';
import type { DocumentRef, FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { type FieldChange, fieldRevisions, setClock } from '../field-clocks.ts';

/** Puts a live document into the folder, or to the root. The row that the screens read is the caller's. */
export function placeDocument(
  context: CatalogContext,
  document: DocumentRef,
  folder: FolderRef | null,
  change: FieldChange<'folder'>,
): DocumentFolder {
  context.db.run(
    'UPDATE catalog_documents SET folder_id = ?, folder_incarnation = ?, revision = ? WHERE entity_id = ?',
    folder?.entityId ?? null,
    folder?.incarnationId ?? null,
    change.seq,
    document.entityId,
  );
  return publishPlace(context, document, folder, change);
}

/** The clock and the event of a document's place, whose row says it already. */
export function publishPlace(
  context: CatalogContext,
  document: DocumentRef,
  folder: FolderRef | null,
  change: FieldChange<'folder'>,
): DocumentFolder {
  setClock(context.db, document, 'folder', change.stamp, change.seq);
  const fields = fieldRevisions(context, ['folder'], ['folder'], change);
  return { type: 'document.folder', target: document, folder, fields };
}
