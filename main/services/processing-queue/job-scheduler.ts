import { isDiskRefusal } from '../../domain/disk-refusal.ts';
import type { AdmissionDecision } from './admission-controller.ts';
import { forgetProgress, persistResourceCheckpoint } from './checkpoint-record.ts';
import { releaseCloudRead } from './cloud-readings.ts';
import { isRunStatus, rowBeforeRun } from './earlier-readings.ts';
import { notifyQueueEmpty, notifyTogether } from './notices.ts';
import { messageOf } from './processing-errors.ts';
import { clearManualPressureOverride, resolveProcessingPreference } from './processing-preferences.ts';
import type { EnqueueOptions, ProcessingRequest } from './processing-queue.ts';
import type { QueueContext, RunningDocument } from './queue-context.ts';
import type { DocumentRun } from './run/document-run.ts';
import { runDocument } from './run/run-document.ts';
import { endUnfinishedRun } from './run-endings.ts';
import { waitForRoom } from './waiting-for-room.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

/** Takes a document in to be read. Its job is saved first, so that no crash loses it; a failure to save takes in nothing. */
export function enqueue(
  context: QueueContext,
  request: ProcessingRequest,
  { persist = true, front = false, supersede = false, sameFile = false }: EnqueueOptions = {},
): void {
  const { documentId } = request;
  if (!documentId) return;
  const { documentStoreService: store, state } = context;
  const extension = request.extension || '.bin';
  const afterReplace = request.afterReplace || (supersede && !sameFile);
  if (request.forceMetadataRead) releaseCloudRead(store, documentId);
  if (persist) store.enqueueProcessingJob(documentId, extension);
  state.onQueueChanged();

  const running = state.running.get(documentId);
  if (running) {
    // Any other request is answered by the run that is under way.
    if (persist && supersede)
      supersedeRun(context, running, {
        ...request,
        extension,
        afterReplace: afterReplace || running.next?.afterReplace,
      });
    return;
  }
  // What an earlier run left is not what this one is asked for, also when it only begins after a restart.
  if (afterReplace || request.forceMetadataRead) forgetProgress(store, documentId);
  const waiting = state.waiting.get(documentId);
  if (waiting) return updateWaitingJob(context, waiting, { ...request, afterReplace });
  state.waiting.add(
    {
      documentId,
      extension,
      documentPassword: request.documentPassword ?? '',
      processingPreference: resolveProcessingPreference(store, documentId, request.processingPreference),
      afterReplace,
      retried: request.retried ?? false,
      forceMetadataRead: request.forceMetadataRead ?? false,
      bypassUserHold: request.bypassUserHold ?? false,
      givesWay: request.givesWay ?? false,
    },
    { front },
  );
  processNext(context);
}

/** Whether no hold stands in the job's way. Only the person's own one can be passed. */
export function mayStart({ holds }: QueueContext['state'], { bypassUserHold }: ProcessingJob): boolean {
  return holds.size === 0 || (bypassUserHold && holds.size === 1 && holds.has('user'));
}

/** Starts as many of the waiting documents as may run now. Never waits for them. */
export function processNext(context: QueueContext): void {
  for (let next = takeNext(context); next; next = takeNext(context)) void processDocument(context, next);
}

function supersedeRun(context: QueueContext, running: RunningDocument, request: ProcessingRequest): void {
  running.next = request;
  running.isStopped = true;
  running.abort.abort();
  if (request.afterReplace || request.forceMetadataRead)
    forgetProgress(context.documentStoreService, request.documentId);
}

function updateWaitingJob(context: QueueContext, job: ProcessingJob, request: ProcessingRequest): void {
  if (request.afterReplace) job.afterReplace = true;
  if (request.forceMetadataRead) job.forceMetadataRead = true;
  if (request.bypassUserHold) job.bypassUserHold = true;
  if (request.documentPassword) job.documentPassword = request.documentPassword;
  if (!request.bypassUserHold && !request.documentPassword && !request.afterReplace) return;
  // A person waits for it.
  context.state.waiting.moveToFront(job);
  processNext(context);
}

