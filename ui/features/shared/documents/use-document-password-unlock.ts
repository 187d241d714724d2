import { type FormEvent, useCallback, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../run-action.ts';

export interface DocumentPasswordUnlockOptions {
  onAfterUnlock: (documentId: string) => unknown;
  setStatus: (message: string) => void;
  successMessage?: string;
}

/** The dialog's state while it is closed. Closing it forgets the password. */
const CLOSED = {
  documentPasswordDialogOpen: false,
  documentPasswordDocumentId: '',
  documentPassword: '',
  documentPasswordVisible: false,
  documentPasswordError: '',
};

/** Unlocks protected PDFs; `state` and `actions` feed a `DocumentPasswordDialog`. */
export function useDocumentPasswordUnlock({
  onAfterUnlock,
  setStatus,
  successMessage = 'Password accepted locally. Korvano is reading this document now.',
}: DocumentPasswordUnlockOptions) {
  const [dialog, setDialog] = useState(CLOSED);
  const [unlockingDocumentId, setUnlockingDocumentId] = useState('');
  const setDocumentPasswordError = (documentPasswordError: string) =>
    setDialog((current) => ({ ...current, documentPasswordError }));

  const openDocumentPasswordDialog = useCallback((documentId: string) => {
    const documentPasswordDocumentId = documentId.trim();
    if (documentPasswordDocumentId)
      setDialog({ ...CLOSED, documentPasswordDialogOpen: true, documentPasswordDocumentId });
  }, []);
  const closeDocumentPasswordDialog = () => setDialog(CLOSED);

  const handleUnlockDocument = async (event?: FormEvent): Promise<boolean> => {
    event?.preventDefault();
    const documentId = dialog.documentPasswordDocumentId;
    const password = dialog.documentPassword;
    if (!documentId || password === '') {
      setDocumentPasswordError(
        documentId
          ? 'Enter this document password to unlock processing.'
          : 'Choose a locked document to unlock.',
      );
      return false;
    }
    const isUnlocked = await runAction({
      action: async () => {
        await getBridge().documents.unlockAndProcess(documentId, password);
        closeDocumentPasswordDialog();
        await onAfterUnlock(documentId);
        setStatus(successMessage);
        return true;
      },
      fallbackError: 'Could not unlock this document.',
      setError: setDocumentPasswordError,
      before: () => {
        setUnlockingDocumentId(documentId);
        setStatus('');
      },
      after: () => setUnlockingDocumentId(''),
    });
    return isUnlocked ?? false;
  };

  return {
    state: { ...dialog, unlockingDocumentId },
    actions: {
      openDocumentPasswordDialog,
      closeDocumentPasswordDialog,
      setDocumentPassword: (documentPassword: string) =>
        setDialog((current) => ({ ...current, documentPassword })),
      toggleDocumentPasswordVisible: () =>
        setDialog((current) => ({ ...current, documentPasswordVisible: !current.documentPasswordVisible })),
      handleUnlockDocument,
    },
  };
}
