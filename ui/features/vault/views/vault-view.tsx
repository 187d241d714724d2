import './vault.css';
import { useState } from 'react';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { type Breadcrumb, Page } from '../../../components/page.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { Grid } from '../../../components/stack.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { TileMenu } from '../../../components/tile-menu.tsx';
import { DocumentPasswordDialog } from '../../shared/documents/document-password-dialog.tsx';
import { MoveToFolderDialog } from '../../shared/documents/move-to-folder-dialog.tsx';
import { useDocumentFolderPicker } from '../../shared/documents/use-document-folder-picker.ts';
import { type ViewModeOption, ViewModeToggle } from '../../shared/documents/view-mode-toggle.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import { folderRoute, type VaultPresenter } from '../presenters/use-vault-page.ts';
import { FolderDialogs } from './folder-dialogs.tsx';
import { FolderActionsMenu } from './folder-tile.tsx';
import { FoldersPanel } from './folders-panel.tsx';
import { MoveDocumentsDialog } from './move-documents-dialog.tsx';
import { buildQuickAccess, QuickAccessSection } from './quick-access.tsx';
import { type LibraryView, RecentFilesGrid } from './recent-files-grid.tsx';
import { VaultDock } from './vault-dock.tsx';
import { VaultSummaryBadges } from './vault-summary-badges.tsx';

/** The documents of the vault: its home, or one open folder. */
export function VaultView({ state, vm, actions }: VaultPresenter) {
  const presenter = { state, vm, actions };
  const [isAddingDocuments, setAddingDocuments] = useState(false);
  const selectionPicker = useDocumentFolderPicker({
    moveTo: async (_id, folderId) => {
      if (await actions.handleMoveDocuments(state.selectedIds, folderId)) actions.clearSelection();
    },
  });
  const isInFolder = state.currentFolderId !== null;
  const folderName = vm.openFolder?.name ?? '';
  return (
    <Page
      className="vaultPage"
      title={isInFolder ? folderName || 'Folder' : 'Documents'}
      breadcrumbs={isInFolder ? breadcrumbsOf(presenter) : []}
      description={
        state.documentsState === 'ready' && vm.documents.length > 0 && !isInFolder ? (
          <VaultSummaryBadges vm={vm} />
        ) : null
      }
      actions={<VaultActions {...presenter} onAddDocuments={() => setAddingDocuments(true)} />}
    >
      {isInFolder ? <FolderBody {...presenter} /> : <HomeBody {...presenter} />}
      <VaultDock
        {...presenter}
        onMoveSelected={() =>
          void selectionPicker.open(
            'selection',
            countOf(state.selectedIds.size, 'document'),
            commonFolder(presenter),
          )
        }
      />
      {state.isFileOver ? <DropSign folderName={folderName || 'your vault'} /> : null}

      <FolderDialogs state={state} actions={actions} parentFolderName={folderName} />
      {isAddingDocuments ? (
        <MoveDocumentsDialog
          folderName={folderName}
          documents={vm.documents.filter(({ folderId }) => folderId !== state.currentFolderId)}
          busy={state.selectedDocumentsAction === 'move'}
          onCancel={() => setAddingDocuments(false)}
          onConfirm={(documentIds) =>
            void actions
              .handleMoveDocuments(documentIds, state.currentFolderId)
              .then(() => setAddingDocuments(false))
          }
        />
      ) : null}
      {[state.documentFolderPicker, selectionPicker].map((picker) =>
        picker.documentId ? (
          <MoveToFolderDialog
            key={picker.documentId}
            {...picker}
            onMove={(folderId) => void picker.move(folderId)}
            onClose={picker.close}
          />
        ) : null,
      )}
      <DocumentPasswordDialog
        open={state.documentPasswordDialogOpen}
        password={state.documentPassword}
        passwordVisible={state.documentPasswordVisible}
        pending={state.unlockingDocumentId !== ''}
        errorMessage={state.documentPasswordError}
        onChange={actions.setDocumentPassword}
        onToggleVisible={actions.toggleDocumentPasswordVisible}
        onCancel={actions.closeDocumentPasswordDialog}
        onSubmit={(event) => void actions.handleUnlockDocument(event)}
      />
    </Page>
  );
}

