import './toggle.css';
import { Switch as LibrarySwitch } from '@react-spectrum/s2/Switch';
import type { ComponentProps, CSSProperties, ReactNode } from 'react';
import { type ControlSize, librarySize } from './button-variants.ts';
import { classNames } from './class-names.ts';

export interface SwitchProps
  extends Omit<
    ComponentProps<typeof LibrarySwitch>,
    'children' | 'isSelected' | 'defaultSelected' | 'isDisabled' | 'onChange' | 'size' | 'styles' | 'ref'
  > {
  checked: boolean | null | undefined;
  onChange?: (isOn: boolean) => void;
  label?: ReactNode;
  /** A short word for the state after the label: "On", "Off". */
  stateLabel?: ReactNode;
  /** No visible label: its text names the control for assistive technology. */
  hideLabel?: boolean;
  size?: ControlSize;
  disabled?: boolean;
  className?: string;
  style?: CSSProperties;
}

/** Turns one thing on or off at once; the caller holds the state. */
export function Switch({
  checked,
  onChange,
  label,
  stateLabel,
  hideLabel = false,
  size = 'md',
  disabled = false,
  className,
  style,
  ...rest
}: SwitchProps) {
  const hiddenName = hideLabel && typeof label === 'string' ? label : undefined;
  return (
    <LibrarySwitch
      {...(hiddenName ? { 'aria-label': hiddenName } : {})}
      {...rest}
      isEmphasized
      isSelected={Boolean(checked)}
      isDisabled={disabled}
      size={librarySize(size)}
      onChange={(isOn) => onChange?.(isOn)}
      UNSAFE_className={classNames('kvSwitch', className)}
      UNSAFE_style={style}
    >
      {hideLabel ? undefined : (
        <span className="kvSwitchLabel">
          {label}
          {stateLabel == null ? null : <span className="kvSwitchState">{stateLabel}</span>}
        </span>
      )}
    </LibrarySwitch>
  );
}
