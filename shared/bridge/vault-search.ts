import type { SearchHealth } from '../search/search-health.ts';
import type { SearchRequest } from '../search/search-request.ts';
import type { UnifiedResultDocument, UnifiedResultPage } from '../search/unified-search.ts';

/** What the vault's namespace offers for finding documents. */
export interface VaultSearchApi {
  /**
   * Finds by what a person means: "passports expiring next month", a file name, a number or just words. How the query was
   * understood, and how far the answer can be trusted, stands in the page's `diagnostics.unifiedSearch`; a search never
   * rejects for what goes wrong with it.
   *
   * A window has one search at a time: a new one ends the one before it, which then answers as "cancelled" with nothing. A
   * page when the request asks for page information, else the list of its results. `limit` goes with a query that is a text.
   */
  searchDocuments(
    query: string | SearchRequest,
    limit?: number,
  ): Promise<readonly UnifiedResultDocument[] | UnifiedResultPage>;
  /** Ends this window's running search, if there is one. */
  cancelSearchQueryPreview(): Promise<{ readonly cancelled: true }>;
  getSearchHealth(): Promise<SearchHealth>;
}
