/*
 * Draws the panel below the search field: recent searches with their remove buttons, a notice when
 * the history could not be read, suggestions, and a line of key hints. The lists and the handlers
 * for choosing come in as props, while the `popover` object supplies the element ref, the key
 * handling, and the removing and clearing of history. The one piece of state held here is whether
 * the focus is inside, which decides if the buttons take part in the tab order.
 */
import { type FocusEvent, useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Icon } from '../../components/icon.tsx';
import { IconButton } from '../../components/icon-button.tsx';
import { SurfaceSection } from '../../components/surface-section.tsx';
import type { RecentSearch } from './recent-searches.ts';
import { SEARCH_POPOVER_CLASS } from './search-field.ts';
import type { SearchSuggestion } from './search-suggestions.ts';
import type { SearchPopover } from './use-search-popover.ts';

export interface SearchPopoverPanelProps {
  popover: SearchPopover;
  /**
   * An empty list leaves out the whole section, with its title and its "Clear all" button.
   */
  recentSearches: readonly RecentSearch[];
  /**
   * The section is titled "Try searching" only if all of them are examples; a single suggestion of
   * another kind turns the title into "Suggestions".
   */
  suggestions: readonly SearchSuggestion[];
  /**
   * Adds a notice and hides nothing: recent searches that are still held and the suggestions are
   * drawn beside it.
   */
  isHistoryUnavailable: boolean;
  /**
   * Choosing and removing are separate buttons side by side in a row, so a click on the remove
   * button does not also run this.
   */
  onSelectHistory: (search: RecentSearch) => void;
  onSelectSuggestion: (suggestion: SearchSuggestion) => void;
}

/**
 * What hangs below the search field while it has the focus. The arrows lead into it; the tab key passes it by, so that
 * it takes one press to leave the field however much is offered here.
 */
export function SearchPopoverPanel({
  popover,
  recentSearches,
  suggestions,
  isHistoryUnavailable,
  onSelectHistory,
  onSelectSuggestion,
}: SearchPopoverPanelProps) {
  // Set by any focus that arrives inside, because focus events of the buttons bubble to the panel
  // in React.
  const [isEntered, setEntered] = useState(false);
  // With -1 a button can still be focused by script or by mouse but is skipped by the tab key.
  // Once the focus is inside, 0 lets the tab key move between the buttons, including the ones for
  // removing and clearing.
  const tabIndex = isEntered ? 0 : -1;
  const handleBlur = ({ currentTarget, relatedTarget }: FocusEvent<HTMLElement>) => {
    // Moving from one button to the next also fires a blur here, but then `relatedTarget` lies
    // inside and the panel stays entered. If the focus goes to nothing, `relatedTarget` is null,
    // `contains` answers false, and the buttons leave the tab order again.
    if (!currentTarget.contains(relatedTarget)) setEntered(false);
  };
  // The index handed to `popover.remove` is the row's position in `recentSearches` as drawn, the
  // same number that the row carries in `data-history-index`.
  return (
    <div
      ref={popover.popoverRef}
      role="group"
      aria-label="Search history and suggestions"
      className={SEARCH_POPOVER_CLASS}
      // The field keeps its focus while the mouse works here.
      onMouseDown={(event) => event.preventDefault()}
      onKeyDown={popover.handlePopoverKeyDown}
      onFocus={() => setEntered(true)}
      onBlur={handleBlur}
    >
      {recentSearches.length > 0 ? (
        <SurfaceSection
          variant="plain"
          headingLevel={2}
          title="Recent searches"
          leading={<Icon name="history" />}
          count={recentSearches.length}
          actions={
            <Button variant="ghost" size="sm" tabIndex={tabIndex} onClick={popover.clearAll}>
              Clear all
            </Button>
          }
        >
          {recentSearches.map((search, index) => (
            <div key={search.id} className="workspaceSearchRow" data-history-index={index}>
              <button
                type="button"
                className="workspaceSearchItem"
                tabIndex={tabIndex}
                data-search-popup-item
                onClick={() => onSelectHistory(search)}
              >
                <Icon name="history" />
                <span>{search.query}</span>
              </button>
              <IconButton
                size="sm"
                icon="close"
                label={`Remove ${search.query} from recent searches`}
                tooltip="Remove from recent searches"
                data-search-popup-remove
                tabIndex={tabIndex}
                onClick={(click) => popover.remove(search, index, click)}
              />
            </div>
          ))}
        </SurfaceSection>
      ) : null}
      {isHistoryUnavailable ? (
        <p className="workspaceSearchNotice" role="status">
          Recent searches could not be loaded.
        </p>
      ) : null}
      {suggestions.length > 0 ? (
        <SurfaceSection
          id="workspace-search-suggestions"
          variant="plain"
          headingLevel={2}
          title={suggestions.every(({ kind }) => kind === 'example') ? 'Try searching' : 'Suggestions'}
          leading={<Icon name="search" />}
          count={suggestions.length}
        >
          {suggestions.map((suggestion) => (
            <div key={suggestion.id} className="workspaceSearchRow">
              <button
                type="button"
                className="workspaceSearchItem"
                tabIndex={tabIndex}
                data-search-popup-item
                onClick={() => onSelectSuggestion(suggestion)}
              >
                <span className="workspaceSearchIcon" aria-hidden="true">
                  {suggestion.icon ? <Icon name={suggestion.icon} /> : null}
                </span>
                <span>{suggestion.label}</span>
                {suggestion.description ? (
                  <small>
                    <span>{suggestion.description}</span>
                  </small>
                ) : null}
              </button>
            </div>
          ))}
        </SurfaceSection>
      ) : null}
      <footer aria-hidden="true">
        <span>
          <kbd>↑</kbd> <kbd>↓</kbd> to choose
        </span>
        <span>
          <kbd>Esc</kbd> to close
        </span>
      </footer>
    </div>
  );
}
