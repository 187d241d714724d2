import './choice-chips.css';
import { useId } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface ToggleChipProps {
  label: string;
  checked: boolean;
  onChange: (isOn: boolean) => void;
  icon?: string;
  size?: 'sm' | 'md';
  className?: string;
}

/** Yes or no in the room of a word, for several of them side by side. */
export function ToggleChip({ label, checked, onChange, icon, size = 'md', className }: ToggleChipProps) {
  return (
    <label className={classNames('kvChip', className)} data-size={size}>
      <input type="checkbox" checked={checked} onChange={(change) => onChange(change.target.checked)} />
      {icon ? <Icon name={icon} /> : null}
      <span>{label}</span>
    </label>
  );
}

export interface SwatchesProps {
  label: string;
  /** `#RRGGBB`, or anything else for no colour, each with the name that is read out. */
  colors: readonly { readonly value: string; readonly label: string }[];
  value: string;
  onChange: (value: string) => void;
}

/** One of a few colours. */
export function Swatches({ label, colors, value, onChange }: SwatchesProps) {
  const name = useId();
  return (
    <fieldset className="kvSwatches">
      <legend className="kvFieldLabel">{label}</legend>
      {colors.map((color) => (
        <label key={color.value} title={color.label}>
          <input
            type="radio"
            name={name}
            aria-label={color.label}
            checked={color.value === value}
            onChange={() => onChange(color.value)}
          />
          <span
            data-empty={color.value.startsWith('#') ? undefined : true}
            style={color.value.startsWith('#') ? { background: color.value } : undefined}
          />
        </label>
      ))}
    </fieldset>
  );
}
