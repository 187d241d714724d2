import { isDatabaseDamage } from '../../domain/disk-refusal.ts';
import { isFinalProcessingFailure, toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import { codeOf, isDocumentPasswordError, isStoppedReading } from '../document-parsing/reader-errors.ts';
import { markDocumentPasswordRequired } from './document-passwords.ts';
import { recordProcessingFailure } from './failure-records.ts';
import { messageOf } from './processing-errors.ts';
import { clearManualPressureOverride } from './processing-preferences.ts';
import { isStoppedByPerson, type QueueContext, type RunningDocument } from './queue-context.ts';
import { persistShutdownInterruption } from './resource-checkpoints.ts';
import { recordRetryTelemetry } from './retry-telemetry.ts';
import type { DocumentRun } from './run/document-run.ts';
import { logAuditEvent, noteStagesWaiting, notifyDocumentsChanged } from './run-records.ts';
import { clearProcessingJob, setCancelledStatus } from './stop-records.ts';

const READER_FAILURES: readonly string[] = [
  'runtime_missing',
  'worker_start_failed',
  'conversion_failed',
  'timeout',
  'worker_exited',
];

/** Writes down how a run ended that did not come to its end. Only what nobody wanted is a failure. */
export function endUnfinishedRun(context: QueueContext, run: DocumentRun, error: unknown): void {
  const { documentId, running } = run;
  if (running.next) {
    // The document and its job belong to the request that follows.
    logAuditEvent(context, 'document_processing_superseded', documentId, { code: codeOf(error) ?? null });
    return;
  }
  if (isStoppedByPerson(running)) return recordStop(context, run);
  if (isStoppedReading(error) && context.state.isClosing) {
    persistShutdownInterruption(context, running.job);
    logAuditEvent(context, 'document_processing_interrupted', documentId, { reason: 'application_shutdown' });
    return;
  }
  if (isVaultLockedError(error) || (isStoppedReading(error) && running.sawLock))
    return waitForUnlock(context, run);
  if (isStoppedReading(error)) return recordStop(context, run);
  if (isDocumentPasswordError(error)) return markDocumentPasswordRequired(context, documentId, error);
  const hindrance = context.tellDamage?.(error);
  // Once the database is mended the document is read again. One that meets damage then too is left to the person.
  if (isDatabaseDamage(error) && !hindrance && !running.job.retried)
    running.next = { ...running.job, retried: true };
  else recordFailure(context, run, error, hindrance?.message);
}

function recordStop(context: QueueContext, { documentId, running }: DocumentRun): void {
  clearProcessingJob(context, documentId);
  setCancelledStatus(context, documentId, running.job);
  notifyDocumentsChanged(context);
}

function waitForUnlock(context: QueueContext, { running }: DocumentRun): void {
  if (!running.sawLock) return noteWaitingForUnlock(context, running);
  // When the next unlock has come already, it found the document running.
  if (context.canProcess()) running.next = { ...running.job };
}

/**
 * Has the next unlock take the document up again. A lock writes that down at once and the run, which may end seconds later,
 * writes nothing: by then another computer may have opened the vault, whose changes would give way to it.
 */
export function noteWaitingForUnlock(context: QueueContext, { job }: RunningDocument): void {
  const { documentStoreService: store } = context;
  store.enqueueProcessingJob(job.documentId, job.extension);
  noteStagesWaiting(context, job.documentId);
  clearManualPressureOverride(store, job.documentId);
}

function recordFailure(
  context: QueueContext,
  run: DocumentRun,
  error: unknown,
  sentence = toUserFacingProcessingMessage(error),
): void {
  const { documentId, running, stage, priorRow } = run;
  const store = context.documentStoreService;
  const code = codeOf(error) ?? 'conversion_failed';
  const message = messageOf(error) ?? 'Processing failed';
  console.error(`[processing-queue] ${documentId} failed at ${stage}: [${code}] ${message}`);
  if (READER_FAILURES.includes(code))
    logAuditEvent(context, 'document_reader_failure', documentId, {
      code,
      message,
      details: (error as { details?: unknown } | undefined)?.details ?? null,
    });
  // In the trash it keeps its status, by which a restore knows that its reading was cut short.
  if (!store.getDocument(documentId)) return clearProcessingJob(context, documentId);

  recordProcessingFailure(context, {
    job: running.job,
    error,
    sentence,
    isFinal: isFinalProcessingFailure(error),
    stage,
    priorRow,
  });
  const attempts = store.getProcessingJob(documentId)?.attempts ?? 0;
  recordRetryTelemetry(store, documentId, 'retry_failed', { attempt: attempts, error: sentence });
  if (attempts > 1) logAuditEvent(context, 'processing_retry_failed', documentId, { attempts, message });
}
