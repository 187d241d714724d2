import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { deciderAbout } from '../catalog-writer.ts';
import { changedNowSql, movedUpdatedAtSql } from '../document-touch.ts';
import type { DocumentContext } from './document-context.ts';
import { titlesOf } from './document-titles.ts';
import { documentsWhere, findDocument, liveDocument } from './stored-documents.ts';

/**
 * The way into the trash and back. Phones learn of a deletion from the tombstone that a document in the trash has and
 * a live one has not.
 */
export interface DocumentTrash {
  /** Throws when there is no such live document. The time is now, unless it happened earlier on a phone. */
  trashDocument(id: string, reason?: string, at?: string): DocumentRecord;
  /**
   * Returns the document to the folder that it was in. Where that is gone it comes back to none, and the answer alone still
   * names it in `deletedFromFolderId`. Throws when the document is not in the trash.
   */
  restoreDocument(id: string, at?: string): DocumentRecord;
  /** What went into the trash last comes first, called as it was before: 500 unless told otherwise, at most 2,000. */
  listTrash(limit?: number): (DocumentRecord & Pick<LibraryDocument, 'documentTitle'>)[];
  listAllTrash(): DocumentRecord[];
}

const MAX_REASON_LENGTH = 80;
const IN_TRASH = "d.deleted_at > '' ORDER BY d.deleted_at DESC LIMIT ?";

export function documentTrash(context: DocumentContext): DocumentTrash {
  const { db, audit, catalog } = context;

  const existingFolder = (folderId: string | null) =>
    folderId ? (db.value<string>('SELECT id FROM vault_folders WHERE id = ?', folderId) ?? null) : null;

  return {
    trashDocument(id, reason = 'user', now = new Date().toISOString()) {
      return db.transaction(() => {
        const { originalName, docType, folderId } = liveDocument(context, id);
        deciderAbout(id, catalog())?.trashDocument(id);
        db.run(
          `UPDATE documents SET deleted_at = @now, deleted_reason = @reason, deleted_from_folder_id = @folderId,
             folder_id = NULL, updated_at = ${movedUpdatedAtSql('@now')}
           WHERE id = @id AND deleted_at IS NULL`,
          { id, now, reason: cutText(reason || 'user', MAX_REASON_LENGTH), folderId },
        );
        db.run(
          `INSERT OR REPLACE INTO document_deletions (document_id, deleted_at) VALUES (?, ${changedNowSql()})`,
          id,
          now,
        );
        audit.logAuditEvent('document_trashed', id, { originalName, docType, deletedFromFolderId: folderId });
        return storedDocument(context, id);
      });
    },

    restoreDocument(id, now = new Date().toISOString()) {
      return db.transaction(() => {
        const document = findDocument(context, id, true);
        if (!document?.deletedAt) throw new Error('Document is not in trash.');
        const { originalName, deletedFromFolderId } = document;
        const folderId = existingFolder(deletedFromFolderId);
        const writer = deciderAbout(id, catalog());
        writer?.restoreDocument(id);
        db.run(
          `UPDATE documents SET deleted_at = NULL, deleted_reason = NULL, deleted_from_folder_id = NULL,
             folder_id = @folderId, updated_at = ${movedUpdatedAtSql('@now')}
           WHERE id = @id`,
          { id, now, folderId: writer ? null : folderId },
        );
        db.run('DELETE FROM document_deletions WHERE document_id = ?', id);
        if (folderId) writer?.fileDocument(id, folderId);
        audit.logAuditEvent('document_restored', id, {
          originalName,
          restoredFolderId: folderId,
          originalFolderUnavailable: Boolean(deletedFromFolderId) && !folderId,
        });
        return { ...storedDocument(context, id), deletedFromFolderId: folderId ? null : deletedFromFolderId };
      });
    },

    listTrash(limit) {
      const documents = documentsWhere(context, IN_TRASH, [limitWithin(limit, 500, 2000)]);
      const titles = titlesOf(
        db,
        documents.map(({ id }) => id),
      );
      return documents.map((one) => ({ ...one, documentTitle: titles.get(one.id) ?? null }));
    },
    listAllTrash: () => documentsWhere(context, IN_TRASH, [-1]),
  };
}

function storedDocument(context: DocumentContext, id: string): DocumentRecord {
  const document = findDocument(context, id, true);
  if (!document) throw new Error('Document not found.');
  return document;
}
