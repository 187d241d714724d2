import type { SearchSort } from '@korvano/shared/search/search-request.ts';
import type { SearchFilters } from '../../domain/search-document-filters.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';
import type { SearchRankingService } from '../keyword-search/search-ranking-service.ts';

export interface LegacySearchRequest {
  readonly query: string;
  /** Null for every document that the filters let through. */
  readonly allowedIds: readonly string[] | null;
  readonly filters?: SearchFilters;
  readonly sort?: SearchSort;
  readonly signal?: AbortSignal;
}

/** Nobody reads more of an answer that is only approximate. */
const MOST_RESULTS = 1000;

/** Lets the keyword search stand in where a search was not understood or found nothing. */
export function createLegacySearchFallback(
  search: Pick<SearchRankingService, 'searchDocuments'>,
): (request: LegacySearchRequest) => Promise<SearchHit[]> {
  return async ({ query, allowedIds, filters = {}, sort = 'relevance', signal }) => {
    signal?.throwIfAborted();
    if (allowedIds?.length === 0) return [];
    const request = { query, filters, sort, limit: MOST_RESULTS, offset: 0 };
    const { results } = await search.searchDocuments(
      { ...request, ...(allowedIds && { allowedIds }) },
      signal,
    );
    signal?.throwIfAborted();
    return results.map(({ id, searchScore, matchReasons, searchSnippet }): SearchHit => {
      const source = matchReasons.some((reason) => /semantic/i.test(reason)) ? 'semantic' : 'keyword';
      return {
        id,
        score: searchScore,
        source,
        sources: [source],
        evidence: searchSnippet ? { pageId: '', text: searchSnippet } : null,
      };
    });
  };
}
