import { existsSync, statSync } from 'node:fs';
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

/**
 * Turns a plaintext database file into one encrypted under the key. No connection may be open on it. However
 * it ends, by an error or by a kill, the data is whole in one file that the next open finds.
 */
export function migrateToSQLCipher(path: string, key: Uint8Array): void {
  recoverInterruptedEncryption(path);
  const copyPath = encryptingPathFor(path);
  removeCopy(copyPath);
  try {
    buildEncryptedCopy(path, copyPath, key);
    refuseUnmergedLog(path);
  } catch (error) {
    removeCopy(copyPath);
    throw error;
  }
  swapInCopy(path, copyPath);
}

function buildEncryptedCopy(path: string, copyPath: string, key: Uint8Array): void {
  const source = new DatabaseHandle(path);
  try {
    refuseNewerSchema(source);
    mergeLog(source);
    const copy = new DatabaseHandle(copyPath);
    try {
      applyDatabaseKey(copy, key);
      // Never from the source's own CREATE statements: full-text tables claim the names of their shadows.
      initializeSchema(copy);
      copyDatabaseRows(source, copy);
      // The full-text tables are empty: every document counts as not indexed and is indexed at unlock.
      copy.run('DELETE FROM search_index_state');
    } finally {
      copy.close();
    }
  } finally {
    source.close();
  }
}

function mergeLog(source: DatabaseHandle): void {
  try {
    source.pragma('wal_checkpoint(FULL)');
  } catch {
    // The rows are read through the log; closing merges it.
  }
}

/** A log left behind would stay with the path, and be lost to the file that is renamed. */
function refuseUnmergedLog(path: string): void {
  const [log] = sidecarPathsFor(path);
  if (statSync(log, { throwIfNoEntry: false })?.size)
    throw new Error(`The write-ahead log of ${basename(path)} is in use; the database was not encrypted.`);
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
