import { randomUUID } from 'node:crypto';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { type DeletedFolder, FOLDER_NAME_MAX, type FolderRecord } from '@korvano/shared/documents/folder.ts';
import { AuditRepository } from '../audit-repository.ts';
import { type CatalogWriter, deciderAbout } from '../catalog-writer.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { changedNowSql, movedUpdatedAtSql } from '../document-touch.ts';
import { documentsById } from '../documents-by-id.ts';
import type { ColumnCipher } from '../field-cipher.ts';
import { keptName, nameKeyOf } from '../kept-name.ts';
import type { FolderId, FolderTree } from './folder-tree.ts';

/**
 * Changes of the tree and of where documents are. No two folders in one place have the same name, whatever its letter
 * case. The catalogue decides while it is active; refusals, its own included, are errors with a message for the person
 * and change nothing.
 */
export interface FolderChanges {
  createFolder(folder: { readonly name: string; readonly parentFolderId?: FolderId }): FolderRecord;
  renameFolder(folderId: string, name: string): FolderRecord;
  /** Takes the folders beneath it too. Their documents move to the root. */
  deleteFolder(folderId: string): DeletedFolder;
  moveFolder(folderId: string, parentFolderId?: FolderId): FolderRecord;
  /** Throws when there is no such live document. The time is now, unless it happened earlier on a phone. */
  moveDocument(documentId: string, folderId?: FolderId, at?: string): DocumentRecord;
}

export function folderChanges(
  db: DatabaseHandle,
  cipher: ColumnCipher,
  catalog: () => CatalogWriter | null,
  tree: FolderTree,
): FolderChanges {
  const audit = new AuditRepository(db);

  const existing = (folderId: FolderId): FolderRecord => {
    const folder = tree.getFolder(folderId);
    if (!folder) throw new Error('Folder not found.');
    return folder;
  };

  const assertNameFree = (name: string, parentFolderId: string | null, exceptId: string | null = null) => {
    const key = nameKeyOf(name);
    const siblings = db.column<string>(
      'SELECT name FROM vault_folders WHERE parent_folder_id IS ? AND id IS NOT ?',
      parentFolderId,
      exceptId,
    );
    if (siblings.some((sibling) => nameKeyOf(sibling) === key))
      throw new Error('A folder with this name already exists here.');
  };

  const insert = (name: string, parentFolderId: string | null): string => {
    assertNameFree(name, parentFolderId);
    const id = randomUUID();
    const now = new Date().toISOString();
    db.run(
      `INSERT INTO vault_folders (id, parent_folder_id, name, created_at, updated_at)
       VALUES (?, ?, ?, ?, ${changedNowSql()})`,
      id,
      parentFolderId,
      name,
      now,
      now,
    );
    return id;
  };

  /** Moves the documents to the root, and gives their number. */
  const emptyFolders = (folderIds: string): number =>
    db.run(
      `UPDATE documents SET folder_id = NULL, updated_at = ${movedUpdatedAtSql()}
       WHERE folder_id IN (SELECT value FROM json_each(?)) AND deleted_at IS NULL`,
      new Date().toISOString(),
      folderIds,
    ).changes;

  return {
    createFolder({ name: typed, parentFolderId }) {
      return db.transaction(() => {
        const name = folderNameOf(typed);
        const parent = tree.assertFolderExists(parentFolderId);
        const id = catalog()?.createFolder({ name, parentFolderId: parent }) ?? insert(name, parent);
        audit.logAuditEvent('folder_created', id, { name, parentFolderId: parent });
        return existing(id);
      });
    },

    renameFolder(folderId, typed) {
      return db.transaction(() => {
        const { id, name: fromName, parentFolderId } = existing(folderId);
        const toName = folderNameOf(typed);
        const writer = catalog();
        if (writer) writer.renameFolder(id, toName);
        else {
          assertNameFree(toName, parentFolderId, id);
          db.run(
            `UPDATE vault_folders SET name = ?, updated_at = ${changedNowSql()} WHERE id = ?`,
            toName,
            new Date().toISOString(),
            id,
          );
        }
        audit.logAuditEvent('folder_renamed', id, { fromName, toName });
        return existing(id);
      });
    },

    deleteFolder(folderId) {
      return db.transaction(() => {
        const { id, name } = existing(folderId);
        const folderIds = tree.listFolderSubtreeIds(id);
        const idList = JSON.stringify(folderIds);
        const writer = catalog();
        const movedDocumentCount = writer
          ? (db.value<number>(
              `SELECT COUNT(*) FROM documents
               WHERE folder_id IN (SELECT value FROM json_each(?)) AND deleted_at IS NULL`,
              idList,
            ) ?? 0)
          : emptyFolders(idList);
        if (writer) writer.deleteFolder(id);
        // Deepest first: the catalogue's table keeps a folder that others lie in.
        else for (const each of folderIds.reverse()) db.run('DELETE FROM vault_folders WHERE id = ?', each);
        const deletedFolderCount = folderIds.length;
        audit.logAuditEvent('folder_deleted', id, { name, deletedFolderCount, movedDocumentCount });
        return { ok: true, deletedFolderId: id, deletedFolderCount, movedDocumentCount };
      });
    },

    moveFolder(folderId, parentFolderId) {
      return db.transaction(() => {
        const { id, name, parentFolderId: fromParentFolderId } = existing(folderId);
        const toParentFolderId = tree.assertFolderExists(parentFolderId);
        if (id === toParentFolderId) throw new Error('A folder cannot be moved into itself.');
        if (toParentFolderId && tree.listFolderSubtreeIds(id).includes(toParentFolderId))
          throw new Error('A folder cannot be moved into one of its subfolders.');
        const writer = catalog();
        if (writer) writer.moveFolder(id, toParentFolderId);
        else {
          assertNameFree(name, toParentFolderId, id);
          db.run(
            `UPDATE vault_folders SET parent_folder_id = ?, updated_at = ${changedNowSql()} WHERE id = ?`,
            toParentFolderId,
            new Date().toISOString(),
            id,
          );
        }
        audit.logAuditEvent('folder_moved', id, { fromParentFolderId, toParentFolderId });
        return existing(id);
      });
    },

    moveDocument(documentId, folderId, at = new Date().toISOString()) {
      const id = documentId.trim();
      if (!id) throw new Error('Document is required.');
      return db.transaction(() => {
        const stored = db.get<{ folder_id: string | null }>(
          'SELECT folder_id FROM documents WHERE id = ? AND deleted_at IS NULL',
          id,
        );
        if (!stored) throw new Error('Document not found.');
        const toFolderId = tree.assertFolderExists(folderId);
        const writer = deciderAbout(id, catalog());
        if (writer) writer.fileDocument(id, toFolderId);
        else
          db.run(
            `UPDATE documents SET folder_id = ?, updated_at = ${movedUpdatedAtSql()} WHERE id = ?`,
            toFolderId,
            at,
            id,
          );
        audit.logAuditEvent('document_moved_to_folder', id, { fromFolderId: stored.folder_id, toFolderId });
        const document = documentsById(db, cipher, [id]).get(id);
        if (!document) throw new Error('Document not found.');
        return document;
      });
    },
  };
}

function folderNameOf(typed: string): string {
  const name = keptName(typed, FOLDER_NAME_MAX);
  if (!name) throw new Error('Folder name is required.');
  return name;
}
