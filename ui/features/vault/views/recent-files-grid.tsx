import './library.css';
import type { LibraryDocument, LibraryOrder, LibraryPart } from '@korvano/shared/bridge/library.ts';
import { useEffect, useMemo, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { type Sort, SortButton } from '../../../components/data-table.tsx';
import { useWidth } from '../../../components/use-width.ts';
import { type GridCell, WindowedGrid } from '../../../components/windowed-grid.tsx';
import { isInProgress } from '../../shared/documents/document-status.ts';
import { TILE } from '../../shared/documents/document-tile.tsx';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import { type LibraryList, useLibraryList } from '../../shared/documents/library-lists.ts';
import { useRenameDialog } from '../../shared/documents/rename-document-provider.tsx';
import { useLatest } from '../../shared/use-latest.ts';
import type { VaultPieces, VaultPresenter } from '../presenters/use-vault-page.ts';
import { type FamilyGroup, familiesOf, spreadOverColumns } from './document-families.ts';
import { type LibraryItemActions, LibraryRow, LibraryTile } from './library-item.tsx';
import { SectionCard } from './section-card.tsx';

export type LibraryView = 'grid' | 'list' | 'families';

export interface RecentFilesGridProps extends VaultPieces {
  list: LibraryList;
  view: LibraryView;
  ariaLabel?: string;
  /** Another order for the list. */
  onOrder: (order: LibraryOrder) => void;
}

/** Two of them stand side by side in a family's card. */
const FAMILY_TILE = { ...TILE, itemWidth: 200 };
const ROW = { itemHeight: 54 };
/** Where two columns of families have room for some tiles each. */
const TWO_COLUMNS = 860;

/** Any number of documents: as tiles, as a list, or as tiles by family. */
export function RecentFilesGrid({
  view,
  list,
  ariaLabel = 'Recent files',
  onOrder,
  ...page
}: RecentFilesGridProps) {
  const reference = useRef<HTMLDivElement>(null);
  const width = useWidth(reference, 'library');
  return (
    <div ref={reference} className="library" data-selecting={page.state.selectedIds.size > 0 || undefined}>
      {view === 'families' ? (
        <Families list={list} columnCount={width >= TWO_COLUMNS ? 2 : 1} page={page} />
      ) : (
        <LibraryGrid view={view} list={list} label={ariaLabel} page={page} onOrder={onOrder} />
      )}
    </div>
  );
}

function Families({
  list,
  columnCount,
  page,
}: {
  list: LibraryList;
  columnCount: number;
  page: VaultPieces;
}) {
  const groups = useFamilies(list);
  const columns = useMemo(
    () =>
      spreadOverColumns(
        groups,
        columnCount,
        // The heading counts as a row of tiles or so.
        ({ count }) => 1 + Math.ceil(count / 2),
      ),
    [groups, columnCount],
  );
  return (
    <div
      className="libraryFamilies"
      style={{ gridTemplateColumns: `repeat(${columnCount}, minmax(0, 1fr))` }}
    >
      {columns.map((members, index) => (
        <div key={index}>
          {members.map(({ family, count }) => (
            <SectionCard
              key={family.id}
              accentVar={family.accentVar}
              icon={family.icon}
              title={family.title}
              count={count}
              variant={columnCount > 1 ? 'card' : 'flat'}
            >
              <Family part={{ ...list.part, family: family.id }} title={family.title} page={page} />
            </SectionCard>
          ))}
        </div>
      ))}
    </div>
  );
}

function Family({ part, title, page }: { part: LibraryPart; title: string; page: VaultPieces }) {
  return <LibraryGrid view="grid" tile={FAMILY_TILE} list={useLibraryList(part)} label={title} page={page} />;
}

/** The families of a list, counted anew whenever it has been read. */
function useFamilies({ part, documents }: LibraryList): readonly FamilyGroup[] {
  const [groups, setGroups] = useState<readonly FamilyGroup[]>([]);
  useEffect(() => {
    let isCurrent = true;
    getBridge()
      .vault.countLibraryFamilies(part)
      .then(
        (counts) => {
          if (isCurrent) setGroups(familiesOf(counts));
        },
        () => {},
      );
    return () => {
      isCurrent = false;
    };
  }, [part, documents]);
  return groups;
}

function LibraryGrid({
  view,
  tile = TILE,
  list,
  label,
  page: { state, vm, actions },
  onOrder,
}: {
  view: 'grid' | 'list';
  tile?: typeof TILE;
  list: LibraryList;
  label: string;
  page: VaultPieces;
  onOrder?: (order: LibraryOrder) => void;
}) {
  const itemActions = useItemActions(list, state.selectedIds, actions);
  const { isPrivacyBlurEnabled } = actions;
  const Item = view === 'list' ? LibraryRow : LibraryTile;
  const renderItem = (document: LibraryDocument, cell: GridCell) => (
    <Item
      doc={document}
      cell={cell}
      isSelected={state.selectedIds.has(document.id)}
      isBlurred={isPrivacyBlurEnabled(document.id)}
      progress={isInProgress(document) ? (vm.readingPercents.get(document.id) ?? 0) : null}
      busy={busyWith(document.id, state)}
      openFrom={vm.openFrom}
      actions={itemActions}
    />
  );
  const grid = (
    <WindowedGrid
      label={label}
      aria-multiselectable
      items={list.documents ?? []}
      onShow={list.show}
      itemKey={idOf}
      renderItem={renderItem}
      initialFocus={vm.returnedFrom}
      {...(view === 'list' ? ROW : tile)}
    />
  );
  if (view === 'grid') return grid;
  return (
    <div className="libraryRows">
      <Headings order={list.part.order} onOrder={onOrder} />
      {grid}
    </div>
  );
}

type HeadingsProps = {
  order: LibraryOrder | undefined;
  onOrder: ((order: LibraryOrder) => void) | undefined;
};

function Headings({ order = 'added descending', onOrder }: HeadingsProps) {
  const [column = '', direction] = order.split(' ');
  const sort = { column, direction } as Sort;
  const heading = (id: 'name' | 'added' | 'size', title: string) => (
    <SortButton
      column={id}
      sort={sort}
      aria-pressed={id === column}
      onSort={(next) =>
        // Of days and sizes a person looks for the latest and the largest.
        onOrder?.(id === 'name' || id === column ? `${id} ${next.direction}` : `${id} descending`)
      }
    >
      {title}
    </SortButton>
  );
  return (
    <div className="libraryHeadings" role="group" aria-label="Sort by">
      <span />
      <span />
      <span>{heading('name', 'Name')}</span>
      <span className="libraryRowType">Type</span>
      <span className="libraryRowIssuer">Issuer</span>
      <span className="libraryRowAdded">{heading('added', 'Added')}</span>
      <span className="libraryRowSize">{heading('size', 'Size')}</span>
      <span />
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
  list: LibraryList,
  selectedIds: ReadonlySet<string>,
  pageActions: VaultPresenter['actions'],
): LibraryItemActions {
  const openRenameDialog = useRenameDialog();
  const latest = useLatest({ list, selectedIds, page: pageActions, openRenameDialog });
  return useMemo(() => {
    const page = () => latest.current.page;
    return {
      openDocument: (id) => page().openDocument(id),
      toggleDocument: (id) => page().toggleDocument(id),
      selectUpTo: (id) => void page().selectUpTo(id, latest.current.list),
      selectAll: () => void page().selectAll(latest.current.list),
      clearSelection: () => page().clearSelection(),
      handleDeleteSelected: (id) => {
        const { selectedIds: selected, list: shown } = latest.current;
        if (selected.size > 0) void page().handleDeleteDocuments(selected);
        else {
          const document = shown.documents?.find((one) => one?.id === id);
          void page().handleDeleteDocument(id, document && documentNameOf(document));
        }
      },
      rename: (document) =>
        latest.current.openRenameDialog(document, (renamed, name) =>
          page().handleRenameDocument(renamed, name),
        ),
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
