import { membersOf } from '@korvano/shared/json/records.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString, assertStringArray } from './ipc-validation.ts';

export const registerGoogleDriveIpc = defineRegistrar(
  ['googleDriveService', 'mainWindow'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['drive:get-status', 'drive:cancel-picker-selection'],
      area: 'google-drive',
      operation: 'read-session-state',
      sensitivity: 'google-drive-auth-state',
      fileSystem: 'safe-storage-wrapped-token-file',
      runtimeGate: 'google-drive-feature',
      notes: 'Reads the local Drive connection state.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['drive:connect'],
      area: 'google-drive',
      operation: 'oauth-connect',
      sensitivity: 'google-oauth-token',
      inputValidation: 'oauth-client',
      fileSystem: 'safe-storage-wrapped-token-file',
      network: 'google-oauth',
      externalSurface: 'system-browser-or-oauth-window',
      runtimeGate: 'google-drive-feature',
      notes: 'The token never reaches the page.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['drive:disconnect'],
      area: 'google-drive',
      operation: 'disconnect',
      sensitivity: 'google-oauth-token',
      fileSystem: 'delete-token-file',
      runtimeGate: 'google-drive-feature',
      notes: 'The token never reaches the page.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['drive:choose-files-with-picker', 'drive:list-files', 'drive:get-file-preview'],
      area: 'google-drive',
      operation: 'list-preview-or-import-cloud-file',
      sensitivity: 'google-drive-file-metadata-or-content',
      inputValidation: 'ipc-validation-and-google-service',
      fileSystem: 'write-encrypted-vault-on-import',
      network: 'google-drive-api',
      externalSurface: 'google-picker-or-drive-api',
      runtimeGate: 'google-drive-feature',
      notes:
        'Google tells only of files that the person has chosen with this application, in one chooser at a time.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['drive:import-files'],
      area: 'google-drive',
      operation: 'list-preview-or-import-cloud-file',
      sensitivity: 'google-drive-file-metadata-or-content',
      vaultState: 'requires-unlocked-vault',
      inputValidation: 'ipc-validation-and-google-service',
      fileSystem: 'write-encrypted-vault-on-import',
      network: 'google-drive-api',
      externalSurface: 'google-picker-or-drive-api',
      runtimeGate: 'google-drive-feature',
      notes: 'Copies lie in the private folder for the length of the import.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['drive:get-import-state', 'drive:stop-import', 'drive:leave-out'],
      area: 'google-drive',
      operation: 'follow-import',
      sensitivity: 'google-drive-file-metadata-or-content',
      vaultState: 'requires-unlocked-vault',
      runtimeGate: 'google-drive-feature',
      notes: 'Names the chosen files that are not in the vault.',
    },
  ],
  ({ googleDriveService, mainWindow }) => ({
    'drive:get-status': (_event, withAccount) => googleDriveService.getStatus(withAccount !== false),
    'drive:connect': () => googleDriveService.connect(),
    'drive:disconnect': () => googleDriveService.disconnect(),
    'drive:choose-files-with-picker': () => googleDriveService.chooseFilesWithPicker(),
    'drive:cancel-picker-selection': () => googleDriveService.cancelPickerSelection(),
    'drive:list-files': (_event, options) => googleDriveService.listFiles(membersOf(options)),
    'drive:get-file-preview': (_event, fileId) =>
      googleDriveService.getFilePreview(assertNonEmptyString(fileId, 'fileId')),
    'drive:import-files': (_event, fileIds) =>
      googleDriveService.importFiles(assertStringArray(fileIds, 'fileIds'), {
        onProgress: (progress) => mainWindow.send('drive:import-progress', progress),
        onSaved: () => mainWindow.send('mobile-sync:data-changed', { kind: 'documents' }),
      }),
    'drive:stop-import': async () => googleDriveService.stopImport(),
    'drive:get-import-state': async () => googleDriveService.getImportState(),
    'drive:leave-out': async (_event, fileIds) =>
      googleDriveService.leaveOut(assertStringArray(fileIds, 'fileIds')),
  }),
);
