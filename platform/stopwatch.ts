import { uptime } from 'node:os';

/** In milliseconds, on the clock that nobody can set. It also runs while the computer sleeps. */
export const runningTime = (): number => uptime() * 1000;

/**
 * Tells the milliseconds since its start, for whatever must end in time: by the wall clock or by the one that only runs
 * forward, whichever says more. So nobody gains time by setting the clock back.
 */
export function startStopwatch(now: () => number = () => Date.now(), running = runningTime): () => number {
  const [start, runningStart] = [now(), running()];
  return () => Math.max(now() - start, running() - runningStart);
}
