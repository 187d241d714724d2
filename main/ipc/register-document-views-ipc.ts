import { membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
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
  ['notificationService', 'vaultService'],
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
  ({ notificationService, vaultService }) => ({
    'vault:open-document-preview': async (_event, documentId, page) => {
      const id = idOf(documentId);
      const opened = await vaultService.openDocumentPreview(id, pageOf(page));
      notificationService.noteDocumentOpened(id);
      return opened;
    },
    'vault:get-document-thumbnail': (_event, documentId, options) =>
      vaultService.getDocumentThumbnail(idOf(documentId), membersOf(options)),
  }),
);

/** A page that can't be one is the first. */
const pageOf = (value: unknown): number => {
  const page = Math.trunc(numberOf(value) ?? 1);
  return page > 0 ? page : 1;
};
const idOf = (value: unknown): string => assertNonEmptyString(value, 'The document id');
