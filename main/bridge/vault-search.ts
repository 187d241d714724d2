import type { VaultSearchApi } from '@korvano/shared/bridge/vault-search.ts';
import { defineNamespace, request } from './define-namespace.ts';

/** The part of the `vault` namespace that finds documents. */
export const vaultSearch = defineNamespace<VaultSearchApi>()({
  searchDocuments: request('vault:search-documents', 'query', ['limit', 50]),
  cancelSearchQueryPreview: request('vault:cancel-search-preview'),
  getSearchHealth: request('vault:get-search-health'),
});
