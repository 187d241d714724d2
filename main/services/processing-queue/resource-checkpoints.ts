import type { PipelineStageKey } from '@korvano/shared/documents/pipeline-status.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { CheckpointDecision } from './admission-controller.ts';
import {
  getResourceCheckpoint,
  persistResourceCheckpoint,
  type ResourceCheckpoint,
} from './checkpoint-record.ts';
import type { CheckpointResult } from './cooperative-gate.ts';
import { processingInterruptedError } from './processing-errors.ts';
import { resolveProcessingPreference } from './processing-preferences.ts';
import type { QueueContext, RunningDocument } from './queue-context.ts';
import { assertMayGoOn, logAuditEvent, notifyDocumentsChanged, updatePipelineStage } from './run-records.ts';

/** How far the run has come at a boundary between two pieces of its work. */
export interface RunProgress extends Pick<ResourceCheckpoint, 'completedStage' | 'payload'> {
  readonly nextStage?: PipelineStageKey;
}

/**
 * Lets the document go on once the computer has room for it. Fails when the run was stopped, when the vault was locked,
 * and when the application is quitting, which it notes down first.
 */
export async function waitForResourceCheckpoint(
  context: QueueContext,
  running: RunningDocument,
  boundary: string,
  progress: RunProgress,
): Promise<CheckpointResult> {
  assertMayBegin(context, running, boundary, progress);
  // Callers that work side by side on one document wait together.
  const underWay = running.checkpointWaits.get(boundary);
  if (underWay) return underWay;
  const wait = pauseAtGate(context, running, boundary, progress).finally(() =>
    running.checkpointWaits.delete(boundary),
  );
  running.checkpointWaits.set(boundary, wait);
  const result = await wait;
  await serveOthers(context, running.job.documentId);
  return result;
}

/** Between two pieces of a run: each keeps the main process busy for a while, and together they would hold up the window. */
export async function serveOthers(context: QueueContext, documentId: string): Promise<void> {
  await new WorkInTurns().pause();
  assertMayGoOn(context, documentId);
}

/** The last question before a model runs: whether to wait at the checkpoint once more. */
export function shouldDeferNativeInference(
  context: QueueContext,
  running: RunningDocument,
  boundary: string,
  progress: RunProgress,
): boolean {
  assertMayBegin(context, running, boundary, progress);
  return context.admissionController.getCheckpointDecision(currentPreference(context, running)).pause;
}

/** Lets the document's next run, after the next start, go on from here. */
export function persistShutdownInterruption(
  { documentStoreService: store }: QueueContext,
  { documentId, extension }: { readonly documentId: string; readonly extension: string },
  boundary = 'application_shutdown',
  progress: RunProgress = {},
): void {
  const stored = getResourceCheckpoint(store, documentId);
  store.db.transaction(() => {
    persistResourceCheckpoint(store, documentId, {
      status: 'interrupted',
      completedStage: progress.completedStage ?? stored.completedStage ?? null,
      nextStage: progress.nextStage ?? stored.nextStage ?? null,
      boundary,
      pressureState: null,
      reasonCodes: ['APPLICATION_SHUTDOWN'],
      ...(progress.payload && { payload: progress.payload }),
    });
    store.enqueueProcessingJob(documentId, extension);
  });
}

function assertMayBegin(
  context: QueueContext,
  running: RunningDocument,
  boundary: string,
  progress: RunProgress,
): void {
  assertMayGoOn(context, running.job.documentId);
  if (!context.state.isClosing) return;
  persistShutdownInterruption(context, running.job, boundary, progress);
  throw processingInterruptedError(running.job.documentId);
}

function pauseAtGate(
  context: QueueContext,
  running: RunningDocument,
  boundary: string,
  { completedStage = null, nextStage, payload }: RunProgress,
): Promise<CheckpointResult> {
  const { documentId } = running.job;
  const store = context.documentStoreService;
  const record = (status: 'paused_for_resources' | 'resumed', decision: CheckpointDecision) => ({
    status,
    completedStage,
    nextStage: nextStage ?? null,
    boundary,
    pressureState: decision.pressureState,
    reasonCodes: decision.reasonCodes,
  });
  return context.gate.waitAtCheckpoint({
    documentId,
    boundary,
    signal: running.abort.signal,
    getProcessingPreference: () => currentPreference(context, running),
    subscribeOverride(listener) {
      running.overrideListeners.add(listener);
      return () => running.overrideListeners.delete(listener);
    },
    onPaused(decision) {
      const { pressureState, reasonCodes } = decision;
      running.waitState = { reason: 'system_resources', pressureState, reasonCodes, boundary };
      persistResourceCheckpoint(store, documentId, {
        ...record('paused_for_resources', decision),
        ...(payload && { payload }),
      });
      if (nextStage)
        updatePipelineStage(context, documentId, nextStage, 'paused', 'Waiting for system resources.', {
          reason: 'system_resources',
          pressureState,
        });
      logAuditEvent(context, 'document_processing_resource_paused', documentId, {
        boundary,
        pressureState,
        reasonCodes,
      });
      notifyDocumentsChanged(context);
    },
    onResumed(decision) {
      delete running.waitState;
      persistResourceCheckpoint(store, documentId, record('resumed', decision));
      if (nextStage) updatePipelineStage(context, documentId, nextStage, 'pending', 'Resuming processing.');
      logAuditEvent(context, 'document_processing_resource_resumed', documentId, {
        boundary,
        pressureState: decision.pressureState,
      });
      notifyDocumentsChanged(context);
    },
  });
}

function currentPreference({ documentStoreService }: QueueContext, { job }: RunningDocument) {
  return resolveProcessingPreference(documentStoreService, job.documentId, job.processingPreference);
}
