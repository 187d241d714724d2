import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SearchRankingService } from '../keyword-search/search-ranking-service.ts';
import type { PassageMetadataEntry } from '../passages/passage-types.ts';
import type { RagRetrievalService } from '../passages/rag-retrieval-service.ts';
import type { DesktopSearchService } from '../search-query-plan/desktop-search-service.ts';

export interface QuestionServices {
  readonly documentStoreService: DocumentStoreService;
  readonly ragRetrievalService: Pick<
    RagRetrievalService,
    'answerQuestion' | 'indexDocumentChunks' | 'retrieve'
  >;
  readonly searchRankingService: Pick<SearchRankingService, 'searchDocuments'>;
  readonly desktopSearchService: Pick<DesktopSearchService, 'search'>;
  /** Tells what stored passwords and the like are, and nothing secret of them. */
  readonly credentialVaultService?: { listMetadataForAi(): readonly PassageMetadataEntry[] };
}
