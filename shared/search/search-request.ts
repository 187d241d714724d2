import type { RequestedFilters } from '../filters/requested-filters.ts';

/** `expiry` has the earliest alert date first, undated papers last; `recent` the newest import. */
export type SearchSort = 'relevance' | 'recent' | 'name' | 'expiry' | 'size';

/** One search as a page or a phone asks for it. */
export interface SearchRequest {
  /** A blank one lists every document that the filters let through. */
  readonly query: string;
  /** 50 unless given. */
  readonly limit?: number;
  readonly offset?: number;
  readonly filters?: RequestedFilters;
  /** `relevance` unless given. */
  readonly sort?: SearchSort;
  /** Answers with a `SearchResultPage`, else with the list of its results. */
  readonly includePageInfo?: boolean;
  /** Both true: the words are to be found as they stand, and nothing is read into them. */
  readonly searchWords?: boolean;
  readonly confirmed?: boolean;
}
