import { copyFileSync, existsSync, linkSync, mkdirSync, readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { copyDatabaseFile } from '../../store/db/copy-database-file.ts';
import type { DatabaseFileHold } from '../../store/document-store/vault-database.ts';
import { AuthRecordFile } from '../auth/auth-record-file.ts';
import { isUnfinishedBody } from '../document-bodies/body-files.ts';
import { AUTH_RECORD, BODY_FOLDERS, DATABASE, DATABASE_LOG, SETTINGS_FILES } from './vault-contents.ts';

export type BodyFolder = (typeof BODY_FOLDERS)[number];

/** The vault at one moment: small files and the database as they were, and which bodies there were. */
export interface Inventory {
  /** Holds what can change, under its own paths. */
  readonly frozenFolder: string;
  /** By folder; without an entry for a folder that does not exist. */
  readonly bodies: Partial<Record<BodyFolder, readonly string[]>>;
}

/**
 * Takes the vault's inventory in one go, in which nothing else runs: every body that the database names is in the list,
 * or was gone before. The hold is to be released once the frozen database has been read.
 */
export function takeInventory(
  root: string,
  frozenFolder: string,
  holdDatabaseFile: () => DatabaseFileHold | null,
): { readonly inventory: Inventory; readonly hold: DatabaseFileHold | null } {
  mkdirSync(dirname(join(frozenFolder, DATABASE)), { recursive: true, mode: 0o700 });
  const freeze = (path: string) => {
    if (existsSync(join(root, path))) copyFileSync(join(root, path), join(frozenFolder, path));
  };
  mendAuthRecord(join(root, AUTH_RECORD));
  for (const path of [AUTH_RECORD, ...SETTINGS_FILES]) freeze(path);
  const hold = freezeDatabase(root, frozenFolder, holdDatabaseFile);

  const bodies: Inventory['bodies'] = {};
  for (const folder of BODY_FOLDERS)
    if (existsSync(join(root, folder))) bodies[folder] = listTreeSync(join(root, folder));
  return { inventory: { frozenFolder, bodies }, hold };
}

/**
 * A second name takes no time, however large the database is, but the file must then be held until it has been read. Null
 * when it was copied, as for a drive that knows no second names.
 */
function freezeDatabase(
  root: string,
  frozenFolder: string,
  holdDatabaseFile: () => DatabaseFileHold | null,
): DatabaseFileHold | null {
  const hold = holdDatabaseFile();
  if (hold && isLinked(join(root, DATABASE), join(frozenFolder, DATABASE))) return hold;
  try {
    for (const path of [DATABASE, DATABASE_LOG])
      if (existsSync(join(root, path))) copyDatabaseFile(join(root, path), join(frozenFolder, path));
  } finally {
    hold?.release();
  }
  return null;
}

function isLinked(path: string, secondPath: string): boolean {
  try {
    linkSync(path, secondPath);
    return true;
  } catch {
    return false;
  }
}

/** A damaged record is replaced by its sound copy when it is read: a backup without a sound one opens for nobody. */
function mendAuthRecord(path: string): void {
  try {
    new AuthRecordFile(path).read();
  } catch {
    // It is saved as it is: there may be somebody who can still read it.
  }
}

/** What is still being written belongs to no document yet, and has another name in a moment. */
function listTreeSync(folder: string, prefix = ''): string[] {
  return readdirSync(join(folder, prefix), { withFileTypes: true }).flatMap((entry) => {
    const path = prefix ? `${prefix}/${entry.name}` : entry.name;
    if (entry.isDirectory()) return listTreeSync(folder, path);
    return isUnfinishedBody(entry.name) ? [] : path;
  });
}
