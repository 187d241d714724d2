/*
 * Puts the vault page together: title, breadcrumbs and header actions around either the home or
 * one open folder, with the dock and the dialogs beside them. Nearly all state comes from the
 * presenter. Only two things live here, whether the dialog for adding documents is open and the
 * folder picker for the current selection. Control returns through the presenter's actions: the
 * dock opens the picker, the picker's choice moves the selected documents, and the header opens
 * the dialog that brings documents into the current folder.
 */
import './vault.css';
import { useState } from 'react';
import { Icon } from '../../../components/icon.tsx';
import { type Breadcrumb, Page } from '../../../components/page.tsx';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';
import { FolderPickerDialog } from '../../shared/documents/folder-picker-dialog.tsx';
import { UnlockDocumentDialog } from '../../shared/documents/unlock-document-dialog.tsx';
import {
  commonFolderOf,
  useDocumentFolderPicker,
} from '../../shared/documents/use-document-folder-picker.ts';
import { countOf } from '../../shared/formats.ts';
import { folderRoute, type VaultPieces, type VaultPresenter } from '../presenters/use-vault-page.ts';
import { DriveImportPanel } from './drive-import-panel.tsx';
import { FolderDialogs } from './folder-dialogs.tsx';
import { MoveDocumentsDialog } from './move-documents-dialog.tsx';
import { OpenFolder } from './open-folder.tsx';
import { VaultActions } from './vault-actions.tsx';
import { VaultDock } from './vault-dock.tsx';
import { VaultHome } from './vault-home.tsx';
import { VaultScopeTabs } from './vault-scope-tabs.tsx';
import { VaultSummaryBadges } from './vault-summary-badges.tsx';

/** The documents of the vault: its home, or one open folder. */
export function VaultView({ state, vm, actions }: VaultPresenter) {
  const presenter = { state, vm, actions };
  // The flag alone does not show the dialog. It also needs a current folder, as that is where the
  // chosen documents go.
  const [isAddingDocuments, setAddingDocuments] = useState(false);
  // This picker serves the whole selection, so the id it hands back is ignored and `selectedIds`
  // is used instead. The selection is cleared only when the move reports success, which leaves it
  // in place for another try. The picker for single documents is a separate one and comes from the
  // state.
  const selectionPicker = useDocumentFolderPicker({
    moveTo: async (_id, folderId) => {
      if (await actions.handleMoveDocuments(state.selectedIds, folderId)) actions.clearSelection();
    },
  });
  // Decided by the id and not by the loaded folder, so the page already has its folder form while
  // the folder's data is still on the way. Until the name is there, the title falls back to
  // "Folder".
  const isInFolder = state.currentFolderId !== null;
  const folderName = vm.openFolder?.name ?? '';
  // The `key` on OpenFolder makes React mount it anew for each folder, so local state from one
  // folder is not carried into the next. The picker for the selection starts from the current
  // folder, or on the home from the folder that the selected documents share.
  return (
    <Page
      className={isInFolder ? 'vaultPage' : 'vaultPage vaultScopes'}
      leading={
        isInFolder || !isFeatureEnabled('credentialsVault') ? null : <VaultScopeTabs value="documents" />
      }
      visuallyHideTitle={!isInFolder}
      title={isInFolder ? folderName || 'Folder' : 'Documents'}
      news={isInFolder && !folderName ? '' : undefined}
      breadcrumbs={isInFolder ? breadcrumbsOf(presenter) : []}
      description={
        state.documentsState === 'ready' && vm.library.total > 0 && !isInFolder ? (
          <VaultSummaryBadges {...vm.library} />
        ) : null
      }
      actions={<VaultActions {...presenter} onAddDocuments={() => setAddingDocuments(true)} />}
    >
      {isInFolder ? <OpenFolder key={state.currentFolderId} {...presenter} /> : <VaultHome {...presenter} />}
      <VaultDock
        {...presenter}
        onMoveSelected={() =>
          void selectionPicker.open(
            'selection',
            countOf(state.selectedIds.size, 'document'),
            state.currentFolderId ?? commonFolderOf(vm.list.documents ?? [], state.selectedIds),
          )
        }
      />
      {state.isFileOver ? <DropSign folderName={folderName || 'your vault'} /> : null}

      <FolderDialogs state={state} actions={actions} parentFolderName={folderName} />
      {isAddingDocuments && state.currentFolderId ? (
        <MoveDocumentsDialog
          folderId={state.currentFolderId}
          folderName={folderName}
          busy={state.selectedDocumentsAction === 'move'}
          onCancel={() => setAddingDocuments(false)}
          onConfirm={(documentIds) =>
            void actions
              .handleMoveDocuments(documentIds, state.currentFolderId)
              .then(() => setAddingDocuments(false))
          }
        />
      ) : null}
      {state.isDriveImportOpen ? (
        <DriveImportPanel onClose={actions.closeDriveImport} onImport={actions.importFromDrive} />
      ) : null}
      <FolderPickerDialog picker={state.documentFolderPicker} />
      <FolderPickerDialog picker={selectionPicker} />
      <UnlockDocumentDialog state={state} actions={actions} />
    </Page>
  );
}

/**
 * The current folder gets no link, since it is the page itself. For a folder Taxes inside Home
 * this gives "Vault Home" and "Home" as links and "Taxes" as plain text. As long as the open
 * folder is not known, an ellipsis stands at the end, so with no contents loaded the trail is
 * "Vault Home" and "…".
 */
function breadcrumbsOf({ state, vm }: VaultPieces): readonly Breadcrumb[] {
  const folders = state.folderContents?.breadcrumbs ?? [];
  return [
    { label: 'Vault Home', to: '/vault' },
    ...folders.map(({ id, name }) =>
      id === state.currentFolderId ? { label: name } : { label: name, to: folderRoute(id) },
    ),
    ...(vm.openFolder ? [] : [{ label: '…' }]),
  ];
}

/**
 * Purely a visual cue during a drag, which is why it is hidden from assistive technology. It does
 * not handle the drop.
 */
function DropSign({ folderName }: { folderName: string }) {
  return (
    <div className="vaultDropSign" aria-hidden="true">
      <p>
        <Icon name="file_download" />
        Drop to add to {folderName}
      </p>
    </div>
  );
}
