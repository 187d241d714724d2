import { existsSync, mkdirSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import type { FileLockState } from '@korvano/platform/shell-options.ts';
import type Database from 'better-sqlite3-multiple-ciphers';

const load = createRequire(import.meta.url);

/** What would otherwise be collected as garbage, and its lock with it. */
const held = new Map<string, Database.Database>();

/**
 * Takes the system's lock on the file, which it makes, until this process ends, however it does; no child inherits it.
 * It is the database library's own lock, which every system has a kind of. Nothing else in this process may open the
 * file: closing it again would free the lock.
 */
export function takeFileLock(path: string): FileLockState {
  if (held.has(path)) return 'taken';
  const state = tryLock(path);
  if (state !== 'held-by-another') return state;
  // A drive without locks may refuse each of them in the same words: nobody can hold that of a new file.
  const trial = `${path}-${process.pid}`;
  try {
    return tryLock(trial) === 'taken' ? 'held-by-another' : 'unknown';
  } finally {
    held.get(trial)?.close();
    held.delete(trial);
    rmSync(trial, { force: true });
  }
}

/** Others may take them from now on: for the very end, when the files are to be removed. */
export function giveUpFileLocks(): void {
  for (const connection of held.values()) connection.close();
  held.clear();
}

function tryLock(path: string): FileLockState {
  let connection: Database.Database | undefined;
  try {
    mkdirSync(dirname(path), { recursive: true, mode: 0o700 });
    // Loaded only here: where a faulty copy of the program lacks it, there must be somebody left to tell that.
    const Library = load('better-sqlite3-multiple-ciphers') as typeof Database;
    connection = new Library(path, { timeout: 0 });
    connection.pragma('journal_mode = MEMORY');
    // Of those who begin at once this one succeeds for one, the exclusive kind perhaps for none.
    connection.exec('BEGIN IMMEDIATE');
    // On a drive without locks macOS makes do with a file of this name, which a crash leaves behind.
    if (existsSync(`${path}.lock`)) throw new Error('The drive has no locks.');
    held.set(path, connection);
    return 'taken';
  } catch (error) {
    connection?.close();
    const isBusy = (error as { code?: string }).code === 'SQLITE_BUSY' && !existsSync(`${path}.lock`);
    return isBusy ? 'held-by-another' : 'unknown';
  }
}
