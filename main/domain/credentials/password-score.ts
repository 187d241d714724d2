/** A stored score below it makes a password weak. */
export const WEAK_PASSWORD_SCORE = 70;

/** Points for each power of ten of guesses: ten thousand million guesses are just no weak password. */
const POINTS_PER_POWER = 7;

/** So many powers of ten of guesses take a thief of the whole file years: enough for a password without symbols. */
const POWERS_THAT_WITHSTAND = 12;

const COMMON_PASSWORDS: ReadonlySet<string> = new Set([
  '123456',
  '12345678',
  '123456789',
  'password',
  'qwerty',
  'qwerty123',
  'abc123',
  '111111',
  'iloveyou',
  'letmein',
]);

/**
 * How strong a password is, from 0 to 100. It counts both how it is built, which alone takes "P@ssw0rdP@ssw0rd" for
 * strong, and how many guesses it withstands, as a power of ten: the lower one stands. What withstands guessing is never
 * weak for want of symbols.
 */
export function scorePassword(password: string, guesses: number): number {
  if (password === '') return 0;
  if (COMMON_PASSWORDS.has(password.toLowerCase())) return 5;
  const built =
    Math.min(40, password.length * 2) +
    (/[a-z]/.test(password) ? 12 : 0) +
    (/[A-Z]/.test(password) ? 12 : 0) +
    (/[0-9]/.test(password) ? 12 : 0) +
    (/[^a-zA-Z0-9]/.test(password) ? 16 : 0) +
    (password.length >= 20 ? 8 : 0);
  const guessed = Math.round(guesses * POINTS_PER_POWER);
  const score = Math.min(100, built, guessed);
  return guesses >= POWERS_THAT_WITHSTAND ? Math.max(WEAK_PASSWORD_SCORE, score) : score;
}
