import './tones.css';
import './banner.css';
import type { ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';
import { toneOf } from './tones.ts';

export interface BannerProps {
  tone?: 'accent' | 'warning' | 'danger' | 'success' | 'neutral';
  icon?: string;
  /** Leads the strip and names it for assistive technology. */
  label: string;
  children?: ReactNode;
  action?: ReactNode;
  dismiss?: ReactNode;
  /** Stays in sight while the page scrolls. */
  sticky?: boolean;
  className?: string;
}

/** A strip above a page's content. Several of them stand in a `TopBannerStack`. */
export function Banner({
  tone = 'accent',
  icon,
  label,
  children,
  action,
  dismiss,
  sticky = false,
  className,
}: BannerProps) {
  return (
    <section
      aria-label={label}
      className={classNames('kvBanner', className)}
      data-tone={toneOf(tone)}
      data-sticky={sticky || undefined}
    >
      {icon ? <Icon name={icon} className="kvBannerIcon" /> : null}
      <strong>{label}</strong>
      <p>{children}</p>
      {action || dismiss ? (
        <div className="kvBannerActions">
          {action}
          {dismiss}
        </div>
      ) : null}
    </section>
  );
}
