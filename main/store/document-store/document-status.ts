import { projectDateColumns } from '@korvano/shared/metadata/date-metadata/date-role-assignment.ts';
import type { DocumentChanges } from '../documents/document-review.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface DocumentStatus {
  /**
   * The way of every change to a live document's status and fields after its import. A date that the document has in
   * another role already is left out. Throws when there is no such live document.
   */
  updateDocumentStatus(documentId: string, status: string, changes?: DocumentChanges): void;
}

export function documentStatus(store: VaultDatabase): DocumentStatus {
  return {
    updateDocumentStatus(documentId, status, changes = {}) {
      const { documents } = store.repositories;
      const projected = projectDateColumns(documents.getListedDocument(documentId), changes);
      documents.updateDocumentStatus(documentId, status, projected);
    },
  };
}
