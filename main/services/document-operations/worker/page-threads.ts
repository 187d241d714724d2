import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { THREAD_LIMITS } from '../../../workers/limited-process.ts';
import { workerPath } from '../../../workers/worker-path.ts';

const MOST_THREADS = 6;
/** Each thread has a copy of the file. */
const MOST_COPIED_BYTES = 300 * 2 ** 20;

/** What every thread gets that works on pages. It first tells how many there are, and then answers to each number. */
export interface PageFile {
  readonly bytes: Uint8Array;
  readonly password: string;
}

interface Work<File extends PageFile> {
  /** The name of the worker. */
  readonly worker: string;
  readonly file: File;
  /** All when absent. */
  readonly pageNumbers?: readonly number[];
  /** For fewer pages it isn't worth to start another thread. */
  readonly pagesPerThread: number;
}

/**
 * Several threads work on the pages of one PDF, one page at a time each. Gives the answers by the numbers of the pages, once the document is open.
 */
export async function workOnPages<Answer, File extends PageFile = PageFile>({
  worker,
  file,
  pageNumbers,
  pagesPerThread,
}: Work<File>): Promise<ReadonlyMap<number, Promise<Answer>>> {
  if (pageNumbers?.length === 0) return new Map();
  // One for all threads.
  const shared = new Uint8Array(new SharedArrayBuffer(file.bytes.length));
  shared.set(file.bytes);
  const start = () =>
    new Worker(workerPath(worker), {
      workerData: { ...file, bytes: shared },
      resourceLimits: THREAD_LIMITS,
    });
  const first = start();
  const pageCount = await receive<number>(first);
  const all = Array.from({ length: pageCount }, (_, index) => index + 1);
  const wanted = pageNumbers?.filter((page) => page <= pageCount) ?? all;
  const answers = new Map(wanted.map((page) => [page, new Deferred<Answer>()]));
  const copies = Math.floor(MOST_COPIED_BYTES / shared.length);
  const count = Math.max(
    1,
    Math.min(MOST_THREADS, availableParallelism(), Math.ceil(answers.size / pagesPerThread), copies),
  );
  const threads = [first, ...Array.from({ length: count - 1 }, start)];
  const waiting = answers.entries();
  const working = threads.map(async (thread, place) => {
    if (place > 0) await receive(thread);
    for (const [pageNumber, answer] of waiting) {
      thread.postMessage(pageNumber);
      answer.resolve(await receive<Answer>(thread));
    }
  });
  void Promise.all(working)
    .catch((error) => {
      for (const answer of answers.values()) answer.reject(error);
    })
    .finally(async () => {
      await Promise.all(threads.map((thread) => thread.terminate()));
      shared.fill(0);
    });
  return new Map([...answers].map(([page, { promise }]) => [page, promise]));
}

/** A promise that is kept from outside. */
class Deferred<Value> {
  resolve!: (value: Value) => void;
  reject!: (reason: unknown) => void;
  readonly promise = new Promise<Value>((resolve, reject) => {
    this.resolve = resolve;
    this.reject = reject;
  });

  constructor() {
    // Whoever never looks at it misses nothing.
    this.promise.catch(() => {});
  }
}

/** Fails when the thread breaks down instead. */
async function receive<Answer>(thread: Worker): Promise<Answer> {
  const [answer] = (await once(thread, 'message')) as [Answer];
  return answer;
}
