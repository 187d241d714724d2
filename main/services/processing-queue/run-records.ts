import type { PipelineStageKey, PipelineStageStatus } from '@korvano/shared/documents/pipeline-status.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import { messageOf, processingCancelledError } from './processing-errors.ts';
import type { QueueContext } from './queue-context.ts';

type Written = Pick<QueueContext, 'documentStoreService'>;

export function logAuditEvent(
  { documentStoreService }: Written,
  eventType: string,
  documentId: string | null,
  payload: object = {},
): void {
  documentStoreService.logAuditEvent(eventType, documentId, payload);
}

/**
 * Ends the document's run when it was stopped or the vault was locked. To be called whenever the run has waited for
 * something: what it held before may have changed, and must not be written over.
 */
export function assertMayGoOn({ state, canProcess }: QueueContext, documentId: string): void {
  if (state.running.get(documentId)?.isStopped) throw processingCancelledError();
  if (!canProcess()) throw vaultLockedError();
}

/** Notes how far a stage is. No stage of a run that was stopped succeeds: the run ends there. */
export function updatePipelineStage(
  context: QueueContext,
  documentId: string,
  stageKey: PipelineStageKey,
  status: PipelineStageStatus,
  detail = '',
  extra: JsonRecord = {},
): void {
  if (status === 'succeeded') assertMayGoOn(context, documentId);
  try {
    const store = context.documentStoreService;
    // The run's next result takes the note to the disk with itself.
    store.db.transactionInPassing(() =>
      store.updatePipelineStage(documentId, stageKey, status, detail, extra),
    );
  } catch (error) {
    logAuditEvent(context, 'pipeline_stage_update_failed', documentId, {
      stageKey,
      status,
      reason: messageOf(error) ?? 'unknown',
    });
  }
}

/** For a run that was cut short: others may have their turn before it goes on. */
export function noteStagesWaiting(context: QueueContext, documentId: string): void {
  const { stages } = context.documentStoreService.getDocumentPipelineStatus(documentId);
  for (const { key, status } of Object.values(stages))
    if (status === 'running') updatePipelineStage(context, documentId, key, 'pending');
}

export function notifyDocumentsChanged(context: QueueContext): void {
  context.state.onQueueChanged();
  try {
    context.state.onDocumentsChanged?.();
  } catch (error) {
    // A window that has gone away stops no document.
    logAuditEvent(context, 'documents_changed_listener_failed', null, {
      reason: messageOf(error) ?? 'unknown',
    });
  }
}
