import type { UnifiedResultDocument, UnifiedSearchAnswer } from '@korvano/shared/search/unified-search.ts';
import { memo, useState } from 'react';
import { type ChangeCause, Checkbox } from '../../../components/checkbox.tsx';
import { Icon } from '../../../components/icon.tsx';
import type { GridCell } from '../../../components/windowed-grid.tsx';
import { useAddToCollectionItem } from '../../shared/collections/collection-picker-provider.tsx';
import { DocumentPreview } from '../../shared/documents/document-preview.tsx';
import { describeDocumentStatus } from '../../shared/documents/document-status.ts';
import { DocumentStatusBadge } from '../../shared/documents/document-status-badge.tsx';
import { DocumentTile } from '../../shared/documents/document-tile.tsx';
import { DocumentTileMenu } from '../../shared/documents/document-tile-menu.tsx';
import { describeDocument, documentNameOf } from '../../shared/documents/document-words.ts';
import { itemHandlers, stopClick } from '../../shared/documents/item-handlers.ts';
import { useThumbnail } from '../../shared/documents/thumbnail-loader.ts';
import { formatDay } from '../../shared/formats.ts';
import { describeMatch, fromFirstWord, splitAtWords } from '../presenters/match-words.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';

export interface SearchResultProps {
  document: UnifiedResultDocument;
  cell: GridCell;
  answer: UnifiedSearchAnswer;
  isSelected: boolean;
  presenter: SearchPresenter;
}

/** A result with what tells it apart, and the place that was found in it. */
export const SearchResultRow = memo(function SearchResultRow(props: SearchResultProps) {
  const { document, cell, answer, isSelected, presenter } = props;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const name = documentNameOf(document);
  const reason = describeMatch(document, answer)?.text;
  const place = placeOf(document, presenter);
  const added = formatDay(document.importedAt);
  const status = describeDocumentStatus(document);
  const found = reason && passageOf(document, answer).join('');
  const facts = [name, status?.label, describeDocument(document), reason, found, place, added];
  return (
    <div {...cell} {...resultProps(props, facts, () => setMenuOpen(true))} className="searchResult">
      <span onClick={stopClick}>
        <Checkbox
          hideLabel
          label={`Select ${name}`}
          checked={isSelected}
          excludeFromTabOrder={cell.tabIndex === -1}
          onChange={(_isChecked, cause) => toggle(props, cause)}
        />
      </span>
      <DocumentPreview doc={document} variant="mini" />
      <div className="searchResultText">
        <p className="searchResultName">
          <strong title={name}>{name}</strong> <DocumentStatusBadge status={status} />{' '}
        </p>
        <p>{describeDocument(document)} </p>
        <ResultReason document={document} answer={answer} />{' '}
      </div>
      <span className="searchResultPlace">
        <span>{place}</span> <span>{added}</span>
      </span>
      <span onClick={stopClick}>
        <ResultMenu {...props} isOpen={isMenuOpen} onOpenChange={setMenuOpen} />
      </span>
    </div>
  );
}, areEqual);

/** A result by its first page, for whoever knows how the paper looks. */
export const SearchResultTile = memo(function SearchResultTile(props: SearchResultProps) {
  const { document, cell, answer, isSelected } = props;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const reason = describeMatch(document, answer)?.text;
  const status = describeDocumentStatus(document)?.label;
  const facts = [documentNameOf(document), reason ?? describeDocument(document), status];
  return (
    <DocumentTile
      {...cell}
      {...resultProps(props, facts, () => setMenuOpen(true))}
      doc={document}
      thumbnail={useResultThumbnail(document)}
      selected={isSelected}
      meta={reason}
      onToggleSelect={(_document, cause) => toggle(props, cause)}
      menu={<ResultMenu {...props} isOpen={isMenuOpen} onOpenChange={setMenuOpen} />}
    />
  );
}, areEqual);

/** The page is drawn with every key and every further answer; a result only when something in it differs. */
function areEqual(one: SearchResultProps, other: SearchResultProps): boolean {
  return (
    one.document === other.document &&
    one.answer === other.answer &&
    one.isSelected === other.isSelected &&
    one.cell.tabIndex === other.cell.tabIndex &&
    one.cell['data-cell'] === other.cell['data-cell'] &&
    placeOf(one.document, one.presenter) === placeOf(other.document, other.presenter) &&
    isBusy(one) === isBusy(other)
  );
}

const isBusy = ({ document: { id }, presenter: { state } }: SearchResultProps): boolean =>
  [state.previewingDocId, state.deletingDocId, state.unlockingDocumentId].includes(id);

/** Results don't tell the digest of their file; another file is told by the time of its change. */
const useResultThumbnail = ({ id, updatedAt }: UnifiedResultDocument) =>
  useThumbnail({ id, sha256: `${id} ${updatedAt}` });

/** `facts` is what can be read on the result. */
function resultProps(
  { document, isSelected, presenter }: SearchResultProps,
  facts: readonly (string | undefined)[],
  openMenu: () => void,
) {
  return {
    'aria-label': facts.filter(Boolean).join(', '),
    'aria-selected': isSelected,
    ...itemHandlers(document, presenter.actions.itemActions, openMenu),
  };
}

function toggle({ document, presenter }: SearchResultProps, cause: ChangeCause | null): void {
  const { itemActions } = presenter.actions;
  if (cause?.shiftKey) itemActions.selectUpTo(document.id);
  else itemActions.toggleDocument(document.id);
}

export function placeOf({ folderId }: UnifiedResultDocument, { vm }: Pick<SearchPresenter, 'vm'>): string {
  return folderId ? (vm.folderNames.get(folderId) ?? '') : 'Vault Home';
}

/** The place that was found, in pieces of which every second one begins with a word that was searched. */
function passageOf(
  { searchSnippet, saidInstead }: UnifiedResultDocument,
  answer: UnifiedSearchAnswer,
): readonly string[] {
  if (!searchSnippet) return [];
  const searched = ['plan' in answer ? answer.plan.text : '', ...saidInstead.map(({ said }) => said)];
  return fromFirstWord(splitAtWords(searchSnippet, searched.join(' ')));
}

/** Why the document was found, with the place in its text. */
export function ResultReason({ document, answer }: Pick<SearchResultProps, 'document' | 'answer'>) {
  const reason = describeMatch(document, answer);
  if (!reason) return null;
  return (
    <p className="searchResultReason">
      <span>
        <Icon name={reason.icon} />
        {reason.text}
      </span>{' '}
      {document.searchSnippet ? (
        <q>
          {passageOf(document, answer).map((piece, index) =>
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
  presenter: { state, vm, actions },
}: SearchResultProps & { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }) {
  const addToCollection = useAddToCollectionItem(document);
  return (
    <DocumentTileMenu
      open={isOpen}
      onToggle={() => onOpenChange(true)}
      onClose={() => onOpenChange(false)}
      document={document}
      state={state}
      actions={actions}
      openFrom={vm.openFrom}
      onShowDetails={() => actions.showDetailsOf(document.id)}
      excludeFromTabOrder={cell.tabIndex === -1}
      extraItems={[
        addToCollection,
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
