import type { FieldRecordType } from '@korvano/shared/crypto/app-record-types.ts';
import { parseVectorJson } from '@korvano/shared/organization/vector-math.ts';
import { type ColumnCipher, isFieldCiphertext, type PrimaryKey } from './field-cipher.ts';

/** The columns that hold vectors, by what seals them. A vector tells of its document's text, and is kept as the text is. */
export type VectorRecordType = Extract<FieldRecordType, `${string}_embedding`>;

/** More digits tell nothing of a text's meaning, and take most of the time in which vectors are opened. */
const DIGITS = 6;

/** What to store: null for an empty vector. Throws with the code `vault_locked` when there is one and no vault key. */
export function encodeVector(
  cipher: ColumnCipher,
  recordType: VectorRecordType,
  primaryKey: PrimaryKey,
  vector: readonly number[],
): string | null {
  return vector.length > 0 ? cipher.seal(recordType, primaryKey, JSON.stringify(vector.map(rounded))) : null;
}

/**
 * The stored vector; empty when there is none, when it does not open, and when it was stored in the clear: a vector
 * that the vault cannot have sealed is never believed.
 */
export function decodeVector(
  cipher: ColumnCipher,
  recordType: VectorRecordType,
  primaryKey: PrimaryKey,
  stored: string | null | undefined,
): number[] {
  return isFieldCiphertext(stored) ? parseVectorJson(cipher.open(recordType, primaryKey, stored)) : [];
}

const rounded = (component: number): number => Number(component.toPrecision(DIGITS));
