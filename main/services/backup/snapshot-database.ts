import { copyFileSync, existsSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { isUnreadableDatabaseError } from '../../store/db/check-database-file.ts';
import { createSqliteSnapshot } from '../../store/db/database-snapshot.ts';
import { OWN_KEY_TABLE } from '../../store/schema/tables/sync.ts';
import type { Inventory } from './take-inventory.ts';
import { DATABASE, DATABASE_LOG } from './vault-contents.ts';

export interface DatabaseEntry {
  readonly relativePath: string;
  readonly snapshotMethod: 'sqlite' | 'raw-copy';
}

export interface DatabaseCopy {
  readonly entries: readonly DatabaseEntry[];
  /** Why the database was copied unread; null when it was not. */
  readonly warning: string | null;
}

/** Writes the frozen database into a folder, under its own path. One that no key opens is copied byte for byte. */
export function snapshotDatabase(
  { frozenFolder }: Inventory,
  folder: string,
  encryptionKey: Uint8Array | null,
): DatabaseCopy {
  const source = join(frozenFolder, DATABASE);
  const target = join(folder, DATABASE);
  if (!existsSync(source)) return { entries: [], warning: null };
  try {
    createSqliteSnapshot(source, target, {
      encryptionKey,
      // What phones are fetching can be as large as the rest, and is made anew for them; and the key is this computer's.
      excludeTables: ['catalog_delivery_chunks', OWN_KEY_TABLE],
    });
    return { entries: [{ relativePath: DATABASE, snapshotMethod: 'sqlite' }], warning: null };
  } catch (error) {
    if (!isUnreadableDatabaseError(error)) throw error;
    rmSync(target, { force: true });
    // Trying to read it leaves an empty log behind.
    const isFilled = (path: string) =>
      Boolean(statSync(join(frozenFolder, path), { throwIfNoEntry: false })?.size);
    const files = [DATABASE, DATABASE_LOG].filter(isFilled);
    for (const path of files) copyFileSync(join(frozenFolder, path), join(folder, path));
    const warning = `Database snapshot fell back to a raw file copy: ${(error as Error).message}`;
    return {
      entries: files.map((relativePath) => ({ relativePath, snapshotMethod: 'raw-copy' })),
      warning,
    };
  }
}
