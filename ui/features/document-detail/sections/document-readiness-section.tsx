/*
 * Shows how far a document has been prepared, with one line for each checkpoint. The overview
 * gives the badge and the count, while the checkpoints give the lines and decide whether reading
 * can be stopped. Once everything is ready the section becomes collapsible and starts folded;
 * until then it stays open.
 */
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import type { ProcessingOverview } from '../overview/describe-processing.ts';
import { type AreaKey, type ReadinessArea, readinessTone } from '../overview/readiness.ts';

/**
 * Typed by `AreaKey`, so a new area does not compile until it has an icon here.
 */
const ICONS: Readonly<Record<AreaKey, string>> = {
  import: 'encrypted',
  text: 'article',
  metadata: 'fact_check',
  search: 'search',
};

export interface DocumentReadinessSectionProps {
  /** Without it, reading cannot be stopped here. */
  onCancelProcessing?: (() => void) | undefined;
  /**
   * Disables the stop button and changes its words, but does not take it away: that happens when
   * no checkpoint is running any more.
   */
  cancelPending?: boolean;
  processingHealthSummary: string;
  processingOverview?: ProcessingOverview | null;
  processingCheckpoints: readonly ReadinessArea[];
  /**
   * Gate for both the retry history and the latest note: without it neither is drawn, even when
   * their own values are set.
   */
  showProcessingDiagnostics?: boolean;
  showRetryTelemetry?: boolean;
  retryTelemetryLabel?: string;
  latestProcessingNote?: string;
}

/** What has been prepared of the document, part by part. */
export function DocumentReadinessSection({
  onCancelProcessing,
  cancelPending = false,
  processingHealthSummary,
  processingOverview: overview,
  processingCheckpoints,
  showProcessingDiagnostics = false,
  showRetryTelemetry = false,
  retryTelemetryLabel = '',
  latestProcessingNote = '',
}: DocumentReadinessSectionProps) {
  // Both tests must hold. A state of `ready` with 3 of 4 parts counted keeps the section open and
  // shows "3 of 4 ready"; a missing overview counts as not ready.
  const isReady = overview?.state === 'ready' && overview.readyCount === overview.totalCount;
  // Needs a handler and at least one running checkpoint, so the button never stands there with
  // nothing to stop.
  const canStop =
    onCancelProcessing !== undefined && processingCheckpoints.some(({ status }) => status === 'running');
  // The key changes when readiness does, so React builds the section anew and `defaultOpen`
  // applies from the start. Without it, the section would keep the open or closed state it had
  // before. What was unfolded inside it is folded again as well.
  return (
    <SurfaceSection
      key={isReady ? 'folded' : 'open'}
      id="document.readiness"
      title="Document Readiness"
      headingLevel={2}
      description={processingHealthSummary}
      count={isReady ? null : describeReadyCount(overview)}
      meta={overview ? <StatusBadge tone={overview.tone}>{overview.label}</StatusBadge> : null}
      // Of a healthy document nobody has to read it part by part.
      collapsible={isReady}
      defaultOpen={false}
      actions={
        canStop ? (
          <Button variant="secondary" size="sm" disabled={cancelPending} onClick={onCancelProcessing}>
            {cancelPending ? 'Stopping…' : 'Stop Processing'}
          </Button>
        ) : null
      }
    >
      {processingCheckpoints.length === 0 ? (
        <p className="documentReadinessEmpty">
          Readiness updates will appear here once Korvano starts preparing this document.
        </p>
      ) : null}
      <ul className="documentReadiness">
        {processingCheckpoints.map(({ key, label, helper, detail, status, statusLabel }) => (
          <li key={key}>
            <Icon name={ICONS[key]} />
            <div>
              <b>{label}</b>
              <p>{detail || helper}</p>
            </div>
            <StatusBadge status={status} tone={readinessTone(status)} size="xs">
              {statusLabel}
            </StatusBadge>
          </li>
        ))}
      </ul>
      {showProcessingDiagnostics && (showRetryTelemetry || latestProcessingNote) ? (
        <SurfaceSection
          id="document.advanced-processing"
          title="Advanced processing details"
          headingLevel={4}
          variant="plain"
          className="documentDetailNested"
          collapsible
          defaultOpen={false}
        >
          {showRetryTelemetry ? <p>Retry history: {retryTelemetryLabel}</p> : null}
          {latestProcessingNote ? <p>Latest processing note: {latestProcessingNote}</p> : null}
        </SurfaceSection>
      ) : null}
    </SurfaceSection>
  );
}

/** "3 of 4 ready"; nothing when there is nothing to count. */
export function describeReadyCount(
  overview: Pick<ProcessingOverview, 'readyCount' | 'totalCount'> | null | undefined,
): string | null {
  // A missing, `NaN` or infinite count is turned away here, so it never reaches the text.
  if (!overview || !Number.isFinite(overview.readyCount)) return null;
  // A total of 0 gives null instead of "0 of 0 ready".
  return overview.totalCount > 0 ? `${overview.readyCount} of ${overview.totalCount} ready` : null;
}
