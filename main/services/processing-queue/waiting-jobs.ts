import type { ProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';

/** A document that waits to be read or is being read. */
export interface ProcessingJob {
  readonly documentId: string;
  /** With its leading dot. */
  readonly extension: string;
  /** Overwritten by nothing but a person's wish to go on at once. */
  processingPreference: ProcessingPreference;
  /** In memory only; empty without one. */
  documentPassword: string;
  afterReplace: boolean;
  forceMetadataRead: boolean;
  bypassUserHold: boolean;
  /** Until a person waits for it; changed by the list alone. */
  givesWay: boolean;
  readonly retried: boolean;
}

/** The jobs that wait, in the order in which they are to start; each document waits at most once. */
export class WaitingJobs {
  readonly #jobs: ProcessingJob[] = [];
  readonly #byDocument = new Map<string, ProcessingJob>();
  /** How many at the end give way. */
  #givingWay = 0;

  get list(): readonly ProcessingJob[] {
    return this.#jobs;
  }

  get(documentId: string): ProcessingJob | undefined {
    return this.#byDocument.get(documentId);
  }

  add(job: ProcessingJob, { front = false } = {}): void {
    if (front) job.givesWay = false;
    const place = this.#jobs.length - (job.givesWay ? 0 : this.#givingWay);
    this.#jobs.splice(front ? 0 : place, 0, job);
    if (job.givesWay) this.#givingWay++;
    this.#byDocument.set(job.documentId, job);
  }

  remove(job: ProcessingJob): void {
    this.#jobs.splice(this.#jobs.indexOf(job), 1);
    if (job.givesWay) this.#givingWay--;
    this.#byDocument.delete(job.documentId);
  }

  moveToFront(job: ProcessingJob): void {
    this.remove(job);
    this.add(job, { front: true });
  }
}
