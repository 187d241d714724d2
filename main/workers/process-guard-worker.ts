import { parentPort, workerData } from 'node:worker_threads';

// Ends the process of a worker that takes too much memory or outlives the application. A process that is busy with a
// document cannot do so itself.

const CHECK_MS = 100;

const { memoryBytes } = workerData as { readonly memoryBytes: number };
const parent = process.ppid;

setInterval(() => {
  if (process.memoryUsage.rss() > memoryBytes || isParentGone()) process.kill(process.pid, 'SIGKILL');
}, CHECK_MS);
parentPort?.postMessage('watching');

function isParentGone(): boolean {
  if (process.ppid !== parent) return true;
  try {
    return !process.kill(parent, 0);
  } catch {
    return true;
  }
}
