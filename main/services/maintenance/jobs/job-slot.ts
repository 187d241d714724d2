import { randomUUID } from 'node:crypto';
import { setImmediate as nextTurn } from 'node:timers/promises';
import type { JobCancellation, JobStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';

/** What a job counts of its own. */
export type Counts<Status extends JobStatus> = Omit<Status, keyof JobStatus>;

/** A job while it runs. */
export interface RunningJob<Status extends JobStatus> {
  readonly status: Status;
  update(changes: Partial<Status>): void;
  /**
   * Does the work for one document after another, with the event loop free in between. A failure counts and the next one
   * follows. It ends early when the person cancels or the vault is locked: then the rest is left for the next job, and the
   * signal fires for work that takes long.
   */
  forEach<Document extends { readonly id: string; readonly name: string }>(
    documents: readonly Document[],
    work: (document: Document, signal: AbortSignal) => unknown,
    onFailure: (document: Document, reason: string) => void,
  ): Promise<void>;
}

/** Whoever locks the vault expects it to be quiet at once. */
const WATCH_EVERY_MS = 500;

const IDLE = {
  jobId: null,
  state: 'idle',
  startedAt: null,
  finishedAt: null,
  maxDocuments: 0,
  scanned: 0,
  processed: 0,
  failed: 0,
  currentDocumentId: null,
  currentDocumentName: null,
} as const;

/** The jobs of one kind: one at a time, of which the last can be asked after. */
export class JobSlot<Status extends JobStatus> {
  readonly #idleCounts: Counts<Status>;
  readonly #isUnlocked: () => boolean;
  readonly #noteFailure: (status: Status, reason: string) => Partial<Status>;
  #status: Status | undefined;
  #running: Promise<Status> | undefined;

  /** `noteFailure` gives what the status says once the job has failed as a whole. */
  constructor(
    idleCounts: Counts<Status>,
    isUnlocked: () => boolean,
    noteFailure: (status: Status, reason: string) => Partial<Status>,
  ) {
    this.#idleCounts = idleCounts;
    this.#isUnlocked = isUnlocked;
    this.#noteFailure = noteFailure;
  }

  /** Starts the job unless one runs, and gives its status. `ended` gets the last one, however the job ends. */
  start(
    given: Partial<Status>,
    run: (job: RunningJob<Status>) => Promise<void>,
    ended: (status: Status) => void,
  ): Status {
    if (this.#running && this.#status) return this.#status;
    const now = new Date().toISOString();
    this.#status = {
      ...this.#idle(),
      ...given,
      jobId: randomUUID(),
      state: 'running',
      startedAt: now,
      updatedAt: now,
    } as Status;
    this.#running = this.#run(run, ended);
    return this.#status;
  }

  /** The job that runs or ran last; an idle one for any other. */
  status(jobId: string | null = null): Status {
    const isMeant = this.#status && (jobId === null || this.#status.jobId === jobId);
    return isMeant && this.#status ? this.#status : this.#idle();
  }

  cancel(jobId: string | null = null): JobCancellation<Status> {
    const isMeant = this.#running !== undefined && this.status(jobId).jobId !== null;
    if (isMeant) this.#update({ state: 'cancelling' } as Partial<Status>);
    return { cancelled: isMeant, status: this.status(jobId) };
  }

  /** Resolves with the last status once the running job has ended. */
  async end(): Promise<Status> {
    return (await this.#running) ?? this.status();
  }

  async #run(
    run: (job: RunningJob<Status>) => Promise<void>,
    ended: (status: Status) => void,
  ): Promise<Status> {
    const read = () => this.status();
    let state: JobStatus['state'] = 'completed';
    const isOver = () => {
      const isEnding = this.#status?.state === 'cancelling' || !this.#isUnlocked();
      if (isEnding) state = 'cancelled';
      return isEnding;
    };
    const job: RunningJob<Status> = {
      get status() {
        return read();
      },
      update: (changes) => this.#update(changes),
      forEach: async (documents, work, onFailure) => {
        for (const document of documents) {
          await nextTurn();
          if (isOver()) return;
          this.#update({
            currentDocumentId: document.id,
            currentDocumentName: document.name,
          } as Partial<Status>);
          const end = new AbortController();
          const watch = setInterval(() => isOver() && end.abort(), WATCH_EVERY_MS);
          try {
            await work(document, end.signal);
          } catch (error) {
            // What a lock broke off is done by the next job.
            if (isOver()) return;
            this.#update({ failed: this.status().failed + 1 } as Partial<Status>);
            onFailure(document, (error as Error)?.message || 'unknown error');
          } finally {
            clearInterval(watch);
          }
          this.#update({ processed: this.status().processed + 1 } as Partial<Status>);
        }
      },
    };
    try {
      await nextTurn();
      await run(job);
    } catch (error) {
      state = 'failed';
      const reason = (error as Error)?.message || 'unknown error';
      this.#update(this.#noteFailure(this.status(), reason));
      console.warn('[maintenance] a job failed:', reason);
    }
    const finishedAt = new Date().toISOString();
    this.#update({
      state,
      finishedAt,
      currentDocumentId: null,
      currentDocumentName: null,
    } as Partial<Status>);
    this.#running = undefined;
    ended(this.status());
    return this.status();
  }

  #update(changes: Partial<Status>): void {
    if (this.#status) this.#status = { ...this.#status, ...changes, updatedAt: new Date().toISOString() };
  }

  #idle(): Status {
    return { ...IDLE, updatedAt: new Date().toISOString(), ...this.#idleCounts } as unknown as Status;
  }
}
