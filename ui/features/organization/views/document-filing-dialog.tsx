import { useEffect } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { ToggleChip } from '../../../components/choice-chips.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import type { DocumentSummary } from '../../shared/documents/document-summary.ts';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import { describeFiling } from '../presenters/describe-filing.ts';
import { useLoaded } from '../presenters/use-loaded.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';

/** Where a document lies, by whose word, and what else it may be. */
export function DocumentFilingDialog({
  document,
  onClose,
  ...presenter
}: OrganizationPresenter & { document: DocumentSummary; onClose: () => void }) {
  const { value, error, load } = useLoaded(
    () => getBridge().organization.getDocumentOrganization(document.id),
    'Could not load where it is filed.',
  );
  useEffect(() => void load(), [load]);
  const filing = value && describeFiling(value);
  return (
    <Dialog
      open
      title={`Where ${documentNameOf(document)} is filed`}
      onClose={onClose}
      footer={<Button onClick={onClose}>Done</Button>}
    >
      {!filing && !error ? <EmptyState variant="loading" message="Loading where it is filed…" /> : null}
      {!filing && error ? <EmptyState variant="error" title="This cannot be shown" message={error} /> : null}
      {filing ? (
        <dl className="documentFiling">
          {filing.places.map(({ id, name, source }) => (
            <div key={id}>
              <dt>{name}</dt>
              <dd>{source}</dd>
            </div>
          ))}
          {filing.decision ? (
            <div>
              <dt>Why</dt>
              <dd>{filing.decision}</dd>
            </div>
          ) : null}
          {filing.alternatives.length > 0 ? (
            <div>
              <dt>Also considered</dt>
              <dd>{filing.alternatives.join(', ')}</dd>
            </div>
          ) : null}
        </dl>
      ) : null}
      {value ? (
        <CustomCollectionChips
          {...presenter}
          documentId={document.id}
          filedIds={value.collections.map(({ collectionId }) => collectionId)}
          onChanged={load}
        />
      ) : null}
    </Dialog>
  );
}

/** The person's own collections, each with whether the document lies in it. */
function CustomCollectionChips({
  documentId,
  filedIds,
  onChanged,
  state,
  vm,
  actions,
}: OrganizationPresenter & {
  documentId: string;
  filedIds: readonly string[];
  onChanged: () => unknown;
}) {
  const { custom } = vm.groupedCollections;
  if (custom.length === 0) return null;
  return (
    <fieldset className="collectionChoice">
      <legend>Custom collections</legend>
      {custom.map(({ id, name }) => {
        const isFiled = filedIds.includes(id);
        const isChanging = state.busyActions.has(`membership:${documentId}:${id}`);
        return (
          <ToggleChip
            key={id}
            label={name}
            checked={isFiled}
            icon={isChanging ? 'sync' : isFiled ? 'check' : 'add'}
            onChange={(isOn) =>
              void actions.handleUpdateMembership(documentId, id, isOn ? 'add' : 'remove').then(onChanged)
            }
          />
        );
      })}
    </fieldset>
  );
}
