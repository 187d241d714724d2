import type { FolderWithPath } from '@korvano/shared/documents/folder.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useSession } from '../../session/session-context.ts';
import { ALL_FOLDERS, inTreeOrder } from '../../shared/documents/use-document-folder-picker.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { toUserMessage } from '../../shared/user-message.ts';
import { useFolderActions } from './use-folder-actions.ts';

export type FoldersPresenter = ReturnType<typeof useFoldersPage>;

/** Every folder of the vault, wherever it lies in the tree. */
export function useFoldersPage() {
  const { effects } = useSession();
  const { showSuccess, showError } = useNotifier();
  const [allFolders, setAllFolders] = useState<readonly FolderWithPath[] | null>(null);
  const [error, setError] = useState('');

  const reloadFolders = useCallback(
    () =>
      getBridge()
        .vault.searchFolders('', ALL_FOLDERS)
        .then(
          (folders) => {
            setAllFolders(inTreeOrder(folders));
            setError('');
          },
          (failure) => setError(toUserMessage(failure, 'Could not load folders.')),
        ),
    [],
  );
  useEffect(() => void reloadFolders(), [reloadFolders]);

  const folders = useFolderActions({
    currentFolderId: null,
    setError: showError,
    setStatus: showSuccess,
    reloadFolders,
    reloadAll: () => Promise.allSettled([reloadFolders(), effects.loadDocuments()]),
    leaveFolder: () => {},
  });
  return {
    state: { ...folders.state, error },
    vm: { allFolders },
    actions: { ...folders.actions, reloadFolders },
  };
}
