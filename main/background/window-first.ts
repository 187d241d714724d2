import { AsyncLocalStorage } from 'node:async_hooks';
import { setTimeout as wait } from 'node:timers/promises';

/** What a person does makes the window ask for one thing after another: so soon the next may come. */
const QUIET_MS = 250;
/** However much the window asks for, the work goes on. */
const LONGEST_REST_MS = 1_000;

const background = new AsyncLocalStorage<true>();
let lastRequestAt = Number.NEGATIVE_INFINITY;

export function noteWindowRequest(): void {
  lastRequestAt = performance.now();
}

/** Runs what nobody waits for: between its turns, and those of everything that it starts, the window goes first. */
export function inBackground<Result>(work: () => Result): Result {
  return background.run(true, work);
}

/** Work in the background waits here until the window has asked for nothing for a moment. */
export async function letWindowGoFirst(): Promise<void> {
  if (!background.getStore()) return;
  const latest = performance.now() + LONGEST_REST_MS;
  while (true) {
    const rest = Math.min(lastRequestAt + QUIET_MS, latest) - performance.now();
    if (rest <= 0) return;
    await wait(rest);
  }
}