/**
 * The next document that may start, already counted among the running ones. Nothing here may wait: two callers would
 * take the same document.
 */
function takeNext(context: QueueContext): RunningDocument | undefined {
  const { state, maxConcurrency, admissionController } = context;
  if (state.running.size >= maxConcurrency || state.arrivals.size > 0 || !context.canProcess())
    return undefined;
  const decisions = new Map<string, AdmissionDecision>();
  for (const job of state.waiting.list) {
    if (!mayStart(state, job)) continue;
    const { processingPreference } = job;
    const decision =
      decisions.get(processingPreference) ??
      admissionController.getDecision({
        configuredLimit: maxConcurrency,
        activeCount: state.running.size,
        processingPreference,
      });
    decisions.set(processingPreference, decision);
    if (!decision.allowStart) continue;
    state.lastAdmission = decision;
    state.waiting.remove(job);
    const running: RunningDocument = {
      job,
      abort: new AbortController(),
      isStopped: false,
      checkpointWaits: new Map(),
      overrideListeners: new Set(),
    };
    state.running.set(job.documentId, running);
    return running;
  }
  const [first] = decisions.values();
  if (first) askAgain(context, first);
  return undefined;
}

/** The computer may have room again without anybody being told. */
function askAgain(context: QueueContext, decision: AdmissionDecision): void {
  const { state } = context;
  state.lastAdmission = decision;
  clearTimeout(state.admissionTimer);
  state.admissionTimer = setTimeout(() => processNext(context), decision.retryAfterMs).unref();
}

/** One run from its start to its end, whatever that is. Never rejects. */
async function processDocument(context: QueueContext, running: RunningDocument): Promise<void> {
  const { documentId } = running.job;
  try {
    const run = beginRun(context, running);
    try {
      await runDocument(context, run);
    } catch (error) {
      if (isDiskRefusal(error)) throw error;
      endUnfinishedRun(context, run, error);
    }
  } catch (error) {
    if (isDiskRefusal(error)) waitForRoom(context, running.job, () => processNext(context));
    else {
      // Its job is still saved as running: the next unlock takes it up again, or the mended database.
      context.tellDamage?.(error);
      console.error(`[processing-queue] ${documentId} could not be finished:`, messageOf(error));
    }
  }
  closeRun(context, running);
}

/** Keeps what the document was, so that it is there even when this run never ends. */
function beginRun({ documentStoreService: store }: QueueContext, running: RunningDocument): DocumentRun {
  const { documentId } = running.job;
  const row = store.getListedDocument(documentId);
  if (row && !isRunStatus(row.status))
    try {
      const { status, extractionSource, textSource } = row;
      persistResourceCheckpoint(store, documentId, {
        priorReading: { status, extractionSource, textSource },
      });
    } catch (error) {
      console.warn('[processing-queue] could not save the reading before this run:', messageOf(error));
    }
  return { documentId, running, priorRow: rowBeforeRun(store, row), stage: 'ocr', notes: [] };
}

/** Whether anything is read, or waits, that a person has brought: of the rest of a whole vault nobody waits to hear. */
const isAwaited = ({ running, waiting }: QueueContext['state']): boolean =>
  [...running.values(), ...waiting.list.slice(0, 1).map((job) => ({ job }))].some(({ job }) => !job.givesWay);

function closeRun(context: QueueContext, running: RunningDocument): void {
  const { state, documentStoreService: store } = context;
  const { job, next } = running;
  state.running.delete(job.documentId);
  state.onQueueChanged();
  if (context.canProcess()) clearManualPressureOverride(store, job.documentId);
  job.documentPassword = '';
  if (state.running.size === 0) for (const tell of state.drainListeners) tell();
  if (next)
    try {
      enqueue(context, next);
    } catch (error) {
      console.error('[processing-queue] a document could not be queued again:', messageOf(error));
    }
  if (state.running.size === 0 && state.waiting.list.length === 0) notifyQueueEmpty(context);
  else if (!job.givesWay && !isAwaited(state)) notifyTogether(context);
  processNext(context);
}
