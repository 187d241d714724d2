import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { PipelineStageKey } from '@korvano/shared/documents/pipeline-status.ts';
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { DocumentChanges } from '../../store/documents/document-review.ts';
import { keepsCloudReadingOnFailure } from './cloud-readings.ts';
import { isConfirmedNow, labelsBeforeRun, readingStatusBefore } from './earlier-readings.ts';
import { notifyProcessingFailure } from './notices.ts';
import type { QueueContext } from './queue-context.ts';
import { updatePipelineStage } from './run-records.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

export interface ProcessingFailure {
  readonly job: Pick<ProcessingJob, 'documentId' | 'forceMetadataRead' | 'afterReplace'>;
  readonly error: unknown;
  /** What the person reads. */
  readonly sentence: string;
  /** Reading the same file again would end the same way. */
  readonly isFinal?: boolean;
  readonly stage: PipelineStageKey;
  /** The document before the run that failed. */
  readonly priorRow: DocumentListRecord | null;
}

/**
 * Writes a failure onto the document, its stage and its job, for a person to try again, and tells them. Only a document
 * that has no reading becomes a failed one: alerts and reminders follow the others.
 */
export function recordProcessingFailure(context: QueueContext, failure: ProcessingFailure): void {
  const { job, sentence, isFinal = false, stage } = failure;
  const { documentId } = job;
  const store = context.documentStoreService;
  store.db.transaction(() => {
    const [status, changes] = statusAfterFailure(context, failure);
    store.updateDocumentStatus(documentId, status, { notes: [sentence], ...changes });
    updatePipelineStage(context, documentId, stage, 'failed', sentence, { isFinal });
    store.markProcessingJobFailed(documentId, sentence);
  });
  notifyProcessingFailure(context, documentId, sentence);
}

function statusAfterFailure(
  { documentStoreService: store }: QueueContext,
  { job, error, priorRow }: ProcessingFailure,
): readonly [status: string, changes: DocumentChanges] {
  const { documentId } = job;
  const keepsCloudReading = keepsCloudReadingOnFailure(store, job, error);
  const earlierStatus = job.afterReplace ? undefined : readingStatusBefore(priorRow);
  if (isConfirmedNow(store, documentId)) return [keepsCloudReading || earlierStatus ? 'ready' : 'failed', {}];
  if (keepsCloudReading) return ['needs_review', { reviewRequired: true }];
  if (earlierStatus) return [earlierStatus, labelsBeforeRun(priorRow, store.getListedDocument(documentId))];
  return ['failed', { reviewRequired: true, extractionSource: SOURCE.FAILED }];
}
