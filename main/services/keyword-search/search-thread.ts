import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { workerPath } from '../../workers/worker-path.ts';
import type {
  SearchAnswerMessage,
  SearchedDatabase,
  SearchTaskMessage,
  SearchTasks,
} from './search-messages.ts';

/** After this time without a search the thread ends, and what it knows of the vault with it. */
const IDLE_MS = 5 * 60_000;

/** Searches the vault in a thread of its own, one search after the other, so that the window stays free. */
export class SearchThread {
  readonly #openDatabase: () => SearchedDatabase;
  #thread: Worker | undefined;
  #idle: NodeJS.Timeout | undefined;
  #last: Promise<unknown> = Promise.resolve();

  /** `openDatabase` is asked whenever a thread starts. Its key becomes the thread's. */
  constructor(openDatabase: () => SearchedDatabase) {
    this.#openDatabase = openDatabase;
  }

  /** A search that is cancelled before its turn never runs; the answer to a later cancellation is dropped. */
  run<Kind extends keyof SearchTasks>(
    kind: Kind,
    request: SearchTasks[Kind]['request'],
    signal?: AbortSignal,
  ): Promise<SearchTasks[Kind]['answer']> {
    const answer = this.#last.then(() => {
      signal?.throwIfAborted();
      return this.#ask({ kind, request } as SearchTaskMessage);
    });
    this.#last = answer.catch(() => {});
    return answer.then((found) => {
      signal?.throwIfAborted();
      return found as SearchTasks[Kind]['answer'];
    });
  }

  /** Ends the thread with whatever it holds; a search under way fails. */
  end(): void {
    clearTimeout(this.#idle);
    const thread = this.#thread;
    this.#thread = undefined;
    void thread?.terminate();
  }

  async #ask(task: SearchTaskMessage): Promise<unknown> {
    clearTimeout(this.#idle);
    const thread = this.#thread ?? this.#start();
    thread.ref();
    const ended = new AbortController();
    try {
      thread.postMessage(task);
      const [answer] = (await Promise.race([
        once(thread, 'message', { signal: ended.signal }),
        once(thread, 'exit', { signal: ended.signal }).then(() => [{ failure: 'The search was ended.' }]),
      ])) as [SearchAnswerMessage];
      if ('failure' in answer) throw new Error(answer.failure);
      return answer.answer;
    } finally {
      ended.abort();
      thread.unref();
      this.#idle = setTimeout(() => this.end(), IDLE_MS).unref();
    }
  }

  #start(): Worker {
    const database = this.#openDatabase();
    const thread = new Worker(workerPath('keyword-search-worker'), { workerData: database });
    // Copied across; this one is ours to wipe.
    database.key.fill(0);
    thread.on('error', (error) => console.warn('[search] the search thread ended:', error.message));
    thread.once('exit', () => {
      if (this.#thread === thread) this.#thread = undefined;
    });
    this.#thread = thread;
    return thread;
  }
}
