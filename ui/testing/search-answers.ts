import type { SearchRequest } from '@korvano/shared/search/search-request.ts';
import { sampleDocument } from './sample-documents.ts';

const NO_COUNTS = {
  docType: {},
  status: {},
  source: {},
  expiry: {},
  currency: {},
  folder: {},
  collection: {},
};
const FACETS = { ...NO_COUNTS, scope: { all: 0, recent: 0, needs_review: 0, expiring: 0 } };

/** An answer that found documents of these names, from the first to the last of them that was asked for. */
export function answerWith(
  names: readonly string[],
  { offset = 0, limit = 50 }: Partial<SearchRequest> = {},
  more = {},
) {
  const results = names.slice(offset, offset + limit).map((id) => ({
    ...sampleDocument({ id }),
    searchSources: ['keyword'],
    saidInstead: [],
    isPossible: false,
    searchSnippet: `Here is the ${id}.`,
  }));
  const unifiedSearch = {
    status: 'discovery',
    plan: { text: 'lease', operation: 'list' },
    coverage: { semantic: 'not_configured' },
    provenance: 'ranked',
    results,
    ids: names,
    total: names.length,
    ...more,
  };
  const hasMore = offset + results.length < names.length;
  return { results, total: names.length, hasMore, facets: FACETS, diagnostics: { unifiedSearch } };
}
