import { spawnSync } from 'node:child_process';
import { workerPath } from '../../workers/worker-path.ts';
import { refuseWhileDiskFails } from './damage/examine-database.ts';

/**
 * The database as it is now, in the clear, for `DatabaseHandle` to open from memory: that needs neither room on the disk
 * nor a lock. Throws while the disk may still give what it refused: in the image that would be blank.
 *
 * Another process reads it, since closing the file here would take back the locks of every connection of this one.
 */
export function readDatabaseImage(path: string, key: Uint8Array): Buffer {
  const { status, output } = spawnSync(process.execPath, [workerPath('database-image-worker'), path], {
    env: {},
    input: key,
    stdio: ['pipe', 'pipe', 'ignore', 'pipe'],
    maxBuffer: Number.POSITIVE_INFINITY,
    windowsHide: true,
  });
  if (status !== 0) throw new Error("The vault's database could not be read.");
  const [, image, , refused] = output;
  refuseWhileDiskFails(path, JSON.parse(String(refused)));
  return image as Buffer;
}
