import './library.css';
import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import { useMemo, useRef } from 'react';
import { useWidth } from '../../../components/use-width.ts';
import { type GridCell, WindowedGrid } from '../../../components/windowed-grid.tsx';
import { isInProgress } from '../../shared/documents/document-status.ts';
import { useLatest } from '../../shared/use-latest.ts';
import type { VaultPieces, VaultPresenter } from '../presenters/use-vault-page.ts';
import { groupByFamily, spreadOverColumns } from './document-families.ts';
import { type LibraryItemActions, LibraryRow, LibraryTile } from './library-item.tsx';
import { SectionCard } from './section-card.tsx';

export type LibraryView = 'grid' | 'list' | 'families';

export interface RecentFilesGridProps extends VaultPieces {
  documents: readonly LibraryDocument[];
  view: LibraryView;
  ariaLabel?: string;
}

const TILE = { itemHeight: 208, itemWidth: 184, gap: 16 };
const ROW = { itemHeight: 54 };
/** Where two columns of families have room for some tiles each. */
const TWO_COLUMNS = 860;

/** Any number of documents: as tiles, as a list, or as tiles by family. */
export function RecentFilesGrid({
  view,
  documents,
  ariaLabel = 'Recent files',
  ...page
}: RecentFilesGridProps) {
  const reference = useRef<HTMLDivElement>(null);
  const width = useWidth(reference);
  return (
    <div ref={reference} className="library" data-selecting={page.state.selectedIds.size > 0 || undefined}>
      {view === 'families' ? (
        <Families documents={documents} columnCount={width >= TWO_COLUMNS ? 2 : 1} page={page} />
      ) : (
        <LibraryGrid view={view} documents={documents} label={ariaLabel} page={page} />
      )}
    </div>
  );
}

function Families({
  documents,
  columnCount,
  page,
}: {
  documents: readonly LibraryDocument[];
  columnCount: number;
  page: VaultPieces;
}) {
  const columns = useMemo(
    () =>
      spreadOverColumns(
        groupByFamily(documents),
        columnCount,
        // The heading counts as a row of tiles or so.
        (group) => 1 + Math.ceil(group.documents.length / 2),
      ),
    [documents, columnCount],
  );
  return (
    <div
      className="libraryFamilies"
      style={{ gridTemplateColumns: `repeat(${columnCount}, minmax(0, 1fr))` }}
    >
      {columns.map((groups, index) => (
        <div key={index}>
          {groups.map(({ family, documents: members }) => (
            <SectionCard
              key={family.id}
              accentVar={family.accentVar}
              icon={family.icon}
              title={family.title}
              count={members.length}
              variant={columnCount > 1 ? 'card' : 'flat'}
            >
              <LibraryGrid view="grid" documents={members} label={family.title} page={page} />
            </SectionCard>
          ))}
        </div>
      ))}
    </div>
  );
}

function LibraryGrid({
  view,
  documents,
  label,
  page: { state, vm, actions },
}: {
  view: 'grid' | 'list';
  documents: readonly LibraryDocument[];
  label: string;
  page: VaultPieces;
}) {
  const itemActions = useItemActions(documents, state.selectedIds, actions);
  const { isPrivacyBlurEnabled } = actions;
  const Item = view === 'list' ? LibraryRow : LibraryTile;
  const renderItem = (document: LibraryDocument, cell: GridCell) => (
    <Item
      doc={document}
      cell={cell}
      isSelected={state.selectedIds.has(document.id)}
      isBlurred={isPrivacyBlurEnabled(document.id)}
      progress={isInProgress(document) ? (vm.progressById.get(document.id)?.percent ?? 0) : null}
      busy={busyWith(document.id, state)}
      openFrom={vm.openFrom}
      actions={itemActions}
    />
  );
  const grid = (
    <WindowedGrid
      label={label}
      aria-multiselectable
      items={documents}
      itemKey={idOf}
      renderItem={renderItem}
      initialFocus={vm.returnedFrom}
      {...(view === 'list' ? ROW : TILE)}
    />
  );
  if (view === 'grid') return grid;
  return (
    <div className="libraryRows">
      <div className="libraryHeadings" aria-hidden="true">
        <span />
        <span />
        <span>Name</span>
        <span className="libraryRowType">Type</span>
        <span className="libraryRowIssuer">Issuer</span>
        <span className="libraryRowAdded">Added</span>
        <span className="libraryRowSize">Size</span>
        <span />
      </div>
      {grid}
    </div>
  );
}

const idOf = ({ id }: LibraryDocument) => id;

function busyWith(documentId: string, state: VaultPresenter['state']): string {
  if (state.previewingDocId === documentId) return 'preview';
  if (state.unlockingDocumentId === documentId) return 'unlock';
  return state.deletingDocId === documentId ? 'delete' : '';
}

/** What the items of one list do. The same object always, so that items are drawn again only for their own sake. */
function useItemActions(
  documents: readonly LibraryDocument[],
  selectedIds: ReadonlySet<string>,
  pageActions: VaultPresenter['actions'],
): LibraryItemActions {
  const latest = useLatest({ documents, selectedIds, page: pageActions });
  return useMemo(() => {
    const page = () => latest.current.page;
    return {
      openDocument: (id) => page().openDocument(id),
      toggleDocument: (id) => page().toggleDocument(id),
      selectUpTo: (id) => page().selectUpTo(id, latest.current.documents),
      selectAll: () => page().selectAll(latest.current.documents),
      clearSelection: () => page().clearSelection(),
      handleDeleteSelected: (id) => {
        const { selectedIds: selected, documents: listed } = latest.current;
        if (selected.size > 0) void page().handleDeleteDocuments(selected);
        else void page().handleDeleteDocument(id, listed.find((one) => one.id === id)?.originalName);
      },
      toggleStarred: (document) => void page().toggleStarred(document),
      togglePrivacyBlur: (id) => page().togglePrivacyBlur(id),
      onMoveToFolder: (document) => void page().openDocumentFolderPicker(document),
      menu: {
        handleOpenPreview: (id) => page().handleOpenPreview(id),
        handleRerunExtraction: (id, name) => page().handleRerunExtraction(id, name),
        handleDeleteDocument: (id, name) => page().handleDeleteDocument(id, name),
        openDocumentPasswordDialog: (id) => page().openDocumentPasswordDialog(id),
        handleRenameDocument: (document, name) => page().handleRenameDocument(document, name),
      },
    };
  }, [latest]);
}
