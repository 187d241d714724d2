import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

export const registerMetadataIpc = defineRegistrar(
  [],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['metadata:get-doc-types'],
      area: 'diagnostics-and-static-data',
      operation: 'read',
      sensitivity: 'low-or-audit-metadata',
      vaultState: 'any',
      fileSystem: 'encrypted-db-or-app-metadata',
      notes: 'The same list in every state of the vault.',
    },
  ],
  () => ({ 'metadata:get-doc-types': () => DOC_TYPES }),
);
