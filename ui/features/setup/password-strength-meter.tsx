import { ratePasswordStrength } from './password-strength.ts';
import { useGuessesNeeded } from './use-guesses-needed.ts';

const LEVELS = ['weak', 'fair', 'good', 'strong'] as const;

interface PasswordStrengthMeterProps {
  /** For the field's `aria-describedby`. */
  readonly id: string;
  readonly password: string;
  /** The person's name and the like, which others try first. */
  readonly ownWords: readonly string[];
  /** Why the password can't be taken; it stands in the place of the advice, so that nothing moves. */
  readonly problem: string;
}

/** Four bars that fill up as a password gets harder to guess, and a word of advice. */
export function PasswordStrengthMeter({ id, password, ownWords, problem }: PasswordStrengthMeterProps) {
  const { level, advice } = ratePasswordStrength(password, useGuessesNeeded(password, ownWords));
  const filled = password === '' ? 0 : LEVELS.indexOf(level) + 1;
  return (
    <div className="setupStrength" data-level={level}>
      <span className="setupStrengthBars" aria-hidden="true">
        {LEVELS.map((one, index) => (
          <i key={one} data-filled={index < filled || undefined} />
        ))}
      </span>
      {/* A count of characters is no news: read aloud, it would follow every key. */}
      <p id={id} role={problem ? undefined : 'status'} data-problem={problem !== '' || undefined}>
        {problem || advice}
      </p>
    </div>
  );
}
