import { DocumentPasswordDialog } from '../shared/documents/document-password-dialog.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { ProcessingView } from './processing-view.tsx';
import { useProcessingPage } from './use-processing-page.ts';

export function ProcessingPage() {
  const presenter = useProcessingPage();
  const { state, actions } = presenter;
  const { unlock } = state;
  return (
    <WorkspacePage>
      <ProcessingView {...presenter} />
      <DocumentPasswordDialog
        open={unlock.documentPasswordDialogOpen}
        password={unlock.documentPassword}
        passwordVisible={unlock.documentPasswordVisible}
        pending={unlock.unlockingDocumentId !== ''}
        errorMessage={unlock.documentPasswordError}
        onChange={actions.setDocumentPassword}
        onToggleVisible={actions.toggleDocumentPasswordVisible}
        onCancel={actions.closeDocumentPasswordDialog}
        onSubmit={(event) => void actions.handleUnlockDocument(event)}
      />
    </WorkspacePage>
  );
}
