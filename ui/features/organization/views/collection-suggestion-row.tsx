import type { CollectionSuggestion, SuggestionQueueEntry } from '@korvano/shared/bridge/collections.ts';
import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { DocumentPreview } from '../../shared/documents/document-preview.tsx';
import { documentNameOf, FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { canDecideOn } from '../presenters/use-suggestion-selection.ts';

/** What speaks for a collection, where its engine has no sentence of its own. */
const REASONS: Readonly<Record<CollectionSuggestion['basis'], string>> = {
  document_type: 'It looks like this type of document',
  document_family: 'Documents of the same kind are filed there',
  members: 'It is similar to the documents there',
  description: 'It matches what the collection is for',
  review: 'Your choice, waiting for you to accept it',
};

export interface CollectionSuggestionRowProps extends OrganizationPresenter {
  entry: SuggestionQueueEntry;
  onReview: () => void;
}

/** One document with the collections that are proposed for it. */
export function CollectionSuggestionRow({
  entry,
  onReview,
  state,
  vm,
  actions,
}: CollectionSuggestionRowProps) {
  const { documentId, document, suggestions, reviewPending } = entry;
  const name = documentNameOf(document);
  const isBusy = [...state.busyActions].some(
    (key) => key.includes(`:${documentId}:`) || key === 'suggestions:many',
  );
  const canDecide = canDecideOn(entry);
  return (
    <ListRow
      className="suggestionRow"
      data-list="suggestions"
      leading={
        <>
          {vm.decidableSuggestions.length > 1 ? (
            <Checkbox
              hideLabel
              label={`Select ${name}`}
              disabled={!canDecide}
              checked={vm.selectedDocumentIds.has(documentId)}
              onChange={(isOn) => actions.handleToggleSelection(documentId, isOn)}
            />
          ) : null}
          <DocumentPreview doc={document} variant="mini" />
        </>
      }
      title={<SplitName name={name} />}
      openLabel={`Open ${name}`}
      onOpen={() => actions.openDocument(documentId)}
      detail={<Proposal suggestions={suggestions} reviewPending={reviewPending === true} />}
      actions={
        <>
          <Button
            variant={canDecide ? 'ghost' : 'secondary'}
            size="sm"
            disabled={isBusy}
            aria-label={`Review ${name}`}
            onClick={onReview}
          >
            {canDecide ? 'Review' : 'Choose'}
          </Button>
          {canDecide ? (
            <>
              <Button
                variant="ghost"
                size="sm"
                disabled={isBusy}
                aria-label={`Reject ${name}`}
                onClick={() => void actions.handleDecideSuggestions(entry, 'reject')}
              >
                Reject
              </Button>
              <Button
                variant="secondary"
                size="sm"
                disabled={isBusy}
                aria-label={`Accept ${name}`}
                onClick={() => void actions.handleDecideSuggestions(entry, 'accept')}
              >
                Accept
              </Button>
            </>
          ) : null}
        </>
      }
    />
  );
}

function Proposal({
  suggestions,
  reviewPending,
}: {
  suggestions: readonly CollectionSuggestion[];
  reviewPending: boolean;
}) {
  if (suggestions.length === 0) return reviewPending ? 'No collections selected' : 'No collection matched';
  const reasons = new Set(suggestions.map(({ reason, basis }) => reason || REASONS[basis]));
  return (
    <>
      Suggested collection <b>{suggestions.map(({ name }) => name).join(', ')}</b>
      {FACT_SEPARATOR}
      {[...reasons].join('; ')}
    </>
  );
}

const TAIL = 14;

/** Of a long name the end stays in sight: there names differ. */
function SplitName({ name }: { name: string }) {
  const head = name.slice(0, -TAIL);
  return (
    <span className="splitName" title={name}>
      <span>{head}</span>
      <span>{name.slice(head.length)}</span>
    </span>
  );
}
