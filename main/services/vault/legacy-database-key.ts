import { existsSync, readFileSync } from 'node:fs';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';

/**
 * The random key of a database from before its key was derived from the vault key, kept in a file that only this
 * person's keyring on this computer opens. Null when there is none, or none that can be read here. Never throws.
 */
export function readLegacyDatabaseKey(secureStorage: SecureStorage, path: string): Uint8Array | null {
  try {
    if (!secureStorage.isAvailable() || !existsSync(path)) return null;
    const digits = secureStorage.decrypt(readFileSync(path));
    return /^[\da-f]{64}$/i.test(digits) ? new Uint8Array(Buffer.from(digits, 'hex')) : null;
  } catch {
    return null;
  }
}
