import { useCallback } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { dismissToast } from '../toasts.ts';
import { useUndoNotice } from '../use-undo-notice.ts';
import { restoredMessage } from './restored-message.ts';

export interface TrashedDocument {
  readonly id: string;
  readonly originalName: string;
}

let lastNotice: { readonly toast: number | null; readonly documentId: string } | null = null;

/**
 * The document is no longer in the Trash, or nowhere any more: nothing is left to take back. Without an id, others were moved
 * there since, and "Undo" would seem to be about them.
 */
export function endTrashNotice(documentId = lastNotice?.documentId): void {
  if (!lastNotice || lastNotice.documentId !== documentId) return;
  if (lastNotice.toast) dismissToast(lastNotice.toast);
  lastNotice = null;
}

/**
 * Says that a document was moved to Trash, with the way to take that back. It stays in sight on every page, since the
 * document's own is left behind. `onRestored` is called as long as the screen is shown, whichever screen said it.
 */
export function useTrashNotice(onRestored?: () => unknown): (document: TrashedDocument) => void {
  const showUndo = useUndoNotice(onRestored);
  return useCallback(
    ({ id, originalName }) => {
      const toast = showUndo({
        message: `Moved "${originalName}" to Trash.`,
        undo: async () => {
          const { restored } = await getBridge().vault.restoreDocument(id);
          return restoredMessage(restored, `Restored "${originalName}".`);
        },
        fallbackError: 'Could not restore document.',
      });
      lastNotice = { toast, documentId: id };
    },
    [showUndo],
  );
}
