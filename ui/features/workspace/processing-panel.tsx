/*
 * Draws the processing popup: a summary line, a link to the full view and a short list of
 * documents with their progress. The counts come from the whole queue, while the rows are cut to
 * its first entries, so the summary can name more documents than are listed. An empty queue gets
 * an explanation in place of the list.
 */
import './processing-panel.css';
import type { QueueEntry, QueueStats } from '@korvano/shared/bridge/library.ts';
import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { PopupPanel } from '../../components/popup-panel.tsx';
import { ProgressBar } from '../../components/progress-bar.tsx';
import { summarizeProcessingCounts } from '../shared/documents/processing-phrases.ts';
import { countQueue, viewQueueEntry } from '../shared/documents/queue-entries.ts';

/**
 * Rows are taken from the front, so the queue has to arrive in the order in which it should be
 * shown.
 */
const SHOWN = 8;
/** A document that waits still shows that there is a way to go. */
const LEAST_PERCENT = 4;

export interface ProcessingPanelProps {
  /**
   * With null the summary is counted without a pending number from the statistics.
   */
  queueStats: Pick<QueueStats, 'pending'> | null;
  /** Latest change first. */
  processingQueue: readonly QueueEntry[];
  onViewAll: () => void;
}

export function ProcessingPanel({ queueStats, processingQueue, onViewAll }: ProcessingPanelProps) {
  return (
    <PopupPanel
      label="Processing status"
      title="Processing"
      summary={summarizeProcessingCounts(countQueue(processingQueue, queueStats?.pending))}
      actions={
        <Button variant="link" size="sm" onClick={onViewAll}>
          View all
        </Button>
      }
    >
      {processingQueue.length === 0 ? (
        <EmptyState
          icon="document_scanner"
          message="Imported documents will appear here while Korvano reads them and prepares search locally."
        />
      ) : (
        <ul className="processingPanelList">
          {processingQueue.slice(0, SHOWN).map((entry) => (
            <PanelEntry key={entry.id} entry={entry} />
          ))}
        </ul>
      )}
    </PopupPanel>
  );
}

function PanelEntry({ entry }: { entry: QueueEntry }) {
  const { isLocked, isFailed, percent, phrase } = viewQueueEntry(entry);
  // Locked goes before failed, and both before the percentage. A waiting document at 0 reads "0%"
  // while its bar stands at 4; a failed one fills its bar to 100 in the danger tone, and a locked
  // one has no bar.
  const outcome = (isLocked && 'Locked') || (isFailed && 'Failed') || `${percent}%`;
  return (
    <li>
      <p className="processingPanelName">
        <b title={entry.originalName}>{entry.originalName}</b>
        <span>{outcome}</span>
      </p>
      {isLocked ? null : (
        <ProgressBar
          hideLabel
          label={`Reading ${entry.originalName}`}
          value={isFailed ? 100 : Math.max(percent, LEAST_PERCENT)}
          tone={isFailed ? 'danger' : 'info'}
        />
      )}
      <p className="processingPanelPhrase">{phrase}</p>
    </li>
  );
}
