import { useEffect, useRef } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import type { Session } from './use-session-presenter.ts';

const BUSY_INTERVAL_MS = 2_000;
const QUIET_INTERVAL_MS = 6_000;
/** The list of a large vault takes its time, and the page must not spend more than a small part of its own on it. */
const REST_FOR_WORK = 10;

/** Nobody asked for these refreshes, so their failures go to the console and the screens keep what they have. */
function refreshQuietly(action: () => Promise<unknown>, fallbackError: string, label: string): void {
  void runAction({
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

  useEffect(() => refreshQuietly(loadStatus, 'Could not load vault status.', 'initial status'), [loadStatus]);

  useEffect(() => {
    if (enabled) refreshQuietly(refreshAll, 'Could not refresh vault data.', 'initial refresh');
  }, [enabled, refreshAll]);

  useEffect(() => {
    if (!enabled) return;
    return getBridge().mobileSync.onDataChanged(({ kind }) => {
      if (kind === 'documents')
        refreshQuietly(loadDocuments, 'Could not refresh after mobile sync.', 'mobile-sync refresh');
    });
  }, [enabled, loadDocuments]);

  useQueuePoller({ enabled, pendingCount: state.queueStats.pending, searching: state.searching, effects });
}

/** Looks often while documents are being read. The list itself waits while the person searches in it. */
function useQueuePoller({
  enabled,
  pendingCount,
  searching,
  effects,
}: {
  enabled: boolean;
  pendingCount: number;
  searching: boolean;
  effects: Session['effects'];
}): void {
  const latest = useRef({ searching, effects });
  useEffect(() => {
    latest.current = { searching, effects };
  });
  const isBusy = pendingCount > 0;
  useEffect(() => {
    if (!enabled) return;
    let restUntil = 0;
    const loadDocumentsAtLeisure = async (loadDocuments: () => Promise<void>) => {
      const start = performance.now();
      if (start < restUntil) return;
      restUntil = Number.POSITIVE_INFINITY;
      try {
        await loadDocuments();
      } finally {
        const end = performance.now();
        restUntil = end + (end - start) * REST_FOR_WORK;
      }
    };
    const look = async () => {
      const { loadDocuments, loadProcessingQueue, loadQueueStats, loadUpcomingRenewals } =
        latest.current.effects;
      const loads = [loadQueueStats(), loadProcessingQueue(), loadUpcomingRenewals()];
      if (isBusy && !latest.current.searching) loads.push(loadDocumentsAtLeisure(loadDocuments));
      await Promise.all(loads);
    };
    const timer = setInterval(
      () => refreshQuietly(look, 'Could not refresh the processing queue.', 'queue refresh'),
      isBusy ? BUSY_INTERVAL_MS : QUIET_INTERVAL_MS,
    );
    return () => clearInterval(timer);
  }, [enabled, isBusy]);
}
