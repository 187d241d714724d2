/*
 * Shows a question with a cancel button, a confirm button and, if wanted, a third choice between
 * them. It holds no state: the owner renders it while the question is open, reacts to the
 * callbacks and sets the busy flag during the work. Focus starts on Cancel, so pressing Enter at
 * once doesn't confirm.
 */
import type { ReactNode } from 'react';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';

interface DestructiveConfirmDialogProps {
  readonly title: string;
  /** Paragraphs stand apart by blank lines. */
  readonly body: string;
  readonly confirmLabel: string;
  /**
   * While true, all three buttons and closing are disabled, and the confirm button reads
   * "Working…".
   */
  readonly busy?: boolean;
  readonly onCancel: () => void;
  readonly onConfirm: () => void;
  readonly secondaryLabel?: ReactNode;
  /**
   * Used only together with secondaryLabel; without a label that button isn't drawn.
   */
  readonly onSecondary?: () => void;
  /** What else can be chosen, below the text. */
  readonly children?: ReactNode;
}

/** Asks before something that can't be taken back. */
export function DestructiveConfirmDialog({
  title,
  body,
  confirmLabel,
  busy = false,
  onCancel,
  onConfirm,
  secondaryLabel,
  onSecondary,
  children,
}: DestructiveConfirmDialogProps) {
  // The body "A", a blank line, "B" becomes two paragraphs, while a single line break stays inside
  // one. The text is also the React key, so paragraphs of one body must differ.
  return (
    <Dialog
      open
      size="sm"
      role="alertdialog"
      title={title}
      closeOnBackdrop
      closeDisabled={busy}
      showClose={false}
      onClose={onCancel}
      footer={
        <>
          <Button variant="ghost" autoFocus disabled={busy} onClick={onCancel}>
            Cancel
          </Button>
          {secondaryLabel ? (
            <Button variant="secondary" disabled={busy} onClick={() => onSecondary?.()}>
              {secondaryLabel}
            </Button>
          ) : null}
          <Button variant="danger" disabled={busy} onClick={onConfirm}>
            {busy ? 'Working…' : confirmLabel}
          </Button>
        </>
      }
    >
      {body.split(/\n\s*\n/).map((paragraph) => (
        <p key={paragraph}>{paragraph}</p>
      ))}
      {children}
    </Dialog>
  );
}
