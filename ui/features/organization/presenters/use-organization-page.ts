/*
 * Composes the organization page's state, view data and actions from smaller hooks, several of
 * which share one `run`. `loadAll` reads the collections first, then the copies, then look-alikes
 * and suggestions; it runs on mount, when reading starts or ends, and after changes to filings.
 * The page's own state is `view`: the mode and the chosen collections, whose ids are handed to
 * `useCollections`. Opening a document stores that view in `leftViews` under the history key, and
 * the next mount under the same key takes it up again.
 */
import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import { useCallback, useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { type OrganizeMode, useOrganizePanelLink } from '../../session/section-links.ts';
import { useSession } from '../../session/session-context.ts';
import { documentDetailRoute } from '../../shared/documents/document-words.ts';
import { useDocumentActions } from '../../shared/documents/use-document-actions.ts';
import { useDocumentPasswordUnlock } from '../../shared/documents/use-document-password-unlock.ts';
import { useTrashNotice } from '../../shared/documents/use-trash-notice.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useOpenOnce } from '../../shared/use-open-once.ts';
import { noteWaitingDecisions } from '../../shared/waiting-decisions.ts';
import { useBusyActions } from './use-busy-actions.ts';
import { useCollectionSuggestions } from './use-collection-suggestions.ts';
import { useCollections } from './use-collections.ts';
import { useDuplicateReviewPresenter } from './use-duplicate-review.ts';
import { useSuggestionSelection } from './use-suggestion-selection.ts';

export type OrganizationPresenter = ReturnType<typeof useOrganizationPresenter>;

/** After that they are being compared anew, and the rest of the page doesn't wait for it. */
const COPIES_ALONE_MS = 1_000;

/** The way back from a document leads here. */
const OPEN_FROM = 'organize';

interface PageView {
  readonly mode: OrganizeMode;
  /**
   * Empty means that no collection is chosen; a toggled one is added at the end.
   */
  readonly selectedCollectionIds: readonly string[];
}

/** By page of the history, what it showed when a document was opened: the way back leads to it again. */
const leftViews = new Map<string, PageView>();

/** Where documents lie, and what waits for a person's decision about them. */
export function useOrganizationPresenter() {
  const { initialMode, initialCollectionId } = useOrganizePanelLink();
  const { key: historyKey } = useLocation();
  // The initializer runs once per mount: a remembered view wins over the link, and a link without
  // a collection gives an empty choice.
  const [view, setView] = useState<PageView>(
    () =>
      leftViews.get(historyKey) ?? {
        mode: initialMode,
        selectedCollectionIds: initialCollectionId ? [initialCollectionId] : [],
      },
  );
  // Deleted in an effect, after the state has taken the view, so a remembered view serves one
  // return. `void` keeps the boolean from `delete` from being handed to React as a cleanup.
  useEffect(() => void leftViews.delete(historyKey), [historyKey]);
  const { selectedCollectionIds } = view;
  const select = (ids: readonly string[]) =>
    setView((current) => ({ ...current, selectedCollectionIds: ids }));

  const { state: session, effects } = useSession();
  const { busyActions, run } = useBusyActions();
  const collections = useCollections(run, selectedCollectionIds);
  const duplicates = useDuplicateReviewPresenter(run);
  const suggestions = useCollectionSuggestions(run, collections.load);
  const { collectionSuggestions } = suggestions;
  const selection = useSuggestionSelection(run, collectionSuggestions, () =>
    Promise.all([collections.load(), suggestions.load()]),
  );
  // Taken out so that the callback below depends on the functions themselves. A dependency that
  // changed on each render would give a new `loadAll` each time, and the effect that runs it would
  // load again after each render.
  const [loadCollections, loadSuggestions] = [collections.load, suggestions.load];
  const { loadCopies, loadLookAlikes } = duplicates;
  const loadAll = useCallback(async () => {
    // They are there at once; to compare a large vault's documents takes a while.
    await loadCollections();
    const copies = loadCopies();
    // They stand first on the page, and whatever is asked for beside them takes as much of the time.
    await Promise.race([copies, new Promise((resolve) => setTimeout(resolve, COPIES_ALONE_MS))]);
    // `copies` is waited for again because the timer may have won the race: after 1,000 ms the
    // other two lists start while the copies are still being compared.
    await Promise.all([copies, loadLookAlikes(), loadSuggestions()]);
  }, [loadCollections, loadCopies, loadLookAlikes, loadSuggestions]);
  // What has been read meanwhile may be a copy of something, or want a place.
  const isReading = session.processingQueue.length > 0;
  // Depends on the boolean, not on the queue's length: going from 3 documents to 2 loads nothing,
  // going from 1 to 0 does.
  useEffect(() => void loadAll(), [loadAll, isReading]);

  const reload = () => {
    if (selectedCollectionIds.length > 0) void collections.loadDocuments();
    // With `allSettled`, one failed reading doesn't reject the whole.
    return Promise.allSettled([loadAll(), effects.loadDocuments()]);
  };
  const { showError, showSuccess } = useNotifier();
  const password = useDocumentPasswordUnlock({ onAfterUnlock: reload, setStatus: showSuccess });
  const documents = useDocumentActions({
    setError: showError,
    setStatus: showSuccess,
    onChanged: reload,
    openDocumentPasswordDialog: password.actions.openDocumentPasswordDialog,
    onTrashed: useTrashNotice(reload),
  });
  const openOnce = useOpenOnce();
  const openDocument = (documentId: string) => {
    if (openOnce(documentDetailRoute(documentId, OPEN_FROM))) leftViews.set(historyKey, view);
  };

  const clusters = duplicates.groups.filter(({ isSettled }) => !isSettled);
  // `loading` covers the copies alone, so the count may be noted before the look-alikes arrive and
  // is noted again when they change it. Without the check, a count that leaves out the copies
  // would be noted while they are still being read.
  const isListed = !duplicates.state.loading && !suggestions.state.suggestionsLoading;
  const waiting = clusters.length + collectionSuggestions.length;
  useEffect(() => {
    if (isListed) noteWaitingDecisions(waiting);
  }, [isListed, waiting]);
  // Later spreads win over earlier ones with the same name. `handleDeleteCollection` and
  // `handleOrganize` below rely on this to wrap the versions from `collections.actions`.
  return {
    state: {
      ...view,
      busyActions,
      ...collections.state,
      ...duplicates.state,
      ...suggestions.state,
      ...documents.state,
      ...password.state,
    },
    vm: {
      ...collections.vm,
      isVaultEmpty: session.documentsState === 'ready' && session.library.total === 0,
      clusters,
      settledGroups: duplicates.groups.filter(({ isSettled }) => isSettled),
      collectionSuggestions,
      decidableSuggestions: selection.decidable,
      selectedDocumentIds: selection.selectedDocumentIds,
      openFrom: OPEN_FROM,
    },
    actions: {
      ...collections.actions,
      ...duplicates.actions,
      ...suggestions.actions,
      ...selection.actions,
      ...documents.actions,
      ...password.actions,
      /** What is gone can't stay chosen. */
      handleDeleteCollection: async (collection: CollectionView) => {
        if (await collections.actions.handleDeleteCollection(collection))
          select(selectedCollectionIds.filter((id) => id !== collection.id));
      },
      /** What is unsure is proposed then. */
      handleOrganize: async () => {
        if (await collections.actions.handleOrganize()) await loadAll();
      },
      loadDuplicates: duplicates.load,
      loadSuggestions: suggestions.load,
      loadCollections: collections.load,
      loadCollectionDocuments: collections.loadDocuments,
      openDocument,
      /** A document was filed elsewhere. */
      reloadFilings: () => {
        void collections.loadDocuments();
        void loadAll();
      },
      handleUpdateMembership: (documentId: string, collectionId: string, action: 'add' | 'remove') =>
        run(
          `membership:${documentId}:${collectionId}`,
          'Could not update collection membership.',
          async () => {
            await getBridge().organization.updateMembership(documentId, collectionId, action);
            // The shown documents are read without waiting, but `loadAll` is awaited, so the
            // success text is returned only after it.
            void collections.loadDocuments();
            await loadAll();
            return action === 'add' ? 'Added to the collection.' : 'Removed from the collection.';
          },
        ),
      setMode: (mode: OrganizeMode) => setView((current) => ({ ...current, mode })),
      onOpen: (collectionId: string) => select([collectionId]),
      clearSelectedCollections: () => select([]),
      // With a and b chosen, toggling b leaves a, and toggling c gives a, b, c.
      toggleSelectedCollectionId: (collectionId: string) =>
        select(
          selectedCollectionIds.includes(collectionId)
            ? selectedCollectionIds.filter((id) => id !== collectionId)
            : [...selectedCollectionIds, collectionId],
        ),
    },
  };
}
