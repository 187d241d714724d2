import type { FolderContents, FolderWithPath } from '@korvano/shared/documents/folder.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { toUserMessage } from '../../shared/user-message.ts';

const SUGGESTED_FOLDERS = 8;

interface Answer<Value> {
  readonly value: Value | null;
  readonly error: string;
}

interface SuggestedFolders {
  readonly folders: readonly FolderWithPath[];
  readonly total: number;
}

/** What was known last: whoever comes back to their papers finds them where they were, and not pushed down later. */
let lastSuggested: SuggestedFolders | null = null;
let forgettings = 0;

/** With the lock nothing of the vault stays behind. */
export function forgetSuggestedFolders(): void {
  lastSuggested = null;
  forgettings += 1;
}

/** Asks for something that changes, and keeps the latest answer: one to an older request is dropped. */
function useAnswer<Value, Input>(
  ask: (input: Input) => Promise<Value>,
  fallbackError: string,
  known: Value | null = null,
) {
  const [answer, setAnswer] = useState<Answer<Value>>({ value: known, error: '' });
  const requests = useRef(0);
  const load = useCallback(
    async (input: Input) => {
      const request = ++requests.current;
      const show = (next: (current: Answer<Value>) => Answer<Value>) => {
        if (request === requests.current) setAnswer(next);
      };
      await ask(input).then(
        (value) => show(() => ({ value, error: '' })),
        (failure) => show((current) => ({ ...current, error: toUserMessage(failure, fallbackError) })),
      );
    },
    [ask, fallbackError],
  );
  return [answer, load] as const;
}

const askContents = async (folderId: string | null): Promise<FolderContents | null> =>
  // Its documents are among those that all screens share.
  folderId ? getBridge().vault.listFolder(folderId, { limit: 1 }) : null;

const askSuggested = async (): Promise<SuggestedFolders> => {
  const forgetting = forgettings;
  const folders = await getBridge().vault.listSuggestedFolders(SUGGESTED_FOLDERS);
  const total = await getBridge()
    .vault.countFolders()
    .catch(() => folders.length);
  if (forgetting === forgettings) lastSuggested = { folders, total };
  return { folders, total };
};

/** The open folder with the folders in it, and those that the person is likely to open next. Reloading never fails. */
export function useFolderLists(currentFolderId: string | null) {
  const [contents, loadFolderContents] = useAnswer(askContents, 'Could not open this folder.');
  const [suggested, loadSuggestedFolders] = useAnswer(askSuggested, 'Could not load folders.', lastSuggested);

  useEffect(() => void loadFolderContents(currentFolderId), [loadFolderContents, currentFolderId]);
  useEffect(() => void loadSuggestedFolders(undefined), [loadSuggestedFolders]);

  const isCurrent = contents.value?.currentFolder?.id === currentFolderId;
  return {
    folderContents: isCurrent ? contents.value : null,
    folderError: contents.error,
    suggestedFolders: suggested.value?.folders ?? null,
    totalFolders: suggested.value?.total ?? 0,
    folderListError: suggested.error,
    loadFolderContents,
    loadSuggestedFolders: useCallback(() => loadSuggestedFolders(undefined), [loadSuggestedFolders]),
  };
}
