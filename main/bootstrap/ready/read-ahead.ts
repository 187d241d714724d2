import { fstat, open, read } from 'node:fs';
import { freemem } from 'node:os';
import { promisify } from 'node:util';
import type { Services } from '../build-steps.ts';

const BLOCK_BYTES = 4 * 1024 * 1024;

const openFile = promisify(open);
const statOf = promisify(fstat);
const readBlock = promisify(read);

/**
 * Brings the database from the disk into the computer's memory while the person types their password. The first screen
 * reads a few pages from all over it: after a start of the computer each would have to come from the disk by itself, and
 * the window would stand still meanwhile.
 */
export function readAhead({ appPaths, authService }: Services): void {
  void readFile(appPaths.dbFile, () => !authService.isUnlocked()).catch(() => {
    // There is no vault yet, or whoever opens it will tell what is wrong.
  });
}

/**
 * Leaves a file alone that would push other programs out of the memory. What it opens is closed by the end of the process:
 * earlier, the system would take back every lock that this process has on the file, and others would no longer know that
 * the database is in use.
 */
async function readFile(path: string, isWanted: () => boolean): Promise<void> {
  const file = await openFile(path, 'r');
  const { size } = await statOf(file);
  if (size > freemem() / 2) return;
  const block = Buffer.allocUnsafe(Math.min(BLOCK_BYTES, size));
  for (let position = 0; isWanted() && position < size; ) {
    const { bytesRead } = await readBlock(file, block, 0, block.length, position);
    if (bytesRead === 0) return;
    position += bytesRead;
  }
}
