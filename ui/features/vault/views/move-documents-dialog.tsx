import './vault.css';
import { useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { WindowedGrid } from '../../../components/windowed-grid.tsx';
import { DocumentPreview } from '../../shared/documents/document-preview.tsx';
import { detailsOf, documentNameOf } from '../../shared/documents/document-words.ts';
import { idsBetween, useLibraryList } from '../../shared/documents/library-lists.ts';
import { formatCount, formatDay } from '../../shared/formats.ts';

export interface MoveDocumentsDialogProps {
  folderId: string;
  folderName: string;
  busy: boolean;
  onCancel: () => void;
  onConfirm: (documentIds: readonly string[]) => void;
}

const ROW_HEIGHT = 48;

/** Asks which documents belong in the open folder. */
export function MoveDocumentsDialog({
  folderId,
  folderName,
  busy,
  onCancel,
  onConfirm,
}: MoveDocumentsDialogProps) {
  const list = useLibraryList({ notInFolder: folderId });
  const documents = list.documents ?? [];
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<string>>(new Set());
  const toggle = (id: string) => {
    if (busy) return;
    const next = new Set(selectedIds);
    if (!next.delete(id)) next.add(id);
    setSelectedIds(next);
  };
  const areAllSelected = documents.length > 0 && selectedIds.size === documents.length;
  const count = selectedIds.size;
  return (
    <Dialog
      open
      size="lg"
      title={`Move documents to ${folderName}`}
      description="Every document that is not already in this folder. Select the ones you want, then move them together."
      showClose={false}
      closeDisabled={busy}
      closeOnBackdrop
      onClose={onCancel}
      footer={
        <>
          <Button variant="ghost" disabled={busy} onClick={onCancel}>
            Cancel
          </Button>
          <Button
            trailingIcon="arrow_forward"
            disabled={count === 0}
            isLoading={busy}
            onClick={() => onConfirm([...selectedIds])}
          >
            {count === 1
              ? `Move 1 item to ${folderName}`
              : `Move ${formatCount(count)} items to ${folderName}`}
          </Button>
        </>
      }
    >
      <Checkbox
        checked={areAllSelected}
        isIndeterminate={count > 0 && !areAllSelected}
        disabled={busy}
        onChange={(isChecked) =>
          void (isChecked ? idsBetween(list, 0, documents.length - 1) : Promise.resolve([])).then((ids) =>
            setSelectedIds(new Set(ids)),
          )
        }
      >
        Select all {formatCount(documents.length)}
      </Checkbox>
      <div className="moveDocuments">
        <div className="moveDocumentsHeadings" aria-hidden="true">
          <span>Document</span>
          <span>Details</span>
          <span>Added</span>
        </div>
        <WindowedGrid
          label={`Documents to move to ${folderName}`}
          aria-multiselectable
          items={documents}
          onShow={list.show}
          itemKey={({ id }) => id}
          itemHeight={ROW_HEIGHT}
          renderItem={(document, cell) => {
            const name = documentNameOf(document, 'Untitled');
            return (
              <div
                {...cell}
                className="moveDocumentsRow"
                aria-selected={selectedIds.has(document.id)}
                onClick={() => toggle(document.id)}
                onKeyDown={(event) => {
                  if (event.key !== ' ' && event.key !== 'Enter') return;
                  event.preventDefault();
                  toggle(document.id);
                }}
              >
                <input
                  type="checkbox"
                  tabIndex={-1}
                  aria-hidden="true"
                  readOnly
                  checked={selectedIds.has(document.id)}
                />
                <DocumentPreview doc={document} variant="mini" />
                <strong title={name}>{name}</strong>
                <span>{detailsOf(document)}</span>
                <span>{formatDay(document.importedAt)}</span>
              </div>
            );
          }}
        />
      </div>
    </Dialog>
  );
}
