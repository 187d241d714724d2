import { closeSync, existsSync, fsyncSync, openSync, rmSync, statSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { renameWithRetry } from '../../config/rename-with-retry.ts';
import { readBytes } from './read-bytes.ts';

/** How a plaintext database begins. An encrypted one begins with the cipher's random salt. */
export const SQLITE_MAGIC = Buffer.from('SQLite format 3\0', 'latin1');

/** A sidecar file that was moved out of the way, never deleted. */
export interface MovedSidecar {
  readonly from: string;
  readonly to: string;
  readonly bytes: number;
}

/** The half-built encrypted copy of a plaintext database. */
export const encryptingPathFor = (path: string) => `${path}.encrypting`;

/** The plaintext database while the encrypted copy takes its place. */
export const plaintextBackupPathFor = (path: string) => `${path}.pre-encryption-bak`;

/**
 * True when the file begins with anything but SQLite's header, false also when there is none. Throws when the disk doesn't
 * tell: what is taken for a plain one is encrypted anew.
 */
export function isEncryptedDatabase(path: string): boolean {
  if (!statSync(path, { throwIfNoEntry: false })) return false;
  const file = openSync(path, 'r');
  try {
    return !readBytes(file, 0, SQLITE_MAGIC.length)?.equals(SQLITE_MAGIC);
  } finally {
    closeSync(file);
  }
}

/** True for no file and for an empty one. A file that is there but cannot be looked at throws. */
export function isNewDatabase(path: string): boolean {
  return (statSync(path, { throwIfNoEntry: false })?.size ?? 0) === 0;
}

export function sidecarPathsFor(path: string): [wal: string, shm: string, journal: string] {
  return [`${path}-wal`, `${path}-shm`, `${path}-journal`];
}

/** One that cannot be deleted shows when the database is opened. */
export function removeDatabaseSidecars(path: string): void {
  for (const sidecar of sidecarPathsFor(path)) removeIfPossible(sidecar);
}

export function removeIfPossible(path: string): void {
  try {
    rmSync(path, { force: true });
  } catch {
    // Best effort.
  }
}

/**
 * Renames the sidecars that exist, so that the database can be tried without them. Either all are moved or
 * none: they may hold committed transactions.
 */
export function quarantineDatabaseSidecars(path: string, stamp: string = fileStamp()): MovedSidecar[] {
  const moved: MovedSidecar[] = [];
  for (const sidecar of sidecarPathsFor(path)) {
    const bytes = statSync(sidecar, { throwIfNoEntry: false })?.size;
    if (bytes === undefined) continue;
    const to = `${sidecar}.unreadable-${stamp}`;
    try {
      renameWithRetry(sidecar, to);
    } catch (error) {
      putBackSidecars(moved);
      const reason = (error instanceof Error && error.message) || 'unknown error';
      throw new Error(
        `Could not set aside ${sidecar} (${reason}). Refusing to discard it, because it may hold committed transactions.`,
        { cause: error },
      );
    }
    moved.push({ from: sidecar, to, bytes });
  }
  return moved;
}

export function putBackSidecars(moved: readonly MovedSidecar[]): void {
  for (const { from, to } of moved)
    try {
      renameWithRetry(to, from);
    } catch {
      // It keeps the name under which it was set aside.
    }
}

export const describeMoved = (moved: readonly MovedSidecar[]) =>
  moved.map(({ to, bytes }) => `${basename(to)} (${bytes} bytes)`).join(', ');

/** A time, the current one unless given, as a part of a file name. */
export function fileStamp(time = new Date()): string {
  return time.toISOString().replace(/[:.]/g, '-');
}

/**
 * Finishes or undoes an encryption that was killed between its two renames. It renames and deletes files: no
 * connection may be open on the database. Whatever might be the only copy of the data is left alone.
 */
export function recoverInterruptedEncryption(path: string): 'none' | 'restored' | 'removed-plaintext-copy' {
  const backup = plaintextBackupPathFor(path);
  if (!existsSync(backup)) return 'none';

  if (isNewDatabase(path)) {
    rmSync(path, { force: true });
    removeDatabaseSidecars(path);
    renameWithRetry(backup, path);
    syncFolderOf(path);
    return 'restored';
  }
  if (!isEncryptedDatabase(path) || existsSync(encryptingPathFor(path))) return 'none';
  removeIfPossible(backup);
  return 'removed-plaintext-copy';
}

/** Makes renames in the file's folder outlast a power cut, where the system offers that. */
export function syncFolderOf(path: string): void {
  syncFolder(dirname(path));
}

export function syncFolder(path: string): void {
  try {
    const folder = openSync(path, 'r');
    try {
      fsyncSync(folder);
    } finally {
      closeSync(folder);
    }
  } catch {
    // Windows opens no folders, and keeps renames by itself.
  }
}
