import type { BackupAdapter } from './adapter.ts';
import { type BackupBundle, databaseCipherOf, producerPlatformOf } from './bundle.ts';
import { bundleDatabaseEntry } from './bundle-settings.ts';
import { BACKUP_PLATFORMS, DATABASE_CIPHERS } from './format.ts';
import { normalizeRelativePath } from './relative-path.ts';

/** How every plain SQLite file begins; an encrypted one begins with its cipher's salt. */
export const SQLITE_MAGIC = new TextEncoder().encode('SQLite format 3\0');

/** What the bytes of the bundle's database are encrypted with; null when there is nothing to judge by. */
export function observedDatabaseCipher(bundle: BackupBundle, adapter: BackupAdapter): string | null {
  const entry = bundleDatabaseEntry();
  if (entry === null) return null;
  const content = bundle.files?.find(
    ({ relativePath }) => normalizeRelativePath(relativePath) === entry,
  )?.contentBase64;
  if (typeof content !== 'string') return null;
  let bytes: Uint8Array;
  try {
    bytes = adapter.fromBase64(content);
  } catch {
    return null;
  }
  if (bytes.length < SQLITE_MAGIC.length) return null;
  const isPlain = SQLITE_MAGIC.every((byte, index) => bytes[index] === byte);
  return isPlain ? DATABASE_CIPHERS.NONE : DATABASE_CIPHERS.SQLCIPHER;
}

export type RestoreVerdict =
  | { readonly ok: true }
  | { readonly ok: false; readonly reason: 'encrypted-database-unsupported'; readonly message: string };

/**
 * Whether a platform can open the database in the bundle. A desktop opens every one, a phone only a plain one. With an
 * adapter the bytes decide, without one the bundle's own word.
 */
export function canRestoreDatabaseOn(
  bundle: BackupBundle,
  targetPlatform: string,
  adapter?: BackupAdapter,
): RestoreVerdict {
  const cipher = (adapter && observedDatabaseCipher(bundle, adapter)) ?? databaseCipherOf(bundle);
  if (targetPlatform !== BACKUP_PLATFORMS.MOBILE || cipher !== DATABASE_CIPHERS.SQLCIPHER)
    return { ok: true };
  const message =
    producerPlatformOf(bundle) === BACKUP_PLATFORMS.DESKTOP
      ? 'This backup was made on a computer, and its vault database is encrypted in a way this phone cannot open. ' +
        'Restore it on a computer instead. A backup made on a phone can be restored here, and on a computer too.'
      : 'This backup holds an encrypted vault database that this phone cannot open. Restore it on a computer instead.';
  return { ok: false, reason: 'encrypted-database-unsupported', message };
}

/** The same as an error whose `code` is the reason. */
export function assertRestorableOn(
  bundle: BackupBundle,
  targetPlatform: string,
  adapter?: BackupAdapter,
): void {
  const verdict = canRestoreDatabaseOn(bundle, targetPlatform, adapter);
  if (!verdict.ok) throw Object.assign(new Error(verdict.message), { code: verdict.reason });
}
