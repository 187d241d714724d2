import { useEffect, useMemo, useState } from 'react';
import type { DocumentSummary } from '../../shared/documents/document-summary.ts';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import type { ItemActions } from '../../shared/documents/item-handlers.ts';
import { useRenameDialog } from '../../shared/documents/rename-document-provider.tsx';
import { useBulkDocumentActions } from '../../shared/documents/use-bulk-document-actions.ts';
import { useDocumentActions } from '../../shared/documents/use-document-actions.ts';
import {
  commonFolderOf,
  useDocumentFolderPicker,
} from '../../shared/documents/use-document-folder-picker.ts';
import { useDocumentPasswordUnlock } from '../../shared/documents/use-document-password-unlock.ts';
import { useDocumentSelection } from '../../shared/documents/use-document-selection.ts';
import { useTrashNotice } from '../../shared/documents/use-trash-notice.ts';
import { countOf } from '../../shared/formats.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useLatest } from '../../shared/use-latest.ts';
import type { FoundDocuments } from './use-search-run.ts';

export interface ResultActionsOptions {
  readonly found: Pick<FoundDocuments, 'search' | 'rows' | 'fittingIds'>;
  /** Searches again, and counts the documents anew; never fails. */
  readonly reload: () => Promise<unknown>;
  readonly openDocument: (documentId: string) => void;
}

/** What can be done with one of the results, and with several at once. */
export function useResultActions({ found, reload, openDocument }: ResultActionsOptions) {
  const { rows } = found;
  const { showError, showSuccess } = useNotifier();
  const setError = (message: string) => void showError(message);
  const setStatus = (message: string) => void showSuccess(message);
  const password = useDocumentPasswordUnlock({ onAfterUnlock: reload, setStatus });
  const documents = useDocumentActions({
    onChanged: reload,
    setError,
    setStatus,
    openDocumentPasswordDialog: password.actions.openDocumentPasswordDialog,
    onTrashed: useTrashNotice(reload),
  });
  const bulk = useBulkDocumentActions({ setError, setStatus, reload });
  const folderPicker = useDocumentFolderPicker({ onMoved: reload, setStatus });

  const { list, wanted } = useMemo(() => listsOf(found), [found]);
  const selection = useDocumentSelection(list);
  const { clearSelection } = selection;
  // Among the results of another search some of it would stand far down, where nobody sees it.
  useEffect(() => clearSelection(), [found.search, clearSelection]);
  // What is no longer found is not selected either.
  const selectedIds = useMemo(
    () => new Set(list.documents.flatMap(({ id }) => (selection.selectedIds.has(id) ? [id] : []))),
    [list, selection.selectedIds],
  );
  const selectionPicker = useDocumentFolderPicker({
    moveTo: async (_id, folderId) => {
      if (await bulk.handleMoveDocuments(selectedIds, folderId)) selection.clearSelection();
    },
  });
  const [isShowingDetails, setShowingDetails] = useState(false);

  const openRenameDialog = useRenameDialog();
  const latest = useLatest({
    rows,
    list,
    wanted,
    selectedIds,
    selection,
    bulk,
    documents,
    openRenameDialog,
    openDocument,
  });
  /** The same object always, so that a result is drawn again only for its own sake. */
  const itemActions = useMemo<ItemActions<DocumentSummary>>(
    () => ({
      openDocument: (id) => latest.current.openDocument(id),
      toggleDocument: (id) => latest.current.selection.toggleDocument(id),
      selectUpTo: (id) => void latest.current.selection.selectUpTo(id, latest.current.list),
      selectAll: (id) => {
        const { rows: shown, wanted: fitting, selection: own } = latest.current;
        const possible = shown.filter(({ isPossible }) => isPossible);
        const isPossible = possible.some((row) => row.id === id);
        void own.selectAll(isPossible ? { part: {}, documents: possible } : fitting);
      },
      clearSelection: () => latest.current.selection.clearSelection(),
      handleDeleteSelected: (id) => {
        const { selectedIds: selected, bulk: all, documents: one, rows: shown } = latest.current;
        if (selected.size > 0) void all.handleDeleteDocuments(selected);
        else {
          const document = shown.find((row) => row.id === id);
          void one.actions.handleDeleteDocument(id, document && documentNameOf(document));
        }
      },
      rename: (document) =>
        latest.current.openRenameDialog(document, latest.current.documents.actions.handleRenameDocument),
    }),
    [latest],
  );

  return {
    state: {
      ...documents.state,
      ...password.state,
      folderPicker,
      selectionPicker,
      selectedIds,
      areAllSelected: wanted.documents.every(({ id }) => selectedIds.has(id)),
      selectedDocumentsAction: bulk.selectedDocumentsAction,
      /** The one selected document whose details are shown beside the results. */
      detailed:
        isShowingDetails && selectedIds.size === 1 ? rows.find(({ id }) => selectedIds.has(id)) : undefined,
    },
    actions: {
      ...documents.actions,
      ...password.actions,
      ...itemActions,
      handleDeleteDocuments: bulk.handleDeleteDocuments,
      handleExportDocuments: bulk.handleExportDocuments,
      itemActions,
      toggleDetails: () => setShowingDetails(!isShowingDetails),
      showDetailsOf: (documentId: string) => {
        selection.clearSelection();
        selection.toggleDocument(documentId);
        setShowingDetails(true);
      },
      moveToFolder: (document: DocumentSummary & { readonly folderId?: string | null }) =>
        void folderPicker.open(document.id, documentNameOf(document), document.folderId),
      moveSelected: () =>
        void selectionPicker.open(
          'selection',
          countOf(selectedIds.size, 'document'),
          commonFolderOf(rows, selectedIds),
        ),
    },
  };
}

/** What can be selected, first as it is listed; and what "Select all" means: what fits, or the others where nothing does. */
function listsOf({ rows, fittingIds }: ResultActionsOptions['found']) {
  const fitting = fittingIds.map((id) => ({ id }));
  const listed = new Set(rows.map(({ id }) => id));
  const documents = [...rows, ...fitting.filter(({ id }) => !listed.has(id))];
  return {
    list: { part: {}, documents },
    wanted: { part: {}, documents: fitting.length > 0 ? fitting : rows },
  };
}
