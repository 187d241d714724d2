import { isId } from '@korvano/shared/sync/catalog/admission.ts';

/**
 * The catalogue as the repositories see it. While it is active it decides about folders, custom collections
 * and the lifetimes of documents, and writes their rows itself; a repository that calls it inside a
 * transaction shares its fate. Every method but `active` throws when the catalogue refuses, with a message for
 * the person, and has then changed nothing.
 */
export interface CatalogWriter {
  /** Never throws. The other methods may be called only while this is true. */
  active(): boolean;

  /** Whether the catalogue has ever held a document of that id. */
  knowsDocument(documentId: string): boolean;
  registerDocument(documentId: string, payload: CatalogDocument): void;
  /** For a document that was purged, and whose row is there again. */
  documentReturned(documentId: string): void;
  /** Sets the row's `folder_id` and `updated_at`; no folder is the root. */
  fileDocument(documentId: string, folderId: string | null): void;
  trashDocument(documentId: string): void;
  /** The document always returns to the root. */
  restoreDocument(documentId: string): void;
  /** Whether the end of the document's current lifetime has been decided, as by a phone. */
  isPurged(documentId: string): boolean;
  purgeDocument(documentId: string): void;

  /** Gives the new folder's id. */
  createFolder(folder: { readonly name: string; readonly parentFolderId: string | null }): string;
  renameFolder(folderId: string, name: string): void;
  moveFolder(folderId: string, parentFolderId: string | null): void;
  /** Deletes the folder with everything beneath it, moves its documents to the root, and counts the folders. */
  deleteFolder(folderId: string): number;

  isCustomCollection(collectionId: string): boolean;
  /** Whether people decide what is in it: their filings there are the catalogue's. */
  takesChoices(collectionId: string): boolean;
  /** Gives the new collection's id. */
  createCollection(collection: {
    readonly name: string;
    readonly description: string | null;
    readonly pinned: boolean;
  }): string;
  patchCollection(collectionId: string, field: 'name' | 'description', value: string): void;
  patchCollection(collectionId: string, field: 'pinned', value: boolean): void;
  deleteCollection(collectionId: string): void;
  /** To be called in each change of the application's own collections. */
  builtInCollectionsChanged(): void;
  setMembership(documentId: string, collectionId: string, choice: MembershipChoice): void;
  /** How a person's removal of the document is written down. */
  removalChoice(documentId: string, collectionId: string): 'exclude' | 'inherit';
  /** The collections that a person took the document out of, where no rule may file it. */
  excludedCollections(documentId: string): readonly string[];
  /** Publishes the document's automatic filings soon after the change that it is called in. */
  scheduleAiReconcile(documentId: string): void;
}

export interface CatalogDocument {
  readonly documentId: string;
  readonly sha256: string;
  readonly sizeBytes: number;
  readonly extension: string;
}

export type MembershipChoice = 'include' | 'exclude' | 'inherit';

/**
 * As long as `writer` decides about that document. One whose id no device would take is left out of the catalogue: its rows
 * here are all that there is of it, and are written as in a vault that has none.
 */
export function deciderAbout(documentId: string, writer: CatalogWriter | null): CatalogWriter | null {
  return isId(documentId) ? writer : null;
}

/** The writer when the catalogue decides now, else null: the repository then writes its rows alone. Ask at every write. */
export function activeCatalog(writer: CatalogWriter | null): CatalogWriter | null {
  return writer?.active() ? writer : null;
}
