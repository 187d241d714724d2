import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { type DocumentRow, SELECT_DOCUMENTS, toDocumentRecord } from '../document-rows.ts';
import type { VaultDatabase } from './vault-database.ts';

/** The device that a document came from, and the stamp of the last edit there. */
export interface DocumentOrigin {
  readonly sourceDeviceId: string;
  readonly deviceSeq?: number;
  readonly originDeviceId?: string;
}

/** What is asked and written down when a document comes in. */
export interface DocumentArrivals {
  /** The live documents with this content, but for the one named, newest import first. */
  listDocumentsBySha(sha256: string, exceptId?: string): DocumentRecord[];
  recordDocumentOrigin(documentId: string, origin: DocumentOrigin): void;
}

export function documentArrivals(store: VaultDatabase): DocumentArrivals {
  return {
    listDocumentsBySha(sha256, exceptId = '') {
      const digest = sha256.trim();
      if (!digest) return [];
      return store.db
        .all<DocumentRow>(
          `${SELECT_DOCUMENTS} WHERE d.sha256 = ? AND d.id <> ? AND d.deleted_at IS NULL
           ORDER BY d.imported_at DESC`,
          digest,
          exceptId,
        )
        .map((row) => toDocumentRecord(row, store.cipher));
    },

    recordDocumentOrigin(documentId, { sourceDeviceId, deviceSeq, originDeviceId }) {
      store.db.run(
        `UPDATE documents SET source_device_id = ?, device_seq = COALESCE(?, device_seq),
           origin_device_id = COALESCE(?, origin_device_id)
         WHERE id = ?`,
        sourceDeviceId,
        deviceSeq ?? null,
        originDeviceId ?? null,
        documentId,
      );
    },
  };
}
