/*
 * Tells the person that the PDF needs its own password and offers a button to unlock it. Asking
 * for the password is left to `onUnlock`.
 */
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';

export interface LockedDocumentPanelProps {
  pendingAction: string;
  onUnlock: () => void;
}

/** For a document with a password of its own. */
export function LockedDocumentPanel({ pendingAction, onUnlock }: LockedDocumentPanelProps) {
  // Only this action disables the button and changes its words; while another one is pending it
  // can still be pressed.
  const isUnlocking = pendingAction === 'unlock_document';
  return (
    <section className="lockedDocument" aria-labelledby="locked-document-title">
      <Icon name="lock" />
      <div>
        <h2 id="locked-document-title">Document password required</h2>
        <p>
          The file is safe in your vault. To read it and find it by its words, Korvano needs the password of
          the PDF.
        </p>
      </div>
      <Button leadingIcon="lock_open" disabled={isUnlocking} onClick={onUnlock}>
        {isUnlocking ? 'Unlocking...' : 'Unlock Document'}
      </Button>
    </section>
  );
}
