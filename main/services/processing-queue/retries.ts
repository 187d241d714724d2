import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { getCloudReadMetadataCore } from './cloud-readings.ts';
import { isConfirmedNow, readingStatusBefore } from './earlier-readings.ts';
import { enqueue } from './job-scheduler.ts';
import type { QueueContext } from './queue-context.ts';
import { recordRetryTelemetry } from './retry-telemetry.ts';
import { logAuditEvent, updatePipelineStage } from './run-records.ts';

export function retryFailed(context: QueueContext, documentId: string): void {
  const store = context.documentStoreService;
  const job = store.getProcessingJob(documentId);
  if (job?.status !== 'failed') throw new Error('Failed job not found.');
  const { extension, attempts } = job;
  store.db.transaction(() => {
    store.retryFailedProcessingJob(documentId);
    // A reading that the failure left in place stays there while the document is tried again.
    if (!readingStatusBefore(store.getDocument(documentId))) markQueued(context, documentId);
    logAuditEvent(context, 'processing_retry_queued', documentId, { extension, attempts });
    recordRetryTelemetry(store, documentId, 'retry_queued', { attempt: attempts });
    for (const stage of PIPELINE_STAGE_ORDER)
      updatePipelineStage(
        context,
        documentId,
        stage,
        'pending',
        stage === 'ocr' ? 'Retry queued.' : 'Waiting for processing.',
      );
  });
  enqueue(context, { documentId, extension, retried: true }, { persist: false });
}

/** As many as the limit says, the most recent failures first, and none whose file is at fault. Gives their number. */
export function retryAllFailed(context: QueueContext, limit: number): number {
  const store = context.documentStoreService;
  const ids: string[] = [];
  for (const { documentId } of store.listFailedProcessingJobs(store.getFailedProcessingJobCount())) {
    if (ids.length >= limit) break;
    if (!store.getProcessingProgress(documentId).isFinal) ids.push(documentId);
  }
  for (const id of ids) retryFailed(context, id);
  return ids.length;
}

function markQueued({ documentStoreService: store }: QueueContext, documentId: string): void {
  const keepsLabel = getCloudReadMetadataCore(store, documentId) !== undefined;
  store.updateDocumentStatus(documentId, 'queued', {
    notes: ['Retry queued'],
    ...(!isConfirmedNow(store, documentId) && {
      reviewRequired: true,
      ...(!keepsLabel && { extractionSource: SOURCE.PENDING }),
    }),
  });
}
