import { execFile, spawnSync } from 'node:child_process';
import { closeSync, fsyncSync, futimesSync, openSync, statSync } from 'node:fs';
import { promisify } from 'node:util';
import { renameWithRetry } from '../../config/rename-with-retry.ts';
import { syncFolderOf } from './database-files.ts';

const COPY = `try { require('node:fs').copyFileSync(process.argv[1], process.argv[2]); }
  catch (error) { process.stdout.write(String(error.code)); process.exit(1); }`;

/**
 * As `copyFileSync`, for the file of a database that may be open. Another process copies it, since closing the file here
 * would take back the locks of every connection of this one.
 */
export function copyDatabaseFile(from: string, to: string): void {
  const { status, stdout } = spawnSync(process.execPath, ['-e', COPY, from, to], {
    env: {},
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'ignore'],
    windowsHide: true,
  });
  if (status !== 0) throw copyingFailed(stdout);
}

/** The same of one that nothing changes meanwhile, so that nobody has to wait for it. */
export async function copyHeldDatabaseFile(from: string, to: string): Promise<void> {
  try {
    await promisify(execFile)(process.execPath, ['-e', COPY, from, to], { env: {}, windowsHide: true });
  } catch (error) {
    throw copyingFailed((error as { stdout?: string }).stdout);
  }
}

/** Puts a copy in the file's place, with the same times. Whoever has the file open keeps the former one. */
export function exchangeForCopy(path: string): void {
  const copy = `${path}.copy`;
  const { atime, mtime } = statSync(path);
  copyDatabaseFile(path, copy);
  const file = openSync(copy, 'r+');
  try {
    futimesSync(file, atime, mtime);
    fsyncSync(file);
  } finally {
    closeSync(file);
  }
  renameWithRetry(copy, path);
  syncFolderOf(path);
}

const copyingFailed = (code?: string) =>
  Object.assign(new Error('The database could not be copied.'), { code });
