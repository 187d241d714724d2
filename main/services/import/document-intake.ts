import { existsSync, rmSync } from 'node:fs';
import { stat } from 'node:fs/promises';
import { basename, join } from 'node:path';
import type { DocumentListRecord, DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { VAULT_AWAY } from '../../domain/disk-refusal.ts';
import { flushLog } from '../../store/db/flush-log.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentInput } from '../../store/documents/stored-documents.ts';
import { neighbouringId } from '../../store/neighbouring-id.ts';
import { vaultIdFor } from '../../store/vault-identity.ts';
import type { AuthService } from '../auth/auth-service.ts';
import {
  awaitsRow,
  changeBodies,
  commitBodies,
  type EncryptedBytes,
  moveBody,
  newUnfinishedPath,
  withNames,
  writeUnfinishedBody,
} from '../document-bodies/body-files.ts';
import { forgetBodies, forgetManyBodies } from '../document-bodies/body-notes.ts';
import type { DocumentBodies, EncryptedFile } from '../document-bodies/document-bodies.ts';
import { isFileMissing, takeBackBody } from '../vault/missing-file.ts';
import { assertImportableSize } from './importable-files.ts';

export interface IntakeOptions {
  readonly paths: Pick<AppPaths, 'vaultDir'>;
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'watchSession' | 'onLock'>;
  readonly documentStoreService: DocumentStoreService;
  readonly documentBodies: DocumentBodies;
}

export interface IncomingFile {
  readonly path: string;
  /** The document's name; the file's own unless given. */
  readonly name?: string | undefined;
  readonly extension: string;
}

/** A file that lies encrypted in the vault folder, while nothing names it yet. */
export interface PreparedFile extends EncryptedFile {
  readonly id: string;
  /** Throws once the vault has been locked since, when it may also have been replaced. */
  readonly assertSession: () => void;
  readonly source: IncomingFile;
  readonly sizeBytes: number;
  readonly unfinishedPath: string;
  /** Its place once it is a document's. */
  readonly path: string;
  /** Files in the vault that had this very content, and that nobody can read any more. */
  readonly damaged: ReadonlySet<string>;
}

/** A document that the vault had already with the content of a file. */
export interface KnownDocument {
  readonly document: DocumentListRecord;
  /** Its file was lost or damaged, and this one has taken its place. */
  readonly hasFileBack: boolean;
}

/** Columns of a document that nothing has read yet. */
export const UNREAD = {
  status: 'queued',
  textSource: 'pending',
  extractionSource: 'pending',
  reviewRequired: true,
} as const;

/**
 * Brings files into the vault in two steps: `prepare` does the long work beside the event loop, and `save` makes a
 * document of the result within one turn of it. Whenever the process ends, a document is whole or absent.
 */
export class DocumentIntake {
  readonly #options: IntakeOptions;
  /** What is being saved together, by the ids of the documents and the places of their files. */
  #together: { readonly ids: string[]; readonly paths: string[]; readonly filesBack: string[] } | undefined;
  /** Files that documents got back, and whose commits may not have reached the disk. */
  #filesBack: string[] = [];

  constructor(options: IntakeOptions) {
    this.#options = options;
  }

  /** Hashes and encrypts the file. Fails, with nothing left behind, when it may not become a document. */
  async prepare(source: IncomingFile): Promise<PreparedFile> {
    const { authService, documentStoreService, documentBodies, paths } = this.#options;
    const facts = await stat(source.path);
    assertImportableSize(facts);
    // Otherwise the person would be told that their own file is gone.
    if (!existsSync(paths.vaultDir)) throw new Error(VAULT_AWAY);
    const assertSession = authService.watchSession();
    const id = neighbouringId();
    const unfinishedPath = newUnfinishedPath(paths.vaultDir);
    const encrypted = await documentBodies.encryptFile(
      { path: source.path, sizeBytes: facts.size, mtimeMs: facts.mtimeMs },
      unfinishedPath,
      {
        documentId: id,
        vaultId: vaultIdFor(documentStoreService.db),
        vaultKey: authService.getVaultKeyOrThrow(),
      },
    );
    const path = join(paths.vaultDir, `${id}${source.extension}.enc`);
    const file = { ...encrypted, id, assertSession, source, sizeBytes: facts.size, unfinishedPath, path };
    return { ...file, damaged: await this.#findDamaged(encrypted.sha256) };
  }

  /** Whoever hears that the vault has a file already may delete their own: so what it has is read to the last byte. */
  async #findDamaged(sha256: string): Promise<ReadonlySet<string>> {
    const damaged = new Set<string>();
    try {
      for (const { id } of this.#options.documentStoreService.listDocumentsBySha(sha256)) {
        const document = this.#options.documentStoreService.getDocument(id);
        if (document && !isFileMissing(this.#options.paths, document) && !(await this.#isSound(document)))
          damaged.add(document.vaultFileName);
      }
    } catch {
      // Who looks for the document itself tells of it.
    }
    return damaged;
  }

  async #isSound(document: DocumentRecord): Promise<boolean> {
    if (!document.iv || !document.tag) return false;
    const { authService, documentBodies, documentStoreService, paths } = this.#options;
    const path = join(paths.vaultDir, document.vaultFileName);
    const owner = {
      documentId: document.id,
      vaultId: vaultIdFor(documentStoreService.db),
      vaultKey: authService.getVaultKeyOrThrow(),
    };
    try {
      return (await documentBodies.digestFile(path, document, owner)) === document.sha256;
    } catch (error) {
      // Of other trouble nobody knows whether it stays.
      return (error as NodeJS.ErrnoException).code !== 'EIO';
    }
  }

  /**
   * The document that the vault has with this content. One whose file is lost or damaged gets this one; otherwise what was
   * prepared is dropped, as when nobody can tell.
   */
  takeDuplicate(file: PreparedFile): KnownDocument | undefined {
    const { paths } = this.#options;
    const known = this.#documentsLike(file);
    const lost = known.find(
      (document) => isFileMissing(paths, document) || file.damaged.has(document.vaultFileName),
    );
    const document = lost ?? known[0];
    if (!document) return undefined;
    try {
      if (lost) this.#putBack(file, lost);
      return { document, hasFileBack: lost !== undefined };
    } finally {
      drop(file);
    }
  }

  #documentsLike(file: PreparedFile): readonly DocumentListRecord[] {
    try {
      return this.#options.documentStoreService.listDocumentsBySha(file.sha256);
    } catch (cause) {
      drop(file);
      throw new Error(
        'Could not check whether this file is already in your vault, so it was not imported. Try again.',
        { cause },
      );
    }
  }

  #putBack(file: PreparedFile, document: DocumentListRecord): void {
    file.assertSession();
    const { authService, documentBodies, documentStoreService } = this.#options;
    const wrappedDek = documentBodies.sealKeyFor(document.id, file.wrappedDek, {
      documentId: file.id,
      vaultId: vaultIdFor(documentStoreService.db),
      vaultKey: authService.getVaultKeyOrThrow(),
    });
    const body = awaitsRow(file.path) ? file.path : file.unfinishedPath;
    const path = takeBackBody(this.#options, document, { ...file, wrappedDek }, body);
    if (this.#together) this.#together.filesBack.push(path);
    else forgetBodies([path]);
  }

  /**
   * `work` saves the files by `saveTogether`: comes when all of it outlasts a power cut, for which threads wait. Nothing
   * may be told as saved before. When this fails the disk is broken, and what was committed may be there or not.
   */
  async saveToLast<Result>(files: readonly PreparedFile[], work: () => Promise<Result>): Promise<Result> {
    try {
      return await withNames(files, async () => {
        const result = await work();
        const filesBack = this.#filesBack;
        this.#filesBack = [];
        await flushLog(this.#options.documentStoreService.dbPath);
        await forgetManyBodies(filesBack);
        return result;
      });
    } catch (error) {
      for (const { unfinishedPath } of files) rmSync(unfinishedPath, { force: true });
      throw error;
    }
  }

  /** What `work` saves, within one turn, shares a commit. Throws when that fails; nothing of it is left then. */
  saveTogether<Result>(work: () => Result): Result {
    const { documentStoreService: store } = this.#options;
    const together = { ids: [] as string[], paths: [] as string[], filesBack: [] as string[] };
    this.#together = together;
    try {
      const result = commitBodies(
        together.paths,
        () => store.db.transactionInPassing(work),
        () => together.ids.some((id) => this.#isSaved(id)),
      );
      this.#filesBack.push(...together.filesBack);
      return result;
    } finally {
      this.#together = undefined;
    }
  }

  /**
   * Saves the document together with what `alongside` writes. Throws with nothing left behind, also when the vault was
   * locked since the file was prepared.
   */
  save(file: PreparedFile, alongside: () => void): void {
    const { id, source, sizeBytes, sha256, iv, tag, wrappedDek, unfinishedPath, path } = file;
    try {
      file.assertSession();
    } catch (error) {
      drop(file);
      throw error;
    }
    try {
      this.#saveWithBody(
        unfinishedPath,
        {
          ...UNREAD,
          id,
          sourcePath: source.path,
          originalName: source.name || basename(source.path),
          vaultFileName: basename(path),
          extension: source.extension,
          sizeBytes,
          sha256,
          iv,
          tag,
          wrappedDek,
          importedAt: new Date().toISOString(),
          notes: ['Queued for processing'],
        },
        alongside,
      );
    } catch (error) {
      rmSync(unfinishedPath, { force: true });
      throw error;
    }
  }

  /**
   * Saves a document that came encrypted, under the id that it has already. Gives false, with everything as it was,
   * when the vault has a document of that id. Throws when the vault is locked before the end.
   */
  async saveEncrypted(
    ciphertext: EncryptedBytes,
    document: DocumentInput,
    alongside: () => void,
  ): Promise<boolean> {
    const { paths, authService } = this.#options;
    const assertSession = authService.watchSession();
    const unfinishedPath = newUnfinishedPath(paths.vaultDir);
    try {
      await writeUnfinishedBody(unfinishedPath, ciphertext);
      assertSession();
      // Its file may be another encryption of the same content, which only its own row opens.
      if (this.#isSaved(document.id)) return false;
      this.#saveWithBody(unfinishedPath, document, alongside);
      return true;
    } finally {
      rmSync(unfinishedPath, { force: true });
    }
  }

  #saveWithBody(unfinishedPath: string, document: DocumentInput, alongside: () => void): void {
    const { paths, documentStoreService: store } = this.#options;
    const path = join(paths.vaultDir, document.vaultFileName);
    const commit = () =>
      store.db.transaction(() => {
        store.saveDocument(document);
        alongside();
      });
    const isCommitted = () => this.#isSaved(document.id);
    if (this.#together) {
      if (!awaitsRow(path)) moveBody(unfinishedPath, path);
      this.#together.ids.push(document.id);
      this.#together.paths.push(path);
      commitBodies([path], commit, isCommitted);
      return;
    }
    const moveAndCommit = () => {
      moveBody(unfinishedPath, path);
      commit();
    };
    changeBodies({ newPaths: [path] }, moveAndCommit, isCommitted);
  }

  #isSaved(id: string): boolean {
    return this.#options.documentStoreService.getDocument(id, { includeDeleted: true }) !== null;
  }
}

/** Removes what was prepared, which no row names. */
function drop({ unfinishedPath, path }: PreparedFile): void {
  for (const place of [unfinishedPath, path]) rmSync(place, { force: true });
}
