import type { CryptoAdapter } from './adapter.ts';
import { toHex } from './bytes.ts';

/**
 * The key of the vault database. Nothing is stored for it: whoever holds the vault key computes it, on either
 * platform. Changing the salt or the info changes the key of every existing vault.
 */
export const DB_KEY_SALT = 'lomitrevbu:zq-hwyn';
export const DB_KEY_INFO = 'korvano:db-key:v1';
export const DB_KEY_LENGTH = 32;

const VAULT_KEY_LENGTH = 32;

export function deriveDbKey(vaultKey: Uint8Array, adapter: Pick<CryptoAdapter, 'hkdfSha256'>): Uint8Array {
  // HKDF would make a key of any input, and the vault would be encrypted under one that nobody meant.
  if (vaultKey?.length !== VAULT_KEY_LENGTH) {
    throw new Error('deriveDbKey: expected a 32-byte vault key.');
  }
  const key = adapter.hkdfSha256({
    key: vaultKey,
    salt: DB_KEY_SALT,
    info: DB_KEY_INFO,
    length: DB_KEY_LENGTH,
  });
  if (key?.length !== DB_KEY_LENGTH) throw new Error('deriveDbKey: HKDF returned the wrong length.');
  return key;
}

/** The same key as 64 lower-case hexadecimal digits, the form in which the database takes it. */
export function deriveDbKeyHex(vaultKey: Uint8Array, adapter: Pick<CryptoAdapter, 'hkdfSha256'>): string {
  return toHex(deriveDbKey(vaultKey, adapter));
}
