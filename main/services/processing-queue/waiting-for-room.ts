import { isDiskRefusal } from '../../domain/disk-refusal.ts';
import { messageOf } from './processing-errors.ts';
import type { QueueContext } from './queue-context.ts';
import { notifyDocumentsChanged } from './run-records.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

const ASK_AGAIN_MS = 10_000;
const HOLD = 'no_room';

/**
 * Holds the queue while the disk is full or read-only, and goes on with the document as soon as its job can be saved.
 * Nothing of the run that met it counts as a failure.
 */
export function waitForRoom(context: QueueContext, job: ProcessingJob, goOn: () => void): void {
  const { state } = context;
  if (!state.waiting.get(job.documentId)) state.waiting.add({ ...job }, { front: true });
  if (state.holds.has(HOLD)) return;
  console.warn('[processing-queue] the disk takes nothing more; reading waits until it does.');
  state.holds.add(HOLD);
  notifyDocumentsChanged(context);
  const timer = setInterval(() => {
    if (!state.isClosing && context.canProcess() && !canSave(context, job)) return;
    clearInterval(timer);
    state.holds.delete(HOLD);
    notifyDocumentsChanged(context);
    goOn();
  }, ASK_AGAIN_MS).unref();
}

function canSave({ documentStoreService: store }: QueueContext, job: ProcessingJob): boolean {
  try {
    store.enqueueProcessingJob(job.documentId, job.extension);
    return true;
  } catch (error) {
    if (!isDiskRefusal(error)) console.warn('[processing-queue] could not save a job:', messageOf(error));
    return !isDiskRefusal(error);
  }
}