type Pieces = Pick<VaultPresenter, 'state' | 'vm' | 'actions'>;

function breadcrumbsOf({ state, vm }: Pieces): readonly Breadcrumb[] {
  const folders = state.folderContents?.breadcrumbs ?? [];
  return [
    { label: 'Vault Home', to: '/vault' },
    ...folders.map(({ id, name }) =>
      id === state.currentFolderId ? { label: name } : { label: name, to: folderRoute(id) },
    ),
    ...(vm.openFolder ? [] : [{ label: '…' }]),
  ];
}

/** The folder in which all selected documents lie; undefined when they come from several. */
function commonFolder({ state, vm }: Pieces): string | null | undefined {
  const folders = new Set(
    vm.shownDocuments.filter(({ id }) => state.selectedIds.has(id)).map(({ folderId }) => folderId),
  );
  return folders.size === 1 ? [...folders][0] : undefined;
}

function VaultActions({ state, vm, actions, onAddDocuments }: Pieces & { onAddDocuments: () => void }) {
  const isBlocked = state.importReadiness?.ready === false;
  const canAddDocuments = vm.openFolder && vm.documents.length > vm.shownDocuments.length;
  return (
    <>
      {vm.openFolder ? <FolderActionsMenu folder={vm.openFolder} state={state} actions={actions} /> : null}
      <Button variant="secondary" leadingIcon="create_new_folder" onClick={actions.openNewFolder}>
        New folder
      </Button>
      {canAddDocuments ? (
        <Button variant="secondary" leadingIcon="move_item" onClick={onAddDocuments}>
          Add from vault
        </Button>
      ) : null}
      <Button
        leadingIcon="add"
        disabled={isBlocked}
        isLoading={state.isImporting}
        onClick={() => void actions.handleImportHere()}
      >
        {vm.openFolder ? 'Import Here' : 'Import'}
      </Button>
      <TileMenu
        label="More ways to import"
        sections={[
          {
            id: 'import',
            items: [
              {
                id: 'immediate',
                icon: 'bolt',
                label: 'Import and read now',
                description: 'Even while the computer is busy',
                isDisabled: isBlocked || state.isImporting,
                onAction: () => void actions.handleImportHere('immediate'),
              },
              {
                id: 'later',
                icon: 'schedule',
                label: 'Import and read later',
                description: 'When the computer has time',
                isDisabled: isBlocked || state.isImporting,
                onAction: () => void actions.handleImportHere('when_resources_ready'),
              },
            ],
          },
        ]}
      />
    </>
  );
}

function HomeBody(presenter: Pieces) {
  const { state, vm, actions } = presenter;
  const quickAccess = buildQuickAccess(vm);
  if (state.documentsState !== 'ready') return <DocumentsSection {...presenter} />;
  const hasFolders = state.totalFolders > 0;
  if (vm.documents.length === 0 && !hasFolders) return <EmptyVault {...presenter} />;
  const shownFolders = state.suggestedFolders?.length ?? 0;
  return (
    <>
      {quickAccess.hasAny ? (
        <Grid columnWidth={360} className="quickAccess">
          {quickAccess.leads === 'starred' ? null : (
            <QuickAccessSection
              sectionId="vault.recently-opened"
              title="Recently opened"
              emptyMessage="Documents that you open appear here."
              documents={quickAccess.recent}
            />
          )}
          {quickAccess.leads === 'recent' ? null : (
            <QuickAccessSection
              sectionId="vault.starred"
              title="Starred"
              emptyMessage="Star a document to keep it at hand."
              documents={quickAccess.starred}
            />
          )}
        </Grid>
      ) : null}
      {hasFolders || state.folderListError ? (
        <FoldersPanel
          folders={state.suggestedFolders}
          total={state.totalFolders}
          error={state.folderListError}
          state={state}
          actions={actions}
          onRetry={() => void actions.reloadFolders()}
          headerActions={
            state.totalFolders > shownFolders ? (
              <LinkButton variant="link" to="/vault/folders">
                All folders
              </LinkButton>
            ) : null
          }
        />
      ) : null}
      <DocumentsSection {...presenter} />
    </>
  );
}

