/*
 * Draws the placeholder for a first reading: a progress circle, a title, one sentence and up to
 * three buttons. The caller owns the progress and the handlers; nothing is kept here. "Continue
 * now" needs more than its handler, since it also waits for the state 'waiting_resources'.
 */
import './diagnostics.css';
import type { DocumentProgress } from '@korvano/shared/documents/processing-progress.ts';
import { ProgressCircle } from '@react-spectrum/s2/ProgressCircle';
import { Button } from '../../../components/button.tsx';
import { describeProcessingProgress } from '../../shared/documents/processing-phrases.ts';

const READING = 'Reading this document';

export interface DocumentReadingOverlayProps {
  progress: {
    readonly title?: string;
    readonly message?: string;
    /** `waiting_resources` while the computer has no room for it. */
    readonly state: string;
  };
  /**
   * Left out when the progress cannot be measured; the circle then turns without a value.
   */
  percent?: number | undefined;
  pipelineProgress?: DocumentProgress | null;
  /** Each button is there when its handler is. */
  onContinueNow?: () => void;
  onAddManually?: () => void;
  onCancel?: () => void;
}

/** Stands in the place of what is not known yet, while a document is read for the first time. */
export function DocumentReadingOverlay({
  progress,
  percent,
  pipelineProgress,
  onContinueNow,
  onAddManually,
  onCancel,
}: DocumentReadingOverlayProps) {
  // The pipeline's phrase comes first, then the message, then the fixed sentence, so the text is
  // never empty. It also names the circle for screen readers.
  const sentence =
    (pipelineProgress && describeProcessingProgress(pipelineProgress)) || progress.message || READING;
  // NaN and infinity count as not measured. A finite value is held between 0 and 100 for the
  // circle, and 42.4 is announced as "42% read".
  const isMeasured = percent !== undefined && Number.isFinite(percent);
  return (
    <section className="readingOverlay" role="status" aria-live="polite">
      {isMeasured ? (
        <ProgressCircle
          size="L"
          value={Math.min(Math.max(percent, 0), 100)}
          aria-label={`${sentence} — ${Math.round(percent)}% read`}
        />
      ) : (
        <ProgressCircle size="L" isIndeterminate aria-label={sentence} />
      )}
      <h2>{progress.title || READING}</h2>
      <p>{sentence}</p>
      <div>
        {onContinueNow && progress.state === 'waiting_resources' ? (
          <Button size="sm" onClick={onContinueNow}>
            Continue now
          </Button>
        ) : null}
        {onAddManually ? (
          <Button variant="secondary" size="sm" onClick={onAddManually}>
            Add details manually
          </Button>
        ) : null}
        {onCancel ? (
          <Button variant="secondary" size="sm" onClick={onCancel}>
            Cancel
          </Button>
        ) : null}
      </div>
    </section>
  );
}
