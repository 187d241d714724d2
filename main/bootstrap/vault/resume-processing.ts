import type { ProcessingQueueService } from '../../services/processing-queue/processing-queue-service.ts';

/** Returns at once: however many documents wait, nobody waits for them. */
export function resumeProcessing({
  processingQueueService,
}: {
  processingQueueService: ProcessingQueueService;
}): void {
  processingQueueService
    .resumePendingJobs()
    .catch((error) =>
      console.warn(
        '[auth] could not resume pending processing jobs after unlock:',
        (error as Error)?.message,
      ),
    );
}
