import { useState } from 'react';
import type { Change } from '../../components/change.ts';
import { TextInput, type TextInputProps } from '../../components/text-input.tsx';
import { formatDate } from './formats.ts';
import { dayPattern, readDay, writeDay } from './written-days.ts';

export interface DayInputProps extends Omit<TextInputProps, 'type' | 'value'> {
  /** A day as it is stored; any other text is shown as it is. */
  value: string;
  /** Gets the day as it is stored, or what was typed as long as it is none. */
  onChange: (change: Change) => void;
}

/**
 * A day as the person writes it. The browser's own field knows only the customs of its language, and took 09/10/2027 for
 * a day in September where people mean October; the day in words shows what was understood.
 */
export function DayInput({ value, onChange, ...rest }: DayInputProps) {
  const [typed, setTyped] = useState<string | null>(null);
  const understood = typed === null ? undefined : readDay(typed);
  return (
    <TextInput
      {...rest}
      inputMode="numeric"
      placeholder={dayPattern()}
      value={typed ?? writeDay(value)}
      description={understood && formatDate(understood)}
      onChange={(change) => {
        const text = change.target.value;
        setTyped(text);
        onChange({ ...change, target: { ...change.target, value: readDay(text) ?? text } });
      }}
      onBlur={() => setTyped(null)}
    />
  );
}
