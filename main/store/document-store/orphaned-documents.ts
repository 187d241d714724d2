import type { VaultDatabase } from './vault-database.ts';

/** A document that waits to be read. */
export interface QueuedDocument {
  readonly documentId: string;
  /** With its leading dot; `.bin` when there is none. */
  readonly extension: string;
}

export interface OrphanedDocuments {
  /**
   * The live documents whose status says that they are being processed while no job is there to do it, the oldest import
   * first: the process ended between the two writes.
   */
  listOrphanedQueuedDocuments(): QueuedDocument[];
}

export function orphanedDocuments(store: VaultDatabase): OrphanedDocuments {
  return {
    listOrphanedQueuedDocuments: () =>
      store.db.all<QueuedDocument>(
        // The last two are what older builds wrote.
        `SELECT id AS documentId, COALESCE(NULLIF(extension, ''), '.bin') AS extension FROM documents
         WHERE deleted_at IS NULL AND status IN ('queued', 'ocr_processing', 'extracting', 'processing', 'ocr')
           AND NOT EXISTS (SELECT 1 FROM processing_jobs WHERE document_id = documents.id)
         ORDER BY imported_at`,
      ),
  };
}
