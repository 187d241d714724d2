import { availableParallelism, totalmem } from 'node:os';
import type { Worker } from 'node:worker_threads';
import { THREAD_LIMITS } from '../../../workers/limited-process.ts';
import { ThreadPool } from '../../../workers/thread-pool.ts';
import type { PdfPassword } from './open-pdf.ts';
import type { PagesSurvey } from './survey-pages.ts';

/** With fewer pages a document is read before a helper has opened it. */
const SHARED_FROM_PAGES = 60;
/** Of a larger document a second copy would take too much of the reader's memory. */
const LARGEST_SHARED_BYTES = 30 * 2 ** 20;
/** The application itself, the reader and the search for details have work as well. */
const MIN_PROCESSORS = 4;
const MIN_MEMORY_BYTES = 6 * 2 ** 30;

/** What a helper is given: the document, and the counter of the pages that somebody has begun. */
export interface HelpRequest extends PdfPassword {
  readonly bytes: Uint8Array;
  readonly pageCount: number;
  readonly begun: Int32Array<SharedArrayBuffer>;
}

const threads = new ThreadPool('survey-worker', THREAD_LIMITS);

/** The pages of a document in turns: whoever reads them with the same counter gets none that another one has. */
export function* takePages({
  pageCount,
  begun,
}: Pick<HelpRequest, 'pageCount' | 'begun'>): Generator<number> {
  for (;;) {
    const pageNumber = Atomics.add(begun, 0, 1) + 1;
    if (pageNumber > pageCount) return;
    yield pageNumber;
  }
}

/** Whether this computer reads the document sooner in two threads. */
export const isWorthSharing = (bytes: Uint8Array, pageCount: number): boolean =>
  pageCount >= SHARED_FROM_PAGES &&
  bytes.length <= LARGEST_SHARED_BYTES &&
  availableParallelism() >= MIN_PROCESSORS &&
  totalmem() >= MIN_MEMORY_BYTES;

/** What a helper has found by the time when no page is left. One that breaks down has found nothing. */
export async function surveyByHelper(request: HelpRequest): Promise<PagesSurvey | undefined> {
  const thread = threads.take();
  try {
    return await ask(thread, request);
  } finally {
    threads.release(thread);
  }
}

function ask(thread: Worker, request: HelpRequest): Promise<PagesSurvey | undefined> {
  return new Promise((resolve) => {
    const finish = (survey?: PagesSurvey) => {
      thread.off('message', finish).off('error', onBreakdown).off('exit', onBreakdown);
      resolve(survey);
    };
    const onBreakdown = () => finish();
    thread.on('message', finish).on('error', onBreakdown).on('exit', onBreakdown);
    thread.postMessage(request);
  });
}
