import type { DocumentPage, VaultSummary } from '../documents/document-page.ts';
import type { DocumentListRecord, DocumentRecord } from '../documents/document-record.ts';
import type { DeletedFolder, FolderContents, FolderRecord, FolderWithPath } from '../documents/folder.ts';
import type { ImportReadiness } from '../documents/import-readiness.ts';
import type { ImportProgress, ImportResult } from '../documents/import-result.ts';
import type { ProcessingPreference } from '../documents/processing-preference.ts';
import type { DocumentProgress } from '../documents/processing-progress.ts';
import type { FacetIndex } from '../filters/document-facets.ts';
import type { LibraryFamily } from '../organization/library-families.ts';
import type { Subscribe } from './subscribe.ts';

/** A document in a list. */
export interface LibraryDocument extends DocumentListRecord {
  /** What it calls itself, where more is known than its file's name. */
  readonly documentTitle?: string | null;
}

/** A document of the processing page. */
export interface QueueEntry extends DocumentListRecord {
  readonly pipelineProgress: DocumentProgress;
  /** Both only while the document waits for the computer. */
  readonly systemPressureState?: string;
  readonly processingWaitReason?: 'system_resources';
}

export interface QueueStats {
  readonly pending: number;
  readonly failed: number;
  readonly paused: boolean;
  /** Who holds the reading back; only `user` is the person's to lift. */
  readonly pausedBy: readonly string[];
}

export type QueueHold = Pick<QueueStats, 'paused' | 'pausedBy'>;

export interface LibraryPageOptions {
  /** 100 unless given, at most 200. */
  readonly limit?: number;
  readonly offset?: number;
  /** `name`, `expiry`, `size`, or the time of import. */
  readonly sort?: string;
  readonly direction?: 'asc' | 'desc';
  readonly filters?: Readonly<Record<string, unknown>>;
}

/** What has to change before every device can keep the vault's folders and collections. */
export type CatalogueRepair =
  | { readonly kind: 'renamed-folder' | 'renamed-collection'; readonly name: string; readonly to: string }
  /** To the top: what it lay in is gone, or nested too deeply. */
  | { readonly kind: 'moved-folder'; readonly name: string }
  /** They lie in a folder that is gone, and would show at the top. */
  | { readonly kind: 'papers-without-folder'; readonly count: number };

export const LIBRARY_ORDERS = [
  'added descending',
  'added ascending',
  'name ascending',
  'name descending',
  'size descending',
  'size ascending',
] as const;
export type LibraryOrder = (typeof LIBRARY_ORDERS)[number];

/** Some of the library: all of it unless it says more. */
export interface LibraryPart {
  /** Only what lies directly in this folder. */
  readonly inFolder?: string;
  /** Only what lies elsewhere. */
  readonly notInFolder?: string;
  readonly family?: LibraryFamily;
  /** The newest import first unless it says otherwise. */
  readonly order?: LibraryOrder;
}

export interface LibraryRange {
  readonly documents: readonly LibraryDocument[];
  /** How many documents the whole part has. */
  readonly total: number;
}

/** What the home of the vault tells of all documents. */
export interface LibraryOverview {
  readonly total: number;
  /** Those that have been read. */
  readonly searchable: number;
  readonly toReview: number;
  readonly starred: number;
  /** Opened last comes first. */
  readonly recentlyOpened: readonly LibraryDocument[];
  /** The first of them; changed last comes first. */
  readonly starredDocuments: readonly LibraryDocument[];
}

/** What a vault without documents tells, and one that was not asked yet. */
export const EMPTY_LIBRARY: LibraryOverview = {
  total: 0,
  searchable: 0,
  toReview: 0,
  starred: 0,
  recentlyOpened: [],
  starredDocuments: [],
};

/** `conflict` when the document is no longer named as the edit found it. */
export interface RenamedDocument {
  readonly accepted: boolean;
  readonly changed?: boolean;
  readonly conflict?: true;
  readonly document: DocumentRecord;
}

export interface EmptiedTrash {
  readonly ok: boolean;
  readonly purged: readonly string[];
  readonly failed: readonly { readonly documentId: string; readonly error: string }[];
}

export type QueueAnswer = Readonly<Record<string, unknown>> & { readonly reason?: string };

/** Null stands for the top of the folder tree. */
type Folder = string | null;

