import { useEffect, useSyncExternalStore } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { leisurely } from '../session/leisurely.ts';

/** Counting takes a moment in a large vault, and nobody waits for it. */
const REST_FOR_WORK = 50;

let count = 0;
const watchers = new Set<() => void>();

const counting = leisurely(async () => {
  try {
    noteWaitingDecisions(await getBridge().organization.countWaiting());
  } catch {
    // The vault was locked meanwhile, or the next page asks again.
  }
}, REST_FOR_WORK);

/** From the page that lists them: it knows best. */
export function noteWaitingDecisions(waiting: number): void {
  if (waiting === count) return;
  count = waiting;
  for (const watcher of watchers) watcher();
}

/**
 * How much waits for a decision about the order of the documents. It is counted anew with each page, and after documents have
 * been read or changed.
 */
export function useWaitingDecisions(page: string): number {
  useEffect(() => {
    if (page) counting.request();
  }, [page]);
  useEffect(
    () =>
      getBridge().mobileSync.onDataChanged(({ kind }) => {
        if (kind === 'documents' || kind === 'processing') counting.request();
      }),
    [],
  );
  return useSyncExternalStore(watch, () => count);
}

function watch(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}
