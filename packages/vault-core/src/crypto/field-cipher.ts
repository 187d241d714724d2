import { buildAad, COMPONENT_VAULT } from './aad.ts';
import type { CryptoAdapter } from './adapter.ts';
import { freshNonce, NONCE_LENGTH, sealChecked, TAG_LENGTH } from './sealing.ts';
import { CREDENTIAL_KEY_SALT, FIELD_KEY_INFO } from './vault-cipher.ts';

/**
 * The text form of a sealed column value: the prefix, then base64 of the iv, the tag and the ciphertext, joined
 * by dots. A value opens only in the row, column and vault that it was sealed for.
 */

/** How every sealed column value begins, whatever its suite. */
export const FIELD_MARKER = '\u0000kve';
/** The marker and the character of suite 3, the only one written or read. */
export const FIELD_PREFIX = `${FIELD_MARKER}\u0003`;

const KEY_LENGTH = 32;

/** The place of one value: its vault, its column's record type and the values of its row's key columns. */
export interface FieldContext {
  vaultId: string;
  recordType: string;
  primaryKey: readonly string[];
}

export type FieldCipherErrorCode =
  /** Sealed by another suite. */
  | 'unknown_version'
  /** Not shaped as a sealed value is. */
  | 'malformed'
  /** Altered, moved from another place, or sealed under another key. */
  | 'unauthenticated';

/** A sealed value that does not open. A lenient reader may show it as empty. */
export class FieldCipherError extends Error {
  override readonly name = 'FieldCipherError';
  readonly code: FieldCipherErrorCode;
  readonly recordType: string | undefined;

  constructor(code: FieldCipherErrorCode, recordType?: string) {
    super(`field-cipher: ${recordType || 'field'} could not be opened (${code}).`);
    this.code = code;
    this.recordType = recordType;
  }
}

/** The key of all column values of a vault. Callers keep it for as long as they hold the vault key. */
export function deriveFieldKey(vaultKey: Uint8Array, adapter: Pick<CryptoAdapter, 'hkdfSha256'>): Uint8Array {
  if (vaultKey?.length !== KEY_LENGTH) throw new Error('field-cipher: a 32-byte vault key is required.');
  return adapter.hkdfSha256({
    key: vaultKey,
    salt: CREDENTIAL_KEY_SALT,
    info: FIELD_KEY_INFO,
    length: KEY_LENGTH,
  });
}

export function isFieldCiphertext(stored: unknown): stored is string {
  return typeof stored === 'string' && stored.startsWith(FIELD_MARKER);
}

export function sealField(
  plaintext: string,
  fieldKey: Uint8Array,
  context: FieldContext,
  adapter: Pick<CryptoAdapter, 'randomBytes' | 'aesGcmSeal' | 'toBase64' | 'utf8ToBytes'>,
): string {
  const aad = fieldAad(context);
  const iv = freshNonce(adapter);
  const { ciphertext, tag } = sealChecked(
    { plaintext: adapter.utf8ToBytes(plaintext), key: fieldKey, iv, aad },
    adapter,
  );
  return FIELD_PREFIX + [iv, tag, ciphertext].map((bytes) => adapter.toBase64(bytes)).join('.');
}

/**
 * Throws `FieldCipherError` for a sealed value that does not open. A value that was never sealed and a context
 * that names no place throw plain errors, which no reader may soften.
 */
export function openField(
  stored: string,
  fieldKey: Uint8Array,
  context: FieldContext,
  adapter: Pick<CryptoAdapter, 'aesGcmOpen' | 'fromBase64' | 'bytesToUtf8'>,
): string {
  // Anybody able to write a row could have chosen an unmarked value.
  if (!isFieldCiphertext(stored)) {
    throw new Error('field-cipher: refusing to trust an un-encrypted stored value.');
  }
  if (!stored.startsWith(FIELD_PREFIX)) throw new FieldCipherError('unknown_version', context?.recordType);

  const aad = fieldAad(context);
  const sealed = readSealed(stored.slice(FIELD_PREFIX.length), adapter);
  if (!sealed) throw new FieldCipherError('malformed', context.recordType);
  let plaintext: Uint8Array;
  try {
    plaintext = adapter.aesGcmOpen({ ...sealed, key: fieldKey, aad });
  } catch {
    throw new FieldCipherError('unauthenticated', context.recordType);
  }
  return adapter.bytesToUtf8(plaintext);
}

/** The three pieces of a stored body, or null when it is not shaped as one. */
function readSealed(body: string, adapter: Pick<CryptoAdapter, 'fromBase64'>) {
  const pieces = body.split('.');
  if (pieces.length !== 3) return null;
  const [iv, tag, ciphertext] = pieces.map((piece) => adapter.fromBase64(piece)) as [
    Uint8Array,
    Uint8Array,
    Uint8Array,
  ];
  return iv.length === NONCE_LENGTH && tag.length === TAG_LENGTH ? { iv, tag, ciphertext } : null;
}

function fieldAad(context: FieldContext): Uint8Array {
  if (typeof context !== 'object' || context === null) {
    throw new TypeError('field-cipher: a value is bound to { vaultId, recordType, primaryKey }.');
  }
  const { vaultId, recordType, primaryKey } = context;
  return buildAad({ component: COMPONENT_VAULT, vaultId, recordType, primaryKey });
}
