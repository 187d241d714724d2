import type { DocumentPage, VaultSummary } from '../documents/document-page.ts';
import type { DocumentListRecord, DocumentRecord } from '../documents/document-record.ts';
import type { DeletedFolder, FolderContents, FolderRecord, FolderWithPath } from '../documents/folder.ts';
import type { ImportReadiness } from '../documents/import-readiness.ts';
import type { ImportProgress, ImportResult } from '../documents/import-result.ts';
import type { ProcessingPreference } from '../documents/processing-preference.ts';
import type { DocumentProgress } from '../documents/processing-progress.ts';
import type { FacetIndex } from '../filters/document-facets.ts';
import type { Subscribe } from './korvano-api.ts';

/** A document in a list. */
export type LibraryDocument = DocumentListRecord;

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
  listDocumentsPage(options?: LibraryPageOptions): Promise<DocumentPage<LibraryDocument>>;
  listDocumentFieldOptions(): Promise<{
    readonly docTypes: readonly string[];
    readonly statuses: readonly string[];
  }>;
  listDocumentFacets(): Promise<FacetIndex>;
  /** Deleted last comes first. */
  listTrash(limit?: number): Promise<readonly DocumentListRecord[]>;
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
