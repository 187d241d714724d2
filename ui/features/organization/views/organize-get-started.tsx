/*
 * Offers the first sorting run in a vault where nothing is filed, and exports the control for it
 * separately. `OrganizeAction` draws one of three things: an import link, a start button or a
 * progress bar. The `organize` entry in `busyActions` decides between the last two, so the bar
 * comes and goes with the action and not with the numbers.
 */
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { formatCount } from '../../shared/formats.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';

/** What stands in the place of suggestions before anything is filed. */
export function OrganizeGetStarted(presenter: OrganizationPresenter) {
  return (
    <SurfaceSection
      id="organization.get-started"
      title="Organize your vault"
      headingLevel={2}
      description="Nothing is filed yet. Organizing reads each document once and sorts it into collections."
    >
      <EmptyState
        icon="folder_managed"
        message="Anything the reader is unsure about will land on this tab for you to accept or reject."
        action={<OrganizeAction {...presenter} />}
      />
    </SurfaceSection>
  );
}

/** Sorts every document into collections; shows how far that is. */
export function OrganizeAction({ state, vm, actions }: OrganizationPresenter) {
  // Tested before the busy state, so an empty vault leads to the import whatever else is going on.
  if (vm.isVaultEmpty) return <LinkButton to="/vault?import=1">Import Documents</LinkButton>;
  if (!state.busyActions.has('organize'))
    return <Button onClick={() => void actions.handleOrganize()}>Organize My Vault</Button>;
  // A missing or zero total leaves `value` and `max` out and the label empty, so no false share is
  // shown. With 12 of 40 classified, the bar gets value 12, max 40 and the label "12 of 40".
  const { classified = 0, total = null } = state.classifyProgress ?? {};
  return (
    <ProgressBar
      className="organizeProgress"
      label="Sorting your documents"
      {...(total ? { value: classified, max: total } : {})}
      valueLabel={total ? `${formatCount(classified)} of ${formatCount(total)}` : ''}
    />
  );
}
