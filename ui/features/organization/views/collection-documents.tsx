/*
 * Renders the documents of the chosen collections as a grid of tiles, with a way back, a filter
 * menu and a notice when the list is cut short. `CollectionDocuments` takes the presenter's data,
 * chooses between loading, error, empty and filled, and spreads the whole presenter into its
 * children. `FiledDocument` draws one tile, connects mouse and keyboard to the presenter's
 * actions, and passes a request for an explanation upwards. The dialog that answers it is held by
 * the parent, beside the grid.
 */
import type { CollectionDocumentView } from '@korvano/shared/bridge/collections.ts';
import { useState } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Notice } from '../../../components/notice.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { type GridCell, WindowedGrid } from '../../../components/windowed-grid.tsx';
import { useAddToCollectionItem } from '../../shared/collections/collection-picker-provider.tsx';
import { describeDocumentStatus } from '../../shared/documents/document-status.ts';
import { DocumentTile, TILE } from '../../shared/documents/document-tile.tsx';
import { DocumentTileMenu } from '../../shared/documents/document-tile-menu.tsx';
import { describeDocument, documentNameOf } from '../../shared/documents/document-words.ts';
import { useThumbnail } from '../../shared/documents/thumbnail-loader.ts';
import { formatCount } from '../../shared/formats.ts';
import { PAGE_SIZE } from '../presenters/use-collections.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { cellHandlers } from './cell-handlers.ts';
import { CollectionFilterMenu } from './collection-filter-menu.tsx';
import { DocumentFilingDialog } from './document-filing-dialog.tsx';

/** What lies there waits for a decision that is made elsewhere on the page. */
const SETTLED_IN_REVIEW: readonly string[] = ['duplicates', 'needs-review'];

/** The documents of the chosen collections. */
export function CollectionDocuments(presenter: OrganizationPresenter) {
  const { state, vm, actions } = presenter;
  // `null` means not read yet and an empty list means that nothing is filed, which is why the two
  // give different messages below. An error doesn't hide documents that are already there: both it
  // and the grid are then shown.
  const { collectionDocuments: documents, selectedCollections } = vm;
  // The document whose filing is explained; `null` keeps the dialog closed. It is the entry as it
  // was when asked for, so a later reading of the list neither replaces it nor closes the dialog.
  const [explained, setExplained] = useState<CollectionDocumentView | null>(null);
  // Two collections named Travel and Receipts give the title "Travel, Receipts". With none
  // selected the join is empty, therefore falsy, and the fallback is used.
  const title = selectedCollections.map(({ name }) => name).join(', ') || 'Collection';
  return (
    <>
      <div>
        <Button
          variant="ghost"
          size="sm"
          inLine
          leadingIcon="arrow_back"
          onClick={actions.clearSelectedCollections}
        >
          All Collections
        </Button>
      </div>
      <SurfaceSection
        variant="plain"
        title={title}
        headingLevel={2}
        allowOverflow
        titleBadge={documents ? <Badge tone="count">{formatCount(documents.length)}</Badge> : null}
        description={selectedCollections.length === 1 ? selectedCollections[0]?.description : null}
        actions={
          <>
            {selectedCollections.some(({ slug }) => SETTLED_IN_REVIEW.includes(slug)) ? (
              <Button size="sm" onClick={() => actions.setMode('review')}>
                Decide on Them
              </Button>
            ) : null}
            <CollectionFilterMenu {...presenter} />
          </>
        }
      >
        {documents === null && !state.documentsError ? (
          <EmptyState variant="loading" message="Loading documents…" />
        ) : null}
        {state.documentsError ? (
          <EmptyState
            variant="error"
            title="These documents cannot be shown"
            message={state.documentsError}
            action={<Button onClick={() => void actions.loadCollectionDocuments()}>Try again</Button>}
          />
        ) : null}
        {documents?.length === 0 ? (
          <EmptyState
            icon="folder_open"
            title="Nothing is filed here"
            message="Choose “Add to collection” in a document’s menu to file it here."
          />
        ) : null}
        {documents && documents.length > 0 ? (
          <WindowedGrid
            {...TILE}
            label={title}
            items={documents}
            itemKey={({ id }) => id}
            renderItem={(document, cell) => (
              <FiledDocument
                {...presenter}
                document={document}
                cell={cell}
                onExplain={() => setExplained(document)}
              />
            )}
          />
        ) : null}
        {vm.isTruncated ? (
          <Notice>Only the newest {formatCount(PAGE_SIZE)} are shown. Search finds all of them.</Notice>
        ) : null}
      </SurfaceSection>
      {explained ? (
        <DocumentFilingDialog {...presenter} document={explained} onClose={() => setExplained(null)} />
      ) : null}
    </>
  );
}

/**
 * A component of its own because thumbnail, menu state and picker item come from hooks, which
 * can't be called inside `renderItem` for a changing number of documents.
 */
function FiledDocument({
  document,
  cell,
  state,
  vm,
  actions,
  onExplain,
}: OrganizationPresenter & {
  document: CollectionDocumentView;
  /**
   * Spread onto the tile before the handlers, so those of `cellHandlers` win over handlers of the
   * same name. A `tabIndex` of -1 also asks the menu to stay out of the tab order.
   */
  cell: GridCell;
  onExplain: () => void;
}) {
  const { id } = document;
  const name = documentNameOf(document, 'Untitled');
  const thumbnail = useThumbnail(document);
  // Held here because the menu has two ways in: its own `onToggle`, and the tile's right click or
  // Shift+F10.
  const [isMenuOpen, setMenuOpen] = useState(false);
  // `reloadFilings` reads these documents again along with the page's lists, so a changed filing
  // shows here too.
  const addToCollection = useAddToCollectionItem(document, actions.reloadFilings);
  return (
    <DocumentTile
      {...cell}
      {...cellHandlers({
        // Going through the presenter's action also stores the page's view, so that the way back
        // returns to these collections.
        open: () => actions.openDocument(id),
        openMenu: () => setMenuOpen(true),
        trash: () => void actions.handleDeleteDocument(id, name),
      })}
      aria-label={[name, describeDocument(document), describeDocumentStatus(document)?.label]
        .filter(Boolean)
        .join(', ')}
      doc={document}
      thumbnail={thumbnail}
      menu={
        <DocumentTileMenu
          open={isMenuOpen}
          onToggle={() => setMenuOpen(true)}
          onClose={() => setMenuOpen(false)}
          document={document}
          state={state}
          actions={actions}
          openFrom={vm.openFrom}
          excludeFromTabOrder={cell.tabIndex === -1}
          extraItems={[
            addToCollection,
            {
              id: 'filing',
              icon: 'help',
              label: 'Why it is here',
              description: 'Where it is filed, by whom, and what else fits',
              onAction: onExplain,
            },
          ]}
        />
      }
    />
  );
}
