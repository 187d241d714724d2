import { close, fstat, open, read } from 'node:fs';
import { freemem } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { FIRST_SCREEN_MS } from '../../background/after-first-screen.ts';
import type { Services } from '../build-steps.ts';

const BLOCK_BYTES = 4 * 1024 * 1024;

const openFile = promisify(open);
const statOf = promisify(fstat);
const readBlock = promisify(read);
const closeFile = promisify(close);

/**
 * Brings the database from the disk into the computer's memory while the person types their password. The first screen
 * reads a few pages from all over it: after a start of the computer each would have to come from the disk by itself, and
 * the window would stand still meanwhile. What is left when the vault opens follows after that screen: whatever looks all
 * over the vault, as comparing a new paper does, waits for the disk in the main process.
 */
export function readAhead({ appPaths, authService }: Services): void {
  let hasWaited = false;
  const leaveFirstScreen = async () => {
    if (hasWaited || !authService.isUnlocked()) return;
    hasWaited = true;
    await wait(FIRST_SCREEN_MS, undefined, { ref: false });
  };
  void readFile(appPaths.dbFile, leaveFirstScreen).catch(() => {
    // There is no vault yet, or whoever opens it will tell what is wrong.
  });
}

/**
 * What it opens is closed by the end of the process: earlier, the system would take back every lock that this process has
 * on the file, and others would no longer know that the database is in use. Windows takes back no others, and there a
 * restore could not exchange the vault's folder while a file in it is open.
 */
async function readFile(path: string, beforeBlock: () => Promise<void>): Promise<void> {
  const file = await openFile(path, 'r');
  try {
    await readBlocks(file, beforeBlock);
  } finally {
    if (process.platform === 'win32') await closeFile(file);
  }
}

/** Leaves a file alone that would push other programs out of the memory. */
async function readBlocks(file: number, beforeBlock: () => Promise<void>): Promise<void> {
  const { size } = await statOf(file);
  if (size > freemem() / 2) return;
  const block = Buffer.allocUnsafe(Math.min(BLOCK_BYTES, size));
  for (let position = 0; position < size; ) {
    await beforeBlock();
    const { bytesRead } = await readBlock(file, block, 0, block.length, position);
    if (bytesRead === 0) return;
    position += bytesRead;
  }
}
