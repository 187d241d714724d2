import {
  type DocumentKeyRow,
  documentKeyFor,
  generateDocumentKey,
  wrapDocumentKey,
} from '@korvano/vault-core/crypto/document-key.ts';
import { decryptBuffer, encryptBuffer, fromBase64, gcmAdapter, toBase64 } from '../crypto-utils.ts';

/** A document's encrypted bytes, and the base64 texts of its row that open them. */
export interface EncryptedDocument {
  readonly encrypted: Uint8Array;
  readonly iv: string;
  readonly tag: string;
  readonly wrappedDek: string;
}

/** The row of a document or of one of its versions; a version opens with its document's id. */
export interface EncryptedDocumentRow extends DocumentKeyRow {
  readonly iv: string;
  readonly tag: string;
}

/** Encrypts a document under a fresh key of its own, which only this vault and this document's id open. */
export function encryptDocument(
  plaintext: Uint8Array,
  vaultKey: Uint8Array,
  documentId: string,
  vaultId: string,
): EncryptedDocument {
  const key = generateDocumentKey(gcmAdapter);
  try {
    const { encrypted, iv, tag } = encryptBuffer(plaintext, key);
    const wrappedDek = wrapDocumentKey(key, vaultKey, gcmAdapter, { vaultId, documentId });
    return { encrypted, iv: toBase64(iv), tag: toBase64(tag), wrappedDek };
  } finally {
    key.fill(0);
  }
}

/** The document's bytes. Throws a sentence for the person when its key or its body does not open. */
export function decryptDocument(
  encrypted: Uint8Array,
  row: EncryptedDocumentRow,
  vaultKey: Uint8Array,
  vaultId: string,
): Uint8Array {
  const { key } = documentKeyFor(row, vaultKey, gcmAdapter, { vaultId });
  try {
    return decryptBuffer(encrypted, key, fromBase64(row.iv), fromBase64(row.tag));
  } finally {
    key.fill(0);
  }
}
