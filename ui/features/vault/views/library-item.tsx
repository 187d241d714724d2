import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import { whoBeside } from '@korvano/shared/documents/spoken-name.ts';
import { memo, useState } from 'react';
import type { ChangeCause } from '../../../components/checkbox.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { Icon } from '../../../components/icon.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import type { GridCell } from '../../../components/windowed-grid.tsx';
import { useAddToCollectionItem } from '../../shared/collections/collection-picker-provider.tsx';
import { DocumentPreview } from '../../shared/documents/document-preview.tsx';
import { describeDocumentStatus, describeReading } from '../../shared/documents/document-status.ts';
import { DocumentStatusBadge } from '../../shared/documents/document-status-badge.tsx';
import type { DocumentSummary } from '../../shared/documents/document-summary.ts';
import { DocumentTile } from '../../shared/documents/document-tile.tsx';
import { DocumentTileMenu, type DocumentTileMenuProps } from '../../shared/documents/document-tile-menu.tsx';
import {
  describeDocument,
  documentKindLabel,
  documentNameOf,
  FACT_SEPARATOR,
  otherNameOf,
} from '../../shared/documents/document-words.ts';
import { type ItemActions, itemHandlers, stopClick } from '../../shared/documents/item-handlers.ts';
import { useThumbnail } from '../../shared/documents/thumbnail-loader.ts';
import { formatDay, formatFileSize } from '../../shared/formats.ts';

/** What the items of the library do. It stays the same object while the page is shown. */
export interface LibraryItemActions extends ItemActions<LibraryDocument> {
  toggleStarred(document: LibraryDocument): void;
  togglePrivacyBlur(documentId: string): void;
  onMoveToFolder(document: DocumentSummary): void;
  readonly menu: DocumentTileMenuProps['actions'];
}

export interface LibraryItemProps {
  doc: LibraryDocument;
  cell: GridCell;
  isSelected: boolean;
  isBlurred: boolean;
  /** How many percent of it have been read; null when there is nothing to read. */
  progress: number | null;
  /** What is being done with it: `preview`, `unlock`, `delete` or nothing. */
  busy: string;
  openFrom: string;
  actions: LibraryItemActions;
}

/** A document as a tile with its picture. */
export const LibraryTile = memo(function LibraryTile(props: LibraryItemProps) {
  const { doc, cell, isSelected, isBlurred, progress } = props;
  const thumbnail = useThumbnail(doc);
  const menu = useMenuOpening();
  return (
    <DocumentTile
      {...cell}
      {...itemProps(props, [describeDocument(doc), ...statesOf(props)], menu.onToggle)}
      doc={doc}
      thumbnail={thumbnail}
      selected={isSelected}
      blurEnabled={isBlurred}
      chip={progress === null ? null : <ReadingBadge progress={progress} />}
      onToggleSelect={(_doc, cause) => toggle(props, cause)}
      corner={doc.starred ? <Star /> : null}
      menu={<ItemMenu {...props} menu={menu} />}
    />
  );
}, areEqual);

/** A document as a line among others, with the facts that tell them apart. */
export const LibraryRow = memo(function LibraryRow(props: LibraryItemProps) {
  const { doc, cell, isSelected, progress } = props;
  const name = documentNameOf(doc, 'Untitled');
  const menu = useMenuOpening();
  const who = whoBeside(name, doc);
  // The issuer has a column.
  const title = [otherNameOf(doc), who !== doc.providerName && who].filter(Boolean).join(FACT_SEPARATOR);
  const columns = [
    { name: 'Type', text: documentKindLabel(doc) },
    { name: 'Issuer', text: doc.providerName },
    { name: 'Added', text: formatDay(doc.importedAt) },
    { name: 'Size', text: formatFileSize(doc.sizeBytes) },
  ];
  const facts = [title, ...statesOf(props), ...columns.map(({ text }) => text)];
  return (
    <div
      {...cell}
      {...itemProps(props, facts, menu.onToggle)}
      className="libraryRow"
      data-selected={isSelected || undefined}
    >
      <span className="libraryRowSelect" onClick={stopClick}>
        <Checkbox
          hideLabel
          label={`Select ${name}`}
          checked={isSelected}
          excludeFromTabOrder={cell.tabIndex === -1}
          onChange={(_isChecked, cause) => toggle(props, cause)}
        />
      </span>
      <DocumentPreview doc={doc} variant="mini" />
      <span className="libraryRowName">
        <strong title={name}>{name}</strong> <span className="libraryRowTitle">{title} </span>
        {doc.starred ? <Star /> : null}
        {progress === null ? null : <ReadingBadge progress={progress} />}{' '}
        <DocumentStatusBadge status={describeDocumentStatus(doc)} />{' '}
      </span>
      {columns.map(({ name, text }) => (
        <span key={name} className={`libraryRow${name}`}>
          {text}{' '}
        </span>
      ))}
      <span onClick={stopClick}>
        <ItemMenu {...props} menu={menu} />
      </span>
    </div>
  );
}, areEqual);

