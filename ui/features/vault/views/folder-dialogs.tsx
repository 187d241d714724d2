import { type FormEvent, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { StatStrip } from '../../../components/stat-strip.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { MoveToFolderDialog } from '../../shared/documents/move-to-folder-dialog.tsx';
import { formatCount } from '../../shared/formats.ts';
import type { FolderActionState, FolderActions } from '../presenters/use-folder-actions.ts';
import { describeFolderActivity, type ShownFolder } from './folder-tile.tsx';

const MAX_NAME_LENGTH = 80;

interface FolderNameDialogProps {
  title: string;
  closeLabel: string;
  initialName?: string;
  placeholder: string;
  maxLength?: number;
  submitLabel: string;
  busyLabel: string;
  busy: boolean;
  error: string;
  onSubmit: (name: string) => void;
  onClose: () => void;
}

function FolderNameDialog({
  title,
  closeLabel,
  initialName = '',
  placeholder,
  maxLength,
  submitLabel,
  busyLabel,
  busy,
  error,
  onSubmit,
  onClose,
}: FolderNameDialogProps) {
  const [name, setName] = useState(initialName);
  const typed = name.trim();
  const canSubmit = typed !== '' && typed !== initialName.trim() && !busy;
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (canSubmit) onSubmit(typed);
  };
  return (
    <Dialog
      open
      size="sm"
      as="form"
      title={title}
      closeLabel={closeLabel}
      closeDisabled={busy}
      onClose={onClose}
      onSubmit={submit}
      footer={
        <>
          <Button variant="secondary" disabled={busy} onClick={onClose}>
            Cancel
          </Button>
          <Button type="submit" disabled={!canSubmit} isLoading={busy}>
            {busy ? busyLabel : submitLabel}
          </Button>
        </>
      }
    >
      <TextInput
        label="Folder name"
        autoFocus
        autoComplete="off"
        placeholder={placeholder}
        {...(maxLength === undefined ? {} : { maxLength })}
        value={name}
        disabled={busy}
        onChange={({ target }) => setName(target.value)}
        isInvalid={error !== ''}
        errorMessage={error}
      />
    </Dialog>
  );
}

export function NewFolderDialog({
  parentFolderName,
  busy,
  error,
  onCreate,
  onClose,
}: {
  parentFolderName: string;
  busy: boolean;
  error: string;
  onCreate: (name: string) => void;
  onClose: () => void;
}) {
  return (
    <FolderNameDialog
      title={parentFolderName ? `New folder in ${parentFolderName}` : 'New folder'}
      closeLabel="Close new folder dialog"
      placeholder={`New folder in ${parentFolderName || 'Vault Home'}`}
      maxLength={MAX_NAME_LENGTH}
      submitLabel="Create"
      busyLabel="Create"
      busy={busy}
      error={error}
      onSubmit={onCreate}
      onClose={onClose}
    />
  );
}

export function RenameFolderDialog({
  folderName,
  busy,
  error,
  onRename,
  onClose,
}: {
  folderName: string;
  busy: boolean;
  error: string;
  onRename: (name: string) => void;
  onClose: () => void;
}) {
  return (
    <FolderNameDialog
      title="Rename folder"
      closeLabel="Close rename folder dialog"
      initialName={folderName}
      placeholder="Folder name"
      submitLabel="Save"
      busyLabel="Renaming…"
      busy={busy}
      error={error}
      onSubmit={onRename}
      onClose={onClose}
    />
  );
}

export function FolderInfoDialog({ folder, onClose }: { folder: ShownFolder | null; onClose: () => void }) {
  return (
    <Dialog
      open={folder !== null}
      title={folder?.name}
      description={`Folder information · ${folder?.pathLabel ?? 'Vault Home'}`}
      closeLabel="Close folder information"
      closeOnBackdrop
      onClose={onClose}
    >
      {folder ? (
        <StatStrip
          label="Folder information"
          stats={[
            { id: 'documents', label: 'Documents', value: formatCount(folder.documentCount) },
            { id: 'folders', label: 'Nested folders', value: formatCount(folder.folderCount) },
            { id: 'searchable', label: 'Searchable', value: formatCount(folder.searchableDocumentCount) },
            { id: 'activity', label: 'Recent activity', detail: describeFolderActivity(folder) },
          ]}
        />
      ) : null}
    </Dialog>
  );
}

/** Whatever the folder actions have open now. */
export function FolderDialogs({
  state,
  actions,
  parentFolderName = '',
}: {
  state: FolderActionState;
  actions: FolderActions;
  parentFolderName?: string;
}) {
  const { renameFolderTarget, folderBusyAction, folderNameError, moveFolderPicker } = state;
  return (
    <>
      {state.isNamingFolder ? (
        <NewFolderDialog
          parentFolderName={parentFolderName}
          busy={folderBusyAction === 'create-folder'}
          error={folderNameError}
          onCreate={(name) => void actions.handleCreateFolder(name)}
          onClose={actions.closeNewFolder}
        />
      ) : null}
      {renameFolderTarget ? (
        <RenameFolderDialog
          folderName={renameFolderTarget.name}
          busy={folderBusyAction === `rename-folder:${renameFolderTarget.id}`}
          error={folderNameError}
          onRename={(name) => void actions.submitRenameFolder(name)}
          onClose={actions.closeRenameFolder}
        />
      ) : null}
      {moveFolderPicker.documentId ? (
        <MoveToFolderDialog
          {...moveFolderPicker}
          onMove={(folderId) => void moveFolderPicker.move(folderId)}
          onClose={moveFolderPicker.close}
        />
      ) : null}
    </>
  );
}
