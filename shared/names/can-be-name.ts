import { judgeString } from './string-judge.ts';

/** Of what is that likely something else, hardly anything is a name. */
const SURELY_NO_NAME = 0.88;

const OTHER_SCRIPT = /(?!\p{Script=Latin})\p{L}/u;

/**
 * Whether a caption may be followed by this as somebody's name: "Nominee: Money Out" stands where two columns meet. One
 * word alone says too little; only people are persons, and companies too may rent or buy.
 */
export function canBeName(value: string, whose: 'person' | 'anybody'): boolean {
  // The judge has learnt Latin letters alone.
  if (OTHER_SCRIPT.test(value)) return true;
  const { body, words, code } = judgeString(value);
  return /\S\s+\S/.test(value) && words + code + (whose === 'person' ? body : 0) < SURELY_NO_NAME;
}
