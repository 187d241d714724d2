import type { SearchHealth } from '../search/search-health.ts';
import type { SearchRequest } from '../search/search-request.ts';
import type { SearchResultDocument, SearchResultPage } from '../search/search-results.ts';

/** What the vault's namespace offers for finding documents. */
export interface VaultSearchApi {
  /**
   * A window has one search at a time: a new one ends the one before it, which then answers with nothing. A page when the
   * request asks for page information, else the list of its results. `limit` goes with a query that is a text.
   */
  searchDocuments(
    query: string | SearchRequest,
    limit?: number,
  ): Promise<readonly SearchResultDocument[] | SearchResultPage>;
  /** Ends this window's running search, if there is one. */
  cancelSearchQueryPreview(): Promise<{ readonly cancelled: true }>;
  getSearchHealth(): Promise<SearchHealth>;
}
