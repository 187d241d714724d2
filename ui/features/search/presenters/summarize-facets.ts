import type { SearchFacets } from '@korvano/shared/search/search-results.ts';

const DIMENSIONS = [
  { key: 'docType', label: 'Types' },
  { key: 'status', label: 'Statuses' },
  { key: 'source', label: 'Sources' },
  { key: 'expiry', label: 'Expiry' },
  { key: 'currency', label: 'Currencies' },
  { key: 'folder', label: 'Folders' },
  { key: 'collection', label: 'Collections' },
] as const satisfies readonly { key: keyof SearchFacets; label: string }[];

const SHOWN_VALUES = 5;

export interface FacetSummary {
  readonly key: (typeof DIMENSIONS)[number]['key'];
  readonly label: string;
  /** How many different values there are. */
  readonly totalCount: number;
  /** The most frequent of them. */
  readonly values: readonly { readonly value: string; readonly count: number }[];
}

export function summarizeFacets(facets: SearchFacets): readonly FacetSummary[] {
  return DIMENSIONS.flatMap(({ key, label }) => {
    const values = Object.entries(facets[key])
      .map(([value, count]) => ({ value, count }))
      .filter(({ count }) => count > 0)
      .toSorted((one, other) => other.count - one.count);
    return values.length > 0
      ? [{ key, label, totalCount: values.length, values: values.slice(0, SHOWN_VALUES) }]
      : [];
  });
}
