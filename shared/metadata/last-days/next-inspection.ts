import { isAtLatest, ownWordsBefore } from './judge-dates.ts';
import type { DateInPlace } from './surroundings.ts';

const NEXT = String.raw`next|further|n[äa]chste\p{L}*|prochaine?|prossim[ao]|pr[óo]xim[ao]|volgende`;
const INSPECTION = [
  'inspe[ckz]|servic(?!es? charge)|test|check|exam|sweep|swept|mainten|calibrat|vaccin|dose',
  String.raw`\p{L}*(?:prüfung|wartung|untersuchung|impfung|schau)|hu(?!\p{L})`,
  'contr[ôo]l|entretien|ramonage|rappel|manuten|revisi|vacuna|dosis|keuring|onderhoud',
].join('|');
/** People are reminded to come by themselves. */
const OF_PEOPLE = 'blood|eye|sight|dental|hearing|check-?up';
/** "Next gas safety check", "retest", "further inspected" and "serviced again", with the `rest` of the words before the day. */
const AGAIN = new RegExp(
  String.raw`(?<!\p{L})(?:(?:(?:${NEXT}) (?!${OF_PEOPLE})(?:\p{L}+ ){0,3}?|re-?)(?:${INSPECTION})\p{L}*|(?:${INSPECTION})\p{L}*(?: \p{L}+)? again|booster)(?<rest>(?: \p{L}+){0,5})[^\p{L}\d.!?]*$`,
  'iu',
);
const DUE = /(?<!\p{L})(?:due|fällig)(?!\p{L})/iu;

/** Whether something is to be looked at again by then: as a caption says, or a sentence, unlike "the next test is on Monday". */
export function isNextInspection(date: Pick<DateInPlace, 'surroundings'>): boolean {
  const words = ownWordsBefore(date);
  const rest = AGAIN.exec(words)?.groups?.rest;
  return rest !== undefined && (rest === '' || /: *$/.test(words) || DUE.test(words) || isAtLatest(date));
}
