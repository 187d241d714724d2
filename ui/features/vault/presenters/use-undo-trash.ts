import { useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { restoredMessage } from '../../shared/documents/restored-message.ts';
import type { TrashedDocument } from '../../shared/documents/use-trash-notice.ts';
import { runAction } from '../../shared/run-action.ts';

/** Brings back the document that was moved to Trash last. */
export function useUndoTrash({
  setError,
  setStatus,
  setDeletingDocId,
  reload,
}: {
  setError: (message: string) => void;
  setStatus: (message: string) => void;
  setDeletingDocId: (documentId: string) => void;
  reload: () => Promise<unknown>;
}) {
  const [lastTrashedDocument, setLastTrashedDocument] = useState<TrashedDocument | null>(null);
  const handleUndoTrash = async () => {
    if (!lastTrashedDocument) return;
    const { id, originalName } = lastTrashedDocument;
    await runAction({
      action: async () => {
        const { restored } = await getBridge().vault.restoreDocument(id);
        setStatus(restoredMessage(restored, `Restored "${originalName}".`));
        await reload();
      },
      fallbackError: 'Could not restore document.',
      setError,
      before: () => setDeletingDocId(id),
      after: () => setDeletingDocId(''),
    });
  };
  return { lastTrashedDocument, setLastTrashedDocument, handleUndoTrash };
}
