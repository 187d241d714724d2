import {
  EXPIRY_BUCKETS,
  labelFor,
  MODIFIED_WINDOWS,
  parseMultiValue,
  SCOPES,
  STATUSES,
} from '@korvano/shared/filters/document-filter-vocabulary.ts';
import type { RequestedFilters } from '@korvano/shared/filters/requested-filters.ts';
import type { SearchSort } from '@korvano/shared/search/search-request.ts';
import type { AppliedToken, ParsedQuery } from './search-operators.ts';

/** What the page's own controls restrict, each with the value that restricts nothing. */
export const NO_FILTERS = {
  sortBy: 'relevance',
  docTypeFilter: 'all',
  statusFilter: 'all',
  sourceFilter: 'all',
  modifiedWithin: 'any',
  expiryBucket: 'any',
  scope: 'all',
};

export type FilterDimension = keyof typeof NO_FILTERS;
export type ToolbarFilters = Readonly<Record<FilterDimension, string>>;

/** The dimensions in the order of their chips, with their names on the screen and in the address. */
export const DIMENSIONS: readonly {
  readonly key: FilterDimension;
  readonly label: string;
  readonly parameter: string;
}[] = [
  { key: 'sortBy', label: 'Sort', parameter: 'sort' },
  { key: 'docTypeFilter', label: 'Type', parameter: 'type' },
  { key: 'statusFilter', label: 'Status', parameter: 'status' },
  { key: 'sourceFilter', label: 'Source', parameter: 'source' },
  { key: 'modifiedWithin', label: 'Modified', parameter: 'modified' },
  { key: 'expiryBucket', label: 'Expiry', parameter: 'expiry' },
  { key: 'scope', label: 'Scope', parameter: 'scope' },
];

export interface FilterOption {
  readonly value: string;
  readonly label: string;
}

export const SORT_OPTIONS: readonly (FilterOption & { readonly value: SearchSort })[] = [
  { value: 'relevance', label: 'Best match' },
  { value: 'recent', label: 'Newest first' },
  { value: 'name', label: 'Name' },
  { value: 'expiry', label: 'Next date first' },
  { value: 'size', label: 'Size' },
];

const SOURCES: readonly FilterOption[] = [
  { value: 'local', label: 'Local vault' },
  { value: 'google_drive', label: 'Google Drive' },
  { value: 'onedrive', label: 'OneDrive' },
];

/** The options of the dimensions that have fixed ones. */
export const FIXED_OPTIONS: Readonly<Partial<Record<FilterDimension, readonly FilterOption[]>>> = {
  sourceFilter: SOURCES,
  modifiedWithin: MODIFIED_WINDOWS.map(({ value, label }) => ({ value: `${value}d`, label })),
  expiryBucket: EXPIRY_BUCKETS,
  scope: SCOPES,
};

/** They may hold several values, with commas between them. */
export const MULTIPLE: ReadonlySet<FilterDimension> = new Set([
  'docTypeFilter',
  'statusFilter',
  'sourceFilter',
]);

/** A filter's value in words. */
export function describeFilterValue(dimension: FilterDimension, value: string): string {
  if (MULTIPLE.has(dimension) && value.includes(','))
    return parseMultiValue(value)
      .map((one) => describeFilterValue(dimension, one))
      .join(', ');
  if (dimension === 'statusFilter')
    return STATUSES.find((status) => status.value === value)?.label ?? value.replaceAll('_', ' ');
  if (dimension === 'modifiedWithin') return labelFor('modified', value);
  const options = dimension === 'sortBy' ? SORT_OPTIONS : FIXED_OPTIONS[dimension];
  return options?.find((option) => option.value === value)?.label ?? value;
}

/** In what order the results come. Without words nothing matches better than the rest, and the newest come first. */
export const sortOf = (chosen: string, { plainQuery }: Pick<ParsedQuery, 'plainQuery'>): SearchSort =>
  chosen === 'relevance' && plainQuery.trim() === '' ? 'recent' : (chosen as SearchSort);

/** What one search is restricted by: an operator in its text holds over the page's own control. */
export function toSearchRequestFilters(
  toolbar: ToolbarFilters,
  parsed: Pick<ParsedQuery, 'overrides' | 'plainQuery'>,
): { readonly sort: SearchSort; readonly filters: RequestedFilters } {
  const {
    sortBy,
    docTypeFilter,
    statusFilter,
    sourceFilter,
    facetPerson,
    facetSubtype,
    facetTag,
    ...others
  } = { ...toolbar, ...parsed.overrides };
  const facets = [
    { kind: 'person', written: facetPerson },
    { kind: 'category', written: facetSubtype },
    { kind: 'tag', written: facetTag },
  ].flatMap(({ kind, written }) => (written ? [{ kind, keys: [written] }] : []));
  return {
    sort: sortOf(sortBy, parsed),
    filters: {
      ...others,
      docType: docTypeFilter,
      status: statusFilter,
      source: sourceFilter,
      ...(facets.length > 0 && { facets }),
    },
  };
}

export interface FilterChip {
  readonly id: string;
  readonly label: string;
  /** The operator in the search text that it stands for; empty for a control of the page. */
  readonly token: string;
  readonly dimension?: FilterDimension;
}

export function buildActiveFilterChips(
  { appliedTokens }: Pick<ParsedQuery, 'appliedTokens'>,
  toolbar: ToolbarFilters,
): readonly FilterChip[] {
  const written = new Set<string>(appliedTokens.map(({ key }) => key));
  return [
    ...appliedTokens.map((applied, index) => ({
      id: `token:${index}`,
      label: describeToken(applied),
      token: applied.token,
    })),
    ...DIMENSIONS.filter(({ key }) => toolbar[key] !== NO_FILTERS[key] && !written.has(key)).map(
      ({ key, label }) => ({
        id: `state:${key}`,
        label: `${label}: ${describeFilterValue(key, toolbar[key])}`,
        token: '',
        dimension: key,
      }),
    ),
  ];
}

/** `person:"Ada May"` as people say it: "Person: Ada May". */
function describeToken({ key, token, value }: AppliedToken): string {
  const dimension = DIMENSIONS.find((one) => one.key === key);
  if (dimension) return `${dimension.label}: ${describeFilterValue(dimension.key, value)}`;
  const [keyword = '', ...written] = token.replaceAll('"', '').split(':');
  return `${keyword.charAt(0).toUpperCase()}${keyword.slice(1).toLowerCase()}: ${written.join(':')}`;
}
