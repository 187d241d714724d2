import type { VaultDatabase } from './vault-database.ts';

/** The device that a document came from, and the stamp of the last edit there. */
export interface DocumentOrigin {
  readonly sourceDeviceId: string;
  readonly deviceSeq?: number;
  readonly originDeviceId?: string;
}

/** What is written down when a document comes in. */
export interface DocumentArrivals {
  recordDocumentOrigin(documentId: string, origin: DocumentOrigin): void;
}

export function documentArrivals(store: VaultDatabase): DocumentArrivals {
  return {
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
      // Phones would delete what came back under the id that it had.
      store.db.run('DELETE FROM document_deletions WHERE document_id = ?', documentId);
    },
  };
}
