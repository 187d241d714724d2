import { readFileSync } from 'node:fs';
import { setImmediate as nextTurn } from 'node:timers/promises';

/**
 * How long the work takes, and how long it keeps others waiting at once. Time in which another program held the processor
 * is no fault of the work and doesn't count, where the system tells it.
 */
export async function watchTurns(
  work: () => Promise<unknown>,
): Promise<{ readonly total: number; readonly longest: number }> {
  const start = performance.now();
  let [isOver, longest] = [false, 0];
  const watch = async () => {
    let [last, queued] = [start, queuedMs()];
    while (!isOver) {
      await nextTurn();
      const [now, queuedNow] = [performance.now(), queuedMs()];
      longest = Math.max(longest, now - last - (queuedNow - queued));
      [last, queued] = [now, queuedNow];
    }
  };
  const watching = watch();
  await work();
  isOver = true;
  await watching;
  return { total: performance.now() - start, longest };
}

/** How long this thread has waited for a processor since it began. */
function queuedMs(): number {
  try {
    return Number(readFileSync('/proc/thread-self/schedstat', 'utf8').split(' ')[1]) / 1e6;
  } catch {
    return 0;
  }
}
