import { EmptyState } from '../../components/empty-state.tsx';
import { Page } from '../../components/page.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';

export function VaultPage() {
  return (
    <WorkspacePage>
      <Page title="Documents" description="Everything here is encrypted and stays on this computer.">
        <EmptyState
          icon="folder_open"
          title="Your vault is empty"
          message="It is ready for the papers that matter to you."
        />
      </Page>
    </WorkspacePage>
  );
}
