import { openSync, readFileSync, readSync, rmSync } from 'node:fs';
import { parentPort, workerData } from 'node:worker_threads';
import { PRIVATE_FOLDER_VARIABLE } from '@korvano/platform/application.ts';

// Ends the process of a worker that takes too much memory or outlives the application. A process that is busy with a
// document cannot do so itself.

const CHECK_MS = 100;

const { memoryBytes, parent } = workerData as { readonly memoryBytes: number; readonly parent: number };
const isAtSystemLimit = watchSystemLimit();

setInterval(() => {
  const isAbandoned = isParentGone();
  if (isAbandoned) removePrivateFolder();
  if (isAbandoned || process.memoryUsage.rss() > memoryBytes || isAtSystemLimit())
    process.kill(process.pid, 'SIGKILL');
}, CHECK_MS);
parentPort?.postMessage('watching');

/**
 * Tells when next to nothing is left of the memory that Linux grants this process. It counts what was set aside and never
 * used, too, so that its limit can come first; there JavaScript collects its garbage again and again, for minutes. A large
 * picture that is being drawn may come as near, and leaves again.
 */
function watchSystemLimit(): () => boolean {
  if (process.platform !== 'linux') return () => false;
  const limit = Number(/^Max data size +(\d+)/m.exec(readFileSync('/proc/self/limits', 'latin1'))?.[1]);
  if (!limit) return () => false;
  const ALMOST = 0.98;
  const LONGEST_PEAK_MS = 5000;
  const KILOBYTE = 1024;
  const state = openSync('/proc/self/status', 'r');
  const text = Buffer.alloc(4 * KILOBYTE);
  let hadRoomAt = performance.now();
  return () => {
    const lines = text.toString('latin1', 0, readSync(state, text, 0, text.length, 0));
    const taken = Number(/^VmData:\s*(\d+)/m.exec(lines)?.[1]) * KILOBYTE;
    if (taken <= limit * ALMOST) hadRoomAt = performance.now();
    return performance.now() - hadRoomAt > LONGEST_PEAK_MS;
  };
}

/** Papers lie there, readable, for the programs that recognise their text. */
function removePrivateFolder(): void {
  const folder = process.env[PRIVATE_FOLDER_VARIABLE];
  try {
    if (folder) rmSync(folder, { recursive: true, force: true, maxRetries: 3 });
  } catch {
    // Another process removes it just now, or the next start does.
  }
}

function isParentGone(): boolean {
  if (process.ppid !== parent) return true;
  try {
    return !process.kill(parent, 0);
  } catch {
    return true;
  }
}
