import { type FileHandle, open } from 'node:fs/promises';
import { freemem } from 'node:os';
import type { Services } from '../build-steps.ts';

const BLOCK_BYTES = 4 * 1024 * 1024;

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

/** Leaves a file alone that would push other programs out of the memory. */
async function readFile(path: string, isWanted: () => boolean): Promise<void> {
  const file: FileHandle = await open(path);
  try {
    const { size } = await file.stat();
    if (size > freemem() / 2) return;
    const block = Buffer.allocUnsafe(Math.min(BLOCK_BYTES, size));
    let position = 0;
    while (isWanted()) {
      const { bytesRead } = await file.read(block, 0, block.length, position);
      if (bytesRead === 0) break;
      position += bytesRead;
    }
  } finally {
    await file.close();
  }
}
