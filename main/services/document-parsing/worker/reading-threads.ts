import type { Worker } from 'node:worker_threads';
import { ThreadPool } from '../../../workers/thread-pool.ts';
import { createReaderError } from '../reader-errors.ts';
import {
  type MessageFromThread,
  type MessageToThread,
  type ReadingJob,
  settle,
  unwrap,
  type VisionRequest,
} from './messages.ts';
import { attachPageLists } from './page-lists.ts';

/** Threads in which documents are read, one document in each at a time. */
export class ReadingThreads {
  readonly #threads = new ThreadPool('reading-worker');

  /** What the thread made of the job. Fails as the job fails, or when the thread breaks down. */
  async run(job: ReadingJob, answerVision: (request: VisionRequest) => unknown): Promise<unknown> {
    const thread = this.#threads.take();
    try {
      const result = await runJob(thread, job, answerVision);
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
): Promise<Outcome> {
  const send = (message: MessageToThread) => thread.postMessage(message);
  return new Promise((resolve, reject) => {
    let outcome: Outcome | undefined;
    let lists: unknown[][] = [];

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
        createReaderError(
          'document_reader_failed',
          'Document reading failed: the reader stopped unexpectedly. The document may be too large.',
        ),
      );
    };
    const stopListening = () => {
      thread.off('message', onMessage).off('error', onBreakdown).off('exit', onBreakdown);
    };
    thread.on('message', onMessage).on('error', onBreakdown).on('exit', onBreakdown);
    send({ kind: 'job', job });
  });
}
