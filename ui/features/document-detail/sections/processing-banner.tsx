/*
 * Draws the banner that tells how the processing of a document stands. One component only lays out
 * what it is given, and the other decides from a full overview whether there is anything to say,
 * then fills in the count and the status badge.
 */
import '../../../components/tones.css';
import type { ReactNode } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { classNames } from '../../../components/class-names.ts';
import { Icon } from '../../../components/icon.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { type ProcessingOverview, waitsForPerson } from '../overview/describe-processing.ts';
import { describeReadyCount } from './document-readiness-section.tsx';

export interface ProcessingBannerProps {
  /**
   * Title and message are required, while tone and icon may be left out and then fall back to
   * "info". A caller can so show a banner without a full overview.
   */
  overview: Pick<ProcessingOverview, 'title' | 'message'> &
    Partial<Pick<ProcessingOverview, 'tone' | 'icon'>>;
  count?: ReactNode;
  status?: ReactNode;
  className?: string;
  /** What can be done about it. */
  children?: ReactNode;
}

export function ProcessingBanner({ overview, count, status, className, children }: ProcessingBannerProps) {
  return (
    <section
      aria-label="Document processing status"
      className={classNames('processingBanner', className)}
      data-tone={overview.tone ?? 'info'}
    >
      <div>
        <p className="processingBannerTitle">
          <Icon name={overview.icon || 'info'} />
          {overview.title}
        </p>
        <p>{overview.message}</p>
        {children}
      </div>
      {count || status ? (
        <div className="processingBannerAside">
          {count}
          {status}
        </div>
      ) : null}
    </section>
  );
}

/** Speaks up only when the reading of the document did not go its way. */
export function ProcessingStatusBanner({
  overview,
  children,
}: {
  overview: ProcessingOverview | null | undefined;
  children?: ReactNode;
}) {
  // An overview that is not there yet and one that waits for nobody both leave no banner, and the
  // children go with it.
  if (!overview || !waitsForPerson(overview)) return null;
  // An empty count becomes null below, so no empty badge is drawn.
  const count = describeReadyCount(overview);
  return (
    <ProcessingBanner
      overview={overview}
      count={count ? <Badge tone="count">{count}</Badge> : null}
      status={<StatusBadge tone={overview.tone}>{overview.label}</StatusBadge>}
    >
      {children}
    </ProcessingBanner>
  );
}
