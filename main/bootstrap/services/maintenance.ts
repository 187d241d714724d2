import {
  MaintenanceService,
  type MaintenanceServices,
} from '../../services/maintenance/maintenance-service.ts';

export function buildMaintenance({
  documentStoreService,
  embeddingService,
  extractionModelService,
  metadataPreviewService,
  processingQueueService,
  vaultService,
}: MaintenanceServices) {
  return {
    maintenanceService: new MaintenanceService({
      documentStoreService,
      embeddingService,
      extractionModelService,
      metadataPreviewService,
      processingQueueService,
      vaultService,
    }),
  };
}
