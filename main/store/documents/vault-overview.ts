/*
 * Reads two things about the stored documents with SQL: the totals of the vault, and the documents
 * whose processing still needs attention. The document totals leave out the trash, which has a
 * count of its own, and the job totals come from the job repository. The queue takes two steps:
 * the first query picks and orders ids with their job fields, then the documents are loaded by id
 * and merged with them in memory.
 */
import type { VaultSummary } from '@korvano/shared/documents/document-page.ts';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { listedDocumentsById } from '../documents-by-id.ts';
import { ProcessingJobRepository } from '../processing-job-repository.ts';
import type { DocumentContext } from './document-context.ts';

export interface VaultOverview {
  getVaultSummary(): VaultSummary;
  /**
   * The live documents that are being read, wait for it, have failed or want a password, latest change first, with
   * their jobs: 100 unless told otherwise.
   */
  listProcessingQueue(limit?: number): DocumentListRecord[];
}

type JobFields = Pick<
  DocumentListRecord,
  | 'id'
  | 'processingJobStatus'
  | 'processingAttempts'
  | 'processingLastError'
  | 'processingJobCreatedAt'
  | 'processingJobUpdatedAt'
>;

const NOTHING: Omit<VaultSummary, 'pendingJobs' | 'failedJobs'> = {
  totalDocuments: 0,
  totalPages: 0,
  totalBytes: 0,
  reviewRequiredDocuments: 0,
  failedDocuments: 0,
  activeDocuments: 0,
  trashDocuments: 0,
};

export function vaultOverview({ db }: DocumentContext): VaultOverview {
  const jobs = new ProcessingJobRepository(db);
  return {
    getVaultSummary() {
      // A page count that is null or below one counts as one page: documents with null, 0 and 7
      // pages give 1 + 1 + 7 = 9. The outer COALESCE turns the null that SUM gives without rows
      // into 0.
      const counts = db.get<typeof NOTHING>(
        `SELECT COUNT(*) AS totalDocuments, COALESCE(SUM(MAX(COALESCE(page_count, 1), 1)), 0) AS totalPages,
           COALESCE(SUM(size_bytes), 0) AS totalBytes,
           COUNT(*) FILTER (WHERE review_required = 1) AS reviewRequiredDocuments,
           COUNT(*) FILTER (WHERE status = 'failed') AS failedDocuments,
           COUNT(*) FILTER (WHERE status IN ('queued', 'ocr_processing', 'extracting')) AS activeDocuments,
           (SELECT COUNT(*) FROM documents WHERE deleted_at > '') AS trashDocuments
         FROM documents WHERE deleted_at IS NULL`,
      );
      return {
        ...(counts ?? NOTHING),
        pendingJobs: jobs.getPendingProcessingJobCount(),
        failedJobs: jobs.getFailedProcessingJobCount(),
      };
    },

    listProcessingQueue(limit = 100) {
      // The LEFT JOIN keeps a document that wants a password but has no job: its job fields are
      // null, and its own dates place it in the order.
      const queue = db.all<JobFields>(
        `SELECT d.id, job.status AS processingJobStatus, job.attempts AS processingAttempts,
           job.last_error AS processingLastError, job.created_at AS processingJobCreatedAt,
           job.updated_at AS processingJobUpdatedAt
         FROM documents d LEFT JOIN processing_jobs job ON job.document_id = d.id
         WHERE d.deleted_at IS NULL AND d.id IN (
           SELECT document_id FROM processing_jobs WHERE status IN ('queued', 'processing', 'failed')
           UNION SELECT id FROM documents WHERE status = 'password_required')
         ORDER BY COALESCE(job.updated_at, d.updated_at, d.imported_at) DESC LIMIT ?`,
        limit,
      );
      const documents = listedDocumentsById(
        db,
        queue.map(({ id }) => id),
      );
      // Walking the queue rather than the map keeps the order of the query. The limit was applied
      // before, so an id without a listed document makes the answer shorter. The job's fields are
      // spread last and win over the document's.
      return queue.flatMap((job) => {
        const document = documents.get(job.id);
        return document ? [{ ...document, ...job }] : [];
      });
    },
  };
}
