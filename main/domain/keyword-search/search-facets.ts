import type { SearchFacets } from '@korvano/shared/search/search-results.ts';
import { expiryBucketsAt, type FilteredDocument, recentFrom, scopesAt } from './document-filter.ts';

/** A document, or many that agree in everything that is counted. */
export interface FacetedDocuments
  extends Pick<
    FilteredDocument,
    | 'docType'
    | 'status'
    | 'sourceType'
    | 'folderId'
    | 'currency'
    | 'expiryDate'
    | 'renewalDate'
    | 'reviewRequired'
    | 'importedAt'
  > {
  readonly count?: number;
  readonly hadEnded?: boolean;
}

/** What facets count a document by, but for the day of its import: very many documents share few of these. */
export type FacetValues = Omit<FacetedDocuments, 'importedAt' | 'count'>;

/** Counts documents by their values, which each names by their place, those that are recent apart from the others. */
export function countAlike(
  documents: readonly { readonly importedAt: string; readonly alike: number }[],
  values: readonly FacetValues[],
  now: Date,
): FacetedDocuments[] {
  const earliest = recentFrom(now);
  const counts = new Uint32Array(2 * values.length);
  const seen: number[] = [];
  for (const { importedAt, alike } of documents) {
    const counter = 2 * alike + Number(importedAt >= earliest);
    const count = counts[counter] ?? 0;
    if (count === 0) seen.push(counter);
    counts[counter] = count + 1;
  }
  return seen
    .sort((left, right) => left - right)
    .flatMap((counter) => {
      const value = values[counter >> 1];
      const importedAt = counter % 2 === 1 ? earliest : '';
      return value ? Object.assign({ importedAt, count: counts[counter] ?? 0 }, value) : [];
    });
}

/** Counts what was found; the scopes over the same before any scope was chosen, so that a choice never changes them. */
export function buildFacets(
  results: readonly FacetedDocuments[],
  now: Date,
  scopeSource: readonly FacetedDocuments[] = results,
): SearchFacets {
  const isInScope = scopesAt(now);
  const countBy = (valueOf: (document: FacetedDocuments) => string) => {
    const counts = new Map<string, number>();
    for (const document of results) {
      const value = valueOf(document);
      counts.set(value, (counts.get(value) ?? 0) + (document.count ?? 1));
    }
    return Object.fromEntries(counts);
  };
  const countScope = (scope: string) => {
    let count = 0;
    for (const document of scopeSource) if (isInScope(document, scope)) count += document.count ?? 1;
    return count;
  };
  return {
    docType: countBy(({ docType }) => docType || 'Other'),
    status: countBy(({ status }) => status || 'unknown'),
    source: countBy(({ sourceType }) => sourceType || 'local'),
    expiry: countBy(expiryBucketsAt(now)),
    currency: countBy(({ currency }) => currency || 'none'),
    folder: countBy(({ folderId }) => folderId || 'root'),
    collection: {},
    scope: {
      all: countScope('all'),
      recent: countScope('recent'),
      needs_review: countScope('needs_review'),
      expiring: countScope('expiring'),
    },
  };
}
