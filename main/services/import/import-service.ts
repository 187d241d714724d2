import type { ImportProgress, ImportResult } from '@korvano/shared/documents/import-result.ts';
import { vaultIdFor } from '../../store/vault-identity.ts';
import { removeUnfinishedBodies } from '../document-bodies/body-files.ts';
import { DocumentIntake } from './document-intake.ts';
import { importFiles, tellMissing, tellResult } from './import-files.ts';
import { MISSING_FROM_DRIVE } from './import-notices.ts';
import type { ImportOptions } from './import-options.ts';
import {
  type Adoption,
  adoptEncryptedDocument,
  importUploadedFile,
  type PhoneDocument,
  queueUnreadDocument,
  type UploadedDocument,
  type UploadOptions,
} from './phone-documents.ts';

/**
 * Brings documents into the vault, from this computer and from phones, and hands them over to be read. Files are
 * hashed and encrypted beside the event loop. Whenever the process ends, a document is whole or absent.
 */
export class ImportService {
  readonly #options: ImportOptions;
  readonly #intake: DocumentIntake;
  #lastInTurn: Promise<unknown> = Promise.resolve();

  constructor(options: ImportOptions) {
    this.#options = options;
    this.#intake = new DocumentIntake(options);
    // What a lock has ended holds up nobody, though a drive may never answer for its files.
    options.authService.onLock(() => {
      this.#lastInTurn = Promise.resolve();
    });
  }

  /**
   * Imports files of this computer; `normalizeImportRequest` tells what may be asked. A file that fails keeps no other
   * from coming in. Throws, before any file is read, when the folder asked for is gone or the vault is locked.
   */
  importFiles(input: unknown, onProgress?: (progress: ImportProgress) => void): Promise<ImportResult> {
    return importFiles(this.#options, this.#intake, input, onProgress);
  }

  /**
   * The same once the imports before it have ended. It is noted at once: what waits is told like the rest when a lock or the end
   * of the run keeps it out.
   */
  importInTurn(input: unknown, onProgress?: (progress: ImportProgress) => void): Promise<ImportResult> {
    const importing = importFiles(this.#options, this.#intake, input, onProgress, this.#lastInTurn);
    this.#lastInTurn = Promise.allSettled([this.#lastInTurn, importing]);
    return importing;
  }

  /** Imports some of the files that come one by one from Google Drive. Whoever fetches them tells of all at the end. */
  importFromDrive(
    filePaths: readonly string[],
    onProgress: (progress: ImportProgress) => void,
  ): Promise<ImportResult> {
    return importFiles(this.#options, this.#intake, filePaths, onProgress, undefined, false);
  }

  /** Tells once of all that came from Google Drive, or that not everything did. */
  tellOfDrive(result: Pick<ImportResult, 'imported' | 'skipped'>, isWhole: boolean): void {
    if (isWhole) {
      tellResult(this.#options, { ...result, failed: [] });
      this.settleDrive();
    } else tellMissing(this.#options);
  }

  /** Once nothing is missing from Google Drive, no notice says so any more. */
  settleDrive(): void {
    const { documentStoreService, notificationService } = this.#options;
    if (documentStoreService.listMissingDriveFiles().length === 0)
      notificationService?.takeBack?.(MISSING_FROM_DRIVE);
  }

  /** Imports a readable file that a phone has uploaded; gives the document that is there when the vault has it. */
  importFile(filePath: string, options: UploadOptions = {}): Promise<UploadedDocument> {
    return importUploadedFile(this.#options, this.#intake, filePath, options);
  }

  /** The digest of a file that a phone has encrypted; null when it doesn't open in this vault. Reads beside the event loop. */
  digestOf(path: string, document: PhoneDocument): Promise<string | null> {
    const { authService, documentBodies, documentStoreService } = this.#options;
    return documentBodies.digestFile(path, document, {
      documentId: document.id,
      vaultId: vaultIdFor(documentStoreService.db),
      vaultKey: authService.getVaultKeyOrThrow(),
    });
  }

  /**
   * Takes in a document that a phone has encrypted, with its id and its key. The caller has opened it and compared its
   * digest. When this fails before the document is saved, as when `beforeProcessing` throws, nothing of it stands.
   */
  adoptEncryptedDocument(adoption: Adoption): Promise<UploadedDocument> {
    return adoptEncryptedDocument(this.#options, this.#intake, adoption);
  }

  /** Has a document read that a phone handed over before, unless it is being read or has been. Tells whether it did. */
  ensureExistingAdoptedDocumentProcessing(documentId: string): boolean {
    return queueUnreadDocument(this.#options, documentId);
  }

  /** Removes the files of imports that ended with an earlier run. */
  removeInterruptedImports(): Promise<void> {
    return removeUnfinishedBodies(this.#options.paths.vaultDir);
  }
}
