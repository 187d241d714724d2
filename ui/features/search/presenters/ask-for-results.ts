import type { SearchRequest } from '@korvano/shared/search/search-request.ts';
import type { UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import { getBridge } from '../../../api/bridge.ts';
import { loadedCountOf, parseAsked, readAddress, requestOf } from './search-address.ts';
import { hasNames, withKeys } from './written-names.ts';

/** The main process answers no more. Whoever looks further gets as many: each answer takes a whole search. */
export const MOST_AT_ONCE = 200;
const SEARCH_MEASURE = 'answer to a search';

export interface ResultRange {
  readonly offset: number;
  readonly limit: number;
}

/** A search whose page is still being drawn. That page takes over its answer. */
let begun: { readonly key: string; readonly answer: Promise<UnifiedResultPage | null> } | null = null;

/** For a person who is on their way to the results, which then come while their page is drawn. */
export function beginSearch(route: string): void {
  const parameters = new URLSearchParams(route.split('?')[1]);
  const asked = readAddress(parameters);
  const request = requestOf(asked, parseAsked(asked));
  const range = { offset: 0, limit: loadedCountOf(parameters) };
  const answer = ask(request, range, () => true);
  // Whoever takes it over hears of a failure.
  answer.catch(() => {});
  begun = { key: keyOf(request, range), answer };
}

/**
 * More than one answer holds are asked for one after another, as long as somebody waits for them. Nothing where that has
 * ended before the search began.
 */
export function askForResults(
  request: SearchRequest,
  range: ResultRange,
  isWanted: () => boolean,
): Promise<UnifiedResultPage | null> {
  const early = begun;
  begun = null;
  return early?.key === keyOf(request, range) ? early.answer : ask(request, range, isWanted);
}

const keyOf = (request: SearchRequest, range: ResultRange) => JSON.stringify([request, range]);

async function ask(
  written: SearchRequest,
  { offset, limit }: ResultRange,
  isWanted: () => boolean,
): Promise<UnifiedResultPage | null> {
  // One without names to look up leaves at once, and not only after the page has been drawn.
  const request = hasNames(written.filters)
    ? { ...written, filters: await withKeys(written.filters) }
    : written;
  // A newer search must not be ended by this one.
  if (!isWanted()) return null;
  const first = await askOnce(request, offset, limit);
  let last = first;
  const results = [...first.results];
  while (last.hasMore && last.results.length === MOST_AT_ONCE && results.length < limit && isWanted()) {
    last = await askOnce(request, offset + results.length, limit - results.length);
    results.push(...last.results);
  }
  return { ...first, results, hasMore: last.hasMore };
}

async function askOnce(request: SearchRequest, offset: number, limit: number): Promise<UnifiedResultPage> {
  const start = performance.now();
  const range = { offset, limit: Math.min(limit, MOST_AT_ONCE) };
  const page = await getBridge().vault.searchDocuments({ ...request, ...range });
  // Tells apart, in a profile, what the search takes and what the page does.
  performance.measure(SEARCH_MEASURE, { start });
  return page as UnifiedResultPage;
}
