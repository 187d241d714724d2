import { useEffect, useMemo } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useSession } from '../../session/session-context.ts';
import { runAction } from '../run-action.ts';
import { dismissToast, useNotifier } from '../toasts.ts';
import { useLatest } from '../use-latest.ts';

export interface TrashedDocument {
  readonly id: string;
  readonly originalName: string;
}

/** What the screens do that are shown when a document comes back. */
const watchers = new Set<() => unknown>();
/** Only what was moved last can be taken back there: a notice stays until it is dealt with, and many would pile up. */
let lastNotice: { readonly toast: number | null; readonly documentId: string } | null = null;

/** The document is no longer in the Trash, or nowhere any more: nothing is left to take back. */
export function endTrashNotice(documentId: string): void {
  if (lastNotice?.documentId === documentId) dismissLastNotice();
}

function dismissLastNotice(): void {
  if (lastNotice?.toast) dismissToast(lastNotice.toast);
  lastNotice = null;
}

/**
 * Says that a document was moved to Trash, with the way to take that back. It stays in sight on every page, since the
 * document's own is left behind. `onRestored` is called as long as the screen is shown, whichever screen said it.
 */
export function useTrashNotice(onRestored?: () => unknown): (document: TrashedDocument) => void {
  const { effects } = useSession();
  const { showToast, showSuccess, showError } = useNotifier();
  const latest = useLatest(onRestored);
  useEffect(() => {
    const watcher = () => latest.current?.();
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }, [latest]);
  return useMemo(() => {
    const restore = ({ id, originalName }: TrashedDocument) =>
      runAction({
        action: async () => {
          await getBridge().vault.restoreDocument(id);
          showSuccess(`Restored "${originalName}".`);
          await Promise.allSettled([effects.loadDocuments(), ...[...watchers].map((watcher) => watcher())]);
        },
        fallbackError: 'Could not restore document.',
        onError: (_failure, message) => showError(message),
      });
    return (document) => {
      dismissLastNotice();
      const toast = showToast(`Moved "${document.originalName}" to Trash.`, 'success', {
        label: 'Undo',
        run: () => void restore(document),
      });
      lastNotice = { toast, documentId: document.id };
    };
  }, [effects, showToast, showSuccess, showError]);
}
