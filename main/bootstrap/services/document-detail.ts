import type { DetailServices } from '../../services/document-detail/detail-record.ts';
import { DocumentDetailService } from '../../services/document-detail/document-detail-service.ts';

export function buildDocumentDetail({
  documentStoreService,
  metadataPreviewService,
  processingQueueService,
}: DetailServices) {
  return {
    documentDetailService: new DocumentDetailService({
      documentStoreService,
      metadataPreviewService,
      processingQueueService,
    }),
  };
}
