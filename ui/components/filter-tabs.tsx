import './filter-tabs.css';
import { Text, ToggleButton, ToggleButtonGroup } from '@react-spectrum/s2/ToggleButtonGroup';
import type { CSSProperties } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface FilterTab {
  value: string;
  label: string;
  icon?: string;
  /** Shown after the label, zero included. */
  count?: number | null | undefined;
  disabled?: boolean;
  /** A tooltip. */
  title?: string;
  className?: string;
  /** A colour variable of the style sheet, such as `--kv-hue-teal`. */
  accentVar?: string;
}

interface SharedProps {
  options: readonly FilterTab[];
  /** The group's accessible name. */
  ariaLabel: string;
  size?: 'sm' | 'md';
  /** Lets the tabs take several lines. */
  wrap?: boolean;
  className?: string;
}

/** One value: exactly one tab is always chosen. A list of values: any number of them. */
export type FilterTabsProps = SharedProps &
  (
    | { value: string | number | null | undefined; onChange?: (value: string) => void }
    | { value: readonly (string | number | null | undefined)[]; onChange?: (values: string[]) => void }
  );

export function FilterTabs({
  options,
  value,
  onChange,
  ariaLabel,
  size = 'md',
  wrap = false,
  className,
}: FilterTabsProps) {
  const isMultiple = Array.isArray(value);
  const chosen = (isMultiple ? value : [value]).filter((one) => one != null).map(keyOf);
  return (
    <ToggleButtonGroup
      aria-label={ariaLabel}
      isQuiet
      density="regular"
      size={size === 'sm' ? 'S' : 'M'}
      selectionMode={isMultiple ? 'multiple' : 'single'}
      disallowEmptySelection={!isMultiple}
      selectedKeys={chosen}
      onSelectionChange={(keys) => {
        const values = [...keys].map(valueOf);
        // The library reports a press on the chosen tab as well.
        if (!isMultiple && keys.has(chosen[0] ?? '')) return;
        (onChange as ((change: string | string[]) => void) | undefined)?.(
          isMultiple ? values : (values[0] ?? ''),
        );
      }}
      UNSAFE_className={classNames('kvFilterTabs', wrap && 'kvFilterTabsWrap', className)}
    >
      {options.map((option) => (
        <ToggleButton
          key={option.value}
          id={keyOf(option.value)}
          isDisabled={option.disabled ?? false}
          UNSAFE_className={classNames('kvFilterTab', option.className)}
          UNSAFE_style={
            option.accentVar
              ? ({ '--kv-tab-accent': `var(${option.accentVar})` } as CSSProperties)
              : undefined
          }
        >
          <Text>
            <span className="kvFilterTabContent" title={option.title}>
              {option.icon ? <Icon name={option.icon} /> : null}
              <span>{option.label}</span>
              {option.count == null ? null : <span className="kvFilterTabCount">{option.count}</span>}
            </span>
          </Text>
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  );
}

/** A value may be the empty text, which the library takes for no key. */
function keyOf(value: unknown): string {
  return `=${String(value)}`;
}

function valueOf(key: unknown): string {
  return String(key).slice(1);
}
