import './empty-state.css';
import type { ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';
import { Skeleton } from './skeleton.tsx';

export type EmptyStateVariant = 'empty' | 'loading' | 'error';

const ICONS: Readonly<Record<string, string>> = { empty: 'inbox', error: 'error' };

export interface EmptyStateProps {
  variant?: EmptyStateVariant;
  title?: ReactNode;
  message?: ReactNode;
  icon?: string;
  /** One button, or several in a fragment. */
  action?: ReactNode;
  className?: string;
}

/** What a list or a pane shows when it has nothing, is loading or failed. */
export function EmptyState({ variant = 'empty', title, message, icon, action, className }: EmptyStateProps) {
  if (variant === 'loading') {
    return (
      <div
        role="status"
        aria-busy="true"
        aria-live="polite"
        className={classNames('kvEmptyState', 'kvEmptyStateLoading', className)}
      >
        <span className="kvVisuallyHidden">{message ?? title ?? 'Loading…'}</span>
        <Skeleton shape="icon" />
        <Skeleton shape="title" />
        <Skeleton shape="text" />
      </div>
    );
  }
  const shown = variant === 'error' ? 'error' : 'empty';
  return (
    <div
      role={shown === 'error' ? 'alert' : undefined}
      className={classNames('kvEmptyState', className)}
      data-variant={shown}
    >
      <span className="kvEmptyStateIcon">
        <Icon name={icon ?? ICONS[shown] ?? 'inbox'} />
      </span>
      {title ? <p className="kvEmptyStateTitle">{title}</p> : null}
      {message ? <p className="kvEmptyStateMessage">{message}</p> : null}
      {action ? <div className="kvEmptyStateActions">{action}</div> : null}
    </div>
  );
}
