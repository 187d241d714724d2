import type { MaintenanceApi } from '@korvano/shared/bridge/maintenance.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const maintenance = defineNamespace<MaintenanceApi>()({
  rerunDocumentExtraction: request('maintenance:rerun-document-extraction', 'documentId', ['options', {}]),
  repairLocalSetup: request('maintenance:repair-local-setup'),
});
