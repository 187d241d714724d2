import type { SearchRequest } from '@korvano/shared/search/search-request.ts';

export const SEARCH_ROUTE = '/vault/search';
/** As many results as one answer brings. */
export const PAGE_SIZE = 50;
/** As many as a way back brings at once. */
const MOST_RESTORED = 200;

/** What the search page was asked for. All of it stands in the address, so that every way back leads to the same results. */
export interface AskedSearch {
  readonly query: string;
  /** The person wants the words found as they stand, with nothing read into them. */
  readonly isByWords: boolean;
}

export function readAddress(parameters: URLSearchParams): AskedSearch {
  return { query: parameters.get('q')?.trim() ?? '', isByWords: parameters.get('words') === '1' };
}

export function addressOf({ query, isByWords }: AskedSearch): URLSearchParams {
  const parameters = new URLSearchParams();
  if (query) parameters.set('q', query);
  if (query && isByWords) parameters.set('words', '1');
  return parameters;
}

/** How many results were on the screen when the person left. */
export function loadedCountOf(parameters: URLSearchParams): number {
  const loaded = Number(parameters.get('loaded')) || PAGE_SIZE;
  return Math.min(Math.max(Math.trunc(loaded), PAGE_SIZE), MOST_RESTORED);
}

export function requestOf({ query, isByWords }: AskedSearch): SearchRequest {
  return { query, includePageInfo: true, ...(isByWords && { searchWords: true, confirmed: true }) };
}
