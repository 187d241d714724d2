import { MoveToFolderDialog } from './move-to-folder-dialog.tsx';
import type { useDocumentFolderPicker } from './use-document-folder-picker.ts';

/** Asks where the picker's document or folder belongs, while there is one. */
export function FolderPickerDialog({ picker }: { picker: ReturnType<typeof useDocumentFolderPicker> }) {
  if (!picker.documentId) return null;
  return (
    <MoveToFolderDialog
      key={picker.documentId}
      {...picker}
      onMove={(folderId) => void picker.move(folderId)}
      onClose={picker.close}
    />
  );
}
