import './organization.css';
import { Page } from '../../../components/page.tsx';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { DuplicateCleanupSection, SettledDuplicatesSection } from './duplicate-cleanup-section.tsx';

export function OrganizationView(presenter: OrganizationPresenter) {
  return (
    <Page title="Organize" description="What only you can decide about your documents.">
      <DuplicateCleanupSection {...presenter} />
      <SettledDuplicatesSection {...presenter} />
    </Page>
  );
}
