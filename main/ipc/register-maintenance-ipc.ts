import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

export const registerMaintenanceIpc = defineRegistrar(
  ['maintenanceService'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['maintenance:rerun-document-extraction'],
      area: 'maintenance',
      operation: 'write',
      sensitivity: 'document-metadata',
      fileSystem: 'encrypted-db-and-vault-files',
      notes: 'Replaces what a person confirmed only with their consent, and keeps it in a version first.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['maintenance:repair-local-setup'],
      area: 'maintenance',
      operation: 'repair-or-reprocess',
      sensitivity: 'local-model-binary',
      vaultState: 'setup-or-locked-session',
      fileSystem: 'read-model-dirs-and-write-model-dir',
      notes: 'Copies model files from other folders of this computer; part of the first set-up too.',
    },
  ],
  ({ maintenanceService }) => ({
    'maintenance:rerun-document-extraction': (_event, documentId, options) =>
      maintenanceService.rerunDocumentExtraction(textOf(documentId), {
        askToOverwrite: true,
        overwriteConfirmed: membersOf(options)['overwriteConfirmed'] === true,
      }),
    'maintenance:repair-local-setup': () => maintenanceService.repairLocalSetup(),
  }),
);
