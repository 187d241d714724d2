import { Worker } from 'node:worker_threads';
import { endOf } from '../background/end-of.ts';
import { zoneOffset } from '../config/time-zone.ts';
import { endThread } from './ending-threads.ts';
import { workerPath } from './worker-path.ts';

/** What a thread does: of each task what it gets and what it answers. */
export type TaskKinds<Tasks> = {
  readonly [Kind in keyof Tasks]: { readonly request: unknown; readonly answer: unknown };
};

/** One task on its way to the thread. */
export type TaskMessage<Tasks extends TaskKinds<Tasks>> = {
  readonly [Kind in keyof Tasks]: { readonly kind: Kind; readonly request: Tasks[Kind]['request'] };
}[keyof Tasks];

export type TaskAnswerMessage =
  { readonly answer: unknown } | { readonly failure: string; readonly code?: string | undefined };

/** How a thread reaches the vault's database by itself. It overwrites the key once the database is open. */
export interface ReadDatabase {
  readonly path: string;
  readonly key: Uint8Array;
}

/** Reads the vault in a thread of its own, one task after the other, so that the window stays free. */
export class TaskThread<Tasks extends TaskKinds<Tasks>> {
  readonly #worker: string;
  readonly #openDatabase: () => ReadDatabase;
  readonly #idleMs: number | null;
  #thread: Worker | undefined;
  #zoneOffset = zoneOffset();
  #idle: NodeJS.Timeout | undefined;
  #last: Promise<unknown> = Promise.resolve();

  /**
   * `openDatabase` is asked whenever a thread starts. Its key becomes the thread's. After `idleMs` without a task the
   * thread ends, and what it knows of the vault with it; where that is null, it waits until it is ended.
   */
  constructor(
    worker: string,
    { openDatabase, idleMs }: { readonly openDatabase: () => ReadDatabase; readonly idleMs: number | null },
  ) {
    this.#worker = worker;
    this.#openDatabase = openDatabase;
    this.#idleMs = idleMs;
  }

  /** A task that is cancelled before its turn never runs; the answer to a later cancellation is dropped. */
  run<Kind extends keyof Tasks>(
    kind: Kind,
    request: Tasks[Kind]['request'],
    signal?: AbortSignal,
  ): Promise<Tasks[Kind]['answer']> {
    const answer = this.#last.then(() => {
      signal?.throwIfAborted();
      return this.#ask({ kind, request });
    });
    this.#last = endOf(answer);
    return answer.then((found) => {
      signal?.throwIfAborted();
      return found as Tasks[Kind]['answer'];
    });
  }

  /** Ends the thread with whatever it holds; a task under way fails. */
  end(): void {
    clearTimeout(this.#idle);
    const thread = this.#thread;
    this.#thread = undefined;
    if (thread) endThread(thread);
  }

  async #ask(task: TaskMessage<Tasks>): Promise<unknown> {
    clearTimeout(this.#idle);
    if (this.#zoneOffset !== zoneOffset()) this.end();
    const thread = this.#thread ?? this.#start();
    thread.ref();
    let settle: (answer: TaskAnswerMessage) => void = () => {};
    const end = () => settle({ failure: 'The search was ended.' });
    try {
      const answer = await new Promise<TaskAnswerMessage>((resolve) => {
        settle = resolve;
        thread.once('message', settle).once('exit', end).postMessage(task);
      });
      if ('failure' in answer) throw Object.assign(new Error(answer.failure), { code: answer.code });
      return answer.answer;
    } finally {
      thread.off('message', settle).off('exit', end).unref();
      if (this.#idleMs !== null) this.#idle = setTimeout(() => this.end(), this.#idleMs).unref();
    }
  }

  #start(): Worker {
    this.#zoneOffset = zoneOffset();
    const database = this.#openDatabase();
    const thread = new Worker(workerPath(this.#worker), { workerData: database });
    // Copied across; this one is ours to wipe.
    database.key.fill(0);
    thread.on('error', (error) => console.warn(`[search] the ${this.#worker} ended:`, error.message));
    thread.once('exit', () => {
      if (this.#thread === thread) this.#thread = undefined;
    });
    this.#thread = thread;
    return thread;
  }
}
