import type { RereadQueued } from '@korvano/shared/bridge/maintenance.ts';
import { useCallback } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useRereadConfirm } from '../confirm-provider.tsx';

/** Has a document read again. Resolves with null when the person would rather keep the details that they confirmed. */
export function useReadAgain(): (documentId: string, documentName: string) => Promise<RereadQueued | null> {
  const confirmReread = useRereadConfirm();
  return useCallback(
    async (documentId, documentName) => {
      const { maintenance } = getBridge();
      const answer = await maintenance.rerunDocumentExtraction(documentId);
      if (answer.queued) return answer;
      if (!(await confirmReread(documentName))) return null;
      const confirmed = await maintenance.rerunDocumentExtraction(documentId, { overwriteConfirmed: true });
      return confirmed.queued ? confirmed : null;
    },
    [confirmReread],
  );
}
