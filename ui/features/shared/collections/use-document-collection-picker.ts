import { useCallback, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { toUserMessage } from '../user-message.ts';
import { type GroupedCollections, groupCollections, NO_COLLECTIONS } from './collection-groups.ts';

const CLOSED = {
  documentId: '',
  documentName: '',
  grouped: NO_COLLECTIONS as GroupedCollections,
  /** Where the document lies. */
  memberIds: [] as readonly string[],
  busyCollectionId: '',
  loading: false,
  error: '',
};

const readMemberIds = async (documentId: string): Promise<readonly string[]> => {
  const { collections } = await getBridge().organization.getDocumentOrganization(documentId);
  return collections.map(({ collectionId }) => collectionId);
};

/** The state behind an `AddToCollectionsDialog`, which is open while there is a `documentId`. */
export function useDocumentCollectionPicker() {
  const [state, setState] = useState(CLOSED);
  const openings = useRef(0);
  const whenChanged = useRef<() => unknown>(undefined);
  /** What comes for a dialog that was closed or opened for something else meanwhile is dropped. */
  const changeOf = useCallback(
    (opening: number) => (change: Partial<typeof CLOSED>) => {
      if (opening === openings.current) setState((current) => ({ ...current, ...change }));
    },
    [],
  );
  const open = useCallback(
    async (documentId: string, documentName: string, onChanged?: () => unknown) => {
      if (!documentId.trim()) return;
      whenChanged.current = onChanged;
      const show = changeOf(++openings.current);
      setState({ ...CLOSED, documentId, documentName, loading: true });
      try {
        const grouped = groupCollections(await getBridge().organization.listCollections(false));
        show({ grouped, memberIds: await readMemberIds(documentId), loading: false });
      } catch (failure) {
        show({ loading: false, error: toUserMessage(failure, 'Could not load collections.') });
      }
    },
    [changeOf],
  );

  return {
    ...state,
    open,

    close: () => {
      openings.current += 1;
      setState(CLOSED);
    },

    /** Answers false when the document stays where it was. */
    toggle: async (collectionId: string, action: 'add' | 'remove'): Promise<boolean> => {
      const { documentId, busyCollectionId } = state;
      if (!collectionId || !documentId || busyCollectionId === collectionId) return false;
      const show = changeOf(openings.current);
      show({ busyCollectionId: collectionId, error: '' });
      try {
        const { collections } = await getBridge().organization.updateMembership(
          documentId,
          collectionId,
          action,
        );
        show({ memberIds: collections.map((membership) => membership.collectionId), busyCollectionId: '' });
        whenChanged.current?.();
        return true;
      } catch (failure) {
        const error = toUserMessage(failure, 'Could not update collection membership.');
        show({ busyCollectionId: '', error });
        return false;
      }
    },
  };
}
