import type { SearchRequest } from '@korvano/shared/search/search-request.ts';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';
import { DIMENSIONS, NO_FILTERS, type ToolbarFilters, toSearchRequestFilters } from './search-filters.ts';
import { type ParsedQuery, parseSearchOperators } from './search-operators.ts';

export const SEARCH_ROUTE = '/vault/search';
/** As many results as one answer brings. */
export const PAGE_SIZE = 50;
/** As many as a way back brings at once. */
const MOST_RESTORED = 500;

/** What the search page was asked for. All of it stands in the address, so that every way back leads to the same results. */
export interface AskedSearch {
  /** As it was typed, operators included. */
  readonly query: string;
  /** Operators that were chosen among the filters, where the search field takes none. */
  readonly operators?: string;
  /** The person wants the words found as they stand, with nothing read into them. */
  readonly isByWords: boolean;
  readonly filters: ToolbarFilters;
}

export function readAddress(parameters: URLSearchParams): AskedSearch {
  const filters = DIMENSIONS.map(({ key, parameter }) => [key, parameters.get(parameter) || NO_FILTERS[key]]);
  return {
    query: parameters.get('q')?.trim() ?? '',
    operators: parameters.get('only') ?? '',
    isByWords: parameters.get('words') === '1',
    filters: Object.fromEntries(filters) as ToolbarFilters,
  };
}

export function addressOf({ query, operators, isByWords, filters }: AskedSearch): URLSearchParams {
  const parameters = new URLSearchParams();
  if (query) parameters.set('q', query);
  if (operators) parameters.set('only', operators);
  if (query && isByWords) parameters.set('words', '1');
  for (const { key, parameter } of DIMENSIONS)
    if (filters[key] !== NO_FILTERS[key]) parameters.set(parameter, filters[key]);
  return parameters;
}

export function searchRoute(asked: AskedSearch): string {
  const parameters = addressOf(asked).toString();
  return parameters ? `${SEARCH_ROUTE}?${parameters}` : SEARCH_ROUTE;
}

/** How many results were on the screen when the person left. */
export function loadedCountOf(parameters: URLSearchParams): number {
  const loaded = Number(parameters.get('loaded')) || PAGE_SIZE;
  return Math.min(Math.max(Math.trunc(loaded), PAGE_SIZE), MOST_RESTORED);
}

export function parseAsked({ query, operators = '' }: AskedSearch): ParsedQuery {
  return takesOperators()
    ? parseSearchOperators(query)
    : { ...parseSearchOperators(operators), plainQuery: query };
}

/** The same search with other operators, wherever they stand. */
export function withOperators(asked: AskedSearch, change: (tokens: string) => string): AskedSearch {
  return takesOperators()
    ? { ...asked, query: change(asked.query) }
    : { ...asked, operators: change(asked.operators ?? '') };
}

/** Whether people may write operators into the search field. */
export const takesOperators = (): boolean => isFeatureEnabled('advancedSearch');

export function requestOf({ isByWords, filters }: AskedSearch, parsed: ParsedQuery): SearchRequest {
  return {
    query: parsed.plainQuery,
    includePageInfo: true,
    ...toSearchRequestFilters(filters, parsed),
    ...(isByWords && { searchWords: true, confirmed: true }),
  };
}
