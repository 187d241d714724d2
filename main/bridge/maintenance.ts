/*
 * Declares the maintenance calls as requests on `maintenance:` channels. Three kinds of job,
 * guarded backfill, reader reprocess and search repair, share one pattern of start, status and
 * cancel. A start names `options`, while status and cancel name a `jobId`.
 */
import type { MaintenanceApi } from '@korvano/shared/bridge/maintenance.ts';
import { defineNamespace, request } from './define-namespace.ts';

/**
 * A bare string such as `documentId` only names an argument; a pair such as `['jobId', null]` also
 * carries a value for it. Keep the three entries of a job alike when one of them changes.
 */
export const maintenance = defineNamespace<MaintenanceApi>()({
  rerunDocumentExtraction: request('maintenance:rerun-document-extraction', 'documentId', ['options', {}]),
  wipeAllData: request('maintenance:wipe-all-data'),
  repairLocalSetup: request('maintenance:repair-local-setup'),
  openDiagnosticLogs: request('maintenance:open-diagnostic-logs'),

  startGuardedBackfill: request('maintenance:start-guarded-backfill', ['options', {}]),
  getGuardedBackfillStatus: request('maintenance:get-guarded-backfill-status', ['jobId', null]),
  cancelGuardedBackfill: request('maintenance:cancel-guarded-backfill', ['jobId', null]),
  startReaderReprocess: request('maintenance:start-reader-reprocess', ['options', {}]),
  getReaderReprocessStatus: request('maintenance:get-reader-reprocess-status', ['jobId', null]),
  cancelReaderReprocess: request('maintenance:cancel-reader-reprocess', ['jobId', null]),
  startSearchRepair: request('maintenance:start-search-repair', ['options', {}]),
  getSearchRepairStatus: request('maintenance:get-search-repair-status', ['jobId', null]),
  cancelSearchRepair: request('maintenance:cancel-search-repair', ['jobId', null]),
  repairSearchInfrastructure: request('maintenance:repair-search-infrastructure', ['options', {}]),
});
