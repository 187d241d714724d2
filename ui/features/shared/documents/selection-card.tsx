/*
 * Joins the count of selected documents with the action bar and ties the bar's buttons to the
 * page's actions. Single-document actions get the first selected id, the others the whole set. It
 * also adds a menu entry for moving to a folder after the caller's own entries.
 */
import './document-dock.css';
import type { ReactNode } from 'react';
import { Button } from '../../../components/button.tsx';
import { countOf } from '../formats.ts';
import { closePopups } from '../popups.ts';
import { SelectionActionBar } from './selection-action-bar.tsx';

export interface SelectionCardProps {
  selectedIds: ReadonlySet<string>;
  /** What is being done with all of them. */
  busyAction: string;
  idPrefix: string;
  actions: {
    clearSelection(): void;
    openDocument(documentId: string): void;
    handleOpenPreview(documentId: string): unknown;
    /**
     * The result is not used here: documents stay selected after a download.
     */
    handleExportDocuments(documentIds: Iterable<string>): Promise<boolean>;
    /**
     * True clears the selection; false keeps it, so the same documents can be tried again.
     */
    handleDeleteDocuments(documentIds: Iterable<string>): Promise<boolean>;
  };
  onSelectAll: () => void;
  /**
   * Gets no ids, so the caller has to take them from its own selection.
   */
  onMoveSelected: () => void;
  /** `ghost` buttons. */
  extraMenuItems?: ReactNode;
}

/** What can be done with the selected documents of a page, in a `documentDock`; nothing while none is selected. */
export function SelectionCard({
  selectedIds,
  busyAction,
  idPrefix,
  actions,
  onSelectAll,
  onMoveSelected,
  extraMenuItems,
}: SelectionCardProps) {
  if (selectedIds.size === 0) return null;
  // A set gives its ids in the order they were added. The default '' is there for the type, as the
  // set is not empty at this point.
  const [firstId = ''] = selectedIds;
  /** What has left its place needs no selection any more. */
  const clearAfter = async (action: Promise<boolean>) => {
    if (await action) actions.clearSelection();
  };
  return (
    <div className="documentDockCard">
      <strong>{countOf(selectedIds.size, 'selected', 'selected')}</strong>
      <SelectionActionBar
        selectedCount={selectedIds.size}
        singleSelected={selectedIds.size === 1}
        busyAction={busyAction}
        idPrefix={idPrefix}
        onClear={() => actions.clearSelection()}
        onOpen={() => actions.openDocument(firstId)}
        onPreview={() => void actions.handleOpenPreview(firstId)}
        onSelectAll={onSelectAll}
        onDownload={() => void actions.handleExportDocuments(selectedIds)}
        onDelete={() => void clearAfter(actions.handleDeleteDocuments(selectedIds))}
        extraMenuItems={
          <>
            {extraMenuItems}
            <Button
              variant="ghost"
              leadingIcon="drive_file_move"
              onClick={() => {
                // The action bar closes the popup only for its own entries, so this one does it
                // itself.
                closePopups();
                onMoveSelected();
              }}
            >
              Move to folder
            </Button>
          </>
        }
      />
    </div>
  );
}
