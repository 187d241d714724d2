import './field.css';
import { type ComponentProps, type ReactNode, useId } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface NativeSelectProps extends Omit<ComponentProps<'select'>, 'size' | 'multiple'> {
  /** A visible label above the control; without one, give `aria-label`. */
  label?: ReactNode;
  description?: ReactNode;
  size?: 'sm' | 'md';
}

/** The system's own select, for settings rows and tight places. Its options are `<option>` elements. */
export function NativeSelect({
  label,
  description,
  size = 'md',
  id,
  className,
  children,
  ...rest
}: NativeSelectProps) {
  const ownId = useId();
  const selectId = id ?? ownId;
  const descriptionId = description ? `${selectId}-description` : undefined;
  return (
    <span className={classNames('kvNativeSelect', className)} data-size={size}>
      {label ? (
        <label className="kvFieldLabel" htmlFor={selectId}>
          {label}
        </label>
      ) : null}
      <span className="kvNativeSelectBox">
        <select aria-describedby={descriptionId} {...rest} id={selectId}>
          {children}
        </select>
        <Icon name="expand_more" />
      </span>
      {description ? (
        <span className="kvFieldHelp" id={descriptionId}>
          {description}
        </span>
      ) : null}
    </span>
  );
}
