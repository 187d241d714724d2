/*
 * Works out why a document is not being read yet, for a single document or for the rows of a list.
 * A wait state noted on the running job is taken first; for waiting jobs the admission controller
 * is asked, and its decision is reduced to a reason or null. Nothing is changed here.
 */
import type { AdmissionDecision } from './admission-controller.ts';
import { resolveProcessingPreference } from './processing-preferences.ts';
import type { ProcessingWaitState, QueueContext } from './queue-context.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

/** A row of the processing page. */
export interface ProcessingRow {
  readonly id: string;
  readonly processingJobStatus?: string | null;
}

export interface DelayedRow {
  readonly systemPressureState: string;
  readonly processingWaitReason: 'system_resources';
}

/** What holds the document back; null when nothing does, or when it only waits for its turn. */
export function getDocumentWaitState(context: QueueContext, documentId: string): ProcessingWaitState | null {
  const { state } = context;
  const job = state.waiting.get(documentId);
  // A person's pause is reported ahead of any shortage of resources, except for a job that is
  // allowed past that hold.
  if (job && !job.bypassUserHold && state.holds.has('user')) return { reason: 'paused_by_user' };
  return state.running.get(documentId)?.waitState ?? (job ? delayOf(admit(context, job)) : null);
}

/** The rows as they are, with the reason on those that wait for the computer. */
export function decorateProcessingQueue<Row extends ProcessingRow>(
  context: QueueContext,
  rows: readonly Row[],
): (Row & Partial<DelayedRow>)[] {
  return rows.map((row) => {
    const delay = delayOfRow(context, row);
    // Rows with another reason, or with none, are returned as the same objects; only delayed ones
    // are copied.
    if (delay?.reason !== 'system_resources') return row;
    return { ...row, systemPressureState: delay.pressureState, processingWaitReason: delay.reason };
  });
}

function delayOfRow(context: QueueContext, { id, processingJobStatus }: ProcessingRow) {
  const { state, documentStoreService } = context;
  const waitState = state.running.get(id)?.waitState;
  if (waitState) return waitState;
  if (processingJobStatus !== 'queued') return null;
  // A row can be queued in the store without a job in memory; its saved preference is then enough
  // to ask for admission.
  const job = state.waiting.get(id) ?? {
    processingPreference: resolveProcessingPreference(documentStoreService, id),
  };
  return delayOf(admit(context, job));
}

function admit(
  { admissionController, maxConcurrency, state }: QueueContext,
  { processingPreference }: Pick<ProcessingJob, 'processingPreference'>,
): AdmissionDecision {
  return admissionController.getDecision({
    configuredLimit: maxConcurrency,
    activeCount: state.running.size,
    processingPreference,
  });
}

/**
 * A refusal alone is no delay: allowStart false with delayingProcessing false gives null, as for a
 * document that only waits its turn.
 */
function delayOf(decision: AdmissionDecision): ProcessingWaitState | null {
  const { allowStart, delayingProcessing, pressureState, reasonCodes } = decision;
  return allowStart || !delayingProcessing
    ? null
    : { reason: 'system_resources', pressureState, reasonCodes };
}
