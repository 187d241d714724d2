import type { Command } from '@korvano/shared/sync/catalog/operations.ts';
import type { DocumentStoreService } from '../document-store-service.ts';
import { movedUpdatedAtSql } from '../document-touch.ts';

/**
 * Writes what follows for the document's own row from a decision about its life that the catalogue has just taken for a
 * phone, in the same transaction. The repositories can't do it: they would ask the catalogue again.
 */
export function followDocumentDecision(store: DocumentStoreService, command: Command): void {
  if (command.type === 'document.restore') bringBack(store, command.target.entityId);
  // What is deleted for good goes by way of the trash, from which its files are erased afterwards.
  if (command.type === 'document.trash' || command.type === 'document.purge')
    putIntoTrash(store, command.target.entityId);
}

function putIntoTrash(store: DocumentStoreService, id: string): void {
  const now = new Date().toISOString();
  const { changes } = store.db.run(
    `UPDATE documents SET deleted_at = @now, deleted_reason = 'mobile', deleted_from_folder_id = folder_id,
       folder_id = NULL, updated_at = ${movedUpdatedAtSql('@now')}
     WHERE id = @id AND deleted_at IS NULL`,
    { id, now },
  );
  if (changes === 0) return;
  store.db.run(
    `INSERT OR REPLACE INTO document_deletions (document_id, deleted_at) SELECT id, updated_at FROM documents WHERE id = ?`,
    id,
  );
  store.repositories.processingJobs.completeProcessingJob(id);
  store.dismissDocumentNotifications(id);
}

/** It begins at the root, without a folder. */
function bringBack(store: DocumentStoreService, id: string): void {
  store.bringBackDocumentNotifications(id);
  store.db.run(
    `UPDATE documents SET deleted_at = NULL, deleted_reason = NULL, deleted_from_folder_id = NULL, folder_id = NULL,
       updated_at = ${movedUpdatedAtSql('@now')}
     WHERE id = @id`,
    { id, now: new Date().toISOString() },
  );
  store.db.run('DELETE FROM document_deletions WHERE document_id = ?', id);
}
