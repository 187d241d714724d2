// Loaded into the measured application before its own code: writes down every time that its event loop stood still.
import { appendFileSync } from 'node:fs';
import { isMainThread } from 'node:worker_threads';

const EVERY_MS = 4;
const path = process.env.KORVANO_BENCH_PAUSES;

if (isMainThread && path && process.argv[1]?.endsWith('development.js')) {
  let last = performance.now();
  setInterval(() => {
    const now = performance.now();
    const pause = now - last - EVERY_MS;
    last = now;
    if (pause < 10) return;
    appendFileSync(path, `${Date.now()} ${pause.toFixed(1)}\n`);
    last = performance.now();
  }, EVERY_MS).unref();
}