function Star() {
  return <Icon name="star" className="libraryStar" />;
}

function ReadingBadge({ progress }: { progress: number }) {
  return (
    <StatusBadge size="xs" tone="info" icon={progress > 0 ? 'progress_activity' : 'schedule'}>
      {describeReading(progress)}
    </StatusBadge>
  );
}

/** The menu opens by its button and as menus do everywhere: by the right button, Shift+F10 and the menu key. */
function useMenuOpening() {
  const [open, setOpen] = useState(false);
  return { open, onToggle: () => setOpen(true), onClose: () => setOpen(false) };
}

function ItemMenu({
  doc,
  cell,
  isBlurred,
  busy,
  openFrom,
  actions,
  menu,
}: LibraryItemProps & { menu: ReturnType<typeof useMenuOpening> }) {
  const addToCollection = useAddToCollectionItem(doc);
  const busyId = (what: string) => (busy === what ? doc.id : '');
  return (
    <DocumentTileMenu
      {...menu}
      document={doc}
      state={{
        previewingDocId: busyId('preview'),
        unlockingDocumentId: busyId('unlock'),
        deletingDocId: busyId('delete'),
      }}
      actions={actions.menu}
      blurEnabled={isBlurred}
      onTogglePrivacyBlur={() => actions.togglePrivacyBlur(doc.id)}
      openFrom={openFrom}
      excludeFromTabOrder={cell.tabIndex === -1}
      extraItems={[
        addToCollection,
        {
          id: 'move-to-folder',
          icon: 'drive_file_move',
          label: 'Move to folder',
          description: 'Change where this document lives',
          onAction: () => actions.onMoveToFolder(doc),
        },
        {
          id: 'star',
          icon: 'star',
          label: doc.starred ? 'Remove star' : 'Star',
          description: doc.starred ? 'Take it out of Starred' : 'Keep it at hand in Starred',
          onAction: () => actions.toggleStarred(doc),
        },
      ]}
    />
  );
}

/** The words of the badges that stand on an item. */
const statesOf = ({ doc, progress }: LibraryItemProps) => [
  progress === null ? undefined : describeReading(progress),
  describeDocumentStatus(doc)?.label,
];

/** `facts` is what the item shows below its name, so that it is called by what can be read on it. */
function itemProps(
  { doc, isSelected, actions }: LibraryItemProps,
  facts: readonly (string | null | undefined)[],
  openMenu: () => void,
) {
  const name = documentNameOf(doc, 'Untitled');
  return {
    'aria-label': [name, ...facts, doc.starred && 'Starred'].filter(Boolean).join(', '),
    'aria-selected': isSelected,
    ...itemHandlers(doc, actions, openMenu),
  };
}

function toggle({ doc, actions }: LibraryItemProps, cause: ChangeCause | null): void {
  if (cause?.shiftKey) actions.selectUpTo(doc.id);
  else actions.toggleDocument(doc.id);
}

/** The list is read anew every few seconds; an item is drawn again only when something in it differs. */
function areEqual(one: LibraryItemProps, other: LibraryItemProps): boolean {
  return (
    haveSameValues(one.doc, other.doc) &&
    haveSameValues(one.cell, other.cell) &&
    haveSameValues({ ...one, doc: null, cell: null }, { ...other, doc: null, cell: null })
  );
}

function haveSameValues(one: object, other: object): boolean {
  if (one === other) return true;
  const values = other as Readonly<Record<string, unknown>>;
  return Object.entries(one).every(
    ([key, value]) => Object.is(value, values[key]) || (key === 'notes' && Array.isArray(value)),
  );
}
