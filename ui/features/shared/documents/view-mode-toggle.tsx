import { IconSwitch } from '../../../components/icon-switch.tsx';

export interface ViewModeOption<Value> {
  readonly value: Value;
  readonly label: string;
  readonly icon: string;
  readonly disabled?: boolean;
}

export interface ViewModeToggleProps<Value> {
  value: Value;
  options: readonly ViewModeOption<Value>[];
  /** Gets the option's own value. */
  onChange: (value: Value) => void;
  disabled?: boolean;
  ariaLabel?: string;
  className?: string;
}

/** Chooses how documents are laid out. */
export function ViewModeToggle<Value extends string | number>({
  value,
  options,
  onChange,
  disabled = false,
  ariaLabel = 'Toggle view mode',
  className,
}: ViewModeToggleProps<Value>) {
  return (
    <IconSwitch
      label={ariaLabel}
      options={options.map((option) => ({ ...option, value: String(option.value) }))}
      value={String(value)}
      disabled={disabled}
      className={className}
      onChange={(chosen) => {
        const option = options.find((one) => String(one.value) === chosen);
        if (option) onChange(option.value);
      }}
    />
  );
}
