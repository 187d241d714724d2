import type { UnifiedResultDocument } from '@korvano/shared/search/unified-search.ts';
import { type KeyboardEvent, type MouseEvent, useCallback, useState } from 'react';
import { Icon } from '../../../components/icon.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { type GridCell, WindowedGrid } from '../../../components/windowed-grid.tsx';
import { DocumentPreview } from '../../shared/documents/document-preview.tsx';
import { describeDocumentStatus } from '../../shared/documents/document-status.ts';
import { DocumentTileMenu } from '../../shared/documents/document-tile-menu.tsx';
import { describeDocument, documentNameOf } from '../../shared/documents/document-words.ts';
import { describeMatch, splitAtWords } from '../presenters/match-words.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import type { FoundDocuments } from '../presenters/use-search-run.ts';

const ROW_HEIGHT = 92;
/** Among all documents none needs a reason. */
const PLAIN_ROW_HEIGHT = 68;
/** Further results are fetched this many rows before the last one comes into sight. */
const ROWS_AHEAD = 6;

/** Each result with the reason why it is there. */
export function SearchResults({ found, ...presenter }: SearchPresenter & { found: FoundDocuments }) {
  const { vm, actions } = presenter;
  const { loadMore } = actions;
  const rowCount = found.rows.length;
  const onShow = useCallback(
    (_first: number, last: number) => {
      if (last + ROWS_AHEAD >= rowCount) void loadMore();
    },
    [rowCount, loadMore],
  );
  return (
    <div className="searchResults">
      <WindowedGrid
        label="Search results"
        items={found.rows}
        itemKey={({ id }) => id}
        itemHeight={found.answer.status === 'browse' ? PLAIN_ROW_HEIGHT : ROW_HEIGHT}
        initialFocus={vm.returnedFrom}
        onShow={onShow}
        renderItem={(document, cell) => (
          <SearchResult document={document} cell={cell} found={found} {...presenter} />
        )}
      />
    </div>
  );
}

interface SearchResultProps extends SearchPresenter {
  document: UnifiedResultDocument;
  cell: GridCell;
  found: FoundDocuments;
}

function SearchResult({ document, cell, found, ...presenter }: SearchResultProps) {
  const { actions } = presenter;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const name = documentNameOf(document);
  const reason = describeMatch(document, found.answer);
  const status = describeDocumentStatus(document);
  return (
    <div
      {...cell}
      className="searchResult"
      aria-label={[name, describeDocument(document), reason?.text, status?.fullLabel]
        .filter(Boolean)
        .join(', ')}
      onClick={() => actions.openDocument(document.id)}
      onContextMenu={() => setMenuOpen(true)}
      onKeyDown={(event: KeyboardEvent) => {
        // The keys of a control inside are its own.
        if (event.target !== event.currentTarget) return;
        if (event.key === 'Enter') actions.openDocument(document.id);
        else if (event.key === 'F10' && event.shiftKey) setMenuOpen(true);
        else return;
        event.preventDefault();
      }}
    >
      <DocumentPreview doc={document} variant="mini" />
      <div className="searchResultText">
        <p className="searchResultName">
          <strong title={name}>{name}</strong>
          {status ? (
            <StatusBadge size="xs" {...status} title={status.fullLabel}>
              {status.label}
            </StatusBadge>
          ) : null}
        </p>
        <p>{describeDocument(document)}</p>
        <ResultReason document={document} found={found} />
      </div>
      <span onClick={(event: MouseEvent) => event.stopPropagation()}>
        <ResultMenu
          {...presenter}
          document={document}
          cell={cell}
          isOpen={isMenuOpen}
          onOpenChange={setMenuOpen}
        />
      </span>
    </div>
  );
}

function ResultReason({ document, found }: Pick<SearchResultProps, 'document' | 'found'>) {
  const reason = describeMatch(document, found.answer);
  if (!reason) return null;
  const searched = 'plan' in found.answer ? found.answer.plan.text : '';
  return (
    <p className="searchResultReason">
      <span>
        <Icon name={reason.icon} />
        {reason.text}
      </span>
      {document.searchSnippet ? (
        <q>
          {splitAtWords(document.searchSnippet, searched).map((piece, index) =>
            index % 2 ? <mark key={index}>{piece}</mark> : piece,
          )}
        </q>
      ) : null}
    </p>
  );
}

function ResultMenu({
  document,
  cell,
  isOpen,
  onOpenChange,
  state,
  vm,
  actions,
}: SearchPresenter & {
  document: UnifiedResultDocument;
  cell: GridCell;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
}) {
  return (
    <DocumentTileMenu
      open={isOpen}
      onToggle={() => onOpenChange(true)}
      onClose={() => onOpenChange(false)}
      document={document}
      state={state}
      actions={actions}
      openFrom={vm.openFrom}
      excludeFromTabOrder={cell.tabIndex === -1}
      extraItems={[
        {
          id: 'move-to-folder',
          icon: 'drive_file_move',
          label: 'Move to folder',
          description: 'Change where this document lives',
          onAction: () => actions.moveToFolder(document),
        },
      ]}
    />
  );
}
