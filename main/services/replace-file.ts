import { closeSync, fsyncSync, openSync, rmSync, writeFileSync } from 'node:fs';
import { renameWithRetry } from '../config/rename-with-retry.ts';
import { syncFolderOf } from '../store/db/database-files.ts';

const UNFINISHED = '.writing';

/** The name of the file that a replacement was written for, when the process ended in the middle of it. */
export function finishedName(name: string): string {
  return name.endsWith(UNFINISHED) ? name.slice(0, -UNFINISHED.length) : name;
}

/**
 * Replaces a file that only its owner may read, in one step that survives a power cut: the path names either the old
 * content or the new, never a part. Throws with the old file as it was; a temporary file may then stay beside it until
 * the next call.
 */
export function replaceFile(path: string, content: string | Uint8Array): void {
  const temporary = `${path}${UNFINISHED}`;
  rmSync(temporary, { force: true });
  const file = openSync(temporary, 'wx', 0o600);
  try {
    writeFileSync(file, content);
    fsyncSync(file);
  } finally {
    closeSync(file);
  }
  renameWithRetry(temporary, path);
  syncFolderOf(path);
}
