import {
  MaintenanceService,
  type MaintenanceServices,
} from '../../services/maintenance/maintenance-service.ts';

export function buildMaintenance({
  documentStoreService,
  metadataPreviewService,
  processingQueueService,
  vaultService,
}: MaintenanceServices) {
  return {
    maintenanceService: new MaintenanceService({
      documentStoreService,
      metadataPreviewService,
      processingQueueService,
      vaultService,
    }),
  };
}
