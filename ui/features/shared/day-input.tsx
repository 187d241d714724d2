import { useState } from 'react';
import type { Change } from '../../components/change.ts';
import { TextInput, type TextInputProps } from '../../components/text-input.tsx';
import { formatDate } from './formats.ts';
import { dayPattern, readDay, writeDay } from './written-days.ts';
import { readTime, writeTime } from './written-times.ts';

export interface WrittenInputProps extends Omit<TextInputProps, 'type' | 'value'> {
  /** As it is stored; any other text is shown as it is. */
  value: string;
  /** Gets what was typed as it is stored, or itself as long as it is none. */
  onChange: (change: Change) => void;
}

export interface DayInputProps extends WrittenInputProps {
  /** It lies in the past: who writes 68 means 1968. */
  isBirth?: boolean;
}

/**
 * A day as the person writes it. The browser's own field knows only the customs of its language, and took 09/10/2027 for
 * a day in September where people mean October; the day in words shows what was understood.
 */
export function DayInput({ isBirth = false, ...rest }: DayInputProps) {
  const read = (written: string) => readDay(written, isBirth);
  const pattern = { inputMode: 'numeric', placeholder: dayPattern() } as const;
  return <WrittenInput {...rest} {...pattern} read={read} write={writeDay} tell={formatDate} />;
}

/** A time of day in the same way: the browser's own field made 02:03 of 20:30. */
export function TimeInput(props: WrittenInputProps) {
  return <WrittenInput {...props} read={readTime} write={writeTime} tell={tellHalf} />;
}

/** Only where the day has two halves can a time be understood otherwise than it was meant. */
const tellHalf = (stored: string) => {
  const written = writeTime(stored);
  return /\p{L}/u.test(written) ? written : undefined;
};

interface Writing {
  readonly read: (written: string) => string | undefined;
  readonly write: (stored: string) => string;
  /** What was understood, in the line below. */
  readonly tell: (stored: string) => string | undefined;
}

function WrittenInput({ value, onChange, read, write, tell, ...rest }: WrittenInputProps & Writing) {
  const [typed, setTyped] = useState<string | null>(null);
  /** The line stays when the field is left: what stands below must not move from under the pointer. */
  const [hasTyped, setHasTyped] = useState(false);
  const isUnderstood = hasTyped && read(write(value)) !== undefined;
  return (
    <TextInput
      {...rest}
      value={typed ?? write(value)}
      description={isUnderstood ? tell(value) : undefined}
      onChange={(change) => {
        const text = change.target.value;
        setTyped(text);
        setHasTyped(true);
        onChange({ ...change, target: { ...change.target, value: read(text) ?? text } });
      }}
      onBlur={() => setTyped(null)}
    />
  );
}
