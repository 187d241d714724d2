import { readFileSync } from 'node:fs';

/** What this thread alone has worked, where the system tells: a busy computer does not slow that down. */
export function workedMs(): number {
  try {
    return Number(readFileSync('/proc/thread-self/schedstat', 'utf8').split(' ')[0]) / 1e6;
  } catch {
    return performance.now();
  }
}
