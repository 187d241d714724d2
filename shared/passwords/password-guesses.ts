import * as core from '@zxcvbn-ts/core';
import * as common from '@zxcvbn-ts/language-common';
import * as english from '@zxcvbn-ts/language-en';
import { createGuessEstimator } from './guess-estimator.ts';

/** Import this module only where a password is rated: its word lists are long. */
export const guessesNeeded = createGuessEstimator({ core, common, english });
