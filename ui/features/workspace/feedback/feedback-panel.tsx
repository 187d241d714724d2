/*
 * Shows a top bar popup in which a person rates, sorts and writes feedback. Opening it blanks the
 * draft and asks the bridge whether this build can send, which decides between the form and a
 * notice. The inputs hold no values of their own: they show the draft of useFeedbackForm and pass
 * patches to its change function. Submitting closes the popup only when the hook answers that the
 * feedback was sent.
 */
import './feedback.css';
import '../../../components/choice-chips.css';
import { FEEDBACK_TYPES, type FeedbackType, MAX_MESSAGE_LENGTH } from '@korvano/shared/bridge/feedback.ts';
import { useId, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { PopupPanel } from '../../../components/popup-panel.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { TextAreaField } from '../../../components/text-area-field.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { TopBarPopup } from '../top-bar-popup.tsx';
import { useFeedbackForm } from './use-feedback-form.ts';

/**
 * Keyed by FeedbackType, so a new type does not compile until it has a label and a placeholder
 * here.
 */
const TYPES: Readonly<Record<FeedbackType, { readonly label: string; readonly placeholder: string }>> = {
  bug: { label: 'Problem', placeholder: 'What happened, and what did you expect?' },
  idea: { label: 'Idea', placeholder: 'What would make Korvano better for you?' },
  question: { label: 'Question', placeholder: 'What would you like to know?' },
  other: { label: 'Other', placeholder: 'What would you like to tell us?' },
};

/** A word to the maker, from every screen. */
export function FeedbackPanel() {
  const [isOpen, setOpen] = useState(false);
  const form = useFeedbackForm();
  const [canSend, setCanSend] = useState(true);
  const { draft, change } = form;
  /** Nobody writes what this build could not send. */
  const open = async () => {
    form.reset();
    // A rejected request becomes null, so the panel opens all the same.
    const info = await getBridge()
      .diagnostics.getAppInfo()
      .catch(() => null);
    // Only an explicit false blocks the form. With null or an absent flag the comparison is true
    // and the person may try to send.
    setCanSend(info?.feedbackConfigured !== false);
    // Comes after the answer, so the panel does not appear with the form and then swap it for the
    // notice.
    setOpen(true);
  };
  return (
    <TopBarPopup
      icon="rate_review"
      label="Send feedback"
      tooltip="Tell us what is working or broken"
      isOpen={isOpen}
      onOpenChange={(next) => (next ? void open() : setOpen(false))}
    >
      <PopupPanel
        label="Send feedback"
        title="Send Feedback"
        summary={
          canSend
            ? 'We read every message. No documents or vault data are ever included.'
            : 'Feedback cannot be sent from this build. Please try again after updating.'
        }
        actions={<IconButton icon="close" label="Close" size="sm" onClick={() => setOpen(false)} />}
      >
        {canSend ? (
          <form
            className="feedbackForm"
            noValidate
            onSubmit={(event) => {
              // Keeps the browser from submitting the form itself and loading a new page.
              event.preventDefault();
              // A refused or failed submission answers false and leaves the panel open for another
              // try.
              void form.submit().then((isSent) => isSent && setOpen(false));
            }}
          >
            <FeedbackStars value={draft.rating} onChange={(rating) => change({ rating })} />
            <Types value={draft.type} onChange={(type) => change({ type })} />
            <TextAreaField
              aria-label="Your feedback"
              rows={4}
              maxLength={MAX_MESSAGE_LENGTH}
              placeholder={TYPES[draft.type].placeholder}
              value={draft.message}
              onChange={({ target }) => change({ message: target.value })}
            />
            <small className="feedbackCount">
              {draft.message.length}/{MAX_MESSAGE_LENGTH}
            </small>
            <TextInput
              type="email"
              aria-label="Email (optional)"
              placeholder="Email (optional, if you'd like a reply)"
              value={draft.email}
              onChange={({ target }) => change({ email: target.value })}
            />
            <StatusLine
              className="error"
              message={form.emailValid ? null : "That email address doesn't look valid."}
            />
            <Button type="submit" disabled={!form.canSubmit}>
              {form.isPending ? 'Sending...' : 'Send Feedback'}
            </Button>
          </form>
        ) : null}
      </PopupPanel>
    </TopBarPopup>
  );
}

/**
 * Radio buttons drawn as chips. The choice is held by the parent, and it also selects the
 * placeholder of the message field.
 */
function Types({ value, onChange }: { value: FeedbackType; onChange: (type: FeedbackType) => void }) {
  // The shared name makes the inputs one radio group, and a generated one keeps them apart from
  // other groups on the page.
  const name = useId();
  return (
    <fieldset aria-label="Feedback type">
      {FEEDBACK_TYPES.map((type) => (
        <label key={type} className="kvChip" data-size="sm">
          <input type="radio" name={name} checked={type === value} onChange={() => onChange(type)} />
          <span>{TYPES[type].label}</span>
        </label>
      ))}
    </fieldset>
  );
}

/** The star of the current rating takes the rating back. */
function FeedbackStars({
  value,
  onChange,
}: {
  /**
   * Null means no rating, which leaves all five inputs unchecked.
   */
  value: number | null;
  onChange: (rating: number | null) => void;
}) {
  // A radio that is already checked fires a click but no change, so taking the rating back needs
  // onClick as well as onChange. With a rating of 4, clicking star 2 passes 2 through onChange
  // while onClick does nothing; clicking star 2 again passes null through onClick.
  const name = useId();
  // Each star up to the rating is filled: 2 fills the first two, and null counts as 0 and fills
  // none.
  return (
    <fieldset className="feedbackStars" role="radiogroup" aria-label="Rate your experience (optional)">
      {[1, 2, 3, 4, 5].map((star) => (
        <label key={star}>
          <input
            type="radio"
            name={name}
            aria-label={`${star} star${star === 1 ? '' : 's'}`}
            checked={star === value}
            onChange={() => onChange(star)}
            onClick={() => star === value && onChange(null)}
          />
          <Icon name={star <= (value ?? 0) ? 'star' : 'star_border'} />
        </label>
      ))}
    </fieldset>
  );
}
