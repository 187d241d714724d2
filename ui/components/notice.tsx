import './tones.css';
import './notice.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';
import { type Tone, toneOf } from './tones.ts';

const ICONS: Readonly<Record<Tone, string>> = {
  neutral: 'info',
  info: 'info',
  success: 'check_circle',
  warning: 'warning',
  danger: 'error',
};

export interface NoticeProps extends Omit<ComponentProps<'div'>, 'title'> {
  tone?: 'info' | 'warning' | 'danger' | 'success';
  title?: ReactNode;
  /** Stands right after the title. */
  badge?: ReactNode;
  /** The first line under the title. */
  detail?: ReactNode;
  meta?: ReactNode;
  action?: ReactNode;
  /** A control that closes the notice. */
  dismiss?: ReactNode;
  /** `alert` makes the notice announce itself at once: for what a person must know before going on. */
  role?: string;
}

/** A message inside a page, a panel or a dialog. */
export function Notice({
  tone = 'info',
  title,
  badge,
  detail,
  meta,
  action,
  dismiss,
  role,
  className,
  children,
  ...rest
}: NoticeProps) {
  const shownTone = toneOf(tone, 'info');
  const announcement =
    role === 'alert' ? ({ 'aria-live': 'assertive', 'aria-atomic': true } as const) : undefined;
  return (
    <div
      {...announcement}
      {...rest}
      role={role}
      className={classNames('kvNotice', className)}
      data-tone={shownTone}
      data-dismissible={dismiss ? true : undefined}
    >
      <Icon name={ICONS[shownTone]} className="kvNoticeIcon" />
      <div className="kvNoticeText">
        {title || badge ? (
          <p className="kvNoticeTitle">
            {title}
            {badge}
          </p>
        ) : null}
        {detail ? <p className="kvNoticeDetail">{detail}</p> : null}
        {children == null || children === false ? null : <div className="kvNoticeBody">{children}</div>}
      </div>
      {meta || action ? (
        <div className="kvNoticeAside">
          {meta}
          {action}
        </div>
      ) : null}
      {dismiss ? <div className="kvNoticeDismiss">{dismiss}</div> : null}
    </div>
  );
}
