import { setTimeout as wait } from 'node:timers/promises';
import type { SearchRequest, SearchSort } from '@korvano/shared/search/search-request.ts';
import type { SearchFacets } from '@korvano/shared/search/search-results.ts';
import type {
  UnifiedResultDocument,
  UnifiedResultPage,
  UnifiedSearchAnswer,
} from '@korvano/shared/search/unified-search.ts';
import type { SearchFilters } from '../../domain/keyword-search/search-document-filters.ts';
import type { SearchedDatabase } from './desktop-search-messages.ts';
import {
  createSearchWorkerService,
  type SearchOwner,
  type SearchProviders,
  type SearchWorkerOptions,
  type SearchWorkerService,
} from './desktop-search-worker-service.ts';

export interface DesktopSearchOptions
  extends SearchProviders,
    Pick<SearchWorkerOptions, 'session' | 'now' | 'timeoutMs'> {
  /** Asked once for each search. Throws while the vault is locked. */
  readonly readDatabase: () => SearchedDatabase;
  /** Told as a search begins, which mostly comes to its words: what looks for them gets ready meanwhile. */
  readonly expectWords?: () => void;
  /** Told when the index of words turns out to be damaged, so that it is made anew; searches are answered all the same. */
  readonly onIndexDamage?: () => void;
  /** Looks up what the chosen folder, collection and facet stand for. */
  readonly resolveFilters?: (filters: SearchFilters) => SearchFilters;
}

/** The search in a person's own words, as the window has it. */
export interface DesktopSearchService extends Pick<SearchWorkerService, 'cancel' | 'cancelAll' | 'dispose'> {
  /**
   * Searches for a word that most vaults have, unless somebody searches anyway: the first search takes several times as long as
   * those after it.
   */
  prepare(): Promise<void>;
  /** The same after the vault was written to, for what is read of it alone: no model is asked. */
  readAgain(): Promise<void>;
  /**
   * Ends the owner's earlier search. Never rejects: whatever goes wrong is told by the page's diagnostics. Without
   * `includePageInfo` it gives the page's results alone.
   */
  search(
    request: string | Partial<SearchRequest>,
    owner: SearchOwner,
  ): Promise<UnifiedResultPage | readonly UnifiedResultDocument[]>;
}

const DEFAULT_LIMIT = 50;
const MAX_LIMIT = 200;
const COMMON_WORD = 'insurance';
/** The thread that is being prepared answers sooner than another one would that has to start first. */
const PREPARATION_MS = 1_000;
const NO_FACETS: SearchFacets = {
  docType: {},
  status: {},
  source: {},
  expiry: {},
  currency: {},
  folder: {},
  collection: {},
  scope: { all: 0, recent: 0, needs_review: 0, expiring: 0 },
};

export function createDesktopSearchService(options: DesktopSearchOptions): DesktopSearchService {
  const { readDatabase, resolveFilters = (filters) => filters } = options;
  const runner = createSearchWorkerService({
    ...options,
    previewOnly: false,
    prepareRequest: (request) => ({ ...request, filters: resolveFilters(request.filters) }),
    readContext: () => ({ owners: [], providers: [], database: readDatabase() }),
  });
  const find: DesktopSearchService['search'] = async (input, owner) => {
    const request: Partial<SearchRequest> = typeof input === 'string' ? { query: input } : input;
    const { query } = request;
    const limit = Math.min(Math.max(wholeNumber(request.limit, DEFAULT_LIMIT), 1), MAX_LIMIT);
    const offset = Math.max(wholeNumber(request.offset, 0), 0);
    options.expectWords?.();
    const answer = await runner.run(
      {
        // Some programs give a letter and its accent apart. What is no text is refused there.
        query: typeof query === 'string' ? query.normalize() : (query as never),
        limit,
        offset,
        sort: (request.sort as SearchSort | undefined) || 'relevance',
        searchWords: request.searchWords === true && request.confirmed === true,
        filters: request.filters ?? {},
      },
      owner,
    );
    if ('coverage' in answer && answer.coverage.isIndexMended) options.onIndexDamage?.();
    const page = toPage(answer, offset, limit);
    return request.includePageInfo ? page : page.results;
  };
  let searches = 0;
  let preparation: Promise<unknown> | undefined;
  const searchAhead = async (request: Partial<SearchRequest>) => {
    if (searches > 0 || preparation) return;
    preparation = find(request, runner);
    await preparation;
    preparation = undefined;
  };
  return {
    prepare: () => searchAhead({ query: COMMON_WORD }),
    readAgain: () => searchAhead({ query: COMMON_WORD, searchWords: true, confirmed: true }),
    async search(input, owner) {
      searches += 1;
      try {
        if (preparation) await Promise.race([preparation, wait(PREPARATION_MS, undefined, { ref: false })]);
        return await find(input, owner);
      } finally {
        searches -= 1;
      }
    },
    cancel: runner.cancel,
    cancelAll: runner.cancelAll,
    dispose: runner.dispose,
  };
}

function toPage(answer: UnifiedSearchAnswer, offset: number, limit: number): UnifiedResultPage {
  const page = 'facets' in answer ? answer : { results: [], total: 0, hasMore: false, facets: NO_FACETS };
  return {
    results: page.results,
    total: page.total,
    offset,
    limit,
    hasMore: page.hasMore,
    facets: page.facets,
    diagnostics: {
      unifiedSearch: answer,
      semanticUnavailable: 'coverage' in answer && answer.coverage.semantic === 'unavailable',
      spellingSuggestion: '',
    },
  };
}

function wholeNumber(value: unknown, otherwise: number): number {
  const number = value === undefined || value === null ? Number.NaN : Number(value);
  return Number.isFinite(number) ? Math.trunc(number) : otherwise;
}
