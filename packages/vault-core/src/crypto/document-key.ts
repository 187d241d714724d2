import { assertBindsAad } from './aad.ts';
import type { CryptoAdapter } from './adapter.ts';
import { freshNonce, NONCE_LENGTH, sealChecked, TAG_LENGTH } from './sealing.ts';
import {
  CIPHER_SUITE,
  CREDENTIAL_KEY_SALT,
  type DocumentKeyBinding,
  documentKeyAad,
} from './vault-cipher.ts';

/**
 * Every document body is sealed under a random key of its own, which rests only inside an envelope: sealed under
 * the vault's wrap key and bound to its document. The envelope is a version byte, the nonce, the tag and the
 * encrypted key, stored as base64 text.
 */

/** The only envelope version read or written. */
export const DEK_ENVELOPE_VERSION = CIPHER_SUITE;
/** Bytes of a document key. */
export const DEK_LENGTH = 32;
/** Bytes of an envelope before the encrypted key. */
export const HEADER_LENGTH = 1 + NONCE_LENGTH + TAG_LENGTH;

export const DOCUMENT_WRAP_KEY_SALT = CREDENTIAL_KEY_SALT;
export const DOCUMENT_WRAP_KEY_INFO = 'korvano:document-key-wrap:v3';

const KEY_LENGTH = 32;

/** A document row, or the record made of it, as far as it tells which key opens the document. */
export interface DocumentKeyRow {
  id?: string;
  documentId?: string;
  wrapped_dek?: string | null;
  wrappedDek?: string | null;
}

type SealingAdapter = Pick<CryptoAdapter, 'randomBytes' | 'hkdfSha256' | 'aesGcmSeal' | 'aesGcmOpen'>;

/** Random, never derived: a derived key could be computed again from what an unlocked vault holds in memory. */
export function generateDocumentKey(adapter: Pick<CryptoAdapter, 'randomBytes'>): Uint8Array {
  const key = adapter.randomBytes(DEK_LENGTH);
  if (key?.length !== DEK_LENGTH) throw new Error('Could not generate a document key.');
  return key;
}

/** The caller zeroes the key when done. */
export function deriveDocumentWrapKey(
  vaultKey: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hkdfSha256'>,
): Uint8Array {
  if (vaultKey?.length !== KEY_LENGTH) throw new Error('A 32-byte vault key is required.');
  if (typeof adapter.hkdfSha256 !== 'function') throw new Error('The platform adapter has no HKDF.');
  const key = adapter.hkdfSha256({
    key: vaultKey,
    salt: DOCUMENT_WRAP_KEY_SALT,
    info: DOCUMENT_WRAP_KEY_INFO,
    length: KEY_LENGTH,
  });
  if (key?.length !== KEY_LENGTH) throw new Error('Could not derive the document wrap key.');
  // A copy, so that zeroing it never reaches memory that the platform still uses.
  return Uint8Array.from(key);
}

/** The envelope of a document key, as base64 text. */
export function wrapDocumentKey(
  dek: Uint8Array,
  vaultKey: Uint8Array,
  adapter: SealingAdapter & Pick<CryptoAdapter, 'toBase64'>,
  binding: DocumentKeyBinding,
): string {
  if (dek?.length !== DEK_LENGTH) throw new Error('A document key must be 32 bytes.');
  const aad = checkedAad(binding);
  assertBindsAad(adapter);
  const iv = freshNonce(adapter);
  const wrapKey = deriveDocumentWrapKey(vaultKey, adapter);
  try {
    const { ciphertext, tag } = sealChecked({ plaintext: dek, key: wrapKey, iv, aad }, adapter);
    return adapter.toBase64(Uint8Array.of(DEK_ENVELOPE_VERSION, ...iv, ...tag, ...ciphertext));
  } finally {
    wrapKey.fill(0);
  }
}

