import { useCallback } from 'react';
import { useLocation } from 'react-router';
import { useOpenOnce } from '../use-open-once.ts';
import { documentDetailRoute } from './document-words.ts';

/** By page of the history, the document that was opened from it: the way back leads to it again. */
const openedDocuments = new Map<string, string>();

/** Opens documents of a list. `openFrom` names the list to their page, for the way back. */
export function useOpenDocument(openFrom: string) {
  const { key: historyKey } = useLocation();
  const openOnce = useOpenOnce();
  const openDocument = useCallback(
    (documentId: string) => {
      if (openOnce(documentDetailRoute(documentId, openFrom))) openedDocuments.set(historyKey, documentId);
    },
    [openOnce, openFrom, historyKey],
  );
  return { openDocument, returnedFrom: openedDocuments.get(historyKey) ?? '' };
}
