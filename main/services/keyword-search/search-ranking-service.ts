import type { SearchHealth } from '@korvano/shared/search/search-health.ts';
import type { SearchRequest } from '@korvano/shared/search/search-request.ts';
import type { KeywordResultPage } from '@korvano/shared/search/search-results.ts';
import type { SearchFilters } from '../../domain/search-document-filters.ts';

/** A search of the main process's own services, which may know already what the filters stand for. */
export interface KeywordSearchRequest extends Omit<SearchRequest, 'filters' | 'includePageInfo'> {
  readonly filters?: SearchFilters;
  /** Only these documents are found; all of them unless given. */
  readonly allowedIds?: readonly string[];
}

/**
 * The keyword search. Its pure rules are functions of `main/domain/keyword-search`, for whoever applies them to documents
 * of their own, as the worker of the planned search does.
 */
export interface SearchRankingService {
  /** Searches in a thread of its own. Fails only when the vault is locked or its database cannot be read. */
  searchDocuments(request: KeywordSearchRequest, signal?: AbortSignal): Promise<KeywordResultPage>;
  getSearchHealth(): SearchHealth;
  /** The filters with the ids that their collection, folder and facet stand for. */
  resolveFilters(filters: SearchFilters): SearchFilters;
}
