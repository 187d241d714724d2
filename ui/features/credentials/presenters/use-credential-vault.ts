import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useConfirm } from '../../shared/confirm-provider.tsx';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { RunCredentialAction } from './credential-action.ts';
import { type CredentialView, useCredentialDerivedState } from './derived-state.ts';
import { useCredentialLists } from './use-credential-lists.ts';
import { useCredentialSearch } from './use-credential-search.ts';
import { useItemDialog } from './use-item-dialog.ts';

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

export type CredentialVaultPresenter = ReturnType<typeof useCredentialVault>;
/** What the parts of the screen get. */
export type CredentialPieces = Pick<CredentialVaultPresenter, 'state' | 'vm' | 'actions'>;

const FLAG_TOASTS = {
  favorite: ['Removed from favorites.', 'Added to favorites.'],
  archived: ['Item unarchived.', 'Item archived.'],
} as const;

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
  const confirm = useConfirm();
  const { showSuccess } = useNotifier();
  const { loadLists, isLoaded, loading, ...lists } = useCredentialLists();
  const search = useCredentialSearch({
    enabled,
    activeView,
    typeScope,
    entries: lists.entries,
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

  const { loadEntries, ...dialog } = useItemDialog({ typeScope, run, loadLists, setError });
  const loadFirst = useCallback(
    () => runAction({ action: loadEntries, fallbackError: 'Could not load your items.', setError }),
    [loadEntries],
  );
  useEffect(() => {
    if (enabled) void loadFirst();
  }, [enabled, loadFirst]);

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

  /** Nothing is searched in the Trash: whoever searches means the items that are there. */
  const leaveTrash = () => setActiveView((view) => (view === 'trash' ? 'all' : view));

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
      loadFirst,
      dismissError: () => setError(''),

      handleSearchChange: (query: string) => {
        if (query) leaveTrash();
        search.actions.handleSearchChange(query);
      },
      handleCredentialFilterChange: (filter: string) => {
        leaveTrash();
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
        search.actions.handleCredentialFilterChange('');
      },

      handleQuickCopyField: (id: string, field: string) =>
        run({
          busy: `copy:${id}:${field}`,
          fallbackError: 'Could not copy this field.',
          action: async () => {
            await getBridge().credentials.copyField(id, field);
            showSuccess('Copied. The clipboard forgets it in 30 seconds.');
          },
        }),

      handleQuickCloneEntry: (id: string) =>
        run({
          busy: `clone:${id}`,
          fallbackError: 'Could not clone this item.',
          action: async () => {
            const { title } = await getBridge().credentials.clone(id);
            await loadEntries();
            showSuccess(`“${title}” created.`);
          },
        }),

      handleToggleEntryFlag: (id: string, flag: 'favorite' | 'archived', value: boolean) =>
        run({
          busy: `${flag}:${id}`,
          fallbackError: `Could not update this ${flag === 'favorite' ? 'favorite' : 'archive'}.`,
          action: async () => {
            await getBridge().credentials.update(id, { [flag]: value });
            await loadEntries();
            showSuccess(FLAG_TOASTS[flag][value ? 1 : 0]);
          },
        }),

      handleQuickDeleteEntry: async (id: string, title: string) => {
        const isAgreed = await confirm({
          title: `Delete "${title}" from Passwords & PINs?`,
          body: 'It moves to the Trash, from where you can restore it.',
          confirmLabel: 'Move to Trash',
        });
        if (!isAgreed) return;
        await run({
          busy: `delete:${id}`,
          fallbackError: 'Could not delete credential entry.',
          action: async () => {
            await getBridge().credentials.delete(id);
            await loadEntries();
            showSuccess('Vault item deleted.');
          },
        });
      },

      handleRestoreEntry: (id: string) =>
        run({
          busy: `restore:${id}`,
          fallbackError: 'Could not restore this item.',
          action: async () => {
            await getBridge().credentials.restore(id);
            await loadEntries();
            showSuccess('Vault item restored.');
          },
        }),

      handlePurgeEntry: async (id: string) => {
        const isAgreed = await confirm({
          title: 'Permanently delete this credential entry?',
          body: 'This cannot be undone.',
          confirmLabel: 'Delete Forever',
          isDanger: true,
        });
        if (!isAgreed) return;
        await run({
          busy: `purge:${id}`,
          fallbackError: 'Could not permanently delete credential entry.',
          action: async () => {
            await getBridge().credentials.purge(id);
            await loadEntries();
            showSuccess('Vault item permanently deleted.');
          },
        });
      },
    },
  };
}
