import './tones.css';
import './badge.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';
import { type Tone, toneOf } from './tones.ts';

/** The tone of a status that is shown without one. */
const STATUS_TONES: Readonly<Record<string, Tone>> = {
  active: 'success',
  approved: 'success',
  completed: 'success',
  ready: 'success',
  verified: 'success',
  in_progress: 'info',
  processing: 'info',
  queued: 'info',
  running: 'info',
  needs_review: 'warning',
  partial: 'warning',
  password_required: 'warning',
  error: 'danger',
  failed: 'danger',
};

export interface StatusBadgeProps extends ComponentProps<'span'> {
  /** The state by its name, shown in words when there are no children. */
  status?: string;
  /** `neutral`, `info`, `success` (or `secure`), `warning`, `danger`; without it the status decides. */
  tone?: string | null | undefined;
  size?: 'xs' | 'sm';
  icon?: string;
  children?: ReactNode;
}

/** A pill that tells a state; `title` gives its longer form as a tooltip. */
export function StatusBadge({
  status = '',
  tone,
  size = 'sm',
  icon,
  className,
  children,
  ...rest
}: StatusBadgeProps) {
  const ownTone = Object.hasOwn(STATUS_TONES, status) ? STATUS_TONES[status] : 'neutral';
  return (
    <span
      {...rest}
      className={classNames('kvStatusBadge', className)}
      data-status={status || undefined}
      data-tone={toneOf(tone, ownTone)}
      data-size={size}
    >
      {icon ? <Icon name={icon} /> : <span className="kvStatusDot" aria-hidden="true" />}
      {children ?? wordsOf(status)}
    </span>
  );
}

function wordsOf(status: string): string {
  const words = status.replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
