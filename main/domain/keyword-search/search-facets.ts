import type { SearchFacets } from '@korvano/shared/search/search-results.ts';
import { expiryBucketForDocument, type FilteredDocument, matchesScope } from './document-filter.ts';

const COUNTED: Readonly<
  Record<
    'docType' | 'status' | 'source' | 'expiry' | 'currency' | 'folder',
    (document: FilteredDocument, now: Date) => string
  >
> = {
  docType: ({ docType }) => docType || 'Other',
  status: ({ status }) => status || 'unknown',
  source: ({ sourceType }) => sourceType || 'local',
  expiry: expiryBucketForDocument,
  currency: ({ currency }) => currency || 'none',
  folder: ({ folderId }) => folderId || 'root',
};

/** Counts what was found; the scopes over the same before any scope was chosen, so that a choice never changes them. */
export function buildFacets(
  results: readonly FilteredDocument[],
  now: Date,
  scopeSource: readonly FilteredDocument[] = results,
): SearchFacets {
  const countBy = (key: keyof typeof COUNTED) => {
    const counts = new Map<string, number>();
    for (const document of results) {
      const value = COUNTED[key](document, now);
      counts.set(value, (counts.get(value) ?? 0) + 1);
    }
    return Object.fromEntries(counts);
  };
  const inScope = (scope: string) =>
    scopeSource.filter((document) => matchesScope(document, scope, now)).length;
  return {
    docType: countBy('docType'),
    status: countBy('status'),
    source: countBy('source'),
    expiry: countBy('expiry'),
    currency: countBy('currency'),
    folder: countBy('folder'),
    collection: {},
    scope: {
      all: scopeSource.length,
      recent: inScope('recent'),
      needs_review: inScope('needs_review'),
      expiring: inScope('expiring'),
    },
  };
}
