import { setImmediate as nextTurn } from 'node:timers/promises';

/** As much of the main process at a time as others don't feel. */
const TURN_MS = 12;

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Long work in short turns of the event loop. Works that run side by side get one turn each, one after the other, so
 * that together they hold nobody up longer than one of them.
 */
export class WorkInTurns {
  #startedAt = performance.now();

  get isDue(): boolean {
    return performance.now() - this.#startedAt >= TURN_MS;
  }

  async pause(): Promise<void> {
    lastTurn = lastTurn.then(() => nextTurn());
    await lastTurn;
    this.#startedAt = performance.now();
  }

  /** Awaited between two steps: waits for the next turn once this one is used up. */
  async pauseWhenDue(): Promise<void> {
    if (this.isDue) await this.pause();
  }
}

/**
 * Takes the items one by one, in as many turns as that needs, and tells whether all were taken. Each turn begins with
 * `prepare`, since everything may have changed in the pause, and ends the work when that gives nothing. What a turn writes
 * is stored together.
 */
export async function takeInTurns<Item, Prepared extends object>(
  items: Iterator<Item>,
  {
    prepare,
    step,
    inTransaction,
  }: {
    readonly prepare: () => Prepared | null;
    readonly step: (prepared: Prepared, item: Item) => void;
    readonly inTransaction: <Result>(work: () => Result) => Result;
  },
): Promise<boolean> {
  const turns = new WorkInTurns();
  const takeTurn = () => {
    const prepared = prepare();
    if (!prepared) return 'ended';
    do {
      const { done, value } = items.next();
      if (done) return 'finished';
      step(prepared, value);
    } while (!turns.isDue);
    return 'going on';
  };
  while (true) {
    await turns.pause();
    const state = inTransaction(takeTurn);
    if (state !== 'going on') return state === 'finished';
  }
}
