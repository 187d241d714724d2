import './toggle.css';
import { Checkbox as LibraryCheckbox } from '@react-spectrum/s2/Checkbox';
import {
  type ComponentProps,
  type CSSProperties,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  type ReactNode,
  useRef,
} from 'react';
import { classNames } from './class-names.ts';

type LibraryCheckboxProps = ComponentProps<typeof LibraryCheckbox>;
type PressStart = Parameters<NonNullable<LibraryCheckboxProps['onPressStart']>>[0];

/** The input event behind a change; a list reads the Shift key from it. */
export interface ChangeCause {
  type: string;
  altKey: boolean;
  ctrlKey: boolean;
  metaKey: boolean;
  shiftKey: boolean;
}

export interface CheckboxProps
  extends Omit<
    LibraryCheckboxProps,
    | 'children'
    | 'isSelected'
    | 'defaultSelected'
    | 'isDisabled'
    | 'onChange'
    | 'onPressStart'
    | 'onKeyDown'
    | 'size'
    | 'styles'
    | 'ref'
  > {
  /** Given, the caller holds the state; otherwise the control does, starting from `defaultChecked`. */
  checked?: boolean | null | undefined;
  defaultChecked?: boolean;
  onChange?: (isChecked: boolean, cause: ChangeCause | null) => void;
  /** The visible label; `children` win over it. */
  label?: ReactNode;
  children?: ReactNode;
  description?: ReactNode;
  /** No visible label: the label's text names the control for assistive technology. */
  hideLabel?: boolean;
  disabled?: boolean;
  onClick?: (event: MouseEvent) => void;
  onPointerDown?: (event: PointerEvent) => void;
  onKeyDown?: (event: KeyboardEvent) => void;
  onPressStart?: (event: PressStart) => void;
  className?: string;
  inputClassName?: string;
  style?: CSSProperties;
}

export function Checkbox({
  checked,
  defaultChecked = false,
  onChange,
  label,
  children,
  hideLabel = false,
  disabled = false,
  onClick,
  onPointerDown,
  onKeyDown,
  onPressStart,
  className,
  inputClassName,
  style,
  ...rest
}: CheckboxProps) {
  const cause = useRef<ChangeCause | null>(null);
  const record = (event: ChangeCause) => {
    cause.current = event;
  };
  const shownLabel = children ?? label;
  const hiddenName = hideLabel && typeof shownLabel === 'string' ? shownLabel : undefined;
  return (
    // The wrapper only listens: it sees each event before the checkbox acts on it.
    <span
      className="kvCheckboxCause"
      onPointerDownCapture={record}
      onMouseDownCapture={record}
      onKeyDownCapture={record}
      onClickCapture={record}
      onClick={onClick}
      onPointerDown={onPointerDown}
      onKeyDown={onKeyDown}
    >
      <LibraryCheckbox
        {...(hiddenName ? { 'aria-label': hiddenName } : {})}
        {...rest}
        {...(checked === undefined ? { defaultSelected: defaultChecked } : { isSelected: Boolean(checked) })}
        isEmphasized
        isDisabled={disabled}
        onPressStart={(event) => {
          record(event);
          onPressStart?.(event);
        }}
        onChange={(isChecked) => {
          const latest = cause.current;
          cause.current = null;
          onChange?.(isChecked, latest);
        }}
        UNSAFE_className={classNames('kvCheckbox', inputClassName, className)}
        UNSAFE_style={style}
      >
        {hideLabel ? undefined : shownLabel}
      </LibraryCheckbox>
    </span>
  );
}
