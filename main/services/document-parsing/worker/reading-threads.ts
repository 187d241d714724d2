import type { Worker } from 'node:worker_threads';
import { ThreadPool } from '../../../workers/thread-pool.ts';
import { createReaderError, readingStoppedError } from '../reader-errors.ts';
import {
  type MessageFromThread,
  type MessageToThread,
  type ReadingJob,
  settle,
  unwrap,
  type VisionRequest,
} from './messages.ts';
import { attachPageLists } from './page-lists.ts';

/** Far more than long documents need, and little enough for the computer to go on. */
const MAX_HEAP_MB = 2048;
/** In which a stopped thread ends its programs and removes their files. One in the middle of a long step cannot answer. */
const STOP_TIMEOUT_MS = 1000;

/** Threads in which documents are read, one document in each at a time. */
export class ReadingThreads {
  readonly #threads = new ThreadPool('reading-worker', { maxOldGenerationSizeMb: MAX_HEAP_MB });

  /**
   * What the thread made of the job. Fails as the job fails, when the thread breaks down, and with
   * `processing_cancelled` soon after the signal.
   */
  async run(
    job: ReadingJob,
    answerVision: (request: VisionRequest) => unknown,
    signal?: AbortSignal,
  ): Promise<unknown> {
    if (signal?.aborted) throw readingStoppedError();
    const thread = this.#threads.take();
    try {
      const result = await runJob(thread, job, answerVision, signal);
      return unwrap(result);
    } finally {
      this.#threads.release(thread);
    }
  }
}

type Outcome = Awaited<ReturnType<typeof settle>>;

function runJob(
  thread: Worker,
  job: ReadingJob,
  answerVision: (request: VisionRequest) => unknown,
  signal: AbortSignal | undefined,
): Promise<Outcome> {
  const send = (message: MessageToThread, transferred: ArrayBuffer[] = []) =>
    thread.postMessage(message, transferred);
  return new Promise((resolve, reject) => {
    let outcome: Outcome | undefined;
    let lists: unknown[][] = [];
    let stopTimer: NodeJS.Timeout | undefined;
    const stop = () => {
      send({ kind: 'stop' });
      stopTimer = setTimeout(() => void thread.terminate(), STOP_TIMEOUT_MS);
    };

    const onMessage = (message: MessageFromThread) => {
      switch (message.kind) {
        case 'visionRequest':
          void settle(() => answerVision(message.request)).then((answer) =>
            send({ kind: 'visionAnswer', id: message.id, answer }),
          );
          return;
        case 'done':
          outcome = message.outcome;
          lists = Array.from({ length: message.lists }, () => []);
          send({ kind: 'more' });
          return;
        case 'pages':
          lists[message.list]?.push(...message.pages);
          send({ kind: 'more' });
          return;
        case 'end':
          stopListening();
          if (outcome && 'value' in outcome) resolve({ value: attachPageLists(outcome.value, lists) });
          else if (outcome) resolve(outcome);
      }
    };
    const onBreakdown = () => {
      stopListening();
      reject(
        signal?.aborted
          ? readingStoppedError()
          : createReaderError(
              'document_reader_failed',
              'Document reading failed: the reader stopped unexpectedly. The document may be too large.',
            ),
      );
    };
    const stopListening = () => {
      clearTimeout(stopTimer);
      signal?.removeEventListener('abort', stop);
      thread.off('message', onMessage).off('error', onBreakdown).off('exit', onBreakdown);
    };
    thread.on('message', onMessage).on('error', onBreakdown).on('exit', onBreakdown);
    signal?.addEventListener('abort', stop);
    // The thread overwrites its own copy after use. Handed over, it is made once and not again in between.
    const bytes = new Uint8Array(job.bytes);
    send({ kind: 'job', job: { ...job, bytes } }, [bytes.buffer]);
  });
}
