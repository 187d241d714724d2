/*
 * Sets up the general name dialog for renaming a document. The field starts with the base name,
 * while the description shows the full current name and mentions the extension only if there is
 * one. No state is kept here: busy, error and closing belong to the caller.
 */
import { NameDialog } from '../name-dialog.tsx';

export interface RenameDocumentDialogProps {
  currentName: string;
  /** The name without its extension, which stays. */
  initialBase: string;
  extension: string;
  busy: boolean;
  error: string;
  onRename: (name: string) => void;
  onClose: () => void;
}

export function RenameDocumentDialog({
  currentName,
  initialBase,
  extension,
  busy,
  error,
  onRename,
  onClose,
}: RenameDocumentDialogProps) {
  return (
    <NameDialog
      title="Rename document"
      closeLabel="Close rename document dialog"
      label="Filename"
      description={extension ? `${currentName} — the ${extension} extension stays the same.` : currentName}
      initialName={initialBase}
      submitLabel="Rename"
      busyLabel="Renaming…"
      busy={busy}
      error={error}
      onSubmit={onRename}
      onClose={onClose}
    />
  );
}
