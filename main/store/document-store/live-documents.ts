import type { DatabaseHandle } from '../db/database-handle.ts';

/** Throws unless the document is there and not in the trash. Its text stays unread. */
export function requireLiveDocument(db: DatabaseHandle, documentId: string): void {
  if (!db.get('SELECT 1 FROM documents WHERE id = ? AND deleted_at IS NULL', documentId))
    throw new Error('Document not found.');
}
