import './tones.css';
import './progress-bar.css';
import type { ReactNode } from 'react';
import { classNames } from './class-names.ts';

export interface ProgressBarProps {
  /** Names the work; shown above the bar unless `hideLabel`. */
  label: string;
  hideLabel?: boolean;
  /** From 0 to `max`. Without it the bar tells only that work is under way. */
  value?: number;
  max?: number;
  /** What stands at the label's end; the percent when left out. */
  valueLabel?: ReactNode;
  tone?: 'info' | 'success' | 'danger';
  className?: string;
}

export function ProgressBar({
  label,
  hideLabel = false,
  value,
  max = 100,
  valueLabel,
  tone = 'info',
  className,
}: ProgressBarProps) {
  const share = value === undefined ? undefined : Math.min(Math.max(value / max, 0), 1);
  return (
    <div className={classNames('kvProgress', className)} data-tone={tone}>
      {hideLabel ? null : (
        <div className="kvProgressLabel" aria-hidden="true">
          <span>{label}</span>
          <span>{valueLabel ?? (share === undefined ? null : `${Math.round(share * 100)}%`)}</span>
        </div>
      )}
      <div
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={max}
        aria-valuenow={share === undefined ? undefined : share * max}
        className="kvProgressTrack"
      >
        <span style={share === undefined ? undefined : { translate: `${(share - 1) * 100}%` }} />
      </div>
    </div>
  );
}
