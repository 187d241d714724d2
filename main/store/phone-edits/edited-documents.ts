import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';

/** What decides whether a phone's edit of the document stands. */
export interface EditedDocument {
  readonly updated_at: string;
  readonly deleted_at: string | null;
  readonly device_seq: number;
  readonly origin_device_id: string | null;
}

export function findEditedDocument(db: DatabaseHandle, documentId: string): EditedDocument | undefined {
  return db.get(
    'SELECT updated_at, deleted_at, device_seq, origin_device_id FROM documents WHERE id = ?',
    documentId,
  );
}

export function isLiveDocument(db: DatabaseHandle, documentId: string): boolean {
  return findEditedDocument(db, documentId)?.deleted_at === null;
}

/** The document's last edit was this one. */
export function stampEditedDocument(db: DatabaseHandle, documentId: string, stamp: Stamp): void {
  db.run(
    'UPDATE documents SET device_seq = ?, origin_device_id = ? WHERE id = ?',
    stamp.sequence,
    stamp.deviceId || null,
    documentId,
  );
}
