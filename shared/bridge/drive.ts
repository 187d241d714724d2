import type { ImportProgress, ImportResult, SkippedFile } from '../documents/import-result.ts';
import type { Subscribe } from './subscribe.ts';

/** Papers that come in from the person's Google Drive. Each request rejects with a sentence. */
export interface DriveApi {
  /** Without `withAccount` nothing leaves the computer, and the account's name is not told. */
  getStatus(withAccount?: boolean): Promise<DriveConnection>;
  /** Opens the system's browser, where the person allows it. Comes with the end of that, after minutes at the latest. */
  connect(): Promise<DriveConnection>;
  /** Forgets this computer's token. The permission stays granted, for the person's other computers. */
  disconnect(): Promise<{ readonly connected: false }>;
  /** Opens Google's chooser in the system's browser and waits for the choice. */
  chooseFilesWithPicker(): Promise<DriveChoice>;
  /** Ends the chooser that waits, if one does; its request then answers as cancelled. */
  cancelPickerSelection(): Promise<{ readonly cancelled: boolean }>;
  /** Only what was chosen at some time is ever listed. */
  listFiles(options?: DriveListOptions): Promise<DriveListing>;
  getFilePreview(fileId: string): Promise<DriveFilePreview>;
  /** Brings the files into the vault, each as it comes, also when nobody waits for the answer. */
  importFiles(fileIds: readonly string[]): Promise<DriveImportResult>;
  /** Ends the import that runs, if one does. What has come stays. */
  stopImport(): Promise<void>;
  /** Null at the end of an import. */
  readonly onImportProgress: Subscribe<DriveImportProgress | null>;
  getImportState(): Promise<DriveImportState>;
  /** The person does without them. */
  leaveOut(fileIds: readonly string[]): Promise<void>;
}

export type DriveImportProgress = Pick<ImportProgress, 'done' | 'total' | 'waitsForRoom'>;

export interface DriveImportState {
  /** Null while none runs. */
  readonly progress: DriveImportProgress | null;
  /** Chosen files that are not in the vault, over locks and restarts, until they come or are left out. */
  readonly missing: readonly MissingDriveFile[];
}

export interface MissingDriveFile {
  readonly fileId: string;
  readonly name: string | null;
  /** Null for one that was never tried. */
  readonly error: string | null;
}

export interface DriveConnection {
  /** Whether this build can reach Google Drive at all. */
  readonly available: boolean;
  readonly connected: boolean;
  readonly accountEmail: string | null;
  readonly accountName: string | null;
  readonly connectionIssue?: 'reconnect_required';
  readonly message?: string;
}

export interface DriveFile {
  readonly id: string;
  readonly name: string;
  readonly mimeType: string;
  /** A chosen file has none. */
  readonly size?: number | null;
  readonly modifiedTime: string | null;
  readonly webViewLink: string | null;
  readonly thumbnailLink: string | null;
  readonly iconLink: string | null;
  readonly owners: readonly string[];
  readonly lastModifiedBy: string | null;
}

export interface DriveChoice {
  readonly files: readonly DriveFile[];
  readonly cancelled?: true;
}

export interface DriveListOptions {
  readonly query?: string;
  readonly pageToken?: string | null;
  readonly pageSize?: number;
  readonly fileType?: string;
  readonly sortBy?: string;
  /** A number of days, or "any". */
  readonly modifiedWithin?: number | string;
}

export interface DriveListing {
  readonly nextPageToken: string | null;
  readonly files: readonly DriveFile[];
}

export interface DriveFilePreview {
  readonly fileId: string;
  readonly name: string;
  readonly mimeType: string;
  readonly modifiedTime: string | null;
  readonly webViewLink: string | null;
  readonly iconLink: string | null;
  readonly thumbnailDataUrl: string | null;
  readonly available: boolean;
  /** Why there is no picture, though the file has one. */
  readonly error?: string;
}

/** Of a file that the import has seen, `sourcePath` is its name in Drive. */
export interface FailedDriveFile {
  readonly fileId?: string;
  readonly fileName?: string | null;
  readonly sourcePath?: string;
  readonly error: string;
}

export interface SkippedDriveFile extends SkippedFile {
  readonly fileId?: string;
  readonly fileName?: string | null;
}

export interface DriveImportResult {
  readonly imported: ImportResult['imported'];
  readonly skipped: readonly SkippedDriveFile[];
  readonly failed: readonly FailedDriveFile[];
  readonly downloaded: number;
  readonly warnings?: readonly string[];
  readonly blocked?: boolean;
  readonly components?: ImportResult['components'] | null;
}