function FolderBody(presenter: Pieces) {
  const { state, vm, actions } = presenter;
  if (state.folderError && !vm.openFolder)
    return (
      <EmptyState
        variant="error"
        title="This folder can't be opened"
        message={state.folderError}
        action={
          <LinkButton variant="secondary" to="/vault">
            Back to Vault Home
          </LinkButton>
        }
      />
    );
  const folders = state.folderContents?.folders ?? null;
  return (
    <>
      {folders?.length === 0 ? null : (
        <FoldersPanel
          folders={folders}
          state={state}
          actions={actions}
          onRetry={() => void actions.reloadFolders()}
        />
      )}
      <DocumentsSection {...presenter} />
    </>
  );
}

const VIEWS: readonly ViewModeOption<LibraryView>[] = [
  { value: 'grid', label: 'Tiles', icon: 'grid_view' },
  { value: 'list', label: 'List', icon: 'view_list' },
  { value: 'families', label: 'By type', icon: 'category' },
];
const VIEW_KEY = 'korvano.libraryView';

function DocumentsSection(presenter: Pieces) {
  const { state, vm, actions } = presenter;
  const [view, setView] = useState<LibraryView>(
    () => VIEWS.find(({ value }) => value === readStored(VIEW_KEY))?.value ?? 'grid',
  );
  const changeView = (next: LibraryView) => {
    setView(next);
    writeStored(VIEW_KEY, next);
  };
  if (state.documentsState === 'failed')
    return (
      <EmptyState
        variant="error"
        title="Your documents could not be listed"
        message="They are safe in your vault. Try again in a moment."
        action={<Button onClick={actions.retryDocuments}>Try again</Button>}
      />
    );
  const isLoading = state.documentsState === 'loading';
  const isInFolder = state.currentFolderId !== null;
  return (
    <SurfaceSection
      variant="plain"
      title={isInFolder ? 'Documents' : 'All documents'}
      headingLevel={2}
      count={isLoading ? null : formatCount(vm.shownDocuments.length)}
      actions={<ViewModeToggle value={view} options={VIEWS} onChange={changeView} disabled={isLoading} />}
    >
      {isLoading ? <LoadingTiles /> : null}
      {!isLoading && vm.shownDocuments.length === 0 ? (
        <EmptyState
          icon="folder_open"
          title={isInFolder ? 'No documents in this folder yet' : 'No documents yet'}
          message="Drop files anywhere in this window, or import them."
          action={
            <Button leadingIcon="add" onClick={() => void actions.handleImportHere()}>
              Import documents
            </Button>
          }
        />
      ) : null}
      {vm.shownDocuments.length > 0 ? (
        <RecentFilesGrid
          {...presenter}
          documents={vm.shownDocuments}
          view={view}
          ariaLabel={isInFolder ? 'Documents' : 'All documents'}
        />
      ) : null}
    </SurfaceSection>
  );
}

function LoadingTiles() {
  return (
    <div role="status" aria-label="Loading your documents…">
      <Grid columnWidth={184}>
        {[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((place) => (
          <Skeleton key={place} shape="block" height={208} />
        ))}
      </Grid>
    </div>
  );
}

/** The first thing that a new person sees of their vault: what to do with it. */
function EmptyVault({ state, actions }: Pieces) {
  return (
    <div className="emptyVault">
      <span className="emptyVaultIcon" aria-hidden="true">
        <Icon name="description" />
        <Icon name="badge" />
        <Icon name="policy" />
      </span>
      <h2>Bring in your first papers</h2>
      <p>
        Drop files anywhere in this window, or choose them. Korvano encrypts each one, keeps it on this
        computer, and reads it so that you find it again.
      </p>
      <Button
        size="lg"
        leadingIcon="add"
        disabled={state.importReadiness?.ready === false}
        isLoading={state.isImporting}
        onClick={() => void actions.handleImportHere()}
      >
        Choose files
      </Button>
      <small>PDF, photos and scans, Word, Excel, text and web pages</small>
    </div>
  );
}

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
