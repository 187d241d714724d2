import { membersOf } from '@korvano/shared/json/records.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString, assertStringArray } from './ipc-validation.ts';

const GOOGLE_DRIVE = {
  ...ORDINARY_CHANNEL,
  area: 'google-drive',
  network: 'google',
  runtimeGate: 'google-oauth-client-configured',
} as const;

export const registerGoogleDriveIpc = defineRegistrar(
  ['googleDriveService'],
  [
    {
      ...GOOGLE_DRIVE,
      channels: ['drive:get-status', 'drive:connect', 'drive:disconnect'],
      operation: 'connect-account',
      sensitivity: 'account-name',
      fileSystem: 'write-keychain-encrypted-token',
      externalSurface: 'system-browser',
      notes: 'The token never reaches the page.',
    },
    {
      ...GOOGLE_DRIVE,
      channels: ['drive:choose-files-with-picker', 'drive:cancel-picker-selection'],
      operation: 'pick-user-file',
      sensitivity: 'document-metadata',
      fileSystem: 'none',
      externalSurface: 'system-browser',
      notes: 'One chooser at a time, in a page that only who knows its state can answer.',
    },
    {
      ...GOOGLE_DRIVE,
      channels: ['drive:list-files', 'drive:get-file-preview'],
      operation: 'read',
      sensitivity: 'document-metadata',
      fileSystem: 'none',
      notes: 'Google tells only of files that the person has chosen with this application.',
    },
    {
      ...GOOGLE_DRIVE,
      channels: ['drive:import-files'],
      operation: 'import-or-replace-document',
      sensitivity: 'document-content',
      vaultState: 'requires-unlocked-vault',
      inputValidation: 'non-empty-ids',
      fileSystem: 'private-folder-and-write-encrypted-vault',
      notes: 'Copies lie in the private folder for the length of the import.',
    },
  ],
  ({ googleDriveService }) => ({
    'drive:get-status': (_event, withAccount) => googleDriveService.getStatus(withAccount !== false),
    'drive:connect': () => googleDriveService.connect(),
    'drive:disconnect': () => googleDriveService.disconnect(),
    'drive:choose-files-with-picker': () => googleDriveService.chooseFilesWithPicker(),
    'drive:cancel-picker-selection': () => googleDriveService.cancelPickerSelection(),
    'drive:list-files': (_event, options) => googleDriveService.listFiles(membersOf(options)),
    'drive:get-file-preview': (_event, fileId) =>
      googleDriveService.getFilePreview(assertNonEmptyString(fileId, 'fileId')),
    'drive:import-files': ({ sender }, fileIds) =>
      googleDriveService.importFiles(assertStringArray(fileIds, 'fileIds'), (progress) =>
        sender.send('vault:import-progress', progress),
      ),
  }),
);
