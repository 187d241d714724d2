import type { DataChange } from '@korvano/shared/bridge/mobile-sync.ts';
import type { Services } from '../build-steps.ts';

/** An import of a thousand files tells of the queue a few times, not a thousand. */
const QUEUE_REST_MS = 250;

/** The page's lists follow when a document has been read and when the queue changes, without asking again and again. */
export function announceDocuments({ authService, processingQueueService, mainWindow }: Services): void {
  const announce = (kind: DataChange['kind']) => mainWindow.send('mobile-sync:data-changed', { kind });
  processingQueueService.setDocumentsChangedListener(() => announce('documents'));

  let timer: NodeJS.Timeout | undefined;
  processingQueueService.setQueueChangedListener(() => {
    timer ??= setTimeout(() => {
      timer = undefined;
      // A lock holds the queue, and the page may ask for nothing any more.
      if (authService.isUnlocked()) announce('processing');
    }, QUEUE_REST_MS).unref();
  });
}
