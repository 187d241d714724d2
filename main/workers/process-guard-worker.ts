import { rmSync } from 'node:fs';
import { parentPort, workerData } from 'node:worker_threads';
import { PRIVATE_FOLDER_VARIABLE } from '@korvano/platform/application.ts';

// Ends the process of a worker that takes too much memory or outlives the application. A process that is busy with a
// document cannot do so itself.

const CHECK_MS = 100;

const { memoryBytes, parent } = workerData as { readonly memoryBytes: number; readonly parent: number };

setInterval(() => {
  const isAbandoned = isParentGone();
  if (isAbandoned) removePrivateFolder();
  if (isAbandoned || process.memoryUsage.rss() > memoryBytes) process.kill(process.pid, 'SIGKILL');
}, CHECK_MS);
parentPort?.postMessage('watching');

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
