export interface SearchSuggestion {
  readonly id: string;
  /** `example` marks a search that only shows what can be asked for. */
  readonly kind?: string;
  readonly label: string;
  readonly description?: string;
  readonly icon?: string;
  readonly query: string;
  /** The place that it opens, instead of searching. */
  readonly to?: string;
}

export const DEFAULT_SEARCH_PLACEHOLDER = 'Search your documents';

export const exampleSearch = (query: string, description: string, icon: string): SearchSuggestion => ({
  id: `example:${query}`,
  kind: 'example',
  label: query,
  description,
  icon,
  query,
});

/** What a person may try who has no documents yet, one of each way to search. */
export const EXAMPLE_SEARCHES: readonly SearchSuggestion[] = [
  exampleSearch('passport', 'Keyword · names, titles or document text', 'search'),
  exampleSearch(
    'papers about knee surgery recovery',
    'By meaning · describe a topic (Local AI)',
    'psychology',
  ),
  exampleSearch('documents needing review', 'Metadata · filter by review status', 'fact_check'),
  exampleSearch('documents expiring next month', 'Date range · filter by expiry', 'event'),
  exampleSearch(
    'insurance documents expiring next month',
    'Combined search · topic and date filter',
    'filter_alt',
  ),
];

const isExample = ({ kind }: SearchSuggestion): boolean => kind === 'example';

/** What the search box offers for what stands in it. */
export function suggestionsFor(
  text: string,
  placeholder: string,
  suggestions: readonly SearchSuggestion[],
): readonly SearchSuggestion[] {
  if (text !== '' || placeholder !== DEFAULT_SEARCH_PLACEHOLDER)
    return suggestions.filter((suggestion) => !isExample(suggestion));
  const examples = suggestions.filter(isExample).slice(0, 5);
  return examples.length > 0 ? examples : EXAMPLE_SEARCHES;
}
