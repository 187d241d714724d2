import { existsSync, statSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { renameWithRetry } from '../../config/rename-with-retry.ts';
import { initializeSchema, refuseNewerSchema } from '../schema/initialize-schema.ts';
import { copyDatabaseRows } from './copy-rows.ts';
import {
  encryptingPathFor,
  fileStamp,
  plaintextBackupPathFor,
  recoverInterruptedEncryption,
  removeDatabaseSidecars,
  removeIfPossible,
  sidecarPathsFor,
  syncFolderOf,
} from './database-files.ts';
import { DatabaseHandle } from './database-handle.ts';
import { applyDatabaseKey } from './database-key.ts';
import { readPlainImage } from './plain-image.ts';
import { usingDatabase } from './using-database.ts';

/** The plaintext database together with its log, before it takes the place of both. */
const mergedPathFor = (path: string) => `${path}.merged`;

/**
 * Turns a plaintext database file into one encrypted under the key. No connection may be open on it. However
 * it ends, by an error or by a kill, the data is whole in one file that the next open finds.
 */
export function migrateToSQLCipher(path: string, key: Uint8Array): void {
  recoverInterruptedEncryption(path);
  const copyPath = encryptingPathFor(path);
  removeCopy(copyPath);
  removeIfPossible(mergedPathFor(path));
  try {
    undoInterruptedWrite(path);
    const image = readPlainImage(path);
    usingDatabase(new DatabaseHandle(path, { image }), (source) => buildEncryptedCopy(source, copyPath, key));
    mergeLog(path, image);
  } catch (error) {
    removeCopy(copyPath);
    throw error;
  }
  swapInCopy(path, copyPath);
}

/** The library does so at its first read. */
function undoInterruptedWrite(path: string): void {
  const [, , journal] = sidecarPathsFor(path);
  if (existsSync(journal))
    usingDatabase(new DatabaseHandle(path), (db) => db.value('SELECT COUNT(*) FROM sqlite_master'));
}

function buildEncryptedCopy(source: DatabaseHandle, copyPath: string, key: Uint8Array): void {
  refuseNewerSchema(source);
  usingDatabase(new DatabaseHandle(copyPath), (copy) => {
    applyDatabaseKey(copy, key);
    // Never from the source's own CREATE statements: full-text tables claim the names of their shadows.
    initializeSchema(copy);
    copyDatabaseRows(source, copy);
    // The full-text tables are empty: every document counts as not indexed and is indexed at unlock.
    copy.run('DELETE FROM search_index_state');
  });
}

/** A log left behind would stay with the path, and be lost to the file that is renamed. */
function mergeLog(path: string, image: Uint8Array): void {
  const [log] = sidecarPathsFor(path);
  if (!statSync(log, { throwIfNoEntry: false })?.size) return;
  const merged = mergedPathFor(path);
  writeFileSync(merged, image, { mode: 0o600, flush: true });
  renameWithRetry(merged, path);
  syncFolderOf(path);
}

/** Before the first rename the plaintext data is at the path, between the two it is the backup. */
function swapInCopy(path: string, copyPath: string): void {
  const backup = plaintextBackupPathFor(path);
  keepEarlierBackup(backup);
  removeDatabaseSidecars(path);
  renameWithRetry(path, backup);
  renameWithRetry(copyPath, path);
  syncFolderOf(path);
  removeDatabaseSidecars(copyPath);
  removeIfPossible(backup);
}

/** A backup that is still there beside a plaintext database may be all there is of somebody's data. */
function keepEarlierBackup(backup: string): void {
  if (!existsSync(backup)) return;
  const kept = `${backup}-${fileStamp()}`;
  renameWithRetry(backup, kept);
  console.warn(`[db] an earlier unencrypted copy of the database was kept as ${basename(kept)}.`);
}

function removeCopy(copyPath: string): void {
  removeIfPossible(copyPath);
  removeDatabaseSidecars(copyPath);
}
