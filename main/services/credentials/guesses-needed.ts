import { createRequire } from 'node:module';
import { createGuessEstimator, type GuessEstimator } from '@korvano/shared/passwords/guess-estimator.ts';

const load = createRequire(import.meta.url);
let estimator: GuessEstimator | undefined;

/** Loads its word lists at the first password: no start waits for them. */
export const guessesNeeded: GuessEstimator = (password, ownWords) => {
  estimator ??= createGuessEstimator({
    core: load('@zxcvbn-ts/core'),
    common: load('@zxcvbn-ts/language-common'),
    english: load('@zxcvbn-ts/language-en'),
  });
  return estimator(password, ownWords);
};
