import './collections.css';
import { useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { ToggleChip } from '../../../components/choice-chips.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Notice } from '../../../components/notice.tsx';
import type { CollectionGroup } from './collection-groups.ts';

export interface AddToCollectionsDialogProps {
  documentName: string;
  groups: readonly CollectionGroup[];
  /** Where the document lies. */
  memberIds: readonly string[];
  busyCollectionId: string;
  loading: boolean;
  error: string;
  /** May answer false: then nothing has changed. */
  onToggle: (collectionId: string, action: 'add' | 'remove') => unknown;
  /** Closes it, unless given. */
  onDone?: () => void;
  onClose: () => void;
}

/** Asks in which collections a document belongs. A choice shows at once, before it is stored. */
export function AddToCollectionsDialog({
  documentName,
  groups,
  memberIds,
  busyCollectionId,
  loading,
  error,
  onToggle,
  onDone,
  onClose,
}: AddToCollectionsDialogProps) {
  const given = [...memberIds].sort().join();
  /** The person's choice, for as long as nothing newer is known. */
  const [own, setOwn] = useState<{ readonly given: string; readonly ids: ReadonlySet<string> } | null>(null);
  const chosen = own?.given === given ? own.ids : new Set(memberIds);
  const shownGroups = groups.filter(({ collections }) => collections.length > 0);

  const toggle = async (collectionId: string, isOn: boolean) => {
    const ids = new Set(chosen);
    if (isOn) ids.add(collectionId);
    else ids.delete(collectionId);
    setOwn({ given, ids });
    const isDone = await Promise.resolve(onToggle(collectionId, isOn ? 'add' : 'remove')).catch(() => false);
    if (isDone === false) setOwn(null);
  };

  return (
    <Dialog
      open
      title={`Add ${documentName} to collections`}
      description="Click a collection(s) to add or remove the document."
      closeLabel="Close add to collection"
      onClose={onClose}
      footer={
        <Button disabled={busyCollectionId !== ''} onClick={onDone ?? onClose}>
          Done
        </Button>
      }
    >
      {loading && shownGroups.length === 0 ? (
        <EmptyState variant="loading" message="Loading this document's collections…" />
      ) : null}
      {error && shownGroups.length === 0 ? (
        <EmptyState variant="error" title="Could not load collections" message={error} />
      ) : null}
      {error && shownGroups.length > 0 ? (
        <Notice tone="danger" role="alert">
          {error}
        </Notice>
      ) : null}
      {!loading && !error && shownGroups.length === 0 ? (
        <EmptyState
          icon="folder_managed"
          message="There are no collections to file this under yet. Make one from Organize."
        />
      ) : null}
      {shownGroups.map(({ id, label, collections }) => (
        <fieldset key={id} className="collectionChoice">
          <legend>{label}</legend>
          {collections.map((collection) => (
            <ToggleChip
              key={collection.id}
              label={collection.name}
              checked={chosen.has(collection.id)}
              icon={chosen.has(collection.id) ? 'check' : 'add'}
              onChange={(isOn) => void toggle(collection.id, isOn)}
            />
          ))}
        </fieldset>
      ))}
    </Dialog>
  );
}
