const FREE = 0;
const TAKEN = 1;

/**
 * Whose turn it is with the database's file itself, apart from its rows: one thread at a time merges the log into it, and
 * nobody while it is copied, closed or exchanged. Threads share the turn by its memory.
 */
export class FileTurn {
  readonly memory: SharedArrayBuffer;
  readonly #state: Int32Array;

  constructor(memory = new SharedArrayBuffer(Int32Array.BYTES_PER_ELEMENT)) {
    this.memory = memory;
    this.#state = new Int32Array(memory);
  }

  /** Waits for it so long, with everything else in this thread. */
  take(longestMs = 0): boolean {
    const end = performance.now() + longestMs;
    while (Atomics.compareExchange(this.#state, 0, FREE, TAKEN) !== FREE) {
      const left = end - performance.now();
      if (left <= 0) return false;
      Atomics.wait(this.#state, 0, TAKEN, left);
    }
    return true;
  }

  release(): void {
    Atomics.store(this.#state, 0, FREE);
    Atomics.notify(this.#state, 0);
  }
}
