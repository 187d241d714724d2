import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { RunCredentialAction } from './credential-action.ts';
import { type CredentialView, useCredentialDerivedState } from './derived-state.ts';
import { useCredentialLists } from './use-credential-lists.ts';
import { useCredentialSearch } from './use-credential-search.ts';
import { useItemDialog } from './use-item-dialog.ts';
import { useRowActions } from './use-row-actions.ts';

export interface CredentialVaultOptions {
  /** The item type that the page is limited to; empty for every one. */
  readonly typeScope: string;
  /** The items are on screen. */
  readonly enabled: boolean;
  readonly initialView: CredentialView;
  /** An item to open at once. */
  readonly initialEntryId: string;
  /** Begin a new item at once. */
  readonly initialNewEntry: boolean;
  /** Go on at once with an edit that a lock cut short. */
  readonly initialDraft: boolean;
  /** One of them is being done, and is not to be done again. */
  readonly onInitialTaken: () => void;
}

const SHOWN_VIEWS: ReadonlySet<CredentialView> = new Set(['all', 'favorites', 'archived']);

export type CredentialVaultPresenter = ReturnType<typeof useCredentialVault>;
/** What the parts of the screen get. */
export type CredentialPieces = Pick<CredentialVaultPresenter, 'state' | 'vm' | 'actions'>;

/** The person's passwords, cards, notes and keys on screen: what is loaded, searched, open and being done. */
export function useCredentialVault({
  typeScope,
  enabled,
  initialView,
  initialEntryId,
  initialNewEntry,
  initialDraft,
  onInitialTaken,
}: CredentialVaultOptions) {
  const [error, setError] = useState('');
  const [busyAction, setBusyAction] = useState('');
  const [activeView, setActiveView] = useState(initialView);
  const { showSuccess } = useNotifier();
  const { loadLists, isLoaded, loading, ...lists } = useCredentialLists();
  const search = useCredentialSearch({
    enabled,
    activeView,
    typeScope,
    entries: lists.entries,
    healthReport: lists.healthReport,
    setError,
  });

  const run: RunCredentialAction = useCallback(
    ({ busy, fallbackError, action }) =>
      runAction({
        action,
        fallbackError,
        area: 'credentials',
        setError,
        before: () => setBusyAction(busy),
        after: () => setBusyAction(''),
      }),
    [],
  );

  const { loadEntries, handleItemsChanged, ...dialog } = useItemDialog({
    typeScope,
    run,
    loadLists,
    setError,
  });
  const rowActions = useRowActions(run, loadEntries);
  const loadFirst = useCallback(
    () => runAction({ action: loadEntries, fallbackError: 'Could not load your items.', setError }),
    [loadEntries],
  );
  useEffect(() => {
    if (enabled) void loadFirst();
  }, [enabled, loadFirst]);

  useEffect(() => {
    if (!enabled) return undefined;
    return getBridge().mobileSync.onDataChanged(({ kind }) => {
      if (kind === 'credentials')
        handleItemsChanged().catch((failure) =>
          console.error('[credential-vault] what a phone changed could not be shown:', failure),
        );
    });
  }, [enabled, handleItemsChanged]);

  const { handleSelectEntry, handleNewEntry, handleResumeDraft } = dialog.actions;
  useEffect(() => {
    if (!isLoaded || !(initialEntryId || initialNewEntry || initialDraft)) return;
    onInitialTaken();
    if (initialEntryId) void handleSelectEntry(initialEntryId);
    else if (initialDraft) void handleResumeDraft();
    else handleNewEntry();
  }, [
    isLoaded,
    initialEntryId,
    initialNewEntry,
    initialDraft,
    onInitialTaken,
    handleSelectEntry,
    handleNewEntry,
    handleResumeDraft,
  ]);

  const derived = useCredentialDerivedState({
    ...lists,
    searchResults: search.state.searchResults,
    searchActive: search.state.searchActive,
    activeView,
    typeScope,
  });
  const selectedId = dialog.vm.selectedEntry?.id;

  /** Of what narrows the list only the favorites and the archive stay in sight beside a search. */
  const leaveHiddenView = () => setActiveView((view) => (SHOWN_VIEWS.has(view) ? view : 'all'));

  return {
    state: { error, loading, busyAction, activeView, ...search.state, ...dialog.state },
    vm: {
      typeScope,
      isLoaded,
      healthReport: lists.healthReport,
      aggregateIssueCounts: lists.healthReport?.issueCounts ?? {},
      deletedCount: lists.deletedEntries.length,
      ...derived,
      ...dialog.vm,
      selectedIssues: lists.healthReport?.items.find(({ id }) => id === selectedId)?.issues ?? [],
    },
    actions: {
      ...search.actions,
      ...dialog.actions,
      ...rowActions,
      loadFirst,
      dismissError: () => setError(''),

      handleSearchChange: (query: string) => {
        if (query) {
          leaveHiddenView();
          search.actions.handleCredentialFilterChange('');
        }
        search.actions.handleSearchChange(query);
      },
      /** Lists what was counted for it, among all items of the type that the page is limited to. */
      handleCredentialFilterChange: (filter: string) => {
        setActiveView('all');
        search.actions.handleSearchChange('');
        search.actions.handleCredentialFilterChange(filter);
      },

      refreshOrganization: () =>
        run({
          busy: 'credential-organization',
          fallbackError: 'Could not refresh password manager organization.',
          action: async () => {
            await loadLists();
            showSuccess('Password manager organization refreshed.');
          },
        }),

      handleSetActiveView: (view: CredentialView) => {
        setActiveView(view);
        if (!SHOWN_VIEWS.has(view)) search.actions.handleSearchChange('');
        search.actions.handleCredentialFilterChange('');
      },
    },
  };
}
