import { availableParallelism } from 'node:os';
import type { Worker } from 'node:worker_threads';
import { ThreadPool } from '../../workers/thread-pool.ts';
import type { BodyJob, DecryptionJob, DigestJob, EncryptionJob, EncryptionResult } from './body-jobs.ts';
import type { BodyAnswer } from './document-body-worker.ts';

/** Enough to keep a disk busy; one processor is left for the person. */
const MAX_BODY_THREADS = Math.max(1, Math.min(4, availableParallelism() - 1));

/** Far shorter work than handing it over: a thread gets several of them at once. */
const SMALL_FILE_BYTES = 1024 * 1024;
const MOST_AT_ONCE = 4;

const NO_MEMORY = 'This file could not be processed: there may not be enough memory for it.';

interface Task {
  readonly job: BodyJob;
  readonly settle: (answer: BodyAnswer) => void;
  readonly breakDown: (reason?: unknown) => void;
}

/** The threads in which documents are encrypted and decrypted. Further jobs wait for their turn. */
export class BodyThreads {
  readonly #threads = new ThreadPool('document-body-worker');
  readonly #waiting: Task[] = [];
  #free = MAX_BODY_THREADS;

  /** The job's key is handed over: its bytes are gone from the caller's thread, and overwritten after use. */
  run(job: EncryptionJob): Promise<EncryptionResult>;
  run(job: DecryptionJob): Promise<Uint8Array<ArrayBuffer>>;
  run(job: DigestJob): Promise<string | null>;
  run(job: BodyJob): Promise<unknown> {
    return new Promise((resolve, reject) => {
      const settle = (answer: BodyAnswer) => {
        if ('value' in answer) resolve(answer.value);
        else reject(Object.assign(new Error(answer.failure.message), { code: answer.failure.code }));
      };
      const breakDown = (reason: unknown = new Error(NO_MEMORY)) => reject(reason);
      this.#waiting.push({ job, settle, breakDown });
      // Those that come within one turn are handed over together.
      if (this.#waiting.length === 1) setImmediate(() => this.#startAll());
    });
  }

  #startAll(): void {
    while (this.#free > 0 && this.#waiting.length > 0) this.#startNext();
  }

  #startNext(): void {
    const tasks = this.#takeTasks();
    let thread: Worker;
    try {
      thread = this.#threads.take();
    } catch (error) {
      // Whoever waits for them would do so for ever.
      for (const { breakDown } of tasks) breakDown(error);
      return;
    }
    this.#free -= 1;
    runTasks(thread, tasks, () => {
      this.#threads.release(thread);
      this.#free += 1;
      this.#startAll();
    });
  }

  /** The next one, and its share of the small files that follow. */
  #takeTasks(): readonly Task[] {
    const share = Math.min(Math.ceil(this.#waiting.length / MAX_BODY_THREADS), MOST_AT_ONCE);
    const large = this.#waiting.slice(0, share).findIndex(({ job }) => !isSmall(job));
    return this.#waiting.splice(0, large < 0 ? share : Math.max(large, 1));
  }
}

const isSmall = (job: BodyJob): boolean => job.task === 'encrypt' && job.sizeBytes <= SMALL_FILE_BYTES;

function runTasks(thread: Worker, tasks: readonly Task[], onEnd: () => void): void {
  const end = () => {
    thread.off('message', onAnswers).off('error', onBreakdown).off('exit', onBreakdown);
    onEnd();
  };
  const onAnswers = (answers: readonly BodyAnswer[]) => {
    end();
    for (const [index, answer] of answers.entries()) tasks[index]?.settle(answer);
  };
  const onBreakdown = () => {
    end();
    for (const { breakDown } of tasks) breakDown();
  };
  thread.on('message', onAnswers).on('error', onBreakdown).on('exit', onBreakdown);
  const jobs = tasks.map(({ job }) => job);
  thread.postMessage(
    jobs,
    jobs.map(({ key }) => key.buffer as ArrayBuffer),
  );
}
