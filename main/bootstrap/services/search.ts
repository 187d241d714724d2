import type { AuthService } from '../../services/auth/auth-service.ts';
import { SearchRankingService } from '../../services/keyword-search/search-ranking-service.ts';
import { WindowSearches } from '../../services/keyword-search/window-searches.ts';
import type { EmbeddingService } from '../../services/local-models/embedding-service.ts';
import { RagRetrievalService } from '../../services/passages/rag-retrieval-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildSearch({
  authService,
  documentStoreService,
  embeddingService,
}: {
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  embeddingService: EmbeddingService;
}) {
  const searchRankingService = new SearchRankingService({
    authService,
    documentStoreService,
    embeddingService,
  });
  return {
    searchRankingService,
    windowSearches: new WindowSearches(searchRankingService),
    ragRetrievalService: new RagRetrievalService({
      documentStoreService,
      searchRankingService,
      embeddingService,
    }),
  };
}
