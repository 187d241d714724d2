import { membersOf } from '@korvano/shared/json/records.ts';
import { tellWordIndexDamage } from '../../ipc/with-ipc-error-boundary.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { SearchRankingService } from '../../services/keyword-search/search-ranking-service.ts';
import type { CompletionProvider } from '../../services/local-models/completion-types.ts';
import type { EmbeddingService } from '../../services/local-models/embedding-service.ts';
import { MeaningSearch } from '../../services/meaning/meaning-search.ts';
import { RagRetrievalService } from '../../services/passages/rag-retrieval-service.ts';
import { createDesktopSearchService } from '../../services/search-query-plan/desktop-search-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/**
 * Builds the search by words, and the search in a person's own words, which falls back on it. Both read the vault in threads
 * of their own.
 */
export function buildSearch(services: {
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  embeddingService: EmbeddingService;
  builtInEmbeddingService: EmbeddingService;
  completeForSearch: CompletionProvider | null;
}) {
  const { authService, documentStoreService, embeddingService, completeForSearch } = services;
  const meaningSearch = new MeaningSearch(services);
  const searchRankingService = new SearchRankingService({
    ...services,
    meaningSearch,
    onIndexDamage: tellWordIndexDamage,
  });
  const desktopSearchService = createDesktopSearchService({
    session: () => (authService.isUnlocked() ? authService.sessionId : null),
    readDatabase: () => ({
      path: documentStoreService.dbPath,
      vaultKey: authService.getVaultKeyOrThrow(),
    }),
    onIndexDamage: tellWordIndexDamage,
    expectWords: () => void searchRankingService.prepare(),
    resolveFilters: (filters) => searchRankingService.resolveFilters(filters),
    searchWords: (request, { filters }) => searchRankingService.nameDocuments({ ...request, filters }),
    ...(completeForSearch && {
      complete: (request) =>
        completeForSearch({ ...request, responseSchema: membersOf(request.responseSchema) }),
    }),
  });
  authService.onLock(() => desktopSearchService.cancelAll());
  // Another one may take the place of the one that is searched.
  documentStoreService.onDatabaseClosing(() => desktopSearchService.cancelAll());
  return {
    meaningSearch,
    searchRankingService,
    desktopSearchService,
    ragRetrievalService: new RagRetrievalService({
      documentStoreService,
      searchRankingService,
      embeddingService,
    }),
  };
}
