import { useCallback } from 'react';
import { useNavigate } from 'react-router';
import { useOrganizePanelLink } from '../../session/section-links.ts';
import { useSession } from '../../session/session-context.ts';
import { documentDetailRoute } from '../../shared/documents/document-words.ts';
import { useDocumentActions } from '../../shared/documents/use-document-actions.ts';
import { useTrashNotice } from '../../shared/documents/use-trash-notice.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useDuplicateReviewPresenter } from './use-duplicate-review.ts';

export type OrganizationPresenter = ReturnType<typeof useOrganizationPresenter>;

/** The way back from a document leads here. */
const OPEN_FROM = 'organize';

/** What waits for a person's decision on how their papers are kept. */
export function useOrganizationPresenter() {
  useOrganizePanelLink();
  const navigate = useNavigate();
  const { effects } = useSession();
  const { showError, showSuccess } = useNotifier();
  const messages = { setError: showError, setStatus: showSuccess };
  const duplicates = useDuplicateReviewPresenter(messages);
  const tellTrashed = useTrashNotice(duplicates.load);
  const documents = useDocumentActions({
    ...messages,
    onChanged: () => Promise.allSettled([duplicates.load(), effects.loadDocuments()]),
    openDocumentPasswordDialog: () => {},
    onTrashed: tellTrashed,
  });
  const openDocument = useCallback(
    (documentId: string) => void navigate(documentDetailRoute(documentId, OPEN_FROM)),
    [navigate],
  );
  return {
    state: { ...duplicates.state, ...documents.state },
    vm: {
      clusters: duplicates.groups.filter(({ isSettled }) => !isSettled),
      settledGroups: duplicates.groups.filter(({ isSettled }) => isSettled),
    },
    actions: {
      ...duplicates.actions,
      ...documents.actions,
      loadDuplicates: duplicates.load,
      openDocument,
    },
  };
}
