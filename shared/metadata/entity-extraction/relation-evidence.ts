import { comparableWords } from '../../text/comparable-words.ts';
import { isRelationshipIntroducedName } from '../relationship-markers.ts';

const STAND_IN = 'thisperson';

/**
 * Whether one of the passages introduces the name as somebody's relation, in whatever script the name is written.
 * The markers are known in Latin letters only, so that a stand-in takes the name's place behind them.
 */
export function isNamedAsRelation(name: string, ...passages: readonly string[]): boolean {
  const words = comparableWords(name);
  if (!words) return false;
  return passages.some((passage) => {
    const text = ` ${comparableWords(passage)} `.replaceAll(` ${words} `, ` ${STAND_IN} `);
    return isRelationshipIntroducedName(STAND_IN, text);
  });
}
