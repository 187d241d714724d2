import { useCallback, useEffect, useRef, useState } from 'react';
import { useBlocker } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { useConfirm } from '../../shared/confirm-provider.tsx';
import { type ReviewDraft, readReviewDraft } from '../review/review-draft.ts';

export interface OpenReview {
  /** What the document lacks and the review begins with. */
  readonly focus: readonly string[];
  /** What was left unsaved when the vault was locked. */
  readonly draft: ReviewDraft | null;
}

/**
 * The review on the page of one document. What the person changes is handed to the main process while they type, so that
 * it is there again after a lock; leaving the page with unsaved changes asks first.
 */
export function useDocumentReview(documentId: string, documentName: string) {
  const [review, setReview] = useState<OpenReview | null>(null);
  const isUnsaved = useRef(false);
  const confirm = useConfirm();

  useEffect(() => {
    let isShown = true;
    getBridge()
      .documents.readDraft(documentId)
      .then((kept) => {
        const draft = kept && readReviewDraft(kept.content);
        if (!isShown || !draft) return;
        isUnsaved.current = true;
        setReview((open) => open ?? { focus: [], draft });
      })
      .catch((failure) => console.error('[document-review] the unsaved edit could not be read:', failure));
    return () => {
      isShown = false;
    };
  }, [documentId]);

  const keepDraft = useCallback(
    (draft: ReviewDraft | null) => {
      if (!draft && !isUnsaved.current) return;
      isUnsaved.current = draft !== null;
      const { documents } = getBridge();
      (draft
        ? documents.keepDraft({ id: documentId, content: draft })
        : documents.dropDraft(documentId)
      ).catch((failure) => console.error('[document-review] the edit could not be kept:', failure));
    },
    [documentId],
  );
  const close = useCallback(() => {
    keepDraft(null);
    setReview(null);
  }, [keepDraft]);

  /** Resolves with whether the review is closed now. */
  const discard = useCallback(async () => {
    const isAgreed =
      !isUnsaved.current ||
      (await confirm({
        title: 'Discard your changes?',
        body: `What you changed in the details of “${documentName}” is not saved yet.`,
        confirmLabel: 'Discard Changes',
        isDanger: true,
      }));
    if (isAgreed) close();
    return isAgreed;
  }, [confirm, close, documentName]);

  // A lock takes the person away without a question: the draft waits for them.
  const blocker = useBlocker(
    ({ currentLocation, nextLocation }) =>
      isUnsaved.current &&
      nextLocation.pathname !== currentLocation.pathname &&
      !nextLocation.pathname.startsWith('/setup'),
  );
  useEffect(() => {
    if (blocker.state !== 'blocked') return;
    void discard().then((isClosed) => (isClosed ? blocker.proceed() : blocker.reset()));
  }, [blocker, discard]);

  return {
    review,
    open: (focus: readonly string[] = []) => setReview({ focus, draft: null }),
    close,
    discard,
    keepDraft,
  };
}
