import { Worker } from 'node:worker_threads';
import { workerPath } from '../../workers/worker-path.ts';

const LIMITS = {
  maxOldGenerationSizeMb: 256,
  // What a search reads of a large vault lives as long as it does: a small nursery would copy it again and again.
  maxYoungGenerationSizeMb: 64,
};
/** A person who has searched soon searches again. */
const IDLE_MS = 60_000;

/**
 * Gives each search a thread of its own, and has the next one started beforehand: loading the rules takes longer than most
 * searches. A waiting thread knows nothing of the vault.
 */
export class SearchThreads {
  #next: Worker | null = null;
  #timer: NodeJS.Timeout | undefined;
  #isDisposed = false;

  /** The caller ends it. */
  take(): Worker {
    const thread = this.#next ?? start();
    thread.removeAllListeners();
    thread.ref();
    this.#next = null;
    this.#prepareNext();
    return thread;
  }

  dispose(): void {
    this.#isDisposed = true;
    this.#endNext();
  }

  #prepareNext(): void {
    clearTimeout(this.#timer);
    if (this.#isDisposed) return;
    const next = start();
    next.unref();
    // One that breaks down while it waits is not missed.
    next.once('error', () => {});
    next.once('exit', () => {
      if (this.#next === next) this.#next = null;
    });
    this.#next = next;
    this.#timer = setTimeout(() => this.#endNext(), IDLE_MS).unref();
  }

  #endNext(): void {
    clearTimeout(this.#timer);
    void this.#next?.terminate();
    this.#next = null;
  }
}

function start(): Worker {
  return new Worker(workerPath('desktop-search-worker'), { resourceLimits: LIMITS });
}
