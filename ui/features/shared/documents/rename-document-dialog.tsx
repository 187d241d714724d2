import { type FormEvent, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { TextInput } from '../../../components/text-input.tsx';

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
  const [name, setName] = useState(initialBase);
  const typed = name.trim();
  const canRename = typed !== '' && typed !== initialBase.trim() && !busy;
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (canRename) onRename(typed);
  };
  return (
    <Dialog
      open
      size="sm"
      as="form"
      title="Rename document"
      closeLabel="Close rename document dialog"
      closeDisabled={busy}
      onClose={onClose}
      onSubmit={submit}
      footer={
        <>
          <Button variant="secondary" disabled={busy} onClick={onClose}>
            Cancel
          </Button>
          <Button type="submit" disabled={!canRename} isLoading={busy}>
            {busy ? 'Renaming…' : 'Rename'}
          </Button>
        </>
      }
    >
      <TextInput
        label="Filename"
        autoFocus
        autoComplete="off"
        value={name}
        onChange={({ target }) => setName(target.value)}
        description={extension ? `${currentName} — the ${extension} extension stays the same.` : currentName}
        isInvalid={error !== ''}
        errorMessage={error}
      />
    </Dialog>
  );
}
