import './popup.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';

export interface PopupPanelProps extends Omit<ComponentProps<'section'>, 'title'> {
  /** The accessible name; the title when it is a text. */
  label?: string;
  title: ReactNode;
  /** One line that sums up what the panel shows. */
  summary?: ReactNode;
  /** A quiet action, a close button. */
  actions?: ReactNode;
  footer?: ReactNode;
  width?: number;
}

/**
 * A panel that hangs below its trigger in the top bar. It stands in a `PopupAnchor` beside the trigger; who opens
 * and closes it is the caller's business.
 */
export function PopupPanel({
  label,
  title,
  summary,
  actions,
  footer,
  width = 380,
  className,
  style,
  children,
  ...rest
}: PopupPanelProps) {
  return (
    <section
      role="dialog"
      aria-label={label ?? (typeof title === 'string' ? title : undefined)}
      {...rest}
      className={classNames('kvPopupPanel', className)}
      style={{ width, ...style }}
    >
      <div className="kvPopupHeader">
        <div>
          <h2>{title}</h2>
          {summary ? <p>{summary}</p> : null}
        </div>
        {actions}
      </div>
      <div className="kvPopupBody">{children}</div>
      {footer ? <div className="kvPopupFooter">{footer}</div> : null}
    </section>
  );
}

/** Holds a trigger and the panel that hangs below it, aligned to its end. */
export function PopupAnchor({ className, ...rest }: ComponentProps<'div'>) {
  return <div {...rest} className={classNames('kvPopupAnchor', className)} />;
}
