import { TIER, withoutTier } from '@korvano/shared/sync/metadata-tier.ts';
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
  /**
   * The person has agreed that the next reading replaces what they confirmed. Until there is one, all of it counts: a reading
   * that is stopped or fails takes nothing away.
   */
  agreeToReread(documentId: string): void;
  isRereadAgreed(documentId: string): boolean;
  /** Whatever the person says of the document after it is not what they agreed to lose. */
  withdrawReread(documentId: string): void;
  /** Clears the confirmation for the reading that is stored now, if that was agreed; tells whether it was. */
  clearConfirmationForReread(documentId: string): boolean;
}

const AGREEMENT = 'reread_agreement_v1';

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
      const core = store.annotationOf(documentId, 'metadata_core_v1');
      if (core) store.upsertDocumentAnnotation(documentId, 'metadata_core_v1', withoutTier(core, TIER.USER));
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
  const isRereadAgreed = (documentId: string) => store.annotationOf(documentId, AGREEMENT) !== undefined;
  return {
    clearConfirmation,
    agreeToReread(documentId) {
      store.upsertDocumentAnnotation(documentId, AGREEMENT, { agreedAt: new Date().toISOString() });
    },
    isRereadAgreed,
    withdrawReread(documentId) {
      store.deleteDocumentAnnotationByType(documentId, AGREEMENT);
    },
    clearConfirmationForReread(documentId) {
      return store.db.transaction(() => {
        if (!isRereadAgreed(documentId)) return false;
        store.deleteDocumentAnnotationByType(documentId, AGREEMENT);
        clearConfirmation(documentId);
        store.db.run('UPDATE documents SET review_required = 1 WHERE id = ?', documentId);
        store.repositories.audit.logAuditEvent('document_confirmation_cleared_for_reread', documentId);
        return true;
      });
    },
  };
}
