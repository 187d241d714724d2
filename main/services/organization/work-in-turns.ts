import { setImmediate as nextTurn } from 'node:timers/promises';

/** As much of the main process at a time leaves room for others within the length of one frame's delay. */
const TURN_MS = 12;

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Long work in short turns of the event loop. Works that run side by side get one turn each, one after the other, so
 * that together they hold nobody up longer than one of them.
 */
export class WorkInTurns {
  #startedAt = performance.now();

  /** Awaited between two steps; waits for the next turn once this one is used up, and tells whether it did. */
  async pauseWhenDue(): Promise<boolean> {
    if (performance.now() - this.#startedAt < TURN_MS) return false;
    await this.pause();
    return true;
  }

  async pause(): Promise<void> {
    lastTurn = lastTurn.then(() => nextTurn());
    await lastTurn;
    this.#startedAt = performance.now();
  }
}
