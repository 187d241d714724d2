import './renewal.css';
import { StatusBadge } from '../../components/status-badge.tsx';
import { formatDate } from '../shared/formats.ts';
import type { Milestone } from './renewal-timeline.ts';

/** How far the application is, from the first step to what the carrier said last. */
export function RenewalTimeline({ milestones }: { milestones: readonly Milestone[] }) {
  return (
    <ol className="renewalTimeline" aria-label="Timeline">
      {milestones.map(({ key, label, status, reachedAt }) => (
        <li key={key}>
          <span>{label}</span>
          {reachedAt ? <time dateTime={reachedAt}>{formatDate(reachedAt)}</time> : null}
          <StatusBadge status={status} size="xs" />
        </li>
      ))}
    </ol>
  );
}
