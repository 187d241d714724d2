import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { KeywordSearchRequest } from '../services/keyword-search/search-ranking-service.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** Finding documents by words. */
export const registerVaultSearchIpc = defineRegistrar(
  ['searchRankingService', 'windowSearches'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:search-documents'],
      area: 'vault',
      operation: 'search',
      sensitivity: 'document-content-and-metadata',
      vaultState: 'requires-unlocked-vault',
      notes: 'Searches on this computer; neither the query nor what it found is written down.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:cancel-search-preview'],
      area: 'vault',
      operation: 'cancel-search',
      sensitivity: 'none',
      fileSystem: 'none',
      notes: 'Ends the search of the window that asks, and no other.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:get-search-health'],
      area: 'vault',
      operation: 'read',
      sensitivity: 'document-metadata',
      notes: 'Counts what the indexes hold.',
    },
  ],
  ({ searchRankingService, windowSearches }) => ({
    'vault:search-documents': async ({ sender }, query, limit) => {
      const request = isRecord(query) ? query : { query: textOf(query), limit };
      const page = await windowSearches.search(sender, {
        ...(request as unknown as KeywordSearchRequest),
        filters: membersOf(request['filters']),
      });
      return request['includePageInfo'] ? page : page.results;
    },
    'vault:cancel-search-preview': ({ sender }) => windowSearches.cancel(sender),
    'vault:get-search-health': () => searchRankingService.getSearchHealth(),
  }),
);
