// Loaded into the measured application before its own code: writes down every time that its event loop stood still.
// Time in which another program held the processor is no fault of ours and doesn't count, where the system tells it.
import { appendFileSync, readFileSync } from 'node:fs';
import { isMainThread } from 'node:worker_threads';

const EVERY_MS = 4;
const SHORTEST_MS = 10;
const path = process.env.KORVANO_BENCH_PAUSES;

if (isMainThread && path && process.argv[1]?.endsWith('development.js')) {
  let last = performance.now();
  let queued = queuedMs();
  setInterval(() => {
    const length = performance.now() - last - EVERY_MS;
    if (length >= SHORTEST_MS) {
      const own = length - (queuedMs() - queued);
      if (own >= SHORTEST_MS) appendFileSync(path, `${Date.now()} ${own.toFixed(1)} ${length.toFixed(1)}\n`);
    }
    queued = queuedMs();
    last = performance.now();
  }, EVERY_MS).unref();
}

/** How long this thread has waited for a processor since it began. */
function queuedMs() {
  try {
    return Number(readFileSync('/proc/thread-self/schedstat', 'utf8').split(' ')[1]) / 1e6;
  } catch {
    return 0;
  }
}
