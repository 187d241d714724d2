/*
 * Draws the Organize page as two tabs, one for browsing collections and one for what waits on a
 * decision. The presenter goes whole to each section, so state, derived values and actions come
 * from one place and hardly anything is kept here. `state.mode` picks the body below the tabs, and
 * a click on a tab changes it through `actions.setMode`. The unlock dialog stands outside that
 * choice, so it is mounted in both modes.
 */
import './organization.css';
import { useState } from 'react';
import { FilterTabs } from '../../../components/filter-tabs.tsx';
import { Page } from '../../../components/page.tsx';
import type { OrganizeMode } from '../../session/section-links.ts';
import { UnlockDocumentDialog } from '../../shared/documents/unlock-document-dialog.tsx';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { CollectionDocuments } from './collection-documents.tsx';
import { CollectionsOverview } from './collections-overview.tsx';
import { DuplicateCleanupSection, SettledDuplicatesSection } from './duplicate-cleanup-section.tsx';
import { OrganizeGetStarted } from './organize-get-started.tsx';
import { SuggestedCollectionsSection } from './suggested-collections-section.tsx';

/** Where documents lie, and what only the person can decide about them. */
export function OrganizationView(presenter: OrganizationPresenter) {
  const { state, actions } = presenter;
  return (
    <Page title="Organize">
      <OrganizationModeTabs {...presenter} />
      {state.mode === 'review' ? <Review {...presenter} /> : <Collections {...presenter} />}
      <UnlockDocumentDialog state={state} actions={actions} />
    </Page>
  );
}

function OrganizationModeTabs({ state, vm, actions }: OrganizationPresenter) {
  // The count adds up two lists that load apart. With 3 clusters in and suggestions still loading,
  // the tab gets null and not a 3 that would soon jump; with 4 suggestions in as well it gets 7.
  const isListed = !state.loading && !state.suggestionsLoading;
  return (
    <FilterTabs
      ariaLabel="Smart Organization sections"
      options={[
        { value: 'collections', label: 'Collections', icon: 'folder_managed' },
        {
          value: 'review',
          label: 'To Decide',
          icon: 'fact_check',
          count: isListed ? vm.clusters.length + vm.collectionSuggestions.length : null,
        },
      ]}
      value={state.mode}
      onChange={(mode: string) => actions.setMode(mode as OrganizeMode)}
    />
  );
}

/** The surest comes first, unless there is none. What is settled meanwhile moves nothing. */
function Review(presenter: OrganizationPresenter) {
  const { state, vm } = presenter;
  // Null means not known yet. Once it is true or false it stays so until this view is mounted
  // again, so clearing the last duplicate does not swap the sections while somebody works in them.
  const [hasDuplicates, setHasDuplicates] = useState<boolean | null>(null);
  // Set while rendering, not in an effect, so React renders again before the order can be seen on
  // screen. The null check is what ends the loop; without it each render would set state again.
  if (hasDuplicates === null && !state.loading) setHasDuplicates(vm.clusters.length > 0);
  // Collections that are still loading count as filed, so the get-started panel does not flash up
  // in a vault that has long been sorted.
  const isFiled = state.collectionsLoading || vm.isFiled || vm.collectionSuggestions.length > 0;
  // The keys let React move a section when the order turns, so its state goes with it.
  const sections = [
    <DuplicateCleanupSection key="duplicates" {...presenter} />,
    isFiled ? (
      <SuggestedCollectionsSection key="suggestions" {...presenter} isOnlyWork={hasDuplicates === false} />
    ) : (
      <OrganizeGetStarted key="suggestions" {...presenter} />
    ),
  ];
  // Null keeps duplicates on top while they load; only a settled false turns the order.
  return (
    <>
      {hasDuplicates === false ? sections.toReversed() : sections}
      <SettledDuplicatesSection {...presenter} />
    </>
  );
}

function Collections(presenter: OrganizationPresenter) {
  // One selected collection is enough to show documents; an empty selection leads back to the
  // overview.
  return presenter.state.selectedCollectionIds.length > 0 ? (
    <CollectionDocuments {...presenter} />
  ) : (
    <CollectionsOverview {...presenter} />
  );
}
