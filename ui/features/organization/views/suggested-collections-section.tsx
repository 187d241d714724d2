/*
 * Lists the documents that have proposed collections and lets the person decide on them singly, in
 * bulk or after changing the proposal. The section keeps only how many rows are shown and which
 * entry is being reviewed; the entries, the selection and the busy flags come from the presenter.
 * `ManyAtOnce` sits in the header and works on the selection, or on everything decidable when
 * nothing is selected. `ReviewPicker` is mounted for one entry and works on a draft of its own,
 * which reaches the presenter only on Done.
 */
import type { SuggestionQueueEntry } from '@korvano/shared/bridge/collections.ts';
import { useState } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { AddToCollectionsDialog } from '../../shared/collections/add-to-collections-dialog.tsx';
import { filingGroups } from '../../shared/collections/collection-groups.ts';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import { formatCount } from '../../shared/formats.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { CollectionSuggestionRow } from './collection-suggestion-row.tsx';

/**
 * Both the first page and the step of Show More. With 25 entries, 10 are shown, then 20, then all
 * 25; the limit is then 30, so the button goes.
 */
const SHOWN_AT_ONCE = 10;

/** Documents that may belong in a collection. It stands open where there is nothing surer to decide. */
export function SuggestedCollectionsSection({
  isOnlyWork,
  ...presenter
}: OrganizationPresenter & { isOnlyWork: boolean }) {
  const { state, vm, actions } = presenter;
  const { collectionSuggestions: entries } = vm;
  // This state lives above the keyed `SurfaceSection`, so it outlasts the remount that a change of
  // `isOnlyWork` causes. That remount is needed for `defaultOpen` to count again once the
  // duplicates are known.
  const [shownCount, setShownCount] = useState(SHOWN_AT_ONCE);
  // Holds the entry itself and not its id, so the picker stays open on what was clicked even when
  // a reload takes that entry out of the list.
  const [reviewed, setReviewed] = useState<SuggestionQueueEntry | null>(null);
  // Loading, failed and empty exclude one another only where there are no entries. Rows that are
  // already there stay visible during a reload, below the loading line, and after a failed one,
  // where the error panel is left out so that it does not push work aside.
  return (
    <SurfaceSection
      // Whether it is comes to light when the duplicates have been listed.
      key={String(isOnlyWork)}
      className="suggestedCollections"
      id="organization.needs-action"
      title="Suggested Collections"
      headingLevel={2}
      description="Accept files every collection listed; Reject stops them being suggested again. What you leave stays where it is."
      titleBadge={state.suggestionsLoading ? null : <Badge tone="count">{formatCount(entries.length)}</Badge>}
      actions={<ManyAtOnce {...presenter} />}
      collapsible
      defaultOpen={isOnlyWork}
      rows
    >
      {state.suggestionsLoading ? <EmptyState variant="loading" message="Loading suggestions…" /> : null}
      {state.suggestionsError && entries.length === 0 ? (
        <EmptyState
          variant="error"
          title="Could not load suggestions"
          message={state.suggestionsError}
          action={<Button onClick={() => void actions.loadSuggestions()}>Try again</Button>}
        />
      ) : null}
      {!state.suggestionsLoading && !state.suggestionsError && entries.length === 0 ? (
        <EmptyState
          icon="task_alt"
          title="Nothing waiting"
          message="No document is looking for a collection right now."
        />
      ) : null}
      {entries.slice(0, shownCount).map((entry) => (
        <CollectionSuggestionRow
          key={entry.documentId}
          {...presenter}
          entry={entry}
          onReview={() => setReviewed(entry)}
        />
      ))}
      {entries.length > shownCount ? (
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
      {reviewed ? <ReviewPicker {...presenter} entry={reviewed} onClose={() => setReviewed(null)} /> : null}
    </SurfaceSection>
  );
}

/** Decides on many documents at once. */
function ManyAtOnce({ state, vm, actions }: OrganizationPresenter) {
  // `decidable` is the whole that bulk actions can cover, while the selected ids are the part the
  // person has picked.
  const { decidableSuggestions: decidable, selectedDocumentIds } = vm;
  // With one document or none there is nothing to do in bulk, so the header stays without these
  // buttons.
  if (decidable.length < 2) return null;
  // A single flag covers the batch actions: while it is set, Accept, Reject and the selection
  // toggle are disabled, and Accept All shows that it is loading.
  const isBusy = state.busyActions.has('suggestions:many');
  // With 5 decidable and none selected, the offer is "Accept All 5". With 2 selected it is "Accept
  // 2", "Reject 2" and "Select All", and at 5 the toggle turns to "Select None". Only the numbers
  // are compared, so the selection must hold nothing but decidable documents.
  const count = selectedDocumentIds.size;
  return (
    <>
      {count > 0 ? (
        <>
          <Button size="sm" disabled={isBusy} onClick={() => void actions.handleReviewSelected('accept')}>
            Accept {formatCount(count)}
          </Button>
          <Button
            variant="secondary"
            size="sm"
            disabled={isBusy}
            onClick={() => void actions.handleReviewSelected('reject')}
          >
            Reject {formatCount(count)}
          </Button>
        </>
      ) : (
        <Button
          variant="secondary"
          size="sm"
          isLoading={isBusy}
          onClick={() => void actions.handleAcceptAll()}
        >
          Accept All {formatCount(decidable.length)}
        </Button>
      )}
      <Button variant="ghost" size="sm" disabled={isBusy} onClick={actions.handleSelectAll}>
        {count === decidable.length ? 'Select None' : 'Select All'}
      </Button>
    </>
  );
}

/** Lets the person change what is proposed before they accept it. */
function ReviewPicker({
  entry,
  state,
  vm,
  actions,
  onClose,
}: OrganizationPresenter & { entry: SuggestionQueueEntry; onClose: () => void }) {
  const { documentId, document, suggestions } = entry;
  // Starts with each proposed collection ticked. The initializer runs only on mount, so later
  // changes to the entry do not overwrite what the person has ticked. From a proposal of a and b,
  // removing a and adding c leaves b and c, and Done sends that full list, not the changes.
  const [draft, setDraft] = useState(() => suggestions.map(({ collectionId }) => collectionId));
  // The key holds the document id, so saving one document does not make the picker of another look
  // busy. The picker closes only when the save resolves to a true value; otherwise it stays open
  // with the draft as it was.
  const isSaving = state.busyActions.has(`membership:${documentId}:review`);
  return (
    <AddToCollectionsDialog
      documentName={documentNameOf(document)}
      groups={filingGroups(vm.groupedCollections)}
      memberIds={draft}
      busyCollectionId={isSaving ? 'review' : ''}
      loading={state.collectionsLoading}
      error={state.collectionsError}
      onToggle={(collectionId, action) =>
        setDraft(action === 'add' ? [...draft, collectionId] : draft.filter((id) => id !== collectionId))
      }
      onDone={() =>
        void actions
          .handleSaveCollectionReview(documentId, draft)
          .then((isSaved) => (isSaved ? onClose() : undefined))
      }
      onClose={onClose}
    />
  );
}
