import { withoutUserTier } from '@korvano/shared/sync/metadata-tier.ts';
import { movedUpdatedAtSql } from '../document-touch.ts';
import type { DocumentAnnotations } from './annotations.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface ConfirmationReset {
  /**
   * Lets the next reading replace what a person confirmed, which that person has agreed to: nothing of it outranks the
   * reading any more, here or on paired phones. The values stay until then. Throws when there is no such live document, and
   * tells otherwise whether the person had set any values.
   */
  clearConfirmation(documentId: string): { readonly removed: number };
  /** The same for a reading that follows at once. Until then the document is to be reviewed. */
  clearConfirmationForReread(documentId: string): void;
}

export function confirmationReset(store: VaultDatabase & DocumentAnnotations): ConfirmationReset {
  const clearConfirmation = (documentId: string) =>
    store.db.transaction(() => {
      const { changes } = store.db.run(
        `UPDATE documents SET reviewed_at = NULL, updated_at = ${movedUpdatedAtSql()}
         WHERE id = ? AND deleted_at IS NULL`,
        new Date().toISOString(),
        documentId,
      );
      if (changes === 0) throw new Error('Document not found.');
      const core = store.getDocumentAnnotationByType(documentId, 'metadata_core_v1');
      if (core) store.upsertDocumentAnnotation(documentId, 'metadata_core_v1', withoutUserTier(core.content));
      // Confirmed identifiers would outlive the reading.
      store.db.run(
        `UPDATE document_facts SET status = 'extracted'
         WHERE document_id = ? AND LOWER(category) = 'identifier' AND LOWER(status) IN ('accepted', 'reviewed')`,
        documentId,
      );
      const removed = store.deleteDocumentAnnotationByType(documentId, 'trusted_metadata_v1');
      store.stampDocument(documentId);
      return { removed };
    });
  return {
    clearConfirmation,
    clearConfirmationForReread(documentId) {
      store.db.transaction(() => {
        clearConfirmation(documentId);
        store.db.run('UPDATE documents SET review_required = 1 WHERE id = ?', documentId);
        store.repositories.audit.logAuditEvent('document_confirmation_cleared_for_reread', documentId);
      });
    },
  };
}
