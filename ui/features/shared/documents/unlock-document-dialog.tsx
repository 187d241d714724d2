import { DocumentPasswordDialog } from './document-password-dialog.tsx';
import type { useDocumentPasswordUnlock } from './use-document-password-unlock.ts';

/** The password dialog over what `useDocumentPasswordUnlock` gives; a screen's own state and actions may hold it. */
export function UnlockDocumentDialog({ state, actions }: ReturnType<typeof useDocumentPasswordUnlock>) {
  return (
    <DocumentPasswordDialog
      open={state.documentPasswordDialogOpen}
      password={state.documentPassword}
      passwordVisible={state.documentPasswordVisible}
      pending={state.unlockingDocumentId !== ''}
      errorMessage={state.documentPasswordError}
      onChange={actions.setDocumentPassword}
      onToggleVisible={actions.toggleDocumentPasswordVisible}
      onCancel={actions.closeDocumentPasswordDialog}
      onSubmit={(event) => void actions.handleUnlockDocument(event)}
    />
  );
}
