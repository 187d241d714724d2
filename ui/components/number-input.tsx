import './field.css';
import { NumberField } from '@react-spectrum/s2/NumberField';
import type { ComponentProps } from 'react';
import { classNames } from './class-names.ts';

type LibraryProps = ComponentProps<typeof NumberField>;

export interface NumberInputProps
  extends Pick<LibraryProps, 'label' | 'description' | 'isRequired' | 'placeholder' | 'onFocus' | 'onBlur'> {
  /** Null for an empty field. */
  value: number | null;
  onChange: (value: number | null) => void;
  min?: number | undefined;
  max?: number | undefined;
  /** How far the buttons for less and more go. */
  step?: number | undefined;
  disabled?: boolean;
  className?: string;
}

/** A number that can be typed, or changed in steps. */
export function NumberInput({
  value,
  onChange,
  min,
  max,
  step,
  disabled = false,
  className,
  ...rest
}: NumberInputProps) {
  return (
    <NumberField
      {...rest}
      value={value ?? Number.NaN}
      onChange={(next) => onChange(Number.isNaN(next) ? null : next)}
      {...(min === undefined ? {} : { minValue: min })}
      {...(max === undefined ? {} : { maxValue: max })}
      {...(step === undefined ? {} : { step })}
      isDisabled={disabled}
      UNSAFE_className={classNames('kvField', className)}
    />
  );
}
