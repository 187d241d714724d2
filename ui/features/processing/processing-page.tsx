/*
 * Joins the page's hook to its view and hands the same unlock state and actions to the password
 * dialog, which stands beside the view, not inside a row.
 */
import { UnlockDocumentDialog } from '../shared/documents/unlock-document-dialog.tsx';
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
      <UnlockDocumentDialog state={unlock} actions={actions} />
    </WorkspacePage>
  );
}
