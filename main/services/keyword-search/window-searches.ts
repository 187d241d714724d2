import type { SearchResultDocument, SearchResultPage } from '@korvano/shared/search/search-results.ts';
import type { KeywordSearchRequest, SearchRankingService } from './search-ranking-service.ts';

/** The searches of the application's windows: each has one at a time, and a new one ends the one before it. */
export class WindowSearches<Window extends object = object> {
  readonly #engine: Pick<SearchRankingService, 'searchDocuments'>;
  readonly #running = new WeakMap<Window, AbortController>();

  constructor(engine: Pick<SearchRankingService, 'searchDocuments'>) {
    this.#engine = engine;
  }

  /** A search that was ended meanwhile answers with an empty page. */
  async search(
    window: Window,
    request: KeywordSearchRequest,
  ): Promise<SearchResultPage<SearchResultDocument>> {
    this.cancel(window);
    const running = new AbortController();
    this.#running.set(window, running);
    try {
      return await this.#engine.searchDocuments(request, running.signal);
    } catch (error) {
      if (running.signal.aborted) return EMPTY_PAGE;
      throw error;
    } finally {
      if (this.#running.get(window) === running) this.#running.delete(window);
    }
  }

  cancel(window: Window): { readonly cancelled: true } {
    this.#running.get(window)?.abort();
    this.#running.delete(window);
    return { cancelled: true };
  }
}

const EMPTY_PAGE: SearchResultPage = {
  results: [],
  total: 0,
  offset: 0,
  limit: 0,
  hasMore: false,
  facets: {
    docType: {},
    status: {},
    source: {},
    expiry: {},
    currency: {},
    folder: {},
    collection: {},
    scope: { all: 0, recent: 0, needs_review: 0, expiring: 0 },
  },
  diagnostics: { semanticUnavailable: false, spellingSuggestion: '' },
};
