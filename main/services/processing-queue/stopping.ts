/*
 * Takes documents out of the queue at a person's wish, and closes the queue when the process ends.
 * A waiting job is settled on the spot, whereas a running one is only marked and aborted, and ends
 * later by itself. Removal tries a cancel first and turns to failed jobs only when nothing was
 * waiting or running. Shutdown aborts all runs, waits for them through the shared drain listeners,
 * and records those still running when the time is up.
 */
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { notifyQueueEmpty, notifyTogether } from './notices.ts';
import { messageOf } from './processing-errors.ts';
import { clearManualPressureOverride } from './processing-preferences.ts';
import { isStoppedByPerson, type QueueContext } from './queue-context.ts';
import { persistShutdownInterruption } from './resource-checkpoints.ts';
import { logAuditEvent } from './run-records.ts';
import { clearProcessingJob, setCancelledStatus } from './stop-records.ts';

export type CancelResult =
  | { readonly cancelled: true; readonly was: 'queued' | 'processing' }
  | { readonly cancelled: false; readonly reason: 'no_document' | 'not_processing' };

export type RemovalResult =
  | { readonly removed: true; readonly was: 'queued' | 'processing' | 'failed' }
  | { readonly removed: false; readonly reason: 'no_document' | 'not_in_queue' };

export function cancel(context: QueueContext, documentId: string): CancelResult {
  const { state, documentStoreService: store } = context;
  if (!documentId) return { cancelled: false, reason: 'no_document' };
  const job = state.waiting.get(documentId);
  if (job) {
    state.waiting.remove(job);
    clearManualPressureOverride(store, documentId);
    clearProcessingJob(context, documentId);
    // The job itself serves as the options here: with its afterReplace set, the document goes to
    // needs_review instead of getting back the status of a reading of another file.
    setCancelledStatus(context, documentId, job);
    if (state.running.size === 0 && state.waiting.list.length === 0) notifyQueueEmpty(context);
    return { cancelled: true, was: 'queued' };
  }
  const running = state.running.get(documentId);
  if (!running) return { cancelled: false, reason: 'not_processing' };
  // The stop is also meant for what was to follow, which may have been about another file.
  if (running.next?.afterReplace) running.job.afterReplace = true;
  delete running.next;
  // Set before the abort, because abort listeners run synchronously and must already find the run
  // marked as a person's stop. The follow-up is dropped before that for the same reason.
  running.isStopped = true;
  running.abort.abort();
  // Tells that the stop was asked for; the run may still be in the running map at this point.
  return { cancelled: true, was: 'processing' };
}

/** Takes a document off the processing page for good, also one whose job has failed. The document itself stays. */
export function removeFromQueue(context: QueueContext, documentId: string): RemovalResult {
  const store = context.documentStoreService;
  if (!documentId) return { removed: false, reason: 'no_document' };
  const stopped = cancel(context, documentId);
  if (stopped.cancelled) return { removed: true, was: stopped.was };
  const job = store.getProcessingJob(documentId);
  // The store may hold a job that is neither waiting nor running in memory; only a failed one is
  // removed here.
  if (job?.status !== 'failed') return { removed: false, reason: 'not_in_queue' };
  clearProcessingJob(context, documentId);
  // The job is already cleared, so an error from here on is only logged and the removal still
  // counts. A document that no longer has the failed status keeps the one it has.
  try {
    const document = store.getDocument(documentId);
    if (document?.status === 'failed')
      store.updateDocumentStatus(documentId, 'needs_review', {
        extractionSource: SOURCE.PENDING,
        notes: [...document.notes, 'Removed from the processing queue. Re-read the document to try again.'],
      });
  } catch (error) {
    console.warn('[processing-queue] could not record the removal:', messageOf(error));
  }
  logAuditEvent(context, 'processing_removed_from_queue', documentId, { attempts: job.attempts });
  return { removed: true, was: 'failed' };
}

/** Ends the queue for the rest of the process. What does not end in time is noted down for the next start. */
export async function shutdown(
  context: QueueContext,
  timeoutMs: number,
): Promise<{ readonly drained: boolean; readonly activeCount: number }> {
  const { state } = context;
  notifyTogether(context);
  // The hold and the closing flag come before the aborts, so a run that ends at once already finds
  // the queue closed.
  state.holds.add('app_shutdown');
  state.isClosing = true;
  for (const { abort } of state.running.values()) abort.abort();
  const drained = await waitForActiveJobs(context, timeoutMs);
  if (!drained) recordUnfinishedRuns(context);
  // Counted after the wait: if one of three runs ends in time, drained is false and activeCount is
  // 2.
  return { drained, activeCount: state.running.size };
}

/** Whether no document is running any more within that time. */
export function waitForActiveJobs({ state }: QueueContext, timeoutMs: number): Promise<boolean> {
  // With nothing running, no later end of a run could call the listener, and the wait would last
  // until the timeout.
  if (state.running.size === 0) return Promise.resolve(true);
  return new Promise((resolve) => {
    // Whichever comes first, drain or timeout, clears the timer and the listener, so neither
    // outlives the wait.
    const settle = (isDrained: boolean) => {
      clearTimeout(timer);
      state.drainListeners.delete(onDrained);
      resolve(isDrained);
    };
    const onDrained = () => settle(true);
    const timer = setTimeout(() => settle(false), timeoutMs);
    state.drainListeners.add(onDrained);
  });
}

/**
 * A person's stop is written as for a waiting job. Otherwise a follow-up is enqueued with its own
 * extension in place of the interrupted run, and a run without one is recorded as interrupted.
 * Each run has its own try, so one failed write doesn't keep the others from being recorded.
 */
function recordUnfinishedRuns(context: QueueContext): void {
  for (const running of context.state.running.values()) {
    const { job, next } = running;
    try {
      if (isStoppedByPerson(running)) {
        clearProcessingJob(context, job.documentId);
        setCancelledStatus(context, job.documentId, job);
      } else if (next) context.documentStoreService.enqueueProcessingJob(job.documentId, next.extension);
      else persistShutdownInterruption(context, job);
    } catch (error) {
      console.warn('[processing-queue] could not persist shutdown interruption:', messageOf(error));
    }
  }
}
