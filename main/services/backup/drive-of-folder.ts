import { realpathSync, statSync } from 'node:fs';
import { dirname } from 'node:path';

/**
 * Where the drive or network share begins that the folder lies on: the folder at which the system shows it. Null on the drive
 * that the system itself is on, and where the drive has a letter. Throws a
 * sentence for the person when the folder can't be reached.
 */
export function mountOf(folder: string): string | null {
  let path = reach(folder);
  while (!isMounted(path)) {
    if (dirname(path) === path) return null;
    path = dirname(path);
  }
  return path;
}

/**
 * Whether something is connected there. Of a drive that was taken out, an empty folder may stay, and what is written into it
 * lands on the computer's own disk. Another drive in the same place will do.
 */
export function isMounted(mount: string): boolean {
  const driveOf = (path: string) => statSync(path, { bigint: true, throwIfNoEntry: false })?.dev;
  const drive = driveOf(mount);
  return drive !== undefined && drive !== driveOf(dirname(mount));
}

function reach(folder: string): string {
  try {
    return realpathSync(folder);
  } catch (cause) {
    throw new Error('This folder is unavailable. Reconnect its drive or choose another folder.', { cause });
  }
}
