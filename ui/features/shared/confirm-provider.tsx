import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';

export interface Question {
  readonly title: string;
  readonly body?: ReactNode;
  /** What the button says that goes on: the deed itself, such as "Move to Trash". */
  readonly confirmLabel: string;
  /** For what can't be taken back. */
  readonly isDanger?: boolean;
}

/** Asks the person and answers whether they agreed; a question takes the place of one that is still open. */
export type Confirm = (question: Question) => Promise<boolean>;

const ConfirmContext = createContext<Confirm | null>(null);

export function useConfirm(): Confirm {
  const confirm = useContext(ConfirmContext);
  if (!confirm) throw new Error('useConfirm needs a ConfirmProvider above it.');
  return confirm;
}

interface OpenQuestion extends Question {
  readonly answer: (isAgreed: boolean) => void;
}

/** Shows the questions of the screens in it. Whatever is still open when it goes away is answered with no. */
export function ConfirmProvider({ children }: { children: ReactNode }) {
  const [question, setQuestion] = useState<OpenQuestion | null>(null);
  const open = useRef<OpenQuestion | null>(null);

  const answer = useCallback((isAgreed: boolean) => {
    open.current?.answer(isAgreed);
    open.current = null;
    setQuestion(null);
  }, []);
  const confirm = useCallback<Confirm>(
    (asked) =>
      new Promise((resolve) => {
        open.current?.answer(false);
        open.current = { ...asked, answer: resolve };
        setQuestion(open.current);
      }),
    [],
  );
  useEffect(() => () => open.current?.answer(false), []);

  return (
    <ConfirmContext value={confirm}>
      {children}
      <Dialog
        open={question !== null}
        size="sm"
        role="alertdialog"
        title={question?.title}
        showClose={false}
        onClose={() => answer(false)}
        footer={
          <>
            <Button variant="secondary" autoFocus onClick={() => answer(false)}>
              Cancel
            </Button>
            <Button variant={question?.isDanger ? 'danger' : 'primary'} onClick={() => answer(true)}>
              {question?.confirmLabel}
            </Button>
          </>
        }
      >
        {question?.body ? <p>{question.body}</p> : null}
      </Dialog>
    </ConfirmContext>
  );
}

/**
 * Asks, by a document's name, whether a re-read may replace the details that the person confirmed. Answers true to
 * go on.
 */
export function useRereadConfirm(): (documentName?: string) => Promise<boolean> {
  const confirm = useConfirm();
  return useCallback(
    (documentName = '') =>
      confirm({
        title: 'Re-read a reviewed document?',
        body: (
          <>
            {documentName.trim() ? <b>{documentName.trim()}</b> : 'This document'} was already read and you
            reviewed its details. Re-reading reads it again and replaces the details you verified, including
            any you edited. The current details are kept in the document's version history.
          </>
        ),
        confirmLabel: 'Continue',
      }),
    [confirm],
  );
}
