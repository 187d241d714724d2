import './dialog.css';
import './focus-keeper.ts';
import './meant-presses.ts';
import { CustomDialog, DialogContainer } from '@react-spectrum/s2/CustomDialog';
import { type FormEventHandler, type ReactNode, useId } from 'react';
import { classNames } from './class-names.ts';
import { IconButton } from './icon-button.tsx';
import { useLeavingPage } from './use-leaving-page.ts';

const SIZES = { sm: 'S', md: 'M', lg: 'L', xl: 'XL' } as const;

export interface DialogProps {
  open: boolean;
  size?: keyof typeof SIZES;
  /** The heading. Without it the children bring their own, named by `labelledBy`. */
  title?: ReactNode;
  /** A line under the heading. */
  description?: ReactNode;
  /** The id of the heading. */
  labelledBy?: string;
  /** The person wants to leave: by the close control, or by Escape. Without it the dialog can't be left. */
  onClose?: () => void;
  closeLabel?: string;
  /** While something runs that can't be left: withdraws the close control and ignores Escape. */
  closeDisabled?: boolean;
  showClose?: boolean;
  /** False where a stray key would cost the person what they have laid ready. */
  closeOnEscape?: boolean;
  /** Also closes on a press outside; only for dialogs in which nothing can be lost. */
  closeOnBackdrop?: boolean;
  /** `form` makes the whole card a form, so that its submit button and Enter call `onSubmit`. */
  as?: 'div' | 'form';
  onSubmit?: FormEventHandler<HTMLFormElement>;
  /** `alertdialog` for a question that interrupts. */
  role?: 'dialog' | 'alertdialog';
  /** Buttons at the bottom, the one that goes on last. */
  footer?: ReactNode;
  className?: string;
  children?: ReactNode;
}

/** A modal dialog above the whole page. It keeps the focus inside and gives it back when it closes. */
export function Dialog({
  open,
  size = 'md',
  title,
  description,
  labelledBy,
  onClose,
  closeLabel = 'Close',
  closeDisabled = false,
  showClose = true,
  closeOnEscape = true,
  closeOnBackdrop = false,
  as: Card = 'div',
  onSubmit,
  role = 'dialog',
  footer,
  className,
  children,
}: DialogProps) {
  const ownTitleId = useId();
  const titleId = labelledBy ?? ownTitleId;
  const detailId = useId();
  const canClose = onClose !== undefined && !closeDisabled;
  // A question that interrupts is read as an alert, and would be read twice.
  useLeavingPage(open && role === 'dialog');
  return (
    <DialogContainer onDismiss={() => onClose?.()}>
      {open ? (
        <CustomDialog
          // The library's dialog takes "XL" as well, though its type leaves it out.
          size={SIZES[size] as 'L'}
          role={role}
          padding="none"
          isDismissible={closeOnBackdrop && canClose}
          isKeyboardDismissDisabled={!canClose || !closeOnEscape}
          aria-labelledby={titleId}
          // Read aloud with the title, since the focus may start beyond it.
          aria-describedby={description || role === 'alertdialog' ? detailId : undefined}
          UNSAFE_className="kvDialog"
        >
          <Card
            className={classNames('kvDialogCard', className)}
            {...(Card === 'form' ? { onSubmit: onSubmit as never, noValidate: true } : {})}
          >
            {title ? (
              <header className="kvDialogHeader">
                <h2 id={titleId}>{title}</h2>
                {description ? <p id={detailId}>{description}</p> : null}
              </header>
            ) : null}
            <div
              ref={keepAlertsInSight}
              className="kvDialogBody"
              // With an id that comes and goes between two steps, a screen reader would lose its place.
              id={role === 'alertdialog' && !description ? detailId : undefined}
            >
              {children}
            </div>
            {footer ? <footer className="kvDialogFooter">{footer}</footer> : null}
            {showClose && onClose ? (
              <IconButton
                icon="close"
                label={closeLabel}
                disabled={closeDisabled}
                onClick={onClose}
                className="kvDialogClose"
              />
            ) : null}
          </Card>
        </CustomDialog>
      ) : null}
    </DialogContainer>
  );
}

/** Where large letters leave little room, what went wrong would stand out of sight, and a button seem to do nothing. */
function keepAlertsInSight(body: HTMLDivElement) {
  const observer = new MutationObserver((changes) => {
    const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
    const alert = added.find((node) => node instanceof Element && node.matches('[role="alert"]'));
    if (alert instanceof Element) alert.scrollIntoView({ block: 'nearest' });
  });
  observer.observe(body, { childList: true, subtree: true });
  return () => observer.disconnect();
}
