import { type JobServices, MaintenanceJobs } from '../../services/maintenance/jobs/maintenance-jobs.ts';
import { MaintenanceService } from '../../services/maintenance/maintenance-service.ts';
import type { MaintenanceServices } from '../../services/maintenance/maintenance-services.ts';

export function buildMaintenance({
  authService,
  documentStoreService,
  embeddingService,
  extractionModelService,
  metadataExtractionService,
  metadataPreviewService,
  notificationService,
  processingQueueService,
  ragRetrievalService,
  smartOrganizationService,
  vaultService,
}: MaintenanceServices & JobServices) {
  const services = {
    documentStoreService,
    embeddingService,
    extractionModelService,
    metadataPreviewService,
    processingQueueService,
    vaultService,
  };
  return {
    maintenanceService: new MaintenanceService(services),
    maintenanceJobs: new MaintenanceJobs({
      ...services,
      authService,
      metadataExtractionService,
      notificationService,
      ragRetrievalService,
      smartOrganizationService,
    }),
  };
}
