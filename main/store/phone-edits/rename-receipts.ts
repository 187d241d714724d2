import { readCatalogMeta } from '../catalog/catalog-context.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';

/** After that a repeated rename is decided anew, by its stamp. */
const KEPT_MS = 30 * 24 * 60 * 60 * 1000;

export interface RenameReceipt {
  readonly requestHash: string;
  /** As it was sent. */
  readonly response: string;
}

/** The answers given to phones' renames: who didn't get one asks again, and gets the same. */
export interface RenameReceipts {
  find(pairingId: string, operationId: string): RenameReceipt | undefined;
  keep(pairingId: string, operationId: string, receipt: RenameReceipt): void;
}

export function renameReceipts(db: DatabaseHandle): RenameReceipts {
  return {
    find: (pairingId, operationId) =>
      db.get(
        `SELECT request_hash AS requestHash, response_json AS response FROM document_rename_receipts
         WHERE device_id = ? AND operation_id = ?`,
        pairingId,
        operationId,
      ),

    keep(pairingId, operationId, { requestHash, response }) {
      const now = Date.now();
      db.run(
        `INSERT INTO document_rename_receipts (device_id, operation_id, request_hash, response_json, created_at)
         VALUES (?, ?, ?, ?, ?)`,
        pairingId,
        operationId,
        requestHash,
        response,
        new Date(now).toISOString(),
      );
      db.run(
        'DELETE FROM document_rename_receipts WHERE created_at < ?',
        new Date(now - KEPT_MS).toISOString(),
      );
    },
  };
}

/** Which of its lifetimes in the catalogue the document lives now; null where there is no catalogue, or it has none. */
export function currentIncarnation(db: DatabaseHandle, documentId: string): string | null {
  if (!readCatalogMeta(db)) return null;
  return (
    db.value<string | null>(
      "SELECT current_incarnation FROM catalog_identities WHERE entity_id = ? AND kind = 'document'",
      documentId,
    ) ?? null
  );
}
