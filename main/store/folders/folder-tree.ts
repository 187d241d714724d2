import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { FolderContents, FolderRecord, FolderWithPath } from '@korvano/shared/documents/folder.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import type { DatabaseHandle, SqlValue } from '../db/database-handle.ts';
import { listedDocumentsById } from '../documents-by-id.ts';
import { FOLDER_SUBTREE_SQL } from '../folder-subtree.ts';

/** An empty id and the word "root" stand for the root of the tree, which is no folder. */
export type FolderId = string | null | undefined;

/** The tree of folders as it is read. */
export interface FolderTree {
  /** Null also for the root. */
  getFolder(folderId: FolderId): FolderRecord | null;
  /** The folder's id, or null for the root. Throws when there is no such folder. */
  assertFolderExists(folderId: FolderId): string | null;
  /** The id itself, whether or not there is such a folder, and those of all folders beneath it, nearest first. */
  listFolderSubtreeIds(folderId: string): string[];
  listFolders(parentFolderId?: FolderId): FolderRecord[];
  /** Folders whose name contains the text, an equal name first; all of them without a text. 50, at most 500. */
  searchFolders(text?: string, limit?: number): FolderWithPath[];
  countFolders(): number;
  /** Where a document may go: the folders used last come first. 8, at most 50. */
  listSuggestedFolders(limit?: number): FolderWithPath[];
  /** From the top down to the folder itself; empty for the root. */
  getFolderPath(folderId: FolderId): FolderRecord[];
  /** The live documents directly in it, newest import first: 500, at most 2,000. */
  listFolderDocuments(folderId?: FolderId, limit?: number): DocumentListRecord[];
  listFolderContents(folderId?: FolderId, options?: { readonly limit?: number }): FolderContents;
}

const countDocuments = (condition = '') => `
  (SELECT COUNT(*) FROM documents WHERE folder_id = folder.id AND deleted_at IS NULL ${condition})`;

const SELECT_FOLDERS = `
  SELECT folder.id, folder.parent_folder_id AS parentFolderId, folder.name, folder.created_at AS createdAt,
    folder.updated_at AS updatedAt, NULL AS lastAccessedAt,
    (SELECT COUNT(*) FROM vault_folders WHERE parent_folder_id = folder.id) AS folderCount,
    ${countDocuments()} AS documentCount,
    ${countDocuments("AND status IN ('ready', 'needs_review')")} AS searchableDocumentCount,
    ${countDocuments("AND status IN ('failed', 'needs_review')")} AS attentionDocumentCount
  FROM vault_folders folder`;

const BY_NAME = 'fold_case(folder.name), folder.created_at';

export function folderTree(db: DatabaseHandle): FolderTree {
  const getFolder = (folderId: FolderId) =>
    db.get<FolderRecord>(`${SELECT_FOLDERS} WHERE folder.id = ?`, folderIdOf(folderId)) ?? null;

  const assertFolderExists = (folderId: FolderId) => {
    const id = folderIdOf(folderId);
    if (id && !db.get('SELECT 1 FROM vault_folders WHERE id = ?', id)) throw new Error('Folder not found.');
    return id;
  };

  const pathOf = (folderId: FolderId, find: (id: string) => FolderRecord | null): FolderRecord[] => {
    const path = new Map<string, FolderRecord>();
    let id = folderIdOf(folderId);
    while (id && !path.has(id)) {
      const folder = find(id);
      if (!folder) break;
      path.set(id, folder);
      id = folder.parentFolderId;
    }
    return [...path.values()].reverse();
  };

  /** The folders of a query that gives their ids, in its order. Folders of many paths are read once. */
  const withPaths = (sql: string, ...values: readonly SqlValue[]): FolderWithPath[] => {
    const known = new Map<string, FolderRecord | null>();
    const find = (id: string) => {
      if (!known.has(id)) known.set(id, getFolder(id));
      return known.get(id) ?? null;
    };
    return db
      .all<{ id: string; lastAccessedAt: string | null }>(sql, ...values)
      .flatMap(({ id, lastAccessedAt }) => {
        const folder = find(id);
        if (!folder) return [];
        const path = pathOf(id, find);
        return { ...folder, lastAccessedAt, path, pathLabel: path.map(({ name }) => name).join(' / ') };
      });
  };

  const listFolders = (parentFolderId?: FolderId) =>
    db.all<FolderRecord>(
      `${SELECT_FOLDERS} WHERE folder.parent_folder_id IS ? ORDER BY ${BY_NAME}`,
      folderIdOf(parentFolderId),
    );

  const listFolderDocuments = (folderId?: FolderId, limit?: number) => {
    const ids = db
      .all<{ id: string }>(
        `SELECT id FROM documents WHERE folder_id IS ? AND deleted_at IS NULL
         ORDER BY imported_at DESC, id DESC LIMIT ?`,
        folderIdOf(folderId),
        limitWithin(limit, 500, 2000),
      )
      .map(({ id }) => id);
    const documents = listedDocumentsById(db, ids);
    return ids.flatMap((id) => documents.get(id) ?? []);
  };

  return {
    getFolder,
    assertFolderExists,
    listFolders,
    listFolderDocuments,

    listFolderSubtreeIds(folderId) {
      const id = folderId.trim();
      return id ? db.all<{ id: string }>(FOLDER_SUBTREE_SQL, id).map((folder) => folder.id) : [];
    },

    searchFolders(text = '', limit) {
      const wanted = foldCase(text.trim());
      return withPaths(
        `SELECT folder.id, NULL AS lastAccessedAt FROM vault_folders folder
         WHERE fold_case(folder.name) LIKE '%' || ? || '%'
         ORDER BY fold_case(folder.name) <> ?, ${BY_NAME} LIMIT ?`,
        wanted,
        wanted,
        limitWithin(limit, 50, 500),
      );
    },

    countFolders: () => db.value<number>('SELECT COUNT(*) FROM vault_folders') ?? 0,

    listSuggestedFolders: (limit) =>
      withPaths(
        `SELECT folder.id, opened.lastAccessedAt FROM vault_folders folder LEFT JOIN (
           SELECT d.folder_id, MAX(usage.last_opened_at) AS lastAccessedAt
           FROM document_usage usage CROSS JOIN documents d ON d.id = usage.document_id
           WHERE d.deleted_at IS NULL GROUP BY d.folder_id
         ) opened ON opened.folder_id = folder.id
         ORDER BY opened.lastAccessedAt DESC, folder.updated_at DESC, ${BY_NAME} LIMIT ?`,
        limitWithin(limit, 8, 50),
      ),

    getFolderPath: (folderId) => pathOf(folderId, getFolder),

    listFolderContents(folderId, { limit } = {}) {
      const id = assertFolderExists(folderId);
      const folders = listFolders(id);
      const documents = listFolderDocuments(id, limit);
      return {
        currentFolder: getFolder(id),
        breadcrumbs: pathOf(id, getFolder),
        folders,
        documents,
        folderCount: folders.length,
        documentCount: documents.length,
      };
    },
  };
}

/** Null for the root. */
function folderIdOf(folderId: FolderId): string | null {
  const id = folderId?.trim();
  return id && id !== 'root' ? id : null;
}
