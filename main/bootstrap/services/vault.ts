import type { AppPaths } from '../../config/app-paths.ts';
import type { NotificationService } from '../../notifications/notification-service.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import type { ProcessingQueueService } from '../../services/processing-queue/processing-queue-service.ts';
import { purgePreviewDirectory } from '../../services/vault/preview-folders.ts';
import { VaultService } from '../../services/vault/vault-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildVault({
  appPaths,
  authService,
  documentStoreService,
  notificationService,
  processingQueueService,
}: {
  appPaths: AppPaths;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  notificationService: NotificationService;
  processingQueueService: ProcessingQueueService;
}) {
  purgePreviewDirectory();
  return {
    vaultService: new VaultService({
      paths: appPaths,
      authService,
      documentStoreService,
      notificationService,
      processingQueueService,
    }),
  };
}
