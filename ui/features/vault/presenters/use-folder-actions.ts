import { FOLDER_NAME_MAX, type FolderRecord } from '@korvano/shared/documents/folder.ts';
import { assertFits } from '@korvano/shared/text/longest-text.ts';
import { useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useConfirm } from '../../shared/confirm-provider.tsx';
import { ALL_FOLDERS, useDocumentFolderPicker } from '../../shared/documents/use-document-folder-picker.ts';
import { runAction } from '../../shared/run-action.ts';

export interface FolderActionOptions {
  /** The open folder; new ones are made in it. */
  readonly currentFolderId: string | null;
  readonly setError: (message: string) => void;
  readonly setStatus: (message: string) => void;
  /** Reloads the folders that the page shows; never fails. */
  readonly reloadFolders: () => Promise<unknown>;
  /** The same with the documents, for what moves some of them. */
  readonly reloadAll: () => Promise<unknown>;
  /** Leads to Vault Home. */
  readonly leaveFolder: () => void;
}

type FolderName = Pick<FolderRecord, 'id' | 'name'>;

/** Makes, renames, moves and deletes folders. What a folder may be called and where it may go, the main process decides. */
export function useFolderActions({
  currentFolderId,
  setError,
  setStatus,
  reloadFolders,
  reloadAll,
  leaveFolder,
}: FolderActionOptions) {
  /** `create-folder`, or `rename-folder:` or `delete-folder:` with the folder's id. */
  const [folderBusyAction, setFolderBusyAction] = useState('');
  const [renameFolderTarget, setRenameFolderTarget] = useState<FolderName | null>(null);
  const [isNamingFolder, setNamingFolder] = useState(false);
  /** Stands in the dialog that asks for a name. */
  const [folderNameError, setFolderNameError] = useState('');
  const confirm = useConfirm();

  const run = async (
    busyAction: string,
    fallbackError: string,
    action: () => Promise<string>,
    showError = setError,
  ) => {
    const isDone = await runAction({
      action: async () => {
        setStatus(await action());
        return true;
      },
      fallbackError,
      setError: showError,
      before: () => {
        setFolderBusyAction(busyAction);
        setStatus('');
      },
      after: () => setFolderBusyAction(''),
    });
    return isDone ?? false;
  };

  const moveFolderPicker = useDocumentFolderPicker({
    loadFolders: async (folderId) => {
      const folders = await getBridge().vault.searchFolders('', ALL_FOLDERS);
      // Its own path ends with the folder itself, so that one is left out as well.
      return folders.filter(({ path }) => !path.some(({ id }) => id === folderId));
    },
    moveTo: async (folderId, parentFolderId, name) => {
      await getBridge().vault.moveFolder(folderId, parentFolderId);
      setStatus(`Moved folder "${name || 'folder'}".`);
    },
    moveError: 'Could not move this folder.',
    onMoved: reloadAll,
  });

  return {
    state: { folderBusyAction, renameFolderTarget, isNamingFolder, folderNameError, moveFolderPicker },
    actions: {
      openNewFolder: () => {
        setFolderNameError('');
        setNamingFolder(true);
      },
      closeNewFolder: () => setNamingFolder(false),
      handleCreateFolder: async (typed: string) => {
        const name = typed.trim();
        const isCreated = await run(
          'create-folder',
          'Could not create folder.',
          async () => {
            assertFits('Folder name', name, FOLDER_NAME_MAX);
            await getBridge().vault.createFolder({ name, parentFolderId: currentFolderId });
            await reloadFolders();
            return `Created folder "${name}".`;
          },
          setFolderNameError,
        );
        if (isCreated) setNamingFolder(false);
      },

      handleRenameFolder: (id: string, name: string) => {
        setFolderNameError('');
        setRenameFolderTarget({ id, name });
      },
      closeRenameFolder: () => setRenameFolderTarget(null),
      submitRenameFolder: async (typed: string) => {
        if (!renameFolderTarget) return;
        const { id } = renameFolderTarget;
        const name = typed.trim();
        const isRenamed = await run(
          `rename-folder:${id}`,
          'Could not rename folder.',
          async () => {
            assertFits('Folder name', name, FOLDER_NAME_MAX);
            await getBridge().vault.renameFolder(id, name);
            await reloadFolders();
            return `Renamed folder to "${name}".`;
          },
          setFolderNameError,
        );
        if (isRenamed) setRenameFolderTarget(null);
      },

      handleMoveFolder: (id: string, name: string, parentFolderId: string | null) =>
        moveFolderPicker.open(id, name, parentFolderId),

      handleDeleteFolder: async (id: string, name: string) => {
        const isAgreed = await confirm({
          title: `Delete "${name || 'this folder'}" and its subfolders?`,
          body: 'Their documents move back to Vault Home.',
          confirmLabel: 'Delete folder',
          isDanger: true,
        });
        if (!isAgreed) return;
        await run(`delete-folder:${id}`, 'Could not delete folder.', async () => {
          const { movedDocumentCount } = await getBridge().vault.deleteFolder(id);
          if (id === currentFolderId) leaveFolder();
          await reloadAll();
          const documents = movedDocumentCount === 1 ? 'document' : 'documents';
          return movedDocumentCount > 0
            ? `Deleted folder and moved ${movedDocumentCount} ${documents} to Vault Home.`
            : 'Deleted folder.';
        });
      },
    },
  };
}

export type FolderActions = ReturnType<typeof useFolderActions>['actions'];
export type FolderActionState = ReturnType<typeof useFolderActions>['state'];
