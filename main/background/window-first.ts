import { AsyncLocalStorage } from 'node:async_hooks';
import { setTimeout as wait } from 'node:timers/promises';

/** What a person does makes the window ask for one thing after another: so soon the next may come. */
const QUIET_MS = 250;
/** However much the window asks for, the work goes on. */
const LONGEST_REST_MS = 1_000;

/** Somebody waits for an answer; what takes longer than this, such as an import, is work itself. */
const LONGEST_ANSWER_MS = 1_000;

const background = new AsyncLocalStorage<true>();
const unanswered = new Set<{ readonly askedAt: number }>();
let lastRequestAt = Number.NEGATIVE_INFINITY;

/** The window has asked for something. Returns what is to be called when it has its answer. */
export function noteWindowRequest(): () => void {
  lastRequestAt = performance.now();
  const request = { askedAt: lastRequestAt };
  unanswered.add(request);
  return () => {
    if (unanswered.delete(request) && isAwaited(request)) lastRequestAt = performance.now();
  };
}

const isAwaited = ({ askedAt }: { readonly askedAt: number }) =>
  performance.now() - askedAt < LONGEST_ANSWER_MS;

/** Runs what nobody waits for: between its turns, and those of everything that it starts, the window goes first. */
export function inBackground<Result>(work: () => Result): Result {
  return background.run(true, work);
}

export const isInBackground = (): boolean => background.getStore() === true;

/** What work in the background waits for before its next turn; nothing while it may go on. */
type Obstacle = () => Promise<unknown> | undefined;

const obstacles = new Set<Obstacle>();

/** Asked before each turn of everything in the background. Gives the function that takes it away. */
export function addObstacle(obstacle: Obstacle): () => void {
  obstacles.add(obstacle);
  return () => void obstacles.delete(obstacle);
}

/** Work in the background waits here until the window has asked for nothing for a moment. */
export async function letWindowGoFirst(): Promise<void> {
  if (!isInBackground()) return;
  for (const obstacle of obstacles) await obstacle();
  const latest = performance.now() + LONGEST_REST_MS;
  while (true) {
    const quietAt = [...unanswered].some(isAwaited) ? performance.now() + QUIET_MS : lastRequestAt + QUIET_MS;
    const rest = Math.min(quietAt, latest) - performance.now();
    if (rest <= 0) return;
    await wait(rest);
  }
}
