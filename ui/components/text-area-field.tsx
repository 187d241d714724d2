import './field.css';
import { TextArea } from '@react-spectrum/s2/TextArea';
import type { ComponentProps, CSSProperties } from 'react';
import { type Change, changeOf } from './change.ts';
import { classNames } from './class-names.ts';

type LibraryAreaProps = ComponentProps<typeof TextArea>;

export interface TextAreaFieldProps
  extends Omit<LibraryAreaProps, 'onChange' | 'prefix' | 'size' | 'isDisabled' | 'ref' | 'styles'> {
  onChange?: (change: Change) => void;
  disabled?: boolean;
  /** The lines that are always there; the field grows with its text. */
  rows?: number;
  className?: string;
  style?: CSSProperties;
}

/** A text field of several lines. */
export function TextAreaField({
  onChange,
  disabled = false,
  rows = 3,
  className,
  style,
  ...rest
}: TextAreaFieldProps) {
  return (
    <TextArea
      {...rest}
      isDisabled={disabled}
      onChange={(value) => onChange?.(changeOf(value, rest.name, rest.id))}
      UNSAFE_className={classNames('kvField', 'kvTextArea', className)}
      UNSAFE_style={{ '--kv-rows': rows, ...style } as CSSProperties}
    />
  );
}
