import { useEffect } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import { leisurely } from './leisurely.ts';
import type { Session } from './use-session-presenter.ts';

/** How far a document has been read goes on by itself; whatever else changes in the vault is told. */
const PROGRESS_INTERVAL_MS = 2_000;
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
  const { loadDocuments, loadQueueStats, loadProcessingQueue, setMending } = effects;
  const enabled = vm.isUnlocked;

  useEffect(
    () => void refreshQuietly(loadStatus, 'Could not load vault status.', 'initial status'),
    [loadStatus],
  );

  // The unlock itself may meet the damage, before the page knows that the vault is open.
  useEffect(
    () =>
      getBridge().mobileSync.onDataChanged(({ kind }) => {
        if (kind === 'documents' || kind === 'mending') setMending(kind === 'mending');
      }),
    [setMending],
  );

  useEffect(() => {
    if (enabled) void refreshQuietly(refreshAll, 'Could not refresh vault data.', 'initial refresh');
  }, [enabled, refreshAll]);

  useEffect(() => {
    if (!enabled) return;
    const documents = leisurely(
      () => refreshQuietly(loadDocuments, 'Could not refresh the documents.', 'documents refresh'),
      REST_FOR_WORK,
    );
    const processing = leisurely(
      () =>
        refreshQuietly(
          () => Promise.all([loadQueueStats(), loadProcessingQueue()]),
          'Could not refresh the processing queue.',
          'queue refresh',
        ),
      REST_FOR_WORK,
    );
    const parts = { documents, processing };
    const unsubscribe = getBridge().mobileSync.onDataChanged(({ kind }) => {
      if (kind === 'documents' || kind === 'processing') parts[kind].request();
    });
    return () => {
      unsubscribe();
      documents.stop();
      processing.stop();
    };
  }, [enabled, loadDocuments, loadQueueStats, loadProcessingQueue]);

  const isBusy = state.queueStats.pending > 0;
  useEffect(() => {
    if (!enabled || !isBusy) return;
    const timer = setInterval(
      () => void refreshQuietly(loadProcessingQueue, 'Could not refresh the processing queue.', 'progress'),
      PROGRESS_INTERVAL_MS,
    );
    return () => clearInterval(timer);
  }, [enabled, isBusy, loadProcessingQueue]);
}
