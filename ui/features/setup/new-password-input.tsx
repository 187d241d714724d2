import { useId } from 'react';
import { PasswordInput } from '../../components/password-input.tsx';
import { PasswordStrengthMeter } from './password-strength-meter.tsx';

interface NewPasswordInputProps {
  readonly label: string;
  readonly value: string;
  readonly onChange: (value: string) => void;
  /** The person's name and the like, which others try first. */
  readonly ownWords?: readonly string[];
  /** Why the password can't be taken; empty when it can. */
  readonly problem?: string;
  readonly autoFocus?: boolean;
  readonly disabled?: boolean;
}

const NONE: readonly string[] = [];

/** The field for a password that a person makes up, with how hard it is to guess below it. */
export function NewPasswordInput({
  value,
  onChange,
  ownWords = NONE,
  problem = '',
  ...field
}: NewPasswordInputProps) {
  const hintId = useId();
  return (
    <div>
      <PasswordInput
        {...field}
        autoComplete="new-password"
        value={value}
        isInvalid={problem !== ''}
        aria-describedby={hintId}
        onChange={(change) => onChange(change.target.value)}
      />
      <PasswordStrengthMeter id={hintId} password={value} ownWords={ownWords} problem={problem} />
    </div>
  );
}
