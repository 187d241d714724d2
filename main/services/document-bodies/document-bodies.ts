import { rmSync } from 'node:fs';
import {
  documentKeyFor,
  generateDocumentKey,
  wrapDocumentKey,
} from '@korvano/vault-core/crypto/document-key.ts';
import { inPlainWords } from '../../domain/disk-refusal.ts';
import { fromBase64, gcmAdapter, toBase64 } from '../crypto-utils.ts';
import { DAMAGED_FILE } from './body-jobs.ts';
import { BodyThreads } from './body-threads.ts';
import type { EncryptedDocument, EncryptedDocumentRow } from './document-crypto.ts';

/** What opens an encrypted file, in the form in which its document's row keeps it, and the digest of its content. */
export interface EncryptedFile extends Omit<EncryptedDocument, 'encrypted'> {
  /** Lower-case hexadecimal digits. */
  readonly sha256: string;
}

/** A readable file as it was when somebody looked at it. */
export interface SourceFile {
  readonly path: string;
  readonly sizeBytes: number;
  readonly mtimeMs: number;
}

/** Which vault a document belongs to, and the key of that vault. */
export interface BodyOwner {
  readonly documentId: string;
  readonly vaultId: string;
  readonly vaultKey: Uint8Array;
}

/**
 * Encrypts and decrypts the files of documents beside the event loop, in the format of `encryptDocument`. Encryption
 * takes little memory however large the file is.
 */
export class DocumentBodies {
  readonly #threads = new BodyThreads();

  /**
   * Encrypts a file under a fresh key into a new one, which outlasts a power cut once this returns. Fails, leaving no
   * new file, when the file cannot be read or has changed.
   */
  async encryptFile(
    source: SourceFile,
    targetPath: string,
    { documentId, vaultId, vaultKey }: BodyOwner,
  ): Promise<EncryptedFile> {
    const key = generateDocumentKey(gcmAdapter);
    const wrappedDek = wrapDocumentKey(key, vaultKey, gcmAdapter, { vaultId, documentId });
    const job = {
      task: 'encrypt',
      sourcePath: source.path,
      sizeBytes: source.sizeBytes,
      mtimeMs: source.mtimeMs,
      targetPath,
      key,
    } as const;
    try {
      const { sha256, iv, tag } = await this.#threads.run(job);
      return { sha256, iv: toBase64(iv), tag: toBase64(tag), wrappedDek };
    } catch (error) {
      // Of a thread that broke down.
      rmSync(targetPath, { force: true });
      throw inPlainWords(error);
    }
  }

  /** The key of a document's file, sealed for another document that is to have the same file. */
  sealKeyFor(documentId: string, wrappedDek: string | null, owner: BodyOwner): string {
    const { key } = documentKeyFor({ wrappedDek }, owner.vaultKey, gcmAdapter, owner);
    try {
      return wrapDocumentKey(key, owner.vaultKey, gcmAdapter, { vaultId: owner.vaultId, documentId });
    } finally {
      key.fill(0);
    }
  }

  /** The document's readable bytes, for the caller to overwrite after use. Fails when its key or its body does not open. */
  async decryptFile(
    path: string,
    row: EncryptedDocumentRow,
    { documentId, vaultId, vaultKey }: BodyOwner,
  ): Promise<Uint8Array<ArrayBuffer>> {
    // So damage leaves a document whose key it took.
    if (!row.iv || !row.tag) throw new Error(DAMAGED_FILE);
    const { key } = documentKeyFor(row, vaultKey, gcmAdapter, { vaultId, documentId });
    return this.#threads.run({
      task: 'decrypt',
      path,
      key,
      iv: fromBase64(row.iv),
      tag: fromBase64(row.tag),
    });
  }

  /**
   * The digest of the readable bytes, which exist only part by part. Null when the file or its key doesn't open in this
   * vault; any other trouble is thrown.
   */
  async digestFile(
    path: string,
    row: EncryptedDocumentRow,
    { documentId, vaultId, vaultKey }: BodyOwner,
  ): Promise<string | null> {
    const key = openedKey(() => documentKeyFor(row, vaultKey, gcmAdapter, { vaultId, documentId }).key);
    if (!key) return null;
    return this.#threads.run({ task: 'digest', path, key, iv: fromBase64(row.iv), tag: fromBase64(row.tag) });
  }
}

function openedKey(open: () => Uint8Array): Uint8Array | null {
  try {
    return open();
  } catch {
    return null;
  }
}
