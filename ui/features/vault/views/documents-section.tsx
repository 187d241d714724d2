import { LIBRARY_ORDERS, type LibraryOrder } from '@korvano/shared/bridge/library.ts';
import { useState } from 'react';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { Grid } from '../../../components/stack.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { TILE } from '../../shared/documents/document-tile.tsx';
import { useLibraryList } from '../../shared/documents/library-lists.ts';
import { type ViewModeOption, ViewModeToggle } from '../../shared/documents/view-mode-toggle.tsx';
import { formatCount } from '../../shared/formats.ts';
import { toUserMessage } from '../../shared/user-message.ts';
import type { VaultPieces } from '../presenters/use-vault-page.ts';
import { FolderQuestion } from './folder-question.tsx';
import { type LibraryView, RecentFilesGrid } from './recent-files-grid.tsx';

const VIEWS: readonly ViewModeOption<LibraryView>[] = [
  { value: 'grid', label: 'Tiles', icon: 'grid_view' },
  { value: 'list', label: 'List', icon: 'view_list' },
  { value: 'families', label: 'By type', icon: 'category' },
];
const VIEW_KEY = 'korvano.libraryView';
const ORDER_KEY = 'korvano.libraryOrder';

/** The documents of the page, laid out as the person likes it. */
export function DocumentsSection(presenter: VaultPieces) {
  const { state, vm, actions } = presenter;
  const [view, setView] = useState<LibraryView>(
    () => VIEWS.find(({ value }) => value === readStored(VIEW_KEY))?.value ?? 'grid',
  );
  const changeView = (next: LibraryView) => {
    setView(next);
    writeStored(VIEW_KEY, next);
  };
  const [order, setOrder] = useState(() => LIBRARY_ORDERS.find((one) => one === readStored(ORDER_KEY)));
  const changeOrder = (next: LibraryOrder) => {
    setOrder(next);
    writeStored(ORDER_KEY, next);
  };
  // Tiles have no headings to tell their order.
  const ordered = useLibraryList({ ...vm.list.part, ...(view === 'list' && order && { order }) });
  if (state.documentsState === 'mending')
    return (
      <EmptyState
        icon="healing"
        title="Your vault is being mended"
        message="A part of it was damaged on the disk. Your documents will be here in a moment."
      />
    );
  if (state.documentsState === 'failed')
    return (
      <EmptyState
        variant="error"
        title="Your documents could not be listed"
        message={toUserMessage(state.documentsFailure, 'They are safe in your vault. Try again in a moment.')}
        action={<Button onClick={actions.retryDocuments}>Try again</Button>}
      />
    );
  const total = vm.list.documents?.length ?? 0;
  const isInFolder = state.currentFolderId !== null;
  // While the first documents come in, they are counted before they are listed.
  const isBehind = !isInFolder && total === 0 && vm.library.total > 0;
  // A folder that was never opened is not empty until its own answer says so.
  const isLoading = state.documentsState === 'loading' || vm.list.documents === null || isBehind;
  return (
    <SurfaceSection
      variant="plain"
      title={isInFolder ? 'Documents' : 'All documents'}
      headingLevel={2}
      titleBadge={isLoading ? null : <Badge tone="count">{formatCount(total)}</Badge>}
      actions={
        <>
          <FolderQuestion {...presenter} />
          <ViewModeToggle value={view} options={VIEWS} onChange={changeView} disabled={isLoading} />
        </>
      }
    >
      {isLoading ? <LoadingTiles /> : null}
      {!isLoading && total === 0 ? (
        <EmptyState
          icon="folder_open"
          title={isInFolder ? 'No documents in this folder yet' : 'No documents yet'}
          message="Drop files anywhere in this window, or import them."
          action={
            <Button variant="secondary" leadingIcon="add" onClick={() => void actions.handleImportHere()}>
              Import documents
            </Button>
          }
        />
      ) : null}
      {!isLoading && total > 0 ? (
        <RecentFilesGrid
          {...presenter}
          // Until the first of another order are there, the last ones stay in sight.
          list={ordered.documents ? ordered : vm.list}
          view={view}
          onOrder={changeOrder}
          ariaLabel={isInFolder ? 'Documents' : 'All documents'}
        />
      ) : null}
    </SurfaceSection>
  );
}

function LoadingTiles() {
  return (
    <div role="status" aria-label="Loading your documents…">
      <Grid columnWidth={TILE.itemWidth}>
        {[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((place) => (
          <Skeleton key={place} shape="block" height={208} />
        ))}
      </Grid>
    </div>
  );
}
