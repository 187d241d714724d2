import { Worker } from 'node:worker_threads';
import { workerPath } from '../../../workers/worker-path.ts';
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

/** A thread without work ends after this time, and its memory with whatever it still holds of a document. */
const IDLE_MS = 10_000;

/** Threads in which documents are read, one document in each at a time. */
export class ReadingThreads {
  readonly #idle = new Map<Worker, NodeJS.Timeout>();

  /** What the thread made of the job. Fails as the job fails, or when the thread breaks down. */
  async run(job: ReadingJob, answerVision: (request: VisionRequest) => unknown): Promise<unknown> {
    const thread = this.#take();
    try {
      const result = await runJob(thread, job, answerVision);
      return unwrap(result);
    } finally {
      this.#release(thread);
    }
  }

  #take(): Worker {
    for (const [thread, timer] of this.#idle) {
      clearTimeout(timer);
      this.#idle.delete(thread);
      thread.ref();
      return thread;
    }
    const thread = new Worker(workerPath('reading-worker'));
    thread.once('exit', () => this.#forget(thread));
    return thread;
  }

  #release(thread: Worker): void {
    // A thread that broke down has no id any more.
    if (thread.threadId === -1) return;
    thread.unref();
    const timer = setTimeout(() => void thread.terminate(), IDLE_MS);
    timer.unref();
    this.#idle.set(thread, timer);
  }

  #forget(thread: Worker): void {
    clearTimeout(this.#idle.get(thread));
    this.#idle.delete(thread);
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
