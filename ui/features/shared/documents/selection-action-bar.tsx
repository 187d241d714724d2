/*
 * Draws the row of buttons for selected documents, with further actions in a popup menu. It holds
 * no selection itself: the counts, flags and handlers come from the caller. The buttons' disabled
 * state combines the caller's flags with the rules here, such as Open and Preview needing a single
 * selected document.
 */
import { type ReactNode, useRef } from 'react';
import { Button } from '../../../components/button.tsx';
import { DisclosurePopup } from '../../../components/disclosure-popup.tsx';
import { Stack } from '../../../components/stack.tsx';
import { closePopups, useDetailsPopup } from '../popups.ts';

export interface SelectionActionBarProps {
  selectedCount: number;
  /**
   * Given apart from `selectedCount`, so the caller must keep the two in agreement.
   */
  singleSelected: boolean;
  /** The action under way: `export` and `delete` show progress on their buttons. */
  busyAction?: string;
  /**
   * These flags can only disable further; leaving them false does not enable a button while an
   * action is under way.
   */
  previewDisabled?: boolean;
  openDisabled?: boolean;
  downloadDisabled?: boolean;
  deleteDisabled?: boolean;
  idPrefix?: string;
  /** `ghost` buttons. */
  extraMenuItems?: ReactNode;
  onClear: () => void;
  onOpen: () => void;
  /**
   * Without a handler the menu has no such entry; the same goes for `onSelectAll`.
   */
  onPreview?: () => void;
  onSelectAll?: () => void;
  onDownload: () => void;
  onDelete: () => void;
}

/** What can be done with the selected documents; nothing while none is selected. */
export function SelectionActionBar({
  selectedCount,
  singleSelected,
  busyAction = '',
  previewDisabled = false,
  openDisabled = false,
  downloadDisabled = false,
  deleteDisabled = false,
  idPrefix = 'document-selection-more',
  extraMenuItems,
  onClear,
  onOpen,
  onPreview,
  onSelectAll,
  onDownload,
  onDelete,
}: SelectionActionBarProps) {
  const popup = useRef<HTMLDetailsElement>(null);
  const popupProps = useDetailsPopup(popup, idPrefix);
  // Has to stay below the hooks, because React needs the same hooks in the same order on each
  // render, also when the count goes from 0 to 1.
  if (selectedCount === 0) return null;
  // Any text but the empty one blocks Open, Download, Delete and Preview, even if no button shows
  // progress for it. Clearing and selecting all stay possible.
  const isBusy = busyAction !== '';
  // Wraps a menu action so that the popup closes before the action runs. `extraMenuItems` are not
  // wrapped and have to close it themselves.
  const choose = (action: () => void) => () => {
    closePopups();
    action();
  };
  return (
    <Stack direction="row" gap="sm" role="group" aria-label="Selected document actions">
      <Button variant="secondary" size="sm" leadingIcon="close" onClick={onClear}>
        Clear
      </Button>
      <Button
        variant="secondary"
        size="sm"
        leadingIcon="open_in_new"
        disabled={!singleSelected || openDisabled || isBusy}
        onClick={onOpen}
      >
        Open
      </Button>
      <Button
        variant="secondary"
        size="sm"
        leadingIcon="download"
        disabled={downloadDisabled || isBusy}
        isLoading={busyAction === 'export'}
        onClick={onDownload}
      >
        Download
      </Button>
      <Button
        variant="secondary"
        size="sm"
        leadingIcon="delete"
        disabled={deleteDisabled || isBusy}
        isLoading={busyAction === 'delete'}
        onClick={onDelete}
      >
        Delete
      </Button>
      <DisclosurePopup label="More actions" ref={popup} {...popupProps}>
        {onPreview ? (
          <Button
            variant="ghost"
            leadingIcon="preview"
            disabled={!singleSelected || previewDisabled || isBusy}
            onClick={choose(onPreview)}
          >
            Preview selected
          </Button>
        ) : null}
        {onSelectAll ? (
          <Button variant="ghost" leadingIcon="select_all" onClick={choose(onSelectAll)}>
            Select all
          </Button>
        ) : null}
        {extraMenuItems}
        <Button variant="ghost" leadingIcon="close" onClick={choose(onClear)}>
          Clear selection
        </Button>
      </DisclosurePopup>
    </Stack>
  );
}
