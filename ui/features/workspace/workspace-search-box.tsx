import './workspace-search.css';
import { type FormEvent, type KeyboardEvent, type ReactNode, useState } from 'react';
import { SearchInput } from '../../components/search-input.tsx';
import type { RecentSearch } from './recent-searches.ts';
import { SEARCH_FIELD_ID } from './search-field.ts';
import { SearchPopoverPanel } from './search-popover.tsx';
import { type SearchSuggestion, suggestionsFor } from './search-suggestions.ts';
import type { SearchPopover } from './use-search-popover.ts';

const SHOWN_RECENT_SEARCHES = 3;

export interface WorkspaceSearchBoxProps {
  placeholder: string;
  /** The frame's search text; what is typed shows before the frame takes it over. */
  value: string;
  /** The page's filters and the like, at the end of the field. */
  tools?: ReactNode;
  suggestions: readonly SearchSuggestion[];
  popover: SearchPopover;
  isFocused: boolean;
  isDismissed: boolean;
  setDismissed: (isDismissed: boolean) => void;
  onChange: (text: string) => void;
  onSubmit: (event?: FormEvent) => void;
  onSelectHistory: (search: RecentSearch) => void;
  onSelectSuggestion: (suggestion: SearchSuggestion) => void;
}

export function WorkspaceSearchBox({
  placeholder,
  value,
  tools,
  suggestions,
  popover,
  isFocused,
  isDismissed,
  setDismissed,
  onChange,
  onSubmit,
  onSelectHistory,
  onSelectSuggestion,
}: WorkspaceSearchBoxProps) {
  const [text, setText] = useState(value);
  const [takenValue, setTakenValue] = useState(value);
  if (value !== takenValue) {
    setTakenValue(value);
    setText(value);
  }

  const isEmpty = text.trim() === '';
  const shownSuggestions = suggestionsFor(text.trim(), placeholder, suggestions);
  const shownSearches = isEmpty ? popover.recentSearches.slice(0, SHOWN_RECENT_SEARCHES) : [];
  const isHistoryUnavailable =
    isEmpty && popover.historyStatus === 'unavailable' && popover.recentSearches.length === 0;
  const hasOffers = shownSuggestions.length > 0 || shownSearches.length > 0 || isHistoryUnavailable;
  const isOpen = isFocused && !isDismissed && hasOffers;

  const edit = (next: string) => {
    setText(next);
    onChange(next);
  };

  /** Taken before the field sees them: on its own, it would clear its text at every Escape. */
  const handleFieldKey = (event: KeyboardEvent) => {
    if ((event.target as HTMLElement).id !== SEARCH_FIELD_ID) return;
    if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      setDismissed(false);
      popover.requestItemFocus(event.key === 'ArrowDown' ? 'first' : 'last');
    } else if (event.key === 'Escape') {
      if (isOpen) setDismissed(true);
      else if (text !== '') edit('');
    } else return;
    event.preventDefault();
    event.stopPropagation();
  };

  return (
    <form className="workspaceSearch" role="search" onSubmit={onSubmit}>
      <div
        className="workspaceSearchArea"
        data-has-query={!isEmpty || undefined}
        onFocus={(event) => {
          popover.handleAreaFocus(event);
          onChange(text);
        }}
        onBlur={popover.handleAreaBlur}
        onKeyDownCapture={handleFieldKey}
      >
        <SearchInput
          id={SEARCH_FIELD_ID}
          aria-label="Search in Korvano"
          keyShortcuts="/"
          placeholder={placeholder}
          value={text}
          onChange={edit}
          onSubmit={() => onSubmit()}
        />
        {tools ? (
          <div
            className="workspaceSearchTools"
            data-search-tools="true"
            onFocus={(event) => event.stopPropagation()}
            onBlur={(event) => event.stopPropagation()}
          >
            {tools}
          </div>
        ) : null}
        {isOpen ? (
          <SearchPopoverPanel
            popover={popover}
            recentSearches={shownSearches}
            suggestions={shownSuggestions}
            isHistoryUnavailable={isHistoryUnavailable}
            onSelectHistory={onSelectHistory}
            onSelectSuggestion={onSelectSuggestion}
          />
        ) : null}
      </div>
    </form>
  );
}
