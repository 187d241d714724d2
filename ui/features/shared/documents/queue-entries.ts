import type { QueueEntry } from '@korvano/shared/bridge/library.ts';
import { describeProcessingProgress } from './processing-phrases.ts';

/** A document of the queue as it is shown. */
export interface QueueEntryView {
  readonly isLocked: boolean;
  readonly isFailed: boolean;
  /** It failed, and reading it again may help. */
  readonly canRetry: boolean;
  /** 0 to 100. */
  readonly percent: number;
  readonly phrase: string;
}

type Entry = Pick<QueueEntry, 'status' | 'processingJobStatus' | 'pipelineProgress'> &
  Partial<Pick<QueueEntry, 'processingWaitReason'>>;

export const WAITING_FOR_COMPUTER = 'Waiting until your computer is less busy';

export function viewQueueEntry(entry: Entry): QueueEntryView {
  const isLocked = isLockedEntry(entry);
  const isFailed = isFailedEntry(entry);
  return {
    isLocked,
    isFailed,
    canRetry: isFailed && entry.pipelineProgress?.isFinal !== true,
    percent: entry.pipelineProgress?.percent ?? 0,
    phrase:
      entry.processingWaitReason === 'system_resources'
        ? WAITING_FOR_COMPUTER
        : describeProcessingProgress(entry.pipelineProgress, { locked: isLocked, failed: isFailed }),
  };
}

/** How many percent of it have been read; 0 while it waits for its turn, however far it had come. */
export function readingPercentOf({ pipelineProgress, processingWaitReason }: Entry): number {
  const isBeingRead = pipelineProgress?.currentStageStatus === 'running' && !processingWaitReason;
  return isBeingRead ? pipelineProgress.percent : 0;
}

/** Whether the document waits for its password. */
export function isLockedEntry({ status }: Pick<Entry, 'status'>): boolean {
  return status?.toLowerCase() === 'password_required';
}

/** A job that runs again outweighs the failure that the document still tells of. */
export function isFailedEntry({
  status,
  processingJobStatus,
}: Pick<Entry, 'status' | 'processingJobStatus'>) {
  return (processingJobStatus || status)?.toLowerCase() === 'failed';
}

/** What `summarizeProcessingCounts` takes. */
export function countQueue(entries: readonly Entry[], pending: number | undefined) {
  return {
    pending: pending ?? 0,
    locked: entries.filter(isLockedEntry).length,
    failed: entries.filter(isFailedEntry).length,
  };
}
