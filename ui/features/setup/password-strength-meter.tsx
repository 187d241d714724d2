import { ratePasswordStrength } from './password-strength.ts';

const LEVELS = ['weak', 'fair', 'good', 'strong'] as const;

/** Four bars that fill up as a password gets harder to guess, and a word of advice. */
export function PasswordStrengthMeter({ password }: { password: string }) {
  const { level, advice } = ratePasswordStrength(password);
  const filled = password === '' ? 0 : LEVELS.indexOf(level) + 1;
  return (
    <div className="setupStrength" data-level={level}>
      <span className="setupStrengthBars" aria-hidden="true">
        {LEVELS.map((one, index) => (
          <i key={one} data-filled={index < filled || undefined} />
        ))}
      </span>
      <p role="status">{advice}</p>
    </div>
  );
}
