import type { KeyboardEvent, MouseEvent } from 'react';
import { hasCommandKey } from '../command-key.ts';

/** What can be done with a document of a list in which several may be selected. */
export interface ItemActions<Document> {
  openDocument(documentId: string): void;
  toggleDocument(documentId: string): void;
  /** Selects from the last chosen document to this one, in the list that it stands in. */
  selectUpTo(documentId: string): void;
  /** Selects everything in the list that the document stands in; in the first one without it. */
  selectAll(documentId?: string): void;
  clearSelection(): void;
  /** Deletes what is selected, or this one when nothing is. */
  handleDeleteSelected(documentId: string): void;
  rename(document: Document): void;
}

/** A click opens, and so does Enter; the keys of selecting are those of a file manager. */
export function itemHandlers<Document extends { readonly id: string }>(
  document: Document,
  actions: ItemActions<Document>,
  openMenu: () => void,
) {
  const { id } = document;
  return {
    onClick: (event: MouseEvent) => {
      if (event.shiftKey) actions.selectUpTo(id);
      else if (event.metaKey || event.ctrlKey) actions.toggleDocument(id);
      else actions.openDocument(id);
    },
    onContextMenu: onRightClick(openMenu),
    onKeyDown: (event: KeyboardEvent) => {
      // The keys of a control inside are its own, also in a menu that it opened.
      if (event.target !== event.currentTarget) return;
      const action = keyAction(event, document, actions, openMenu);
      if (!action) return;
      event.preventDefault();
      action();
    },
  };
}

function keyAction<Document extends { readonly id: string }>(
  event: KeyboardEvent,
  document: Document,
  actions: ItemActions<Document>,
  openMenu: () => void,
): (() => void) | undefined {
  if (event.key === 'Enter') return () => actions.openDocument(document.id);
  if (event.key === ' ')
    return () => (event.shiftKey ? actions.selectUpTo(document.id) : actions.toggleDocument(document.id));
  if (event.key === 'a' && hasCommandKey(event)) return () => actions.selectAll(document.id);
  if (event.key === 'Escape') return () => actions.clearSelection();
  if (event.key === 'F10' && event.shiftKey) return openMenu;
  if (event.key === 'F2') return () => actions.rename(document);
  if (event.key === 'Delete') return () => actions.handleDeleteSelected(document.id);
  return undefined;
}

/** Opens an item's own menu, where its text may be marked and would have another one. */
export const onRightClick =
  (openMenu: () => void) =>
  (event: MouseEvent): void => {
    event.preventDefault();
    openMenu();
  };

/** For the controls inside an item: their clicks don't open it. */
export const stopClick = (event: MouseEvent): void => event.stopPropagation();
