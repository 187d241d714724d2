import { activeCatalog, type CatalogWriter } from './catalog-writer.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import type { ColumnCipher } from './field-cipher.ts';
import { type FolderChanges, folderChanges } from './folders/folder-changes.ts';
import { type FolderTree, folderTree } from './folders/folder-tree.ts';

/** The tree of folders, and which document is in which: a document is in one folder or at the root. */
export interface FolderRepository extends FolderTree, FolderChanges {
  /** Null detaches the catalogue. */
  setCatalogWriter(writer: CatalogWriter | null): void;
}

export function createFolderRepository(db: DatabaseHandle, cipher: ColumnCipher): FolderRepository {
  let catalogWriter: CatalogWriter | null = null;
  const tree = folderTree(db);
  return {
    setCatalogWriter: (writer) => {
      catalogWriter = writer;
    },
    ...tree,
    ...folderChanges(db, cipher, () => activeCatalog(catalogWriter), tree),
  };
}
