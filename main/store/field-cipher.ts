import { FIELD_COLUMNS, type FieldRecordType } from '@korvano/shared/crypto/app-record-types.ts';
import {
  deriveFieldKey,
  FIELD_MARKER,
  FIELD_PREFIX,
  FieldCipherError,
  type FieldCipherErrorCode,
  type FieldContext,
  isFieldCiphertext,
  openField,
  sealField,
} from '@korvano/vault-core/crypto/field-cipher.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { markVaultLocked } from '../domain/vault-locked-error.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { vaultIdFor } from './vault-identity.ts';

export { FIELD_COLUMNS, FIELD_MARKER, FIELD_PREFIX, FieldCipherError, isFieldCiphertext };

/** Absent while the vault is locked. One object serves from unlock to lock. */
export type VaultKey = Uint8Array | null | undefined;

type StoredText = string | null | undefined;

/** The values of a row's key columns, in the order that `FIELD_COLUMNS` gives. */
export type PrimaryKey = readonly (string | number)[];

/**
 * The sealed columns of one database, for the repositories that own them:
 *
 *     cipher.seal('document_text', [id], text)    what to store
 *     cipher.open('document_text', [id], stored)  what a row shows
 *
 * A value opens only for the row and column it was sealed for.
 */
export class ColumnCipher {
  readonly #db: DatabaseHandle;
  readonly #getVaultKey: () => VaultKey;

  constructor(db: DatabaseHandle, getVaultKey: () => VaultKey) {
    this.#db = db;
    this.#getVaultKey = getVaultKey;
  }

  /**
   * The sealed text, or null for nothing and for the empty text. Throws with the code `vault_locked` when
   * there is a text and no key.
   */
  seal(recordType: FieldRecordType, primaryKey: PrimaryKey, text: StoredText): string | null {
    return encryptField(text, this.#getVaultKey(), fieldContext(this.#db, recordType, primaryKey));
  }

  /** The text, or null when there is none, the vault is locked or the value does not open. */
  open(recordType: FieldRecordType, primaryKey: PrimaryKey, stored: StoredText): string | null {
    return readField(stored, this.#getVaultKey(), fieldContext(this.#db, recordType, primaryKey));
  }
}

/** The place that one value is bound to. Throws when the vault's identity cannot be told, for any value. */
export function fieldContext(
  db: DatabaseHandle,
  recordType: FieldRecordType,
  primaryKey: PrimaryKey,
): FieldContext {
  return { vaultId: vaultIdFor(db), recordType, primaryKey: primaryKey.map(String) };
}

export function encryptField(text: StoredText, vaultKey: VaultKey, context: FieldContext): string | null {
  if (text === null || text === undefined) return null;
  // Before the empty text: whoever writes that while locked is about to replace a value they could not read.
  if (!vaultKey)
    throw markVaultLocked(
      new Error('field-cipher: refusing to store plaintext — vault key unavailable (locked).'),
    );
  return text === '' ? null : sealField(text, fieldKeyOf(vaultKey), context, nodeAdapter);
}

export function decryptField(stored: StoredText, vaultKey: VaultKey, context: FieldContext): string | null {
  if (stored === null || stored === undefined) return null;
  if (stored === '') return '';
  if (!isFieldCiphertext(stored))
    throw new Error('field-cipher: refusing to trust an un-encrypted stored value.');
  return vaultKey ? openField(stored, fieldKeyOf(vaultKey), context, nodeAdapter) : null;
}

/**
 * One value that does not open, or was never sealed, shows as empty, is counted, and is logged once of its kind.
 * Readable text in a sealed column is never taken for the record's own.
 */
export function readField(stored: StoredText, vaultKey: VaultKey, context: FieldContext): string | null {
  if (stored && !isFieldCiphertext(stored)) {
    countFailure(context.recordType, 'not_sealed');
    return null;
  }
  try {
    return decryptField(stored, vaultKey, context);
  } catch (error) {
    if (!(error instanceof FieldCipherError)) throw error;
    countFailure(error.recordType, error.code);
    return null;
  }
}

/** How many values did not open since the process started, by `recordType:code`. */
export function fieldCipherFailures(): Map<string, number> {
  return new Map(failures);
}

const failures = new Map<string, number>();

function countFailure(recordType: string | undefined, code: FieldCipherErrorCode | 'not_sealed'): void {
  const kind = `${recordType}:${code}`;
  const count = (failures.get(kind) ?? 0) + 1;
  failures.set(kind, count);
  if (count === 1)
    console.warn(`[field-cipher] a ${recordType} value could not be opened (${code}); shown as empty.`);
}

/** Derived once per unlock, and forgotten with the vault key. */
const fieldKeys = new WeakMap<Uint8Array, Uint8Array>();

function fieldKeyOf(vaultKey: Uint8Array): Uint8Array {
  const known = fieldKeys.get(vaultKey);
  if (known) return known;
  const fieldKey = deriveFieldKey(vaultKey, nodeAdapter);
  fieldKeys.set(vaultKey, fieldKey);
  return fieldKey;
}
