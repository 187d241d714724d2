import './popup.css';
import type { ComponentProps } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface DisclosurePopupProps extends ComponentProps<'details'> {
  /** The accessible name of the button that opens it. */
  label: string;
  icon?: string;
}

/** A small button that opens a popup of further controls, such as `ghost` buttons one below the other. */
export function DisclosurePopup({
  label,
  icon = 'more_vert',
  className,
  children,
  ...rest
}: DisclosurePopupProps) {
  return (
    <details {...rest} className={classNames('kvDisclosure', className)}>
      <summary aria-label={label} title={label}>
        <Icon name={icon} />
      </summary>
      <div className="kvDisclosurePopup">{children}</div>
    </details>
  );
}
