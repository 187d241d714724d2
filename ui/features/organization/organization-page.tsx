import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useOrganizationPresenter } from './presenters/use-organization-page.ts';
import { OrganizationView } from './views/organization-view.tsx';

export function OrganizationPage() {
  const presenter = useOrganizationPresenter();
  return (
    <WorkspacePage>
      <OrganizationView {...presenter} />
    </WorkspacePage>
  );
}
