import './tones.css';
import './badge.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

/** `count` is for numbers beside a title. */
export type BadgeTone = 'neutral' | 'count' | 'warning' | 'success' | 'info' | 'danger';

const TONES: ReadonlySet<string> = new Set(['count', 'warning', 'success', 'info', 'danger']);

export interface BadgeProps extends ComponentProps<'span'> {
  tone?: BadgeTone;
  size?: 'sm' | 'md' | 'lg';
  icon?: string;
  children?: ReactNode;
}

/** A small label: what something is, or how many there are. For a state use `StatusBadge`. */
export function Badge({ tone = 'neutral', size = 'sm', icon, className, children, ...rest }: BadgeProps) {
  return (
    <span
      {...rest}
      className={classNames('kvBadge', className)}
      data-tone={TONES.has(tone) ? tone : 'neutral'}
      data-size={size}
    >
      {icon ? <Icon name={icon} /> : null}
      {children}
    </span>
  );
}
