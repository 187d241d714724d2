import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { EditedDocument } from './edited-documents.ts';

/** What decides whether a phone's version of a document's details stands. */
export interface ReviewedDocument extends EditedDocument {
  readonly rev: number;
}

export function findReviewedDocument(db: DatabaseHandle, documentId: string): ReviewedDocument | undefined {
  return db.get(
    `SELECT updated_at, deleted_at, device_seq, origin_device_id, rev FROM documents
     WHERE id = ? AND deleted_at IS NULL`,
    documentId,
  );
}

/** The document's details were last edited so. Its time moves no further back than the phone's own. */
export function stampReviewedDocument(
  db: DatabaseHandle,
  documentId: DocumentListRecord['id'],
  { stamp, rev, at }: { readonly stamp: Stamp; readonly rev: number; readonly at: string },
): void {
  db.run(
    `UPDATE documents SET device_seq = ?, origin_device_id = ?, rev = MAX(COALESCE(rev, 1) + 1, ?),
       updated_at = MAX(updated_at, ?)
     WHERE id = ?`,
    stamp.sequence,
    stamp.deviceId,
    rev,
    at,
    documentId,
  );
}
