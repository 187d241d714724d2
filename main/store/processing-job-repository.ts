import type { DatabaseHandle } from './db/database-handle.ts';

export type ProcessingJobStatus = 'queued' | 'processing' | 'failed';

/** What is left to do for one document; a finished document has no job. */
export interface ProcessingJob {
  readonly documentId: string;
  /** With its leading dot. */
  readonly extension: string;
  readonly status: ProcessingJobStatus;
  /** Runs started since the job was last queued afresh. */
  readonly attempts: number;
  readonly lastError: string | null;
  readonly createdAt: string;
  readonly updatedAt: string;
}

const PENDING = "('queued', 'processing')";
const FAILED = "('failed')";

const JOB_COLUMNS = `
  job.document_id AS documentId, job.extension, job.status, job.attempts, job.last_error AS lastError,
  job.created_at AS createdAt, job.updated_at AS updatedAt`;

/**
 * The durable half of the processing queue: it outlasts a restart, a lock and a crash. Lists and counts leave out
 * the jobs of documents in the trash. Marking a document that has no job changes nothing.
 */
export class ProcessingJobRepository {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** Queues the document. A job that had failed starts afresh; one that was cut short goes on counting its runs. */
  enqueueProcessingJob(documentId: string, extension: string): void {
    const now = new Date().toISOString();
    this.#db.run(
      `INSERT INTO processing_jobs (document_id, extension, status, created_at, updated_at)
       VALUES (?, ?, 'queued', ?, ?)
       ON CONFLICT (document_id) DO UPDATE SET
         attempts = CASE WHEN status = 'failed' THEN 0 ELSE attempts END,
         extension = excluded.extension, status = 'queued', last_error = NULL, updated_at = excluded.updated_at`,
      documentId,
      extension.trim() || '.bin',
      now,
      now,
    );
  }

  markProcessingJobStarted(documentId: string): void {
    this.#db.run(
      `UPDATE processing_jobs SET status = 'processing', attempts = attempts + 1, updated_at = ?
       WHERE document_id = ?`,
      new Date().toISOString(),
      documentId,
    );
  }

  markProcessingJobFailed(documentId: string, message?: string | null): void {
    this.#db.run(
      "UPDATE processing_jobs SET status = 'failed', last_error = ?, updated_at = ? WHERE document_id = ?",
      message || null,
      new Date().toISOString(),
      documentId,
    );
  }

  completeProcessingJob(documentId: string): void {
    this.#db.run('DELETE FROM processing_jobs WHERE document_id = ?', documentId);
  }

  /** Throws, with a message for the person, unless the document's job has failed. */
  retryFailedProcessingJob(documentId: string): void {
    const job = this.getProcessingJob(documentId);
    if (!job) throw new Error('Failed processing job not found.');
    if (job.status !== 'failed') throw new Error('Only failed jobs can be retried.');
    this.enqueueProcessingJob(documentId, job.extension);
  }

  /** The document may be in the trash. */
  getProcessingJob(documentId: string): ProcessingJob | undefined {
    return this.#db.get(`SELECT ${JOB_COLUMNS} FROM processing_jobs job WHERE document_id = ?`, documentId);
  }

  /** Oldest first. */
  listPendingProcessingJobs(limit = 500): ProcessingJob[] {
    return this.#list(PENDING, 'job.created_at', Number.isFinite(limit) ? limit : 500);
  }

  /** Most recently changed first. */
  listFailedProcessingJobs(limit = 100): ProcessingJob[] {
    return this.#list(FAILED, 'job.updated_at DESC', Number.isFinite(limit) ? limit : 100);
  }

  getPendingProcessingJobCount(): number {
    return this.#count(PENDING);
  }

  getFailedProcessingJobCount(): number {
    return this.#count(FAILED);
  }

  #list(statuses: string, order: string, limit: number): ProcessingJob[] {
    return this.#db.all(
      `SELECT ${JOB_COLUMNS} ${jobsIn(statuses)} ORDER BY ${order}, job.rowid LIMIT ?`,
      Math.trunc(limit),
    );
  }

  #count(statuses: string): number {
    return this.#db.value<number>(`SELECT COUNT(*) ${jobsIn(statuses)}`) ?? 0;
  }
}

/** The jobs, which are few, lead to their documents: `CROSS` keeps the database from going the other way. */
function jobsIn(statuses: string): string {
  return `FROM processing_jobs job CROSS JOIN documents d ON d.id = job.document_id
    WHERE job.status IN ${statuses} AND d.deleted_at IS NULL`;
}