/** The document key of a stored envelope; it belongs to the caller, who zeroes it after use. */
export function unwrapDocumentKey(
  wrapped: string | null | undefined,
  vaultKey: Uint8Array,
  adapter: SealingAdapter & Pick<CryptoAdapter, 'fromBase64'>,
  binding: DocumentKeyBinding,
): Uint8Array {
  // First, so that a missing id shows as the caller's mistake and not as a key that will not open.
  const aad = checkedAad(binding);
  const envelope = readEnvelope(adapter.fromBase64(wrapped));
  assertBindsAad(adapter);
  const dek = openEnvelope(envelope, deriveDocumentWrapKey(vaultKey, adapter), aad, adapter);
  if (dek.length !== DEK_LENGTH) throw new Error("This document's key is the wrong length.");
  return dek;
}

/** The one decision of which key opens a document. `perDocument` is always true. */
export function documentKeyFor(
  row: DocumentKeyRow,
  vaultKey: Uint8Array,
  adapter: SealingAdapter & Pick<CryptoAdapter, 'fromBase64'>,
  options: { vaultId: string; documentId?: string },
): { key: Uint8Array; perDocument: true } {
  const wrapped = envelopeOf(row);
  if (!wrapped) {
    throw new Error('This document has no key of its own, an older format that this build no longer reads.');
  }
  const documentId = options?.documentId ?? row.id ?? row.documentId ?? '';
  const binding = { vaultId: options?.vaultId, documentId };
  return { key: unwrapDocumentKey(wrapped, vaultKey, adapter, binding), perDocument: true };
}

/** 3 for a stored envelope of the current version, 0 for anything else. */
export function documentKeySuite(
  wrapped: string | null | undefined,
  adapter: Pick<CryptoAdapter, 'fromBase64'>,
): number {
  const envelope = adapter.fromBase64(wrapped);
  return envelope.length >= HEADER_LENGTH && envelope[0] === DEK_ENVELOPE_VERSION ? DEK_ENVELOPE_VERSION : 0;
}

export function hasDocumentKey(row: DocumentKeyRow): boolean {
  return Boolean(envelopeOf(row));
}

export function hasCurrentDocumentKey(
  row: DocumentKeyRow,
  adapter: Pick<CryptoAdapter, 'fromBase64'>,
): boolean {
  return documentKeySuite(envelopeOf(row), adapter) === DEK_ENVELOPE_VERSION;
}

function envelopeOf(row: DocumentKeyRow): string | null | undefined {
  return row?.wrapped_dek || row?.wrappedDek;
}

function checkedAad(binding: DocumentKeyBinding): Uint8Array {
  if (typeof binding !== 'object' || binding === null) {
    throw new TypeError('A document key is bound to { vaultId, documentId }; pass both.');
  }
  return documentKeyAad(binding);
}

interface Envelope {
  iv: Uint8Array;
  tag: Uint8Array;
  ciphertext: Uint8Array;
}

function readEnvelope(bytes: Uint8Array): Envelope {
  const [version = 0] = bytes;
  if (bytes.length < HEADER_LENGTH) throw new Error("This document's key is missing or truncated.");
  if (version < DEK_ENVELOPE_VERSION) {
    throw new Error("This document's key is in an older format that this build no longer reads.");
  }
  if (version > DEK_ENVELOPE_VERSION) {
    throw new Error(
      `Unsupported document key version ${version}. This vault was written by a newer build of Korvano; update the app to open it.`,
    );
  }
  if (bytes.length !== HEADER_LENGTH + DEK_LENGTH)
    throw new Error("This document's key is the wrong length.");
  return {
    iv: bytes.slice(1, 1 + NONCE_LENGTH),
    tag: bytes.slice(1 + NONCE_LENGTH, HEADER_LENGTH),
    ciphertext: bytes.slice(HEADER_LENGTH),
  };
}

/** Every failure reads alike, so that the answer does not tell which of the causes applied. */
function openEnvelope(
  envelope: Envelope,
  wrapKey: Uint8Array,
  aad: Uint8Array,
  adapter: Pick<CryptoAdapter, 'aesGcmOpen'>,
): Uint8Array {
  try {
    return adapter.aesGcmOpen({ ...envelope, key: wrapKey, aad });
  } catch {
    throw new Error("This document's key could not be opened with this vault key.");
  } finally {
    wrapKey.fill(0);
  }
}
