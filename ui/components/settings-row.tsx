import './row.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface SettingsRowMainProps {
  icon?: string;
  title: ReactNode;
  detail?: ReactNode;
  /** `warning` draws the icon in its warning form. */
  tone?: string;
}

/** The left block of a settings row: icon, title and detail. The row itself is a `SettingsRow`. */
export function SettingsRowMain({ icon, title, detail, tone }: SettingsRowMainProps) {
  return (
    <div className="kvRowMain">
      {icon ? (
        <span className="kvRowIcon" data-warning={tone === 'warning' || undefined}>
          <Icon name={icon} />
        </span>
      ) : null}
      <div className="kvRowText">
        <p className="kvRowTitle">{title}</p>
        {detail ? <p className="kvRowDetail">{detail}</p> : null}
      </div>
    </div>
  );
}

/** One setting: its `SettingsRowMain`, then the control that changes it. */
export function SettingsRow({ className, ...rest }: ComponentProps<'div'>) {
  return <div {...rest} className={classNames('kvRow', className)} />;
}
