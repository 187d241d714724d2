import { type FormEvent, type ReactNode, useState } from 'react';
import { DEFAULT_SEARCH_PLACEHOLDER, type SearchSuggestion } from './search-suggestions.ts';
import { useSearchPopover } from './use-search-popover.ts';
import { useSearchShortcuts } from './use-search-shortcuts.ts';
import { WorkspaceSearchBox } from './workspace-search-box.tsx';

/** How a page searches. */
export interface WorkspaceSearchProps {
  onSearch: (query: string) => void;
  searchValue?: string;
  onSearchChange?: (text: string) => void;
  searchPlaceholder?: string;
  searchSuggestions?: readonly SearchSuggestion[];
  /** Opens the place that a chosen suggestion leads to; without it, and of one that leads to none, its query is searched for. */
  onOpenSuggestion?: (to: string) => void;
  searchTools?: ReactNode;
}

const NO_SUGGESTIONS: readonly SearchSuggestion[] = [];

/** The search box with the state that it shares with its shortcuts and its popover. */
export function WorkspaceSearch({
  onSearch,
  searchValue = '',
  onSearchChange,
  searchPlaceholder = DEFAULT_SEARCH_PLACEHOLDER,
  searchSuggestions = NO_SUGGESTIONS,
  onOpenSuggestion,
  searchTools,
}: WorkspaceSearchProps) {
  const [text, setText] = useState(searchValue);
  const [givenValue, setGivenValue] = useState(searchValue);
  if (searchValue !== givenValue) {
    setGivenValue(searchValue);
    setText(searchValue);
  }
  const [isFocused, setSearchFocused] = useState(false);
  const [isDismissed, setSuggestionsDismissed] = useState(false);
  const area = { setSearchFocused, setSuggestionsDismissed };
  useSearchShortcuts(area);
  const popover = useSearchPopover(area);

  const change = (next: string) => {
    setText(next);
    onSearchChange?.(next);
  };
  const search = (query: string) => {
    change(query);
    setSuggestionsDismissed(true);
    onSearch(query);
  };
  return (
    <WorkspaceSearchBox
      placeholder={searchPlaceholder}
      value={text}
      tools={searchTools}
      suggestions={searchSuggestions}
      popover={popover}
      isFocused={isFocused}
      isDismissed={isDismissed}
      setDismissed={setSuggestionsDismissed}
      onChange={change}
      onSubmit={(event?: FormEvent) => {
        event?.preventDefault();
        search(text);
      }}
      onSelectHistory={({ query }) => search(query)}
      onSelectSuggestion={({ query, to }) => {
        if (!to || !onOpenSuggestion) return search(query);
        setSuggestionsDismissed(true);
        onOpenSuggestion(to);
      }}
    />
  );
}
