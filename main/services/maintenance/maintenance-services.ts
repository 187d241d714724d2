import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentMetadataPreviewService } from '../document-metadata-preview/document-metadata-preview-service.ts';
import type { ProcessingQueue } from '../processing-queue/processing-queue.ts';
import type { VaultService } from '../vault/vault-service.ts';
import type { SetupServices } from './repair-local-setup.ts';

export interface MaintenanceServices extends SetupServices {
  readonly documentStoreService: DocumentStoreService;
  readonly metadataPreviewService: Pick<DocumentMetadataPreviewService, 'buildPreviewFromDocument'>;
  readonly processingQueueService: Pick<ProcessingQueue, 'enqueue'> & SetupServices['processingQueueService'];
  readonly vaultService: Pick<VaultService, 'captureDocumentVersion'>;
}
