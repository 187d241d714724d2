import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { MetadataFieldCard } from '../../../components/metadata-field-card.tsx';
import { formatCount, formatDate, formatFileSize } from '../formats.ts';

export interface DocumentFileFacts {
  readonly originalName?: string | null;
  readonly extension?: string | null;
  readonly sizeBytes?: number | null;
  readonly importedAt?: string | null;
  readonly updatedAt?: string | null;
  readonly pageCount?: number | null;
}

/** The facts about a document's file as pairs of label and text, without those that are not known. */
export function buildDocumentFileInfoRows(
  document: DocumentFileFacts,
): readonly (readonly [string, string])[] {
  const { pageCount } = document;
  const rows = [
    ['Name', document.originalName ?? ''],
    ['Type', document.extension?.replace(/^\./, '').trim().toUpperCase() ?? ''],
    ['Size', formatFileSize(document.sizeBytes)],
    ['Added to vault', formatDate(document.importedAt)],
    ['Last updated in vault', formatDate(document.updatedAt)],
    ['Pages', pageCount && pageCount > 0 ? formatCount(pageCount) : ''],
  ] as const;
  return rows.filter(([, text]) => text !== '');
}

export interface DocumentFileInfoDialogProps {
  open: boolean;
  document: DocumentFileFacts | null | undefined;
  onClose: () => void;
}

export function DocumentFileInfoDialog({ open, document, onClose }: DocumentFileInfoDialogProps) {
  return (
    <Dialog
      open={open && document != null}
      size="sm"
      title="Document Info"
      closeLabel="Close Document Info"
      closeOnBackdrop
      onClose={onClose}
      footer={<Button onClick={onClose}>Done</Button>}
    >
      {buildDocumentFileInfoRows(document ?? {}).map(([label, text]) => (
        <MetadataFieldCard key={label} as="div" label={label} value={text} />
      ))}
    </Dialog>
  );
}
