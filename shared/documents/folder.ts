import type { DocumentListRecord } from './document-record.ts';

/** The characters of a folder's name; the rest is cut. */
export const FOLDER_NAME_MAX = 80;

/** A folder with the counts of what lies directly in it. */
export interface FolderRecord {
  readonly id: string;
  /** Null at the top. */
  readonly parentFolderId: string | null;
  readonly name: string;
  readonly createdAt: string;
  readonly updatedAt: string;
  /** When a document in it was last opened; only of suggested folders. */
  readonly lastAccessedAt: string | null;
  readonly folderCount: number;
  /** Without those in the trash. */
  readonly documentCount: number;
  readonly searchableDocumentCount: number;
  /** Documents that failed or wait for a person's review. */
  readonly attentionDocumentCount: number;
}

export interface FolderWithPath extends FolderRecord {
  /** From the top down to the folder itself. */
  readonly path: readonly FolderRecord[];
  readonly pathLabel: string;
}

export interface FolderContents {
  /** Null at the root. */
  readonly currentFolder: FolderRecord | null;
  readonly breadcrumbs: readonly FolderRecord[];
  readonly folders: readonly FolderRecord[];
  readonly documents: readonly DocumentListRecord[];
  /** Of the two lists. */
  readonly folderCount: number;
  readonly documentCount: number;
}

export interface DeletedFolder {
  readonly ok: true;
  readonly deletedFolderId: string;
  /** With the folders beneath it. */
  readonly deletedFolderCount: number;
  readonly movedDocumentCount: number;
}
