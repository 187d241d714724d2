import type { KeyboardEvent } from 'react';
import { onRightClick } from '../../shared/documents/item-handlers.ts';

/** A click on a document's tile opens it, and so does Enter; its menu opens as menus do everywhere. */
export function cellHandlers(actions: {
  readonly open: () => void;
  readonly openMenu: () => void;
  readonly trash: () => void;
}) {
  return {
    onClick: actions.open,
    onContextMenu: onRightClick(actions.openMenu),
    onKeyDown: (event: KeyboardEvent) => {
      // The keys of a control inside are its own.
      if (event.target !== event.currentTarget) return;
      if (event.key === 'Enter') actions.open();
      else if (event.key === 'F10' && event.shiftKey) actions.openMenu();
      else if (event.key === 'Delete') actions.trash();
      else return;
      event.preventDefault();
    },
  };
}
