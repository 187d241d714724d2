/** The search field's element, the same on every page. */
export const SEARCH_FIELD_ID = 'workspace-search';
export const SEARCH_POPOVER_CLASS = 'workspaceSearchPopover';

export interface SearchAreaState {
  readonly setSearchFocused: (isFocused: boolean) => void;
  readonly setSuggestionsDismissed: (isDismissed: boolean) => void;
}

export function searchField(): HTMLElement | null {
  return document.getElementById(SEARCH_FIELD_ID);
}

/**
 * The null check matters: without it a missing field would count as focused whenever the document
 * has no active element either, since null equals null.
 */
export function isSearchFieldFocused(): boolean {
  const field = searchField();
  return field !== null && field === document.activeElement;
}
