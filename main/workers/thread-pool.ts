import { type ResourceLimits, Worker } from 'node:worker_threads';
import { workerPath } from './worker-path.ts';

/** A thread without work ends after this time, and its memory with whatever it still holds of a document. */
const IDLE_MS = 10_000;

/** Threads of one worker file. Each serves one caller at a time and then waits a while for the next. */
export class ThreadPool {
  readonly #worker: string;
  readonly #resourceLimits: ResourceLimits;
  readonly #idle = new Map<Worker, NodeJS.Timeout>();
  readonly #broken = new WeakSet<Worker>();

  /** A thread that would need more memory than its limits allow breaks down by itself. */
  constructor(worker: string, resourceLimits: ResourceLimits = {}) {
    this.#worker = worker;
    this.#resourceLimits = resourceLimits;
  }

  /** A thread that waits, else a new one. It keeps the process alive until it is given back. */
  take(): Worker {
    for (const [thread, timer] of this.#idle) {
      clearTimeout(timer);
      this.#idle.delete(thread);
      thread.ref();
      return thread;
    }
    const thread = new Worker(workerPath(this.#worker), { resourceLimits: this.#resourceLimits });
    // It ends a moment after it has told of its failure.
    thread.once('error', () => this.#broken.add(thread));
    thread.once('exit', () => this.#forget(thread));
    return thread;
  }

  /** For work that is about to come: starts one with the message, which it doesn't answer, or keeps one that waits. */
  prepare(message: unknown): void {
    const isWaiting = this.#idle.size > 0;
    const thread = this.take();
    if (!isWaiting) thread.postMessage(message);
    this.release(thread);
  }

  release(thread: Worker): void {
    // A thread that has ended has no id any more.
    if (thread.threadId === -1 || this.#broken.has(thread)) return;
    thread.unref();
    const timer = setTimeout(() => {
      // It takes a moment to end, and may get no work meanwhile.
      this.#idle.delete(thread);
      void thread.terminate();
    }, IDLE_MS);
    timer.unref();
    this.#idle.set(thread, timer);
  }

  #forget(thread: Worker): void {
    clearTimeout(this.#idle.get(thread));
    this.#idle.delete(thread);
  }
}
