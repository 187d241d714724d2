/**
 * How many guesses a password withstands by an attacker who knows common passwords, words, names, dates, keys side by side
 * and the given words: the power of ten of their number.
 */
export type GuessEstimator = (password: string, ownWords?: readonly string[]) => number;

/** The parts of the estimator. Their word lists take a moment to load, so each process does it in its own way. */
export interface EstimatorPackages {
  readonly core: typeof import('@zxcvbn-ts/core');
  readonly common: typeof import('@zxcvbn-ts/language-common');
  readonly english: typeof import('@zxcvbn-ts/language-en');
}

export function createGuessEstimator({ core, common, english }: EstimatorPackages): GuessEstimator {
  const estimator = new core.ZxcvbnFactory({
    graphs: common.adjacencyGraphs,
    dictionary: { ...common.dictionary, ...english.dictionary },
  });
  return (password, ownWords = []) => {
    const { guessesLog10 } = estimator.check(password, [...ownWords]);
    // It keeps the last password that it was asked about.
    estimator.check('');
    return guessesLog10;
  };
}
