import type { ImportReadiness } from './import-readiness.ts';
import type { ProcessingPreference } from './processing-preference.ts';

/** How far an import has come: told before each file. */
export interface ImportProgress {
  /** The file that comes in now. */
  readonly name: string;
  /** Those before it. */
  readonly done: number;
  readonly total: number;
  /** The disk is full: the file comes in as soon as there is room. */
  readonly waitsForRoom?: true;
}

export interface ImportedFile {
  /** The new document's. */
  readonly id: string;
  readonly sourcePath: string;
  readonly status: 'queued';
  readonly processingPreference: ProcessingPreference;
}

/** A file whose content the vault already knows. */
export interface SkippedFile {
  readonly sourcePath: string;
  /** `file_put_back`: the document had lost its file and has it again. */
  readonly reason: 'duplicate' | 'file_put_back';
  readonly existingDocumentId: string;
  readonly existingName: string;
}

export interface FailedFile {
  readonly sourcePath: string;
  /** One sentence for the person. */
  readonly error: string;
}

/** An imported document that could not be put into the folder asked for. */
export interface UnfiledDocument extends FailedFile {
  readonly id: string;
}

/** What became of each file: it is in one of the first three lists, which keep the order of the request. */
export interface ImportResult {
  readonly imported: readonly ImportedFile[];
  readonly skipped: readonly SkippedFile[];
  readonly failed: readonly FailedFile[];
  readonly notFiled: readonly UnfiledDocument[];
  /** The folder asked for. */
  readonly folderId: string | null;
  readonly processingPreference: ProcessingPreference;
  readonly warnings: readonly string[];
  /** Whether documents cannot be read now, so that nothing was imported. */
  readonly blocked: boolean;
  readonly components: ImportReadiness['components'];
  readonly offline: ImportReadiness['offline'];
}
