import { MINIMUM_PASSWORD_LENGTH } from '@korvano/shared/auth/secret-limits.ts';

export interface PasswordStrength {
  readonly level: 'weak' | 'fair' | 'good' | 'strong';
  /** 0 to 1. */
  readonly score: number;
  readonly advice: string;
}

/** What anyone would try first, each against the whole password. */
const COMMON_GUESSES = [
  /^(.)\1*$/su,
  /^(?:012)?3?4?5?6?7?8?9?0?$/,
  /^0?1?23456789?0?\d{0,3}$/,
  /^(?:pass|passwor[dt]|p[a@][s$]{2}w[o0]r[dt]|passphrase|kennwort|contrase[nñ]a|motdepasse)[\d\W_]*$/i,
  /^(?:qwert[yz]?|asdf|azerty|[yz]xcv)[a-z]*[\d\W_]*$/i,
  /^(?:abc|abcd|admin|changeme|dragon|football|iloveyou|korvano|letmein|login|master|monkey|princess|secret|sunshine|test|trustno|welcome)[\d\W_]*$/i,
  /^(?:my|the)?(?:vault|documents|papers)[\d\W_]*$/i,
];

const CLASSES = [/[a-z]/, /[A-Z]/, /[0-9]/, /[^a-zA-Z0-9]/];

/** Below so many guesses, as a power of ten, a password is no better than this, however it is built. */
const EASILY_GUESSED: readonly (PasswordStrength & { readonly below: number })[] = [
  {
    below: 8,
    level: 'weak',
    score: 0.15,
    advice: 'Easy to guess: names, dates and common words are tried first.',
  },
  { below: 10, level: 'fair', score: 0.45, advice: 'A few more words would make this much harder to guess.' },
];

/**
 * How hard a password is to guess, in one word, a number and a sentence: by how it is built, and by the guesses that it
 * withstands where they are known. The lower of the two stands.
 */
export function ratePasswordStrength(password: string, guesses?: number): PasswordStrength {
  const built = rateBuild(password);
  const guessed = EASILY_GUESSED.find(({ below }) => guesses !== undefined && guesses < below);
  if (!guessed || guessed.score >= built.score) return built;
  const { level, score, advice } = guessed;
  return { level, score, advice };
}

function rateBuild(password: string): PasswordStrength {
  if (password === '') return { level: 'weak', score: 0, advice: 'Pick something only you would think of.' };
  if (COMMON_GUESSES.some((guess) => guess.test(password)))
    return { level: 'weak', score: 0.15, advice: 'That is one of the first things anyone would try.' };

  const classes = CLASSES.filter((one) => one.test(password)).length;
  const distinct = new Set(password).size;
  const length = Math.min(password.length / 20, 1) * 0.7;
  const score = Math.min(
    Math.max(length + ((classes - 1) / 3) * 0.2 + Math.min(distinct / 12, 1) * 0.1, 0),
    1,
  );
  if (password.length < MINIMUM_PASSWORD_LENGTH)
    return { level: 'weak', score: Math.min(score, 0.3), advice: 'Too short to protect a vault.' };
  if (score < 0.55)
    return { level: 'fair', score, advice: 'A few more words would make this much harder to guess.' };
  if (score < 0.8) return { level: 'good', score, advice: 'Good. Longer is still better than more symbols.' };
  return {
    level: 'strong',
    score,
    advice: 'Strong. Make sure you can remember it — nobody can reset it.',
  };
}
