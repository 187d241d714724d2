import { membersOf } from '@korvano/shared/json/records.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString } from './ipc-validation.ts';

const VIEW = {
  ...ORDINARY_CHANNEL,
  area: 'vault',
  vaultState: 'requires-unlocked-vault',
} as const;

/** How documents are looked at. */
export const registerDocumentViewsIpc = defineRegistrar(
  ['vaultService'],
  [
    {
      ...VIEW,
      channels: ['vault:open-document-preview'],
      operation: 'open-document-content',
      sensitivity: 'document-content-in-memory',
      fileSystem: 'read-encrypted-vault-only',
      externalSurface: 'isolated-in-memory-preview-dialog',
      notes:
        'Decrypts into a page of its own that a lock closes; the application’s page never gets the content.',
    },
    {
      ...VIEW,
      channels: ['vault:get-document-thumbnail'],
      operation: 'read-preview',
      sensitivity: 'document-thumbnail',
      fileSystem: 'read-encrypted-vault-or-cache',
      notes: 'Gives small pictures, which are kept in memory only and forgotten when the vault locks.',
    },
  ],
  ({ vaultService }) => ({
    'vault:open-document-preview': (_event, documentId) => vaultService.openDocumentPreview(idOf(documentId)),
    'vault:get-document-thumbnail': (_event, documentId, options) =>
      vaultService.getDocumentThumbnail(idOf(documentId), membersOf(options)),
  }),
);

const idOf = (value: unknown): string => assertNonEmptyString(value, 'The document id');
