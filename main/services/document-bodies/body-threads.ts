import { availableParallelism } from 'node:os';
import type { Worker } from 'node:worker_threads';
import { ThreadPool } from '../../workers/thread-pool.ts';
import type { BodyJob, DecryptionJob, EncryptionJob, EncryptionResult } from './body-jobs.ts';
import type { BodyAnswer } from './document-body-worker.ts';

/** Enough to keep a disk busy; one processor is left for the person. */
const MAX_BODY_THREADS = Math.max(1, Math.min(4, availableParallelism() - 1));

/** The threads in which documents are encrypted and decrypted. Further jobs wait for their turn. */
export class BodyThreads {
  readonly #threads = new ThreadPool('document-body-worker');
  readonly #waiting: (() => void)[] = [];
  #free = MAX_BODY_THREADS;

  /** The job's key is handed over: its bytes are gone from the caller's thread, and overwritten after use. */
  run(job: EncryptionJob): Promise<EncryptionResult>;
  run(job: DecryptionJob): Promise<Uint8Array<ArrayBuffer>>;
  async run(job: BodyJob): Promise<unknown> {
    if (this.#free > 0) this.#free -= 1;
    else await new Promise<void>((resolve) => this.#waiting.push(resolve));
    const thread = this.#threads.take();
    try {
      return await runJob(thread, job);
    } finally {
      this.#threads.release(thread);
      const next = this.#waiting.shift();
      if (next) next();
      else this.#free += 1;
    }
  }
}

function runJob(thread: Worker, job: BodyJob): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const stopListening = () => {
      thread.off('message', onAnswer).off('error', onBreakdown).off('exit', onBreakdown);
    };
    const onAnswer = (answer: BodyAnswer) => {
      stopListening();
      if ('value' in answer) resolve(answer.value);
      else reject(Object.assign(new Error(answer.failure.message), { code: answer.failure.code }));
    };
    const onBreakdown = () => {
      stopListening();
      reject(new Error('This file could not be processed: there may not be enough memory for it.'));
    };
    thread.on('message', onAnswer).on('error', onBreakdown).on('exit', onBreakdown);
    thread.postMessage(job, [job.key.buffer as ArrayBuffer]);
  });
}
