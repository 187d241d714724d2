import type { GuessEstimator } from '@korvano/shared/passwords/guess-estimator.ts';
import { ownWordsOf } from '@korvano/shared/passwords/own-words.ts';
import { useEffect, useMemo, useState } from 'react';

/**
 * How many guesses a password withstands, as a power of ten, by someone who knows the person's own words. Undefined until the
 * word lists are loaded, which only this needs.
 */
export function useGuessesNeeded(password: string, ownWords: readonly string[]): number | undefined {
  const [estimator, setEstimator] = useState<{ readonly guessesNeeded: GuessEstimator } | null>(null);
  useEffect(() => {
    let isShown = true;
    // Without the lists the password is rated by how it is built.
    void import('@korvano/shared/passwords/password-guesses.ts').then(
      (loaded) => isShown && setEstimator(loaded),
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, []);
  const known = ownWords.join('\n');
  return useMemo(
    () =>
      estimator && password ? estimator.guessesNeeded(password, ownWordsOf(known.split('\n'))) : undefined,
    [estimator, password, known],
  );
}
