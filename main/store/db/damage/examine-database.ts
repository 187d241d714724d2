import { spawnSync } from 'node:child_process';
import { workerPath } from '../../../workers/worker-path.ts';
import { UnreadableDiskError } from '../read-bytes.ts';
import { UnmendedDamageError } from './unmended-damage.ts';

export interface Examination {
  /** The places that the disk did not give. */
  readonly refused: readonly string[];
  /** Every page is as it was written, and all of them together are a database. */
  readonly isSound: boolean;
  /** The log beside the file is not one that another database left there. */
  readonly hasOwnLog: boolean;
}

/** So long a place stays unreadable before it counts as lost. */
const LOST_AFTER_MS = 60_000;

/** What the disk last refused of each database, and since when. */
const refusals = new Map<string, { readonly places: string; readonly since: number }>();

/**
 * Reads the file and its log from the first byte to the last. The database library can't be asked: it takes a read that
 * failed for damage. Another process does it, since closing the file here would take back the locks of every connection of
 * this one.
 */
export function examineDatabase(path: string, key: Uint8Array): Examination {
  const { status, stdout } = spawnSync(process.execPath, [workerPath('database-examination-worker'), path], {
    env: {},
    input: key,
    encoding: 'utf8',
    stdio: ['pipe', 'pipe', 'ignore'],
    windowsHide: true,
  });
  // Whoever builds the database anew looks again.
  if (status !== 0) return { refused: [], isSound: false, hasOwnLog: true };
  return JSON.parse(stdout);
}

/**
 * Throws while the disk may still give what it refused: only where others were read, and the very same places stay
 * unreadable, they are lost.
 */
export function refuseWhileDiskFails(path: string, refused: readonly string[]): void {
  if (refused.length === 0) {
    refusals.delete(path);
    return;
  }
  const places = refused.join();
  const known = refusals.get(path);
  if (known?.places !== places) refusals.set(path, { places, since: performance.now() });
  else if (performance.now() - known.since >= LOST_AFTER_MS) return;
  throw new UnreadableDiskError();
}

/** Nothing when one of the keys opens a sound database, and what the person is to know while the disk doesn't tell. */
export function judgeDatabase(
  path: string,
  keys: readonly (Uint8Array | null | undefined)[],
): 'damaged' | UnmendedDamageError | undefined {
  try {
    for (const key of keys) {
      if (!key) continue;
      const { isSound, refused } = examineDatabase(path, key);
      if (isSound) return undefined;
      refuseWhileDiskFails(path, refused);
    }
    return 'damaged';
  } catch (error) {
    console.warn('[db] the disk could not be read:', (error as Error).message);
    return new UnmendedDamageError(path, error);
  }
}
