import type { Services } from '../build-steps.ts';

/** The page's lists follow at once when a document has been read. */
export function announceDocuments({ processingQueueService, mainWindow }: Services): void {
  processingQueueService.setDocumentsChangedListener(() =>
    mainWindow.send('mobile-sync:data-changed', { kind: 'documents' }),
  );
}
