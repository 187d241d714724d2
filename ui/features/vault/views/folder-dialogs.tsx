import { Dialog } from '../../../components/dialog.tsx';
import { StatStrip } from '../../../components/stat-strip.tsx';
import { FolderPickerDialog } from '../../shared/documents/folder-picker-dialog.tsx';
import { formatCount } from '../../shared/formats.ts';
import { NameDialog } from '../../shared/name-dialog.tsx';
import type { FolderActionState, FolderActions } from '../presenters/use-folder-actions.ts';
import { describeFolderActivity, type ShownFolder } from './folder-tile.tsx';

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
    <NameDialog
      title={parentFolderName ? `New folder in ${parentFolderName}` : 'New folder'}
      closeLabel="Close new folder dialog"
      label="Folder name"
      placeholder={`New folder in ${parentFolderName || 'Vault Home'}`}
      disabled={busy}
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
    <NameDialog
      title="Rename folder"
      closeLabel="Close rename folder dialog"
      label="Folder name"
      initialName={folderName}
      placeholder="Folder name"
      disabled={busy}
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
      <FolderPickerDialog picker={moveFolderPicker} />
    </>
  );
}
