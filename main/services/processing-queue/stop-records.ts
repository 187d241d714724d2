import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { ENDED_STATUSES } from '../../store/document-store/pipeline-status.ts';
import { labelsBeforeRun, readingStatusBefore, rowBeforeRun } from './earlier-readings.ts';
import { messageOf } from './processing-errors.ts';
import type { QueueContext } from './queue-context.ts';
import { updatePipelineStage } from './run-records.ts';

const STOPPED = 'Processing was stopped.';

/**
 * Forgets the document's job, so that the next start does not take it up again, and with it that the person let go of what
 * they had confirmed. Never throws.
 */
export function clearProcessingJob({ documentStoreService }: QueueContext, documentId: string): void {
  try {
    documentStoreService.completeProcessingJob(documentId);
    documentStoreService.withdrawReread(documentId);
  } catch (error) {
    console.warn('[processing-queue] could not clear the cancelled job row:', messageOf(error));
  }
}

/**
 * Writes a person's stop onto the document, which gets back the reading that it had before, unless that was one of
 * another file. A document in the trash is left as it is. Never throws.
 */
export function setCancelledStatus(
  context: QueueContext,
  documentId: string,
  { afterReplace = false }: { readonly afterReplace?: boolean } = {},
): void {
  const store = context.documentStoreService;
  try {
    const document = store.getListedDocument(documentId);
    if (!document) return;
    const priorRow = rowBeforeRun(store, document);
    const keptStatus = afterReplace ? undefined : readingStatusBefore(priorRow);
    const notes = [...document.notes, `${STOPPED} Re-read the document to try again.`];
    store.updateDocumentStatus(documentId, keptStatus ?? 'needs_review', {
      notes,
      ...(keptStatus && labelsBeforeRun(priorRow, document)),
    });
    const { stages } = store.getDocumentPipelineStatus(documentId);
    for (const stage of ['import' as const, ...PIPELINE_STAGE_ORDER])
      if (!ENDED_STATUSES.includes(stages[stage].status))
        updatePipelineStage(context, documentId, stage, 'stopped', STOPPED);
  } catch (error) {
    console.warn('[processing-queue] could not record the cancellation:', messageOf(error));
  }
}
