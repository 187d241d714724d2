import { spawnSync } from 'node:child_process';
import { workerPath } from '../../workers/worker-path.ts';

/**
 * The database as it is now, in the clear, for `DatabaseHandle` to open from memory: that needs neither room on the disk
 * nor a lock.
 *
 * Another process reads it, since closing the file here would take back the locks of every connection of this one.
 */
export function readDatabaseImage(path: string, key: Uint8Array): Buffer {
  const { status, stdout } = spawnSync(process.execPath, [workerPath('database-image-worker'), path], {
    env: {},
    input: key,
    stdio: ['pipe', 'pipe', 'ignore'],
    maxBuffer: Number.POSITIVE_INFINITY,
    windowsHide: true,
  });
  if (status !== 0) throw new Error("The vault's database could not be read.");
  return stdout;
}
