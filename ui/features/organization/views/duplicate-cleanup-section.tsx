import { useState } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { wasSectionOpen } from '../../../components/open-sections.ts';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import type { DuplicateReviewGroup } from '../presenters/duplicate-groups.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { DuplicateMatchCard } from './duplicate-match-card.tsx';

/** The next ones come up as these are settled. */
const SHOWN_AT_ONCE = 3;

/** Documents that the vault may hold twice, the surest first. */
export function DuplicateCleanupSection(presenter: OrganizationPresenter) {
  const { state, vm, actions } = presenter;
  const { clusters } = vm;
  const isLoaded = !state.loading && !(state.loadError && clusters.length === 0);
  return (
    <SurfaceSection
      id="organization.duplicates"
      title="Duplicate Cleanup"
      headingLevel={2}
      description="Documents that may be the same, with how much of what was read from them matches."
      titleBadge={
        isLoaded ? <Badge tone="count">{countOf(clusters.length, 'match', 'matches')}</Badge> : null
      }
      collapsible
      rows
    >
      {state.loading ? <EmptyState variant="loading" message="Loading duplicate groups…" /> : null}
      {state.loadError && clusters.length === 0 ? (
        <EmptyState
          variant="error"
          title="Could not load duplicate groups"
          message={state.loadError}
          action={<Button onClick={() => void actions.loadDuplicates()}>Try again</Button>}
        />
      ) : null}
      {isLoaded && clusters.length === 0 ? (
        <EmptyState
          icon="difference"
          title="No duplicate groups need review"
          message="Only strong exact, near-duplicate, or high-confidence version matches appear here. Lower-confidence similarities stay out of cleanup."
        />
      ) : null}
      <MatchCards {...presenter} groups={clusters} />
    </SurfaceSection>
  );
}

const SETTLED_SECTION = 'organization.duplicates-settled';

/** What was compared and needs nothing more, for a person who wonders or changes their mind. */
export function SettledDuplicatesSection(presenter: OrganizationPresenter) {
  const { settledGroups } = presenter.vm;
  // Pictures of what is folded away would be made for nobody.
  const [isOpen, setOpen] = useState(() => wasSectionOpen(SETTLED_SECTION) ?? false);
  if (settledGroups.length === 0) return null;
  return (
    <SurfaceSection
      id={SETTLED_SECTION}
      title="Settled"
      headingLevel={2}
      description="Versions whose latest one is known, and documents that look alike but are not the same."
      count={formatCount(settledGroups.length)}
      collapsible
      defaultOpen={false}
      onOpenChange={setOpen}
      rows
    >
      <MatchCards {...presenter} groups={isOpen ? settledGroups : []} />
    </SurfaceSection>
  );
}

function MatchCards({
  groups,
  ...presenter
}: OrganizationPresenter & { groups: readonly DuplicateReviewGroup[] }) {
  const [shownCount, setShownCount] = useState(SHOWN_AT_ONCE);
  return (
    <>
      {groups.slice(0, shownCount).map((group) => (
        <DuplicateMatchCard key={group.documents.map(({ id }) => id).join()} group={group} {...presenter} />
      ))}
      {groups.length > shownCount ? (
        <div className="organizeMore">
          <Button
            variant="secondary"
            size="sm"
            onClick={() => setShownCount((current) => current + SHOWN_AT_ONCE)}
          >
            Show More
          </Button>
        </div>
      ) : null}
    </>
  );
}
