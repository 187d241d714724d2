import { isRecord } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** Finding documents. */
export const registerVaultSearchIpc = defineRegistrar(
  ['searchRankingService', 'desktopSearchService'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:search-documents'],
      area: 'vault',
      operation: 'read',
      sensitivity: 'document-metadata-and-search-index',
      vaultState: 'requires-unlocked-vault',
      network: 'analytics-metadata-only-for-search',
      notes: 'Searches on this computer; neither the query nor what it found is written down.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:cancel-search-preview'],
      area: 'vault',
      operation: 'cancel-search',
      sensitivity: 'none',
      inputValidation: 'sender-scoped-no-payload',
      fileSystem: 'none',
      network: 'none-no-telemetry',
      runtimeGate: 'always-session-checked',
      notes: 'Ends the search of the window that asks, and no other.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:get-search-health'],
      area: 'vault',
      operation: 'read',
      sensitivity: 'document-metadata-and-search-index',
      network: 'analytics-metadata-only-for-search',
      notes: 'Counts what the indexes hold.',
    },
  ],
  ({ searchRankingService, desktopSearchService }) => ({
    'vault:search-documents': ({ sender }, query, limit) =>
      desktopSearchService.search(
        isRecord(query) ? query : { query: textOf(query), limit: numberOf(limit) },
        sender,
      ),
    'vault:cancel-search-preview'({ sender }) {
      desktopSearchService.cancel(sender);
      return { cancelled: true };
    },
    'vault:get-search-health': () => searchRankingService.getSearchHealth(),
  }),
);
