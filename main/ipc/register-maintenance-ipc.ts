import type { ReprocessOptions, SearchRepairOptions } from '@korvano/shared/bridge/maintenance-jobs.ts';
import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { wipeAllData } from '../services/wipe/wipe-all-data.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

export const registerMaintenanceIpc = defineRegistrar(
  [
    'maintenanceService',
    'maintenanceJobs',
    'diagnosticLog',
    'opener',
    'application',
    'appPaths',
    'authService',
    'backupService',
    'browserBridgeService',
    'dialogs',
    'documentStoreService',
    'googleDriveService',
    'loginItems',
    'nativeHostRegistration',
    'phoneLink',
    'secureStorage',
  ],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: [
        'maintenance:rerun-document-extraction',
        'maintenance:start-guarded-backfill',
        'maintenance:get-guarded-backfill-status',
        'maintenance:cancel-guarded-backfill',
        'maintenance:start-reader-reprocess',
        'maintenance:get-reader-reprocess-status',
        'maintenance:cancel-reader-reprocess',
        'maintenance:start-search-repair',
        'maintenance:get-search-repair-status',
        'maintenance:cancel-search-repair',
        'maintenance:repair-search-infrastructure',
      ],
      area: 'maintenance',
      operation: 'repair-or-reprocess',
      sensitivity: 'document-metadata-extracted-text-and-index',
      fileSystem: 'encrypted-db-model-cache-and-vault',
      network: 'model-download-for-local-setup-repair',
      runtimeGate: 'settings-maintenance-surface',
      notes:
        'A lock ends the jobs over stored texts. What a person confirmed is replaced only with their consent, and kept in a version first.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['maintenance:repair-local-setup'],
      area: 'maintenance',
      operation: 'repair-or-reprocess',
      sensitivity: 'document-metadata-extracted-text-and-index',
      vaultState: 'setup-or-locked-session',
      fileSystem: 'encrypted-db-model-cache-and-vault',
      network: 'model-download-for-local-setup-repair',
      runtimeGate: 'settings-maintenance-surface',
      notes: 'Copies model files from other folders of this computer; part of the first set-up too.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['maintenance:wipe-all-data'],
      area: 'maintenance',
      operation: 'destructive-delete-all',
      sensitivity: 'all-local-app-data',
      stepUp: 'native-confirmation-dialog',
      inputValidation: 'main-process-dialog-confirmation',
      fileSystem: 'delete-app-data-root-and-restore-snapshots-and-biometric-keychain-items',
      network: 'google-grant-revoke-best-effort',
      externalSurface: 'native-warning-dialog-and-app-quit',
      notes: 'Asks in a native dialog, which no page can answer, and then ends the application.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['maintenance:open-diagnostic-logs'],
      area: 'maintenance',
      operation: 'open-local-logs',
      sensitivity: 'diagnostic-log-path',
      inputValidation: 'app-owned-path',
      fileSystem: 'open-app-log-dir',
      externalSurface: 'system-file-manager',
      notes: 'Opens the folder of logs, whose lines are redacted before they are written.',
    },
  ],
  ({ maintenanceService, maintenanceJobs: jobs, diagnosticLog, opener, ...wipeServices }) => ({
    'maintenance:rerun-document-extraction': (_event, documentId, options) =>
      maintenanceService.rerunDocumentExtraction(textOf(documentId), {
        askToOverwrite: true,
        overwriteConfirmed: membersOf(options)['overwriteConfirmed'] === true,
      }),
    'maintenance:wipe-all-data': () => wipeAllData({ ...wipeServices, diagnosticLog }),
    'maintenance:repair-local-setup': () => maintenanceService.repairLocalSetup(),
    'maintenance:open-diagnostic-logs': async () => {
      const path = diagnosticLog.getLogsDir();
      try {
        await opener.openFile(path);
        return { opened: true, path, error: null };
      } catch (error) {
        return { opened: false, path, error: error instanceof Error ? error.message : String(error) };
      }
    },

    'maintenance:start-guarded-backfill': (_event, request) =>
      namesReprocess(request)
        ? asNamed(jobs.startReaderReprocess(requestedOptions(request)))
        : jobs.startGuardedBackfill(requestedOptions(request)),
    'maintenance:get-guarded-backfill-status': (_event, request) =>
      namesReprocess(request)
        ? asNamed(jobs.getReaderReprocessStatus(requestedJob(request)))
        : jobs.getGuardedBackfillStatus(requestedJob(request)),
    'maintenance:cancel-guarded-backfill': (_event, request) =>
      namesReprocess(request)
        ? asNamed(jobs.cancelReaderReprocess(requestedJob(request)))
        : jobs.cancelGuardedBackfill(requestedJob(request)),
    'maintenance:start-reader-reprocess': (_event, options) => jobs.startReaderReprocess(optionsOf(options)),
    'maintenance:get-reader-reprocess-status': (_event, id) => jobs.getReaderReprocessStatus(jobOf(id)),
    'maintenance:cancel-reader-reprocess': (_event, id) => jobs.cancelReaderReprocess(jobOf(id)),
    'maintenance:start-search-repair': (_event, options) => jobs.startSearchRepair(optionsOf(options)),
    'maintenance:get-search-repair-status': (_event, id) => jobs.getSearchRepairStatus(jobOf(id)),
    'maintenance:cancel-search-repair': (_event, id) => jobs.cancelSearchRepair(jobOf(id)),
    'maintenance:repair-search-infrastructure': (_event, options) =>
      jobs.repairSearchInfrastructure(optionsOf(options)),
  }),
);

const jobOf = (value: unknown): string | null => textOf(value).trim() || null;

/** The three channels of the backfill also take a request that names the other job, so that one screen can drive either. */
const namesReprocess = (request: unknown): boolean =>
  textOf(membersOf(request)['operation']).trim().toLowerCase() === 'reader_reprocess';

const requestedJob = (request: unknown): string | null =>
  jobOf(typeof request === 'string' ? request : membersOf(request)['jobId']);

/** A request may carry its options, or be them. */
const requestedOptions = (request: unknown) =>
  optionsOf(isRecord(membersOf(request)['options']) ? membersOf(request)['options'] : request);

/** Whoever names the job knows its status; the channel promises that of its own. */
const asNamed = (answer: unknown) => answer as never;

function optionsOf(value: unknown): ReprocessOptions & SearchRepairOptions {
  const { maxDocuments, documentId, includeAlreadyProcessed, rebuildSemantic } = membersOf(value);
  return {
    maxDocuments: numberOf(maxDocuments) ?? 0,
    documentId: textOf(documentId),
    includeAlreadyProcessed: includeAlreadyProcessed === true,
    rebuildSemantic: rebuildSemantic !== false,
  };
}
