import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';
import { useSession } from '../../session/session-context.ts';
import { useConfirm } from '../../shared/confirm-provider.tsx';
import { restoredMessage } from '../../shared/documents/restored-message.ts';
import { endTrashNotice } from '../../shared/documents/use-trash-notice.ts';
import { countOf } from '../../shared/formats.ts';
import { mentionKeptVault } from '../../shared/mention-kept-vault.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useUndoNotice } from '../../shared/use-undo-notice.ts';

/** As many as the page lists; the trash may hold more. */
const LISTED = 1_000;

export type TrashPresenter = ReturnType<typeof useTrash>;

/** The documents in the trash, and the two ways out of it. */
export function useTrash() {
  const { effects } = useSession();
  const [documents, setDocuments] = useState<readonly DocumentListRecord[]>([]);
  /** Passwords, cards and notes have a Trash of their own. */
  const [deletedItemCount, setDeletedItemCount] = useState(0);
  const [loading, setLoading] = useState(true);
  /** Of the first load alone; what fails later is told in a toast. */
  const [error, setError] = useState('');
  /** `restore:` or `purge:` with the document's id, or `delete-all`. */
  const [busyAction, setBusyAction] = useState('');
  const confirm = useConfirm();
  const { showSuccess, showWarning, showError } = useNotifier();

  const loadTrash = useCallback(async () => {
    try {
      setDocuments(await getBridge().vault.listTrash(LISTED));
    } finally {
      setLoading(false);
    }
  }, []);
  const loadFirst = useCallback(
    () => runAction({ action: loadTrash, fallbackError: 'Could not load Trash.', setError }),
    [loadTrash],
  );
  useEffect(() => void loadFirst(), [loadFirst]);
  // What went there last can be taken back on this page too, by the message that says so.
  useUndoNotice(loadTrash);
  useEffect(() => {
    if (!isFeatureEnabled('credentialsVault')) return;
    let isCurrent = true;
    getBridge()
      .credentials.listDeleted()
      .then(
        ({ length }) => isCurrent && setDeletedItemCount(length),
        () => {
          // They are told of where they are listed.
        },
      );
    return () => {
      isCurrent = false;
    };
  }, []);

  /** What was done is told even when the list can't be renewed after it. */
  const run = (name: string, fallbackError: string, action: () => Promise<() => unknown>) =>
    runAction({
      action: async () => {
        const tell = await action();
        await Promise.allSettled([loadTrash(), effects.loadDocuments()]);
        tell();
      },
      fallbackError,
      setError: showError,
      before: () => setBusyAction(name),
      after: () => setBusyAction(''),
    });

  return {
    state: { documents, deletedItemCount, loading, error, busyAction },
    vm: { totalBytes: documents.reduce((sum, { sizeBytes }) => sum + sizeBytes, 0) },
    actions: {
      loadTrash: () => {
        setLoading(true);
        return loadFirst();
      },

      handleRestore: (id: string) =>
        run(`restore:${id}`, 'Could not restore document.', async () => {
          const { restored } = await getBridge().vault.restoreDocument(id);
          endTrashNotice(id);
          return () => showSuccess(restoredMessage(restored, 'Document restored.'));
        }),

      handlePurge: async (id: string, name: string) => {
        const isAgreed = await confirm({
          title: `Permanently delete "${name || 'this document'}"?`,
          body: await mentionKeptVault(
            'This removes the encrypted file, history, and metadata and cannot be undone.',
          ),
          confirmLabel: 'Delete Forever',
          isDanger: true,
        });
        if (!isAgreed) return;
        await run(`purge:${id}`, 'Could not permanently delete document.', async () => {
          await getBridge().vault.purgeDocument(id);
          endTrashNotice(id);
          return () => showSuccess('Document permanently deleted.');
        });
      },

      handleDeleteAll: async () => {
        const count = await getBridge()
          .vault.getSummary()
          .then(({ trashDocuments }) => trashDocuments)
          .catch(() => documents.length);
        const isAgreed = await confirm({
          title: `Permanently delete ${count === 1 ? 'the' : 'all'} ${countOf(count, 'document')} in Trash?`,
          body: await mentionKeptVault('This cannot be undone.'),
          confirmLabel: 'Delete All',
          isDanger: true,
        });
        if (!isAgreed) return;
        await run('delete-all', 'Could not delete all Trash documents.', async () => {
          const { failed } = await getBridge().vault.emptyTrash();
          for (const { id } of documents) endTrashNotice(id);
          return () =>
            failed.length > 0
              ? showWarning(`Delete All completed with ${countOf(failed.length, 'failure')}.`)
              : showSuccess('All Trash documents permanently deleted.');
        });
      },
    },
  };
}
