import { comparableWords } from '../../text/comparable-words.ts';
import { isRelationshipIntroducedName } from '../relationship-markers.ts';

const STAND_IN = 'thisperson';

/**
 * Whether the evidence introduces the name as somebody's relation, in whatever script the name is written. The
 * markers are known in Latin letters only, so that a stand-in takes the name's place between them.
 */
export function isNamedAsRelation(name: string, evidence: string): boolean {
  const words = comparableWords(name);
  if (!words) return false;
  const passage = ` ${comparableWords(evidence)} `.replaceAll(` ${words} `, ` ${STAND_IN} `);
  return isRelationshipIntroducedName(STAND_IN, passage);
}
