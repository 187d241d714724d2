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
  exampleSearch('passport', 'By a word', 'match_word'),
  exampleSearch('papers about knee surgery recovery', 'By what it is about', 'psychology'),
  exampleSearch('documents needing review', 'By their state', 'rate_review'),
  exampleSearch('documents expiring next month', 'By a date', 'event_upcoming'),
  exampleSearch('insurance documents expiring next month', 'All at once', 'manage_search'),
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
