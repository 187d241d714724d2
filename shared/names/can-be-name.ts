import { isSingleName } from './single-names.ts';
import { judgeString } from './string-judge.ts';

/** Of what is that likely something else, hardly anything is a name. One word alone says less. */
const SURELY_NO_NAME = 0.88;
const SURELY_NO_NAME_ALONE = 0.7;

const OTHER_SCRIPT = /(?!\p{Script=Latin})\p{L}/u;

/**
 * Whether a caption may be followed by this as somebody's name: "Nominee: Money Out" stands where two columns meet. Only
 * people are persons, and have a single name now and then; companies too may rent or buy.
 */
export function canBeName(value: string, whose: 'person' | 'anybody'): boolean {
  // The judge has learnt Latin letters alone.
  if (OTHER_SCRIPT.test(value)) return true;
  const { body, words, code } = judgeString(value);
  if (!/\S\s+\S/.test(value)) return words + code + body < SURELY_NO_NAME_ALONE || isSingleName(value);
  return words + code + (whose === 'person' ? body : 0) < SURELY_NO_NAME;
}
