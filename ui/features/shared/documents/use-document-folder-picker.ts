import { FOLDER_NAME_MAX, type FolderWithPath } from '@korvano/shared/documents/folder.ts';
import { assertFits } from '@korvano/shared/text/longest-text.ts';
import { useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { toUserMessage } from '../user-message.ts';

/** As many folders as one answer brings. */
export const ALL_FOLDERS = 500;

const names = new Intl.Collator(undefined, { numeric: true });

/** As they lie in the tree: a folder, then what is in it. "Box 2" comes before "Box 10". */
export function inTreeOrder(folders: readonly FolderWithPath[]): readonly FolderWithPath[] {
  return folders.toSorted((one, other) => names.compare(one.pathLabel, other.pathLabel));
}

/** The folder in which all of them lie; an empty text, which names none, when they may come from several. */
export function commonFolderOf(
  documents: readonly ({ readonly id: string; readonly folderId?: string | null } | undefined)[],
  selectedIds: ReadonlySet<string>,
): string | null {
  const seen = documents.flatMap((document) =>
    document && selectedIds.has(document.id) ? [document.folderId ?? null] : [],
  );
  const folders = new Set(seen);
  return seen.length === selectedIds.size && folders.size === 1 ? ([...folders][0] ?? null) : '';
}

/** The name by which the top of the folder tree goes while something is moved there. */
const ROOT = 'root';

export interface FolderPickerOptions {
  /** The folders on offer; every one unless given. */
  loadFolders?: (id: string) => Promise<readonly FolderWithPath[]>;
  /** Moves it; a document unless given. */
  moveTo?: (id: string, folderId: string | null, name: string) => Promise<unknown>;
  moveError?: string;
  /** Also called for a new folder. */
  onMoved?: () => unknown;
  /** Gets a sentence once it lies there. */
  setStatus?: (message: string) => void;
}

const CLOSED = {
  documentId: '',
  documentName: '',
  currentFolderId: null as string | null,
  folders: [] as readonly FolderWithPath[],
  busyFolderId: '',
  loading: false,
  error: '',
  /** Stands at the name of a new folder. */
  nameError: '',
};

/** The state behind a `MoveToFolderDialog`, which is open while there is a `documentId`. */
export function useDocumentFolderPicker({
  loadFolders = () => getBridge().vault.searchFolders('', ALL_FOLDERS),
  moveTo = (documentId, folderId) => getBridge().vault.moveDocument(documentId, folderId),
  moveError = 'Could not move this document.',
  onMoved,
  setStatus,
}: FolderPickerOptions = {}) {
  const [state, setState] = useState(CLOSED);
  const openings = useRef(0);

  const open = async (documentId: string, documentName: string, currentFolderId?: string | null) => {
    if (!documentId.trim()) return;
    const opening = ++openings.current;
    // An answer for a dialog that was closed or opened for something else meanwhile is dropped.
    const show = (change: Partial<typeof CLOSED>) => {
      if (opening === openings.current) setState((current) => ({ ...current, loading: false, ...change }));
    };
    setState({
      ...CLOSED,
      documentId,
      documentName,
      currentFolderId: currentFolderId ?? null,
      loading: true,
    });
    await loadFolders(documentId).then(
      (folders) => show({ folders: inTreeOrder(folders) }),
      (failure) => show({ error: toUserMessage(failure, 'Could not load folders.') }),
    );
  };

  const close = () => {
    openings.current += 1;
    setState(CLOSED);
  };

  const move = async (folderId: string | null) => {
    const { documentId, documentName, currentFolderId } = state;
    if (!documentId || folderId === currentFolderId || state.busyFolderId) return;
    setState((current) => ({ ...current, busyFolderId: folderId ?? ROOT }));
    try {
      await moveTo(documentId, folderId, documentName);
    } catch (failure) {
      setState((current) => ({ ...current, busyFolderId: '', error: toUserMessage(failure, moveError) }));
      return;
    }
    // What the screen does with the news is its own business.
    await Promise.resolve(onMoved?.()).catch(() => {});
    close();
    const folder = state.folders.find(({ id }) => id === folderId)?.name ?? 'Vault Home';
    setStatus?.(`Moved "${documentName}" to ${folder}.`);
  };

  /** Makes a folder at the top of the tree, for a person who has none that fits. Gives its id; null after a failure. */
  const createFolder = async (name: string) => {
    const opening = openings.current;
    try {
      assertFits('Folder name', name, FOLDER_NAME_MAX);
      const folder = await getBridge().vault.createFolder({ name, parentFolderId: null });
      const created = { ...folder, path: [folder], pathLabel: folder.name };
      if (opening === openings.current)
        setState((current) => ({
          ...current,
          nameError: '',
          folders: inTreeOrder([...current.folders, created]),
        }));
      void Promise.resolve(onMoved?.()).catch(() => {});
      return folder.id;
    } catch (failure) {
      const nameError = toUserMessage(failure, 'Could not create folder.');
      if (opening === openings.current) setState((current) => ({ ...current, nameError }));
      return null;
    }
  };

  return { ...state, open, close, move, createFolder };
}
