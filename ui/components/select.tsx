import './field.css';
import { Header, Heading, Picker, PickerItem, PickerSection } from '@react-spectrum/s2/Picker';
import type { ComponentProps, CSSProperties, ReactNode } from 'react';
import { type Change, changeOf } from './change.ts';
import { classNames } from './class-names.ts';
import { type OptionEntry, optionsOf, readOptions } from './options.ts';

type LibraryPickerProps = Omit<ComponentProps<typeof Picker>, 'children' | 'onChange' | 'items'>;

export interface SelectProps
  extends Omit<
    LibraryPickerProps,
    'isDisabled' | 'value' | 'defaultValue' | 'size' | 'styles' | 'ref' | 'placeholder' | 'selectionMode'
  > {
  /** `<option value="…">` elements, in `<optgroup label="…">` where they fall into groups. */
  children?: ReactNode;
  value?: string | number | null;
  defaultValue?: string | number | null;
  placeholder?: string;
  onChange?: (change: Change) => void;
  disabled?: boolean;
  id?: string;
  name?: string;
  className?: string;
  style?: CSSProperties;
}

export function Select({
  children,
  value,
  defaultValue,
  placeholder,
  onChange,
  disabled = false,
  className,
  style,
  UNSAFE_className,
  UNSAFE_style,
  ...rest
}: SelectProps) {
  const { entries, placeholder: childPlaceholder } = readOptions(children);
  const options = optionsOf(entries);
  const keyOf = (wanted: string | number | null | undefined) =>
    wanted == null ? null : (options.find((option) => option.value === String(wanted))?.key ?? null);
  const shownPlaceholder = placeholder ?? childPlaceholder;
  return (
    <Picker
      {...rest}
      {...(value === undefined ? {} : { value: keyOf(value) })}
      {...(defaultValue == null || defaultValue === '' ? {} : { defaultValue: keyOf(defaultValue) })}
      {...(shownPlaceholder === undefined ? {} : { placeholder: shownPlaceholder })}
      isDisabled={disabled}
      onChange={(key) => {
        const chosen = options.find((option) => option.key === key)?.value ?? '';
        onChange?.(changeOf(chosen, rest.name, rest.id));
      }}
      UNSAFE_className={classNames('kvField', 'kvSelect', UNSAFE_className, className)}
      UNSAFE_style={{ ...UNSAFE_style, ...style }}
    >
      {entries.map(drawEntry)}
    </Picker>
  );
}

function drawEntry(entry: OptionEntry): React.JSX.Element {
  if (entry.kind === 'group') {
    return (
      <PickerSection key={entry.key} id={entry.key}>
        <Header>
          <Heading>{entry.label}</Heading>
        </Header>
        {entry.options.map(drawEntry)}
      </PickerSection>
    );
  }
  return (
    <PickerItem key={entry.key} id={entry.key} textValue={entry.text} isDisabled={entry.disabled}>
      {entry.text}
    </PickerItem>
  );
}
