import './recovery-key-input.css';
import type { Ref } from 'react';
import { TextInput } from '../../components/text-input.tsx';

interface RecoveryKeyInputProps {
  readonly value: string;
  readonly onChange: (value: string) => void;
  readonly inputRef?: Ref<HTMLInputElement>;
}

/** Takes a recovery key as people copy it from paper: letters of either size, with or without the dashes. */
export function RecoveryKeyInput({ value, onChange, ...rest }: RecoveryKeyInputProps) {
  return (
    <TextInput
      {...rest}
      label="Recovery key"
      placeholder="XXXX-XXXX-XXXX-XXXX-XXXX-XXXX"
      autoComplete="off"
      spellCheck="false"
      data-secret
      autoFocus
      inputClassName="recoveryKeyInput"
      value={value}
      onChange={(change) => onChange(change.target.value)}
    />
  );
}
