import { INITIAL_SEQUENCE, type Stamp } from '@korvano/shared/sync/logical-clock.ts';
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

/** Documents whose last edit has a higher count. */
export function listEditedAfter(
  db: DatabaseHandle,
  sequence: number,
): readonly { readonly id: string; readonly sequence: number }[] {
  return db.all('SELECT id, device_seq AS sequence FROM documents WHERE device_seq > ?', sequence);
}

/** Any edit that a device makes from now on is later than the last one. */
export function forgetEditCount(db: DatabaseHandle, documentId: string): void {
  db.run('UPDATE documents SET device_seq = ? WHERE id = ?', INITIAL_SEQUENCE, documentId);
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
