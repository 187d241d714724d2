import { useEffect } from 'react';
import { isEditable } from '../session/menu-edit-state.ts';
import { hasCommandKey } from '../shared/command-key.ts';
import {
  isSearchFieldFocused,
  SEARCH_POPOVER_CLASS,
  type SearchAreaState,
  searchField,
} from './search-field.ts';

/** "/" and the command key with K lead to the search field from anywhere; Escape leads out of it. */
export function useSearchShortcuts({ setSearchFocused, setSuggestionsDismissed }: SearchAreaState): void {
  useEffect(() => {
    const enter = () => {
      searchField()?.focus();
      // A dialog keeps the keyboard.
      if (!isSearchFieldFocused()) return;
      setSearchFocused(true);
      setSuggestionsDismissed(false);
    };
    const leave = () => {
      searchField()?.blur();
      setSearchFocused(false);
    };
    const onKeyDown = (event: KeyboardEvent) => {
      const hasCommand = hasCommandKey(event);
      if (event.key === '/' && !hasCommand && !event.altKey && !takesText(event.target)) {
        event.preventDefault();
        enter();
      } else if (event.key.toLowerCase() === 'k' && hasCommand && !event.altKey) {
        event.preventDefault();
        if (isSearchFieldFocused()) leave();
        else enter();
      } else if (event.key === 'Escape' && isSearchFieldFocused() && !isPopoverShown()) leave();
    };
    window.addEventListener('keydown', onKeyDown, true);
    return () => window.removeEventListener('keydown', onKeyDown, true);
  }, [setSearchFocused, setSuggestionsDismissed]);
}

const DATE_FIELD = 'input:is([type=date], [type=datetime-local], [type=month], [type=time], [type=week])';
const takesText = (target: EventTarget | null) =>
  isEditable(target) || (target instanceof Element && target.matches(`select, ${DATE_FIELD}`));
const isPopoverShown = () => document.querySelector(`.${SEARCH_POPOVER_CLASS}`) !== null;
