/*
 * Shows a dialog with a radio table of folders, where a choice stays in local state until Save
 * hands it to `onMove`. The loading notice, the error and the table exclude one another, and the
 * part that makes a new folder appears just together with the table. A folder made there becomes
 * the choice at once, so that Save can follow directly. The caller owns the folder list, the
 * errors and the busy state; nothing here closes the dialog after a move.
 */
import './folder-choice.css';
import type { FolderWithPath } from '@korvano/shared/documents/folder.ts';
import { useId, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { DataTable } from '../../../components/data-table.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { formatCount } from '../formats.ts';

export interface MoveToFolderDialogProps {
  /** What is moved: a document, or a folder. */
  documentName: string;
  /**
   * Without Vault Home, which gets a row of its own.
   */
  folders: readonly Pick<FolderWithPath, 'id' | 'name' | 'pathLabel' | 'documentCount'>[];
  /** Null for Vault Home. */
  currentFolderId: string | null;
  /** The folder into which it is being moved. */
  busyFolderId: string;
  /**
   * Wins over `error`: while it is true, neither the error nor the table is drawn.
   */
  loading: boolean;
  /**
   * Empty for none. Any other text takes the place of the table and disables Save.
   */
  error: string;
  /**
   * Empty for none. It is shown at the name field and, unlike `error`, leaves the table in place.
   */
  nameError: string;
  /** Gives the new folder's id; null when there is none. */
  createFolder: (name: string) => Promise<string | null>;
  /**
   * Gets null for Vault Home. Save is disabled while the choice equals `currentFolderId`.
   */
  onMove: (folderId: string | null) => void;
  onClose: () => void;
}

interface Row {
  readonly id: string | null;
  readonly label: string;
  readonly count: string;
}

/** Asks where a document or a folder belongs. */
export function MoveToFolderDialog({
  documentName,
  folders,
  currentFolderId,
  busyFolderId,
  loading,
  error,
  nameError,
  createFolder,
  onMove,
  onClose,
}: MoveToFolderDialogProps) {
  // The prop counts for the first render only, so a dialog for another document needs a fresh
  // mount.
  const [chosenId, setChosenId] = useState(currentFolderId);
  // One shared name makes the radios a single group, and `useId` keeps it apart from other groups
  // on the page.
  const group = useId();
  const isMoving = busyFolderId !== '';
  // `||` passes over empty texts as well as missing ones: a folder with path label '' and name
  // 'Taxes' is listed as 'Taxes'.
  const rows: readonly Row[] = [
    { id: null, label: 'Vault Home', count: '' },
    ...folders.map((folder) => ({
      id: folder.id,
      label: folder.pathLabel || folder.name || 'Untitled folder',
      count: formatCount(folder.documentCount),
    })),
  ];
  return (
    <Dialog
      open
      title={`Move ${documentName} to folder`}
      closeLabel="Close move to folder"
      closeDisabled={isMoving}
      onClose={onClose}
      footer={
        <>
          <Button variant="secondary" disabled={isMoving} onClick={onClose}>
            Cancel
          </Button>
          <Button
            disabled={loading || error !== '' || chosenId === currentFolderId}
            isLoading={isMoving}
            onClick={() => onMove(chosenId)}
          >
            {isMoving ? 'Moving…' : 'Save'}
          </Button>
        </>
      }
    >
      {loading ? <EmptyState variant="loading" message="Loading folders…" /> : null}
      {!loading && error ? (
        <EmptyState variant="error" title="Could not move this document" message={error} />
      ) : null}
      {loading || error ? null : (
        <NewFolder
          isOpen={folders.length === 0}
          error={nameError}
          onCreate={async (name) => {
            const id = await createFolder(name);
            // The choice can run ahead of the table: no row is marked until the caller passes the
            // new folder in `folders`.
            if (id) setChosenId(id);
            return id !== null;
          }}
        />
      )}
      {loading || error ? null : (
        <DataTable
          className="folderChoice"
          label="Folders"
          rows={rows}
          rowKey={(row) => row.id ?? ''}
          rowProps={(row) => ({
            'aria-selected': row.id === chosenId,
            // Sets the same id as the radio's own handler, so a click that reaches both does no
            // harm.
            onClick: () => setChosenId(row.id),
          })}
          columns={[
            {
              id: 'folder',
              title: 'Folder',
              isRowHeader: true,
              cell: (row) => (
                <label>
                  <input
                    type="radio"
                    name={group}
                    // Where it lies now is in sight, and the arrow keys lead on from there.
                    autoFocus={row.id === currentFolderId}
                    checked={row.id === chosenId}
                    disabled={isMoving}
                    onChange={() => setChosenId(row.id)}
                  />
                  <Icon name={row.id === null ? 'home' : 'folder'} />
                  {row.label}
                </label>
              ),
            },
            { id: 'files', title: 'Files', align: 'end', cell: (row) => row.count },
          ]}
        />
      )}
    </Dialog>
  );
}

/** Makes a folder without leaving the question where to put the document. */
function NewFolder({
  isOpen,
  error,
  onCreate,
}: {
  isOpen: boolean;
  error: string;
  onCreate: (name: string) => Promise<boolean>;
}) {
  // Read at mount only, which comes after loading, so the form starts open when the loaded list is
  // empty. Later changes of the list neither open nor close it.
  const [isNaming, setNaming] = useState(isOpen);
  const [name, setName] = useState('');
  const create = async () => {
    // After a failure the form stays open with the typed name, so that it can be corrected.
    if (!(await onCreate(name.trim()))) return;
    setNaming(false);
    setName('');
  };
  if (!isNaming)
    return (
      <Button
        variant="ghost"
        size="sm"
        inLine
        leadingIcon="create_new_folder"
        onClick={() => setNaming(true)}
      >
        New folder
      </Button>
    );
  return (
    <form
      className="newFolder"
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew.
        event.preventDefault();
        if (name.trim() !== '') void create();
      }}
    >
      <TextInput
        label="New folder"
        autoFocus
        autoComplete="off"
        placeholder="Folder name"
        value={name}
        onChange={({ target }) => setName(target.value)}
        isInvalid={error !== ''}
        errorMessage={error}
      />
      <Button type="submit" variant="secondary" disabled={name.trim() === ''}>
        Create
      </Button>
    </form>
  );
}
