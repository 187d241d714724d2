import { setFlagsFromString } from 'node:v8';
import { collectGarbage } from './collect-garbage.ts';
import { WorkInTurns } from './work-in-turns.ts';

/** Down from the size above which the system takes freed memory back by itself. */
const SIZES = [
  126_976, 65_536, 32_768, 16_384, 8_192, 4_096, 2_048, 1_024, 512, 256, 128, 96, 64, 48, 32, 16,
];
const BYTES_OF_EACH = 4 * 2 ** 20;
const MOST_OF_EACH = 20_000;
const SWEEPING_MS = 500;

/**
 * Overwrites what this process no longer uses: a freed text or buffer otherwise stays readable in its memory until
 * something else happens to take its place.
 */
export async function overwriteFreedMemory(): Promise<void> {
  replaceSharedBuffer();
  await overwriteGarbage();
  await takeFreedBlocks();
}

/** Small buffers are cut from one that all share. It can be freed once the next is in use. */
function replaceSharedBuffer(): void {
  for (let part = 0; part < 4; part += 1) Buffer.allocUnsafe(Buffer.poolSize / 2 - 1).fill(0);
}

/** Only the engine can reach what its own objects leave. */
async function overwriteGarbage(): Promise<void> {
  setFlagsFromString('--clear-free-memory');
  // The last text that an expression was tried on is kept for the next.
  /./.test('');
  // The second one finishes what the first leaves to be swept later.
  for (let round = 0; round < 2; round += 1) {
    collectGarbage();
    await new Promise((resolve) => setTimeout(resolve, SWEEPING_MS).unref());
  }
  setFlagsFromString('--no-clear-free-memory');
}

/** The system's allocator hands out what was freed before it takes new memory, and these come zeroed. */
async function takeFreedBlocks(): Promise<void> {
  const turns = new WorkInTurns();
  const taken: Uint8Array[] = [];
  for (const size of SIZES)
    for (let count = Math.min(BYTES_OF_EACH / size, MOST_OF_EACH); count > 0; count -= 1) {
      taken.push(new Uint8Array(size));
      await turns.pauseWhenDue();
    }
}
