import './stat-strip.css';
import type { ReactNode } from 'react';

export interface Stat {
  id: string;
  label: ReactNode;
  value?: ReactNode;
  /** Follows the value in small: "documents". */
  unit?: ReactNode;
  /** A badge, or a line that explains the number. */
  detail?: ReactNode;
}

/** A few facts side by side, as a description list. */
export function StatStrip({
  label,
  stats,
}: {
  label: string;
  stats: readonly (Stat | null | false | undefined)[];
}) {
  const shown = stats.filter((stat) => stat != null && stat !== false);
  if (shown.length === 0) return null;
  return (
    <dl className="kvStatStrip" aria-label={label}>
      {shown.map((stat) => (
        <div key={stat.id} className="kvStat" data-stat={stat.id}>
          <dt>{stat.label}</dt>
          <dd>
            {stat.value == null || stat.value === '' ? null : (
              <span className="kvStatValue">
                {stat.value}
                {stat.unit ? <small> {stat.unit}</small> : null}
              </span>
            )}
            {stat.detail ? <span className="kvStatDetail">{stat.detail}</span> : null}
          </dd>
        </div>
      ))}
    </dl>
  );
}
