import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { movedUpdatedAtSql } from '../document-touch.ts';
import type { DocumentContext } from './document-context.ts';
import { documentsWhere, liveDocument } from './stored-documents.ts';

/** Which documents a person uses: those with a star, and those opened lately. The writes throw without a live document. */
export interface DocumentUsage {
  setDocumentStarred(id: string, starred: boolean): DocumentRecord;
  /** Changed last comes first: 250 unless told otherwise, at most 1,000. */
  listStarredDocuments(limit?: number): DocumentRecord[];
  recordDocumentOpened(id: string): { readonly documentId: string; readonly openedAt: string };
  /** Opened last comes first: 20 unless told otherwise, at most 100. */
  listRecentlyOpened(limit?: number): DocumentRecord[];
  /** Forgets what was opened, and gives the number of documents that this was known of. */
  clearRecentActivity(): { readonly removed: number };
}

export function documentUsage(context: DocumentContext): DocumentUsage {
  const { db, audit } = context;
  return {
    setDocumentStarred(id, starred) {
      return db.transaction(() => {
        liveDocument(context, id);
        db.run(
          `UPDATE documents SET starred = @starred, updated_at = ${movedUpdatedAtSql('@now')} WHERE id = @id`,
          { id, starred: Number(starred), now: new Date().toISOString() },
        );
        audit.logAuditEvent(starred ? 'document_starred' : 'document_unstarred', id);
        return liveDocument(context, id);
      });
    },

    listStarredDocuments: (limit) =>
      documentsWhere(context, 'd.starred = 1 AND d.deleted_at IS NULL ORDER BY d.updated_at DESC LIMIT ?', [
        limitWithin(limit, 250, 1000),
      ]),

    recordDocumentOpened(id) {
      const openedAt = new Date().toISOString();
      const { changes } = db.transactionInPassing(() =>
        db.run(
          `INSERT INTO document_usage (document_id, last_opened_at, open_count, last_action_at)
           SELECT id, @openedAt, 1, @openedAt FROM documents WHERE id = @id AND deleted_at IS NULL
           ON CONFLICT (document_id) DO UPDATE SET last_opened_at = excluded.last_opened_at,
             open_count = open_count + 1, last_action_at = excluded.last_action_at`,
          { id, openedAt },
        ),
      );
      if (changes === 0) throw new Error('Document not found.');
      return { documentId: id, openedAt };
    },

    listRecentlyOpened: (limit) =>
      documentsWhere(
        context,
        'usage.last_opened_at IS NOT NULL AND d.deleted_at IS NULL ORDER BY usage.last_opened_at DESC LIMIT ?',
        [limitWithin(limit, 20, 100)],
      ),

    clearRecentActivity() {
      return db.transaction(() => {
        const removed = db.run('DELETE FROM document_usage').changes;
        audit.logAuditEvent('recent_activity_cleared', null, { removed });
        return { removed };
      });
    },
  };
}
