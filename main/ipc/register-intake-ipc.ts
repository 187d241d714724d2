import { normalizeProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { SUPPORTED_EXTENSIONS } from '../services/document-parsing/document-formats.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString, assertSafeAbsolutePathArray } from './ipc-validation.ts';

const LONGEST_FOLDER_ID = 128;

/** What a person can bring in: a file that nothing can read is never offered. */
export const IMPORT_FILTERS = [
  {
    name: 'Documents',
    extensions: [...SUPPORTED_EXTENSIONS].map((extension) => extension.replace(/^\./, '')),
  },
  { name: 'All files', extensions: ['*'] },
];

/** How documents come into the vault, and how they leave it: by the trash. */
export const registerIntakeIpc = defineRegistrar(
  [
    'vaultService',
    'documentProcessingService',
    'dialogs',
    'notificationService',
    'reminderNotifier',
    'reminderService',
    'smartOrganizationService',
  ],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:pick-files'],
      area: 'vault',
      operation: 'pick-user-file',
      sensitivity: 'local-file-path',
      vaultState: 'allowed-while-unlocked-ui',
      inputValidation: 'native-open-dialog',
      fileSystem: 'native-open-dialog',
      externalSurface: 'os-file-dialog',
      notes: 'The page only ever receives paths that a native chooser returned.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:import-files'],
      area: 'vault',
      operation: 'import-or-replace-document',
      sensitivity: 'document-content',
      vaultState: 'requires-unlocked-vault',
      inputValidation: 'absolute-path-validation-or-scan-service',
      fileSystem: 'read-user-selected-path-and-write-encrypted-vault',
      notes: 'Reads files that the person chose and writes encrypted bodies.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:get-import-readiness'],
      area: 'vault',
      operation: 'read',
      sensitivity: 'document-metadata-and-search-index',
      network: 'analytics-metadata-only-for-search',
      notes: 'Tells whether documents can be read now.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:delete-document'],
      area: 'vault',
      operation: 'soft-delete',
      sensitivity: 'document-content',
      fileSystem: 'encrypted-db-and-encrypted-vault',
      notes: 'Moves the document to the trash.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:restore-document'],
      area: 'vault',
      operation: 'write-metadata',
      sensitivity: 'document-metadata',
      notes: 'Takes the document out of the trash.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:purge-document', 'vault:empty-trash'],
      area: 'vault',
      operation: 'destructive-delete',
      sensitivity: 'document-content',
      stepUp: 'none-currently',
      fileSystem: 'delete-encrypted-vault-data',
      notes: 'Irreversible; no fresh proof guards it today.',
    },
  ],
  ({
    vaultService,
    documentProcessingService,
    dialogs,
    notificationService,
    reminderNotifier,
    reminderService,
    smartOrganizationService,
  }) => ({
    'vault:pick-files': () =>
      dialogs.showOpen({
        kind: 'files',
        multiple: true,
        title: 'Select documents to import',
        filters: IMPORT_FILTERS,
      }),
    'vault:import-files': ({ sender }, filePaths, options) => {
      const paths = assertSafeAbsolutePathArray(filePaths, 'filePaths');
      const { processingPreference, folderId } = membersOf(options);
      const preference = normalizeProcessingPreference(processingPreference);
      return vaultService.importService.importInTurn(
        {
          paths,
          // A person's word against the computer's load is given to a document, never to an import.
          processingPreference: preference === 'manual_override' ? 'automatic' : preference,
          folderId: folderIdOf(folderId),
        },
        (progress) => sender.send('vault:import-progress', progress),
      );
    },
    'vault:get-import-readiness': async () => {
      const { nativeOcr } = await documentProcessingService.getReadiness();
      const { ready, startupIssue } = nativeOcr;
      return { ...vaultService.getImportReadiness(), textRecognition: { ready, startupIssue } };
    },
    'vault:delete-document': (_event, documentId) => {
      const result = vaultService.deleteDocument(idOf(documentId));
      // What was to be told of the document alone is dismissed with it.
      reminderService.settleNoticesOf(idOf(documentId));
      notificationService.emitChanged();
      smartOrganizationService.fileRelatedAnew(idOf(documentId));
      reminderNotifier.runEmailAlerts();
      return result;
    },
    'vault:restore-document': (_event, documentId) => {
      const result = vaultService.restoreDocument(idOf(documentId));
      reminderService.settleNoticesOf(idOf(documentId));
      notificationService.emitChanged();
      smartOrganizationService.fileRelatedAnew(idOf(documentId));
      reminderNotifier.runEmailAlerts();
      return result;
    },
    'vault:purge-document': (_event, documentId) => vaultService.purgeDocument(idOf(documentId)),
    'vault:empty-trash': () => vaultService.emptyTrash(),
  }),
);

function folderIdOf(value: unknown): string | null {
  if (value === undefined || value === null) return null;
  if (typeof value !== 'string' || value.length > LONGEST_FOLDER_ID)
    throw new Error('folderId must be a folder id.');
  return value.trim() || null;
}

const idOf = (value: unknown): string => assertNonEmptyString(value, 'The document id');
