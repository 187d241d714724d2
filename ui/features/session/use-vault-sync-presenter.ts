import { useEffect, useRef } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import { type LeisurelyWork, leisurely } from './leisurely.ts';
import type { Session } from './use-session-presenter.ts';

const BUSY_INTERVAL_MS = 2_000;
const QUIET_INTERVAL_MS = 6_000;
/** The list of a large vault takes its time, and the page must not spend more than a small part of its own on it. */
const REST_FOR_WORK = 10;

/** Nobody asked for these refreshes, so their failures go to the console and the screens keep what they have. */
function refreshQuietly(
  action: () => Promise<unknown>,
  fallbackError: string,
  label: string,
): Promise<unknown> {
  return runAction({
    action,
    fallbackError,
    onError: (_failure, message) => console.error(`[vault-sync-presenter] ${label} failed:`, message),
  });
}

/** Keeps the vault's status and, while it is open, the shared data current. */
export function useVaultSyncPresenter({ state, vm, actions, effects }: Session): void {
  const { loadStatus, refreshAll } = actions;
  const { loadDocuments } = effects;
  const enabled = vm.isUnlocked;

  useEffect(
    () => void refreshQuietly(loadStatus, 'Could not load vault status.', 'initial status'),
    [loadStatus],
  );

  useEffect(() => {
    if (enabled) void refreshQuietly(refreshAll, 'Could not refresh vault data.', 'initial refresh');
  }, [enabled, refreshAll]);

  const documentsRefresh = useRef<LeisurelyWork | undefined>(undefined);
  useEffect(() => {
    if (!enabled) return;
    const refresh = leisurely(
      () => refreshQuietly(loadDocuments, 'Could not refresh the documents.', 'documents refresh'),
      REST_FOR_WORK,
    );
    documentsRefresh.current = refresh;
    const unsubscribe = getBridge().mobileSync.onDataChanged(({ kind }) => {
      if (kind === 'documents') refresh.request();
    });
    return () => {
      unsubscribe();
      refresh.stop();
    };
  }, [enabled, loadDocuments]);

  const pollState = useRef({ searching: state.searching, effects });
  useEffect(() => {
    pollState.current = { searching: state.searching, effects };
  });
  const isBusy = state.queueStats.pending > 0;
  useEffect(() => {
    if (!enabled) return;
    const look = async () => {
      const { searching, effects: latest } = pollState.current;
      // The list itself waits while the person searches in it.
      if (isBusy && !searching) documentsRefresh.current?.request();
      await Promise.all([
        latest.loadQueueStats(),
        latest.loadProcessingQueue(),
        latest.loadUpcomingRenewals(),
      ]);
    };
    const timer = setInterval(
      () => void refreshQuietly(look, 'Could not refresh the processing queue.', 'queue refresh'),
      isBusy ? BUSY_INTERVAL_MS : QUIET_INTERVAL_MS,
    );
    return () => clearInterval(timer);
  }, [enabled, isBusy]);
}
