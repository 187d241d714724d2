import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';

export interface LockedDocumentPanelProps {
  pendingAction: string;
  onUnlock: () => void;
}

/** For a document with a password of its own. */
export function LockedDocumentPanel({ pendingAction, onUnlock }: LockedDocumentPanelProps) {
  const isUnlocking = pendingAction === 'unlock_document';
  return (
    <section className="lockedDocument" aria-labelledby="locked-document-title">
      <Icon name="lock" />
      <div>
        <h2 id="locked-document-title">Document password required</h2>
        <p>
          The file is safely stored in the vault, but Korvano needs its PDF password before local reading,
          metadata extraction, RI Vivizi chunks, embeddings, and search indexing can finish.
        </p>
      </div>
      <Button leadingIcon="lock_open" disabled={isUnlocking} onClick={onUnlock}>
        {isUnlocking ? 'Unlocking...' : 'Unlock Document'}
      </Button>
    </section>
  );
}
