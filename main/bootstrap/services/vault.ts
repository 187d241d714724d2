import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import type { ProcessingQueue } from '../../services/processing-queue/processing-queue.ts';
import { purgePreviewDirectory } from '../../services/vault/preview-folders.ts';
import { VaultService } from '../../services/vault/vault-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildVault({
  appPaths,
  authService,
  documentStoreService,
}: {
  appPaths: AppPaths;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
}) {
  purgePreviewDirectory();
  // Jobs are saved, and wait for a queue that works through them.
  const processingQueueService: ProcessingQueue = {
    enqueue: ({ documentId, extension }) => documentStoreService.enqueueProcessingJob(documentId, extension),
  };
  return {
    vaultService: new VaultService({
      paths: appPaths,
      authService,
      documentStoreService,
      processingQueueService,
    }),
  };
}
