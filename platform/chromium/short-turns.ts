/** As long as one turn of the event loop may take before others have theirs. */
const TURN_MS = 10;

/**
 * Carries out works in the order in which they come: at once as long as this turn of the event loop is short, and else in
 * the next ones. What a page asks for comes many at a time, and together it would hold up the whole application.
 */
export class ShortTurns {
  readonly #waiting: (() => void)[] = [];
  #usedMs = 0;
  #isNextPlanned = false;

  take(work: () => void): void {
    this.#waiting.push(work);
    this.#work();
  }

  #work(): void {
    while (this.#usedMs < TURN_MS) {
      const work = this.#waiting.shift();
      if (!work) break;
      const start = performance.now();
      try {
        work();
      } finally {
        this.#usedMs += performance.now() - start;
        this.#planNext();
      }
    }
  }

  #planNext(): void {
    if (this.#isNextPlanned) return;
    this.#isNextPlanned = true;
    const begin = () => {
      this.#isNextPlanned = false;
      this.#usedMs = 0;
      this.#work();
    };
    // The first one may still come in the same turn, as after an event that brought the work.
    setImmediate(() => setImmediate(begin));
  }
}
