import { setImmediate as nextTurn } from 'node:timers/promises';
import { isInBackground, letWindowGoFirst } from './window-first.ts';

/** As much of the main process at a time as others don't feel. */
const TURN_MS = 4;
/** Each of these ends with a commit, and many short ones write the same pages again and again. */
const WRITING_TURN_MS = 12;

let lastTurn: Promise<unknown> = Promise.resolve();
let lastInBackground: Promise<unknown> = Promise.resolve();

/** The first may come right after what runs now, before anybody else has been served. */
async function freshTurn(): Promise<void> {
  await nextTurn();
  await nextTurn();
}

function takeNextTurn(): Promise<unknown> {
  lastTurn = lastTurn.then(freshTurn);
  return lastTurn;
}

/**
 * Long work in short turns of the event loop. Works that run side by side get one turn each, one after the other, so
 * that together they hold nobody up longer than one of them. All that runs in the background counts as one work there:
 * after an unlock that is many, and somebody may wait for what runs beside them.
 */
export class WorkInTurns {
  readonly #lengthMs: number;
  #startedAt = performance.now();

  constructor(lengthMs = TURN_MS) {
    this.#lengthMs = lengthMs;
  }

  get isDue(): boolean {
    return performance.now() - this.#startedAt >= this.#lengthMs;
  }

  async pause(): Promise<void> {
    await letWindowGoFirst();
    if (isInBackground()) await (lastInBackground = lastInBackground.then(takeNextTurn));
    else await takeNextTurn();
    this.#startedAt = performance.now();
  }

  /** Awaited between two steps: waits for the next turn once this one is used up. */
  async pauseWhenDue(): Promise<void> {
    if (this.isDue) await this.pause();
  }
}

/** Long work stands still until `work` has ended, which waits for another thread; everything else goes on. */
export function whileLongWorkRests(work: () => Promise<void>): Promise<void> {
  const own = lastTurn.then(freshTurn).then(work);
  lastTurn = own.catch(() => {});
  return own;
}

/** Everything that the iterator gives, for which others don't wait longer than for a turn. */
export async function gatherInTurns<Item>(items: Iterable<Item>): Promise<Item[]> {
  const turns = new WorkInTurns();
  const gathered: Item[] = [];
  for (const item of items) {
    gathered.push(item);
    await turns.pauseWhenDue();
  }
  return gathered;
}

const FEWEST_ROWS = 10;
/** So few take no felt time where the rows in memory end and those on the disk begin. */
const MOST_ROWS = 200;

/**
 * How many rows a query looks at in one turn. After the start of the computer each may lie on a page that has to come from
 * the disk, and takes a hundred times as long as the next time: so the number follows what the last turn took.
 */
export class RowsInTurn {
  #count = 50;

  read<Result>(query: (count: number) => Result): Result {
    const start = performance.now();
    const result = query(this.#count);
    const share = (performance.now() - start) / TURN_MS;
    const wanted = this.#count * Math.min(Math.max(0.7 / share, 0.2), 2);
    this.#count = Math.round(Math.min(Math.max(wanted, FEWEST_ROWS), MOST_ROWS));
    return result;
  }
}

/**
 * Takes the items one by one, in as many turns as that needs, and tells whether all were taken. Each turn begins with
 * `prepare`, since everything may have changed in the pause, and ends the work when that gives nothing. What a turn writes
 * is stored together.
 *
 * A step that first reads much asks `isLate` before it goes on, and says 'later' when the turn is used up: the next one
 * begins with the same item, and finds in memory what this one had to fetch from the disk. No item is late more than twice.
 * A step that needs what a thread has to find out gives the promise of it, and gets its item again once that is there.
 */
export async function takeInTurns<Item, Prepared extends object>(
  items: Iterator<Item>,
  {
    untilReady,
    prepare,
    step,
    inTransaction,
  }: {
    /** Awaited before each turn. */
    readonly untilReady?: () => Promise<unknown>;
    readonly prepare: () => Prepared | null;
    readonly step: (prepared: Prepared, item: Item, isLate: () => boolean) => unknown;
    readonly inTransaction: <Result>(work: () => Result) => Result;
  },
): Promise<boolean> {
  const turns = new WorkInTurns(WRITING_TURN_MS);
  let late: IteratorResult<Item> | null = null;
  let timesLate = 0;
  let awaited: unknown;
  const takeTurn = () => {
    const prepared = prepare();
    if (!prepared) return 'ended';
    do {
      const next: IteratorResult<Item> = late ?? items.next();
      if (next.done) return 'finished';
      const outcome = step(prepared, next.value, () => timesLate < 2 && turns.isDue);
      awaited = outcome instanceof Promise ? outcome : undefined;
      late = outcome === 'later' || awaited ? next : null;
      if (awaited) return 'going on';
      timesLate = late ? timesLate + 1 : 0;
    } while (!turns.isDue);
    return 'going on';
  };
  while (true) {
    await awaited;
    await untilReady?.();
    await turns.pause();
    const state = inTransaction(takeTurn);
    if (state !== 'going on') return state === 'finished';
  }
}