/** What the vault's namespace offers for the library: lists, folders, the trash, imports and the reading of documents. */
export interface LibraryApi {
  listDocuments(): Promise<readonly LibraryDocument[]>;
  /** As many as `count` says, 200 at most, from the one at `start`. */
  listLibraryRange(part: LibraryPart, start: number, count: number): Promise<LibraryRange>;
  /** Which documents stand there, for as many as `count` says; without it all of them. */
  listLibraryIds(part: LibraryPart, start?: number, count?: number): Promise<readonly string[]>;
  /** How many documents of each family there are; those without any are left out. */
  countLibraryFamilies(part: LibraryPart): Promise<Readonly<Partial<Record<LibraryFamily, number>>>>;
  getLibraryOverview(): Promise<LibraryOverview>;
  listDocumentsPage(options?: LibraryPageOptions): Promise<DocumentPage<LibraryDocument>>;
  listDocumentFieldOptions(): Promise<{
    readonly docTypes: readonly string[];
    readonly statuses: readonly string[];
  }>;
  listDocumentFacets(): Promise<FacetIndex>;
  /** Deleted last comes first. */
  listTrash(limit?: number): Promise<readonly LibraryDocument[]>;
  listRecentlyOpened(limit?: number): Promise<readonly DocumentListRecord[]>;
  clearRecentActivity(): Promise<{ readonly removed: number }>;
  listStarred(limit?: number): Promise<readonly DocumentListRecord[]>;
  setStarred(documentId: string, starred: boolean): Promise<DocumentRecord>;
  renameDocument(
    documentId: string,
    basename: string,
    expectedName?: string | null,
    expectedRevision?: number | null,
  ): Promise<RenamedDocument>;
  getSummary(): Promise<VaultSummary>;

  listFolder(folderId?: Folder, options?: { readonly limit?: number }): Promise<FolderContents>;
  searchFolders(query?: string, limit?: number): Promise<readonly FolderWithPath[]>;
  listSuggestedFolders(limit?: number): Promise<readonly FolderWithPath[]>;
  countFolders(): Promise<number>;
  createFolder(folder: { readonly name: string; readonly parentFolderId?: Folder }): Promise<FolderRecord>;
  renameFolder(folderId: string, name: string): Promise<FolderRecord>;
  /** Takes the folders beneath it too; their documents move to the top. */
  deleteFolder(folderId: string): Promise<DeletedFolder>;
  moveDocument(documentId: string, folderId?: Folder): Promise<DocumentRecord>;
  moveFolder(folderId: string, parentFolderId?: Folder): Promise<FolderRecord>;
  /** Nothing in almost every vault. */
  listCatalogueRepairs(): Promise<readonly CatalogueRepair[]>;
  /** Makes these changes. */
  repairForCatalogue(): Promise<void>;

  listProcessingQueue(limit?: number): Promise<readonly QueueEntry[]>;
  getQueueStats(): Promise<QueueStats>;
  cancelProcessing(documentId: string): Promise<QueueAnswer>;
  removeFromProcessingQueue(documentId: string): Promise<QueueAnswer>;
  continueProcessingUnderPressure(documentId: string): Promise<QueueAnswer>;
  pauseProcessing(): Promise<QueueHold>;
  /** Lifts the person's own hold; others may remain. */
  resumeProcessing(): Promise<QueueHold>;
  retryFailedDocument(documentId: string): Promise<{ readonly ok: true; readonly documentId: string }>;
  retryAllFailed(limit?: number): Promise<{ readonly ok: true; readonly retried: number }>;

  /** Absolute paths; empty when the person closed the dialog. */
  pickFiles(): Promise<readonly string[]>;
  importFiles(
    filePaths: readonly string[],
    options?: { readonly processingPreference?: ProcessingPreference; readonly folderId?: Folder },
  ): Promise<ImportResult>;
  /** While `importFiles` runs. */
  readonly onImportProgress: Subscribe<ImportProgress>;
  getImportReadiness(): Promise<ImportReadiness>;

  deleteDocument(documentId: string): Promise<{ readonly ok: true; readonly deleted: DocumentRecord }>;
  restoreDocument(documentId: string): Promise<{ readonly ok: true; readonly restored: DocumentRecord }>;
  /** For good; only a document in the trash. */
  purgeDocument(documentId: string): Promise<{ readonly ok: true; readonly purged: DocumentRecord }>;
  emptyTrash(): Promise<EmptiedTrash>;
}
