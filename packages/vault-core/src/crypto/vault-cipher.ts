import { assertBindsAad, buildAad, COMPONENT_VAULT } from './aad.ts';
import type { CryptoAdapter, GcmSealed } from './adapter.ts';
import { freshNonce, NONCE_LENGTH, sealChecked, TAG_LENGTH } from './sealing.ts';

export { NONCE_LENGTH, TAG_LENGTH };

/** The only suite that is read or written. */
export const CIPHER_SUITE = 3;

/**
 * HKDF salt and infos of the keys derived from the vault key, all 32 bytes. They are a stored format: one
 * character's difference gives a key that opens nothing. Every pair of salt and info serves one purpose.
 */
export const CREDENTIAL_KEY_SALT = 'tundrivoxeg:hembo-sarcq';
export const CREDENTIAL_KEY_INFO = 'korvano:credentials:v1';
export const FIELD_KEY_INFO = 'korvano:field-cipher:v3';
/** The phone's thumbnail cache; never derived on the desktop. */
export const THUMBNAIL_KEY_INFO = 'korvano:thumbnail-cache:v1';

/** Reserved on both platforms for a marker that a whole vault is on `CIPHER_SUITE`; nothing writes it. */
export const CIPHER_SUITE_SETTINGS_SECTION = 'cipher_suite';

/** The half that opens with the vault, or the half that only a step-up opens. */
export type CredentialHalf = 'open' | 'secret';

export interface CredentialBinding {
  vaultId: string;
  itemId: string;
  half: CredentialHalf;
}

export interface DocumentKeyBinding {
  vaultId: string;
  documentId: string;
}

/** One half as it is stored: `iv` is the suite byte followed by the nonce. */
export interface SealedCredentialHalf extends GcmSealed {
  iv: Uint8Array;
}

export function credentialAad({ vaultId, itemId, half }: CredentialBinding): Uint8Array {
  return vaultAad('credential', 'item', itemId, { vaultId, part: half });
}

/** Names the document, not a version of it: versions carry their document's key unchanged. */
export function documentKeyAad({ vaultId, documentId }: DocumentKeyBinding): Uint8Array {
  return vaultAad('document_key', 'document', documentId, { vaultId });
}

function vaultAad(
  recordType: string,
  owner: 'item' | 'document',
  id: string,
  place: { vaultId: string; part?: CredentialHalf },
): Uint8Array {
  if (typeof id !== 'string' || id === '') {
    throw new TypeError(`The ${owner} id is required to bind this ciphertext to its place.`);
  }
  return buildAad({ component: COMPONENT_VAULT, recordType, primaryKey: [id], ...place });
}

/** The suite and nonce of a stored iv. Throws for an older suite and for one of a newer build. */
export function parseCredentialIv(iv: Uint8Array | null | undefined): { suite: number; nonce: Uint8Array } {
  if (iv && isCurrentCredentialIv(iv)) return { suite: CIPHER_SUITE, nonce: iv.slice(1) };
  const length = iv?.length ?? 0;
  const namesOlderSuite = length === NONCE_LENGTH + 1 && Number(iv?.[0]) < CIPHER_SUITE;
  if (length === NONCE_LENGTH || namesOlderSuite) {
    throw new Error('This vault item was stored in an older format that this build no longer reads.');
  }
  throw new Error(
    `Unsupported credential cipher (iv of ${length} bytes). This vault was written by a newer build of Korvano; update the app to open it.`,
  );
}

/** 3 for a stored iv of the current suite, 0 for anything else. */
export function credentialIvSuite(iv: Uint8Array | null | undefined): number {
  return iv?.length === NONCE_LENGTH + 1 && iv[0] === CIPHER_SUITE ? CIPHER_SUITE : 0;
}

export function isCurrentCredentialIv(iv: Uint8Array | null | undefined): boolean {
  return credentialIvSuite(iv) === CIPHER_SUITE;
}

/** Seals one half so that it opens only as this half of this item in this vault. */
export function sealCredentialHalf(
  plaintext: Uint8Array,
  key: Uint8Array,
  binding: CredentialBinding,
  adapter: Pick<CryptoAdapter, 'randomBytes' | 'aesGcmSeal' | 'aesGcmOpen'>,
): SealedCredentialHalf {
  if (typeof binding !== 'object' || binding === null) {
    throw new TypeError('sealCredentialHalf needs { vaultId, itemId, half }.');
  }
  const aad = credentialAad(binding);
  assertBindsAad(adapter);
  const nonce = freshNonce(adapter);
  const { ciphertext, tag } = sealChecked({ plaintext, key, iv: nonce, aad }, adapter);
  return { ciphertext, iv: Uint8Array.of(CIPHER_SUITE, ...nonce), tag };
}

/** Throws the adapter's error when the half belongs to another place or key; the caller words it. */
export function openCredentialHalf(
  sealed: SealedCredentialHalf & CredentialBinding & { key: Uint8Array },
  adapter: Pick<CryptoAdapter, 'randomBytes' | 'aesGcmSeal' | 'aesGcmOpen'>,
): Uint8Array {
  const { ciphertext, tag, key } = sealed;
  const { nonce } = parseCredentialIv(sealed.iv);
  if (tag?.length !== TAG_LENGTH) throw new Error("This vault item's authentication tag is malformed.");
  assertBindsAad(adapter);
  return adapter.aesGcmOpen({ ciphertext, key, iv: nonce, tag, aad: credentialAad(sealed) });
}
