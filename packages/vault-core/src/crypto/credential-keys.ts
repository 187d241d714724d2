import type { CryptoAdapter } from './adapter.ts';
import { toHex } from './bytes.ts';
import { CREDENTIAL_KEY_INFO, CREDENTIAL_KEY_SALT } from './vault-cipher.ts';

/**
 * The keys that the credentials vault derives from the vault key alone, so that they work without a step-up.
 * Stored and synced rows hold their output: every label and length here is a stored format.
 */

/** The labels of the digest keys stand in the salt's place; the info is the same for all. */
export const REUSE_DIGEST_LABEL = 'wolfgrindex:turbomancer:flint-povely';
export const NOTE_INDEX_LABEL = 'quarrelsome:sandpipered:vimp-olstu';
/** Hexadecimal digits of a note word's digest. */
export const NOTE_DIGEST_LENGTH = 12;

const KEY_LENGTH = 32;

/** The key of the open half of every credential. */
export function deriveOpenPayloadKey(
  vaultKey: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hkdfSha256'>,
): Uint8Array {
  if (vaultKey?.length !== KEY_LENGTH) throw new Error('The credential key needs the 32-byte vault key.');
  return deriveKey(vaultKey, CREDENTIAL_KEY_SALT, adapter);
}

export function deriveReuseDigestKey(
  openKey: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hkdfSha256'>,
): Uint8Array {
  return deriveKey(openKey, REUSE_DIGEST_LABEL, adapter);
}

/** Equal passwords of one vault have equal digests; nothing leads back from a digest to its password. */
export function passwordReuseDigest(
  openKey: Uint8Array,
  password: string,
  adapter: Pick<CryptoAdapter, 'hkdfSha256' | 'hmacSha256' | 'utf8ToBytes'>,
): string {
  const digestKey = deriveReuseDigestKey(openKey, adapter);
  try {
    return toHex(adapter.hmacSha256(digestKey, adapter.utf8ToBytes(password)));
  } finally {
    digestKey.fill(0);
  }
}

/** The caller keeps the key for a batch of words and zeroes it afterwards. */
export function deriveNoteIndexKey(
  openKey: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hkdfSha256'>,
): Uint8Array {
  return deriveKey(openKey, NOTE_INDEX_LABEL, adapter);
}

/** By which a secure note is found by a whole word, in any case, while its words are not stored. */
export function noteTokenDigest(
  noteIndexKey: Uint8Array,
  token: string,
  adapter: Pick<CryptoAdapter, 'hmacSha256' | 'utf8ToBytes'>,
): string {
  const digest = adapter.hmacSha256(noteIndexKey, adapter.utf8ToBytes(token.toLowerCase()));
  return toHex(digest).slice(0, NOTE_DIGEST_LENGTH);
}

function deriveKey(key: Uint8Array, salt: string, adapter: Pick<CryptoAdapter, 'hkdfSha256'>): Uint8Array {
  const derived = adapter.hkdfSha256({ key, salt, info: CREDENTIAL_KEY_INFO, length: KEY_LENGTH });
  if (derived?.length !== KEY_LENGTH) throw new Error('HKDF adapter returned a bad key.');
  return derived;
}
