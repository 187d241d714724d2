/** The part of an authentication record that a master password opens. */
export interface PasswordWrapping {
  readonly passwordSalt?: unknown;
  readonly wrappedVaultKeyByPassword?: unknown;
}

/**
 * What a device's fingerprint is the digest of: the wrapping that the master password opens. Every new master
 * password makes a new one, and a copy of the record carries it along; a new recovery key leaves it alone. Throws
 * for a record that has none.
 */
export function authStateInput(record: PasswordWrapping): string {
  const wrapped = Object(record.wrappedVaultKeyByPassword) as Readonly<Record<string, unknown>>;
  const parts = [record.passwordSalt, wrapped['iv'], wrapped['tag'], wrapped['encrypted']];
  if (!parts.every((part) => typeof part === 'string' && part !== ''))
    throw new Error('This authentication record has no password wrapping.');
  return parts.join('.');
}

/**
 * Whether two fingerprints stand for the same master password. Null when either device sent none: then only
 * their epochs can tell.
 */
export function sameAuthState(local: unknown, peer: unknown): boolean | null {
  if (typeof local !== 'string' || typeof peer !== 'string' || !local || !peer) return null;
  return local === peer;
}
