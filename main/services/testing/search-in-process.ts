import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { KeywordSearchRequest } from '../keyword-search/search-ranking-service.ts';
import { createSearchTasks } from '../keyword-search/search-tasks.ts';
import { RagRetrievalService } from '../passages/rag-retrieval-service.ts';

/** Searches and answers over the store's own connection, without a thread. */
export function searchInProcess(documentStoreService: DocumentStoreService) {
  // Anew for each: a connection is not told of its own changes.
  const tasks = () => createSearchTasks(documentStoreService.db);
  const searchRankingService = {
    searchDocuments: async (request: KeywordSearchRequest) =>
      tasks().documents({
        limit: 50,
        offset: 0,
        sort: 'relevance',
        ...request,
        filters: request.filters ?? {},
        now: new Date(),
      }),
    findEvidence: async (
      question: string,
      { limit, filters = {} }: { readonly limit: number; readonly filters?: object },
    ) => {
      const { documentId, ...others } = filters as { readonly documentId?: string };
      return tasks().evidence({
        question,
        limit,
        filters: others,
        allowedIds: documentId ? [documentId] : undefined,
        isOfDocument: Boolean(documentId),
        now: new Date(),
      });
    },
  };
  return {
    searchRankingService,
    // The search in a person's own words has a thread of its own.
    desktopSearchService: { search: async () => [] },
    ragRetrievalService: new RagRetrievalService({ documentStoreService, searchRankingService }),
  };
}
