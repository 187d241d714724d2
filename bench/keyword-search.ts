import { SearchRankingService } from '@korvano/main/services/keyword-search/search-ranking-service.ts';
import type { DocumentStoreService } from '@korvano/main/store/document-store-service.ts';

/** It reads the database in a thread of its own; no filter is looked up here. */
export function keywordSearch(path: string, vaultKey: Uint8Array): SearchRankingService {
  return new SearchRankingService({
    authService: { getVaultKeyOrThrow: () => vaultKey, onLock: () => () => {} },
    documentStoreService: { dbPath: path, onDatabaseClosing: () => {} } as unknown as DocumentStoreService,
  });
}
