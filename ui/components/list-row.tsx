import './row.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface ListRowProps extends Omit<ComponentProps<'div'>, 'title'> {
  /** An icon by its name, or an element such as a preview or a checkbox. */
  leading?: ReactNode;
  title: ReactNode;
  /** The second line. */
  detail?: ReactNode;
  /** Badges after the text. */
  badges?: ReactNode;
  /** Buttons and menus at the row's end. */
  actions?: ReactNode;
  /** Makes the title a button that covers the row; the actions stay apart. */
  onOpen?: () => void;
  /** The accessible name of that button, when the title is not enough. */
  openLabel?: string;
  /** -1 where the row itself takes the focus and opens by Enter. */
  openTabIndex?: number;
  selected?: boolean;
  disabled?: boolean;
}

/** One thing in a list. Lists of them stand in a `SurfaceSection` with `rows`. */
export function ListRow({
  leading,
  title,
  detail,
  badges,
  actions,
  onOpen,
  openLabel,
  openTabIndex,
  selected = false,
  disabled = false,
  className,
  children,
  ...rest
}: ListRowProps) {
  return (
    <div
      {...rest}
      className={classNames('kvRow', 'kvListRow', className)}
      data-selected={selected || undefined}
      data-opens={onOpen && !disabled ? true : undefined}
    >
      <div className="kvRowMain">
        {typeof leading === 'string' ? (
          <span className="kvRowIcon">
            <Icon name={leading} />
          </span>
        ) : (
          leading
        )}
        <div className="kvRowText">
          {onOpen ? (
            <button
              type="button"
              className="kvRowTitle kvRowOpen"
              aria-label={openLabel}
              tabIndex={openTabIndex}
              disabled={disabled}
              onClick={onOpen}
            >
              {title}
            </button>
          ) : (
            <p className="kvRowTitle">{title}</p>
          )}
          {detail ? <div className="kvRowDetail">{detail}</div> : null}
          {children}
        </div>
      </div>
      {badges ? <div className="kvRowBadges">{badges}</div> : null}
      {actions ? <div className="kvRowActions">{actions}</div> : null}
    </div>
  );
}
