import { renameSync } from 'node:fs';

/** What Windows answers while a virus scanner, an indexer or a backup program holds the target open. */
export const RENAME_RETRY_CODES: readonly string[] = ['EPERM', 'EACCES', 'EBUSY'];
export const RENAME_RETRY_DELAYS_MS: readonly number[] = [10, 25, 50, 100, 200];

const bell = new Int32Array(new SharedArrayBuffer(4));

/**
 * Replaces `target` by `temporary` in one step. Blocks the thread while the target is held open, at most 385 ms; then
 * throws the last error, with both files as they were.
 */
export function renameWithRetry(
  temporary: string,
  target: string,
  fileSystem: { renameSync(from: string, to: string): void } = { renameSync },
): void {
  retryWhileHeld(() => fileSystem.renameSync(temporary, target));
}

/** Does what fails while another program holds a file open, and blocks the thread as long as `renameWithRetry`. */
export function retryWhileHeld<Result>(work: () => Result): Result {
  for (const delay of RENAME_RETRY_DELAYS_MS) {
    try {
      return work();
    } catch (error) {
      if (!RENAME_RETRY_CODES.includes(String((error as NodeJS.ErrnoException).code))) throw error;
      Atomics.wait(bell, 0, 0, delay);
    }
  }
  return work();
}
