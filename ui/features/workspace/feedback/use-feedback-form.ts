/*
 * Holds the feedback draft and derives from it, on each render, whether it may be sent. Edits go
 * through change, which merges a patch into the draft, while submit sends trimmed values and
 * reports the outcome as a toast. A failed submission does not touch the draft; clearing it is
 * left to the caller through reset.
 */
import {
  EMAIL_PATTERN,
  type FeedbackType,
  MAX_MESSAGE_LENGTH,
  MIN_MESSAGE_LENGTH,
} from '@korvano/shared/bridge/feedback.ts';
import { useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';

interface Draft {
  readonly type: FeedbackType;
  readonly rating: number | null;
  readonly message: string;
  readonly email: string;
}

const BLANK: Draft = { type: 'bug', rating: null, message: '', email: '' };

/** A word to the maker while it is written; what could not be sent stays. */
export function useFeedbackForm() {
  const { showSuccess, showError } = useNotifier();
  const [draft, setDraft] = useState(BLANK);
  const [isPending, setPending] = useState(false);
  // Only these copies are trimmed. The draft keeps the text as typed, so spaces do not vanish
  // while someone is writing.
  const message = draft.message.trim();
  const email = draft.email.trim();
  // The address is optional, so a blank one counts as valid.
  const emailValid = !email || EMAIL_PATTERN.test(email);
  const canSubmit = message.length >= MIN_MESSAGE_LENGTH && emailValid && !isPending;
  return {
    draft,
    isPending,
    emailValid,
    canSubmit,
    change: (patch: Partial<Draft>) =>
      setDraft((current) => {
        // Built on the current state rather than the rendered draft, so two changes in one event
        // both survive.
        const next = { ...current, ...patch };
        return { ...next, message: next.message.slice(0, MAX_MESSAGE_LENGTH) };
      }),
    reset: () => setDraft(BLANK),
    /** Answers whether it was sent. */
    async submit(): Promise<boolean> {
      // Also refuses a second submission once the form has rendered as pending.
      if (!canSubmit) return false;
      const sent = await runAction({
        before: () => setPending(true),
        // Spreading null or an empty string adds nothing, so an absent rating or email is left out
        // of the request altogether.
        action: () =>
          getBridge().feedback.submit({
            type: draft.type,
            message,
            ...(draft.rating && { rating: draft.rating }),
            ...(email && { email }),
          }),
        fallbackError: 'Could not send feedback. Please try again.',
        onError: (_failure, sentence) => showError(sentence),
        after: () => setPending(false),
      });
      if (!sent) return false;
      showSuccess('Thanks for sharing feedback!');
      return true;
    },
  };
}
