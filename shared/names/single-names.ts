import { SCALE, TABLE } from './single-name-table.ts';
import { featuresOf, ZERO } from './string-judge.ts';

const LIKELY = 0.4;

/**
 * Whether people are called by this one word, as "Suresh" or "Dewi". Lists of names and of words have taught it
 * (`tools/names`); a name that no list has may be refused.
 */
export function isSingleName(word: string): boolean {
  const features = featuresOf(word);
  const sum = features.reduce((all, feature) => all + TABLE.charCodeAt(feature) - ZERO, 0);
  return 1 / (1 + Math.exp((-sum * SCALE) / Math.sqrt(features.length))) >= LIKELY;
}
