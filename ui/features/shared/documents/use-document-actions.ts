import { useMemo, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useConfirm, useRereadConfirm } from '../confirm-provider.tsx';
import { runAction } from '../run-action.ts';
import { useLatest } from '../use-latest.ts';
import { toUserMessage } from '../user-message.ts';
import type { DocumentSummary } from './document-summary.ts';
import type { RenameOutcome } from './use-rename-document.ts';

export interface DocumentActionsOptions {
  /** Reloads what the screen lists. */
  onChanged: () => unknown;
  setError: (message: string) => void;
  setStatus: (message: string) => void;
  openDocumentPasswordDialog: (documentId: string) => void;
  /** Tells the person, and how to take it back. */
  onTrashed: (document: { readonly id: string; readonly originalName: string }) => void;
}

const RENAMED_ELSEWHERE =
  'This document was renamed elsewhere since you opened it. Close and rename it again.';

/** What a `DocumentTileMenu` does with one document. The actions stay the same ones while the screen is shown. */
export function useDocumentActions(options: DocumentActionsOptions) {
  const [previewingDocId, setPreviewingDocId] = useState('');
  const [deletingDocId, setDeletingDocId] = useState('');
  const confirm = useConfirm();
  const confirmReread = useRereadConfirm();
  const latest = useLatest(options);

  const actions = useMemo(() => {
    const run = (
      fallbackError: string,
      action: () => Promise<unknown>,
      hooks: { before?: () => void; after?: () => void } = {},
    ) =>
      runAction({
        action,
        fallbackError,
        setError: (message) => latest.current.setError(message),
        before: () => {
          hooks.before?.();
          latest.current.setStatus('');
        },
        ...(hooks.after ? { after: hooks.after } : {}),
      });

    return {
      handleRenameDocument: async (document: DocumentSummary, name: string): Promise<RenameOutcome> => {
        try {
          const { accepted } = await getBridge().vault.renameDocument(
            document.id,
            name,
            document.originalName,
            document.renameRevision,
          );
          if (!accepted) return { ok: false, error: RENAMED_ELSEWHERE };
        } catch (failure) {
          return { ok: false, error: toUserMessage(failure, 'Could not rename document.') };
        }
        latest.current.onChanged();
        latest.current.setStatus('Document renamed.');
        return { ok: true };
      },

      /** At its first page unless another is given. */
      handleOpenPreview: async (documentId: string, page?: number) => {
        if (!documentId.trim()) return;
        await run(
          'Could not open document preview.',
          async () => {
            await getBridge().vault.openDocumentPreview(documentId, page);
            await latest.current.onChanged();
            latest.current.setStatus('Document preview opened.');
          },
          { before: () => setPreviewingDocId(documentId), after: () => setPreviewingDocId('') },
        );
      },

      handleRerunExtraction: async (documentId: string, documentName = '') => {
        if (!documentId.trim()) return;
        await run('Could not re-read document.', async () => {
          const { maintenance } = getBridge();
          let answer = await maintenance.rerunDocumentExtraction(documentId);
          if ('confirmationRequired' in answer) {
            if (!(await confirmReread(documentName))) return;
            answer = await maintenance.rerunDocumentExtraction(documentId, { overwriteConfirmed: true });
          }
          await latest.current.onChanged();
          if ('passwordRequired' in answer && answer.passwordRequired)
            latest.current.openDocumentPasswordDialog(documentId);
          else if (answer.queued) latest.current.setStatus('Metadata extraction started.');
        });
      },

      handleDeleteDocument: async (documentId: string, documentName = '') => {
        const isAgreed = await confirm({
          title: `Move "${documentName || 'this document'}" to Trash?`,
          body: 'You can restore it later.',
          confirmLabel: 'Move to Trash',
        });
        if (!isAgreed) return;
        const originalName = documentName || 'Document';
        await run(
          'Could not delete document.',
          async () => {
            await getBridge().vault.deleteDocument(documentId);
            latest.current.onTrashed({ id: documentId, originalName });
            await latest.current.onChanged();
          },
          { before: () => setDeletingDocId(documentId), after: () => setDeletingDocId('') },
        );
      },
    };
  }, [latest, confirm, confirmReread]);

  return { state: { previewingDocId, deletingDocId }, actions };
}
