import { type AnswerKind, valuesFor } from './answer-kinds.ts';
import { isMeant } from './asked-words.ts';
import { type AskedQuestion, extraOf, type WeightedWord, wordsIn } from './own-words.ts';
import type { Statement } from './statements.ts';

/** A statement that takes up less of a question answers another one. */
export const SURE = 0.66;

/** No number or day tells the answer, and only one thing can be it. */
const ONE_THING: ReadonlySet<AnswerKind> = new Set(['any', 'doer', 'name', 'place', 'purpose']);

/** In characters: what a sentence is about stands in front. */
const FRONT = 90;
/** In characters: a longer sentence speaks of many things, and holds words that have nothing to do with each other. */
const OF_ONE_THING = 240;

/** What is told with its conditions. */
const OF_MANY_WORDS: ReadonlySet<AnswerKind> = new Set([
  'choice',
  'condition',
  'count',
  'cover',
  'duration',
  'duty',
  'limit',
  'neglect',
  'reason',
  'recipient',
]);

/** A long contract says each word somewhere, so that a sentence may hold those of a question and be about something else. */
export function isMentionedInPassing({ form, text }: Statement, { words, kind }: AskedQuestion): boolean {
  if (form === 'row') return false;
  if (text.length > OF_ONE_THING && !OF_MANY_WORDS.has(kind)) return true;
  // "What is the return?": it uses many a word, and tells in its tables what they amount to.
  if (kind === 'value') return true;
  // "The tenant is responsible for all utilities, including electricity, water and gas"
  if (kind === 'duty') return false;
  const telling = words.filter((word) => !word.isOptional);
  // "What do I have to return?" asks for all of it, and one sentence tells of one thing.
  if (kind === 'advice' && telling.length === 1) return true;
  const places = telling.flatMap((word) => {
    const found = [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].find(([one]) => isMeant(word, one));
    return found ? [found.index] : [];
  });
  return places.length === 1 && places.every((place) => place > FRONT);
}

/** What answers them has no form of its own: a sentence may hold every word of theirs and speak of something else. */
const OPEN: ReadonlySet<AnswerKind> = new Set(['any', 'choice', 'condition']);
const ASKS_FOR_LAW = /^laws?$/;
const IS_GOVERNED = /\b(?:governed|construed|interpreted)\b.*\blaws?\b/i;
const CONDITION = /^(?:if|when|should|once|in (?:the )?(?:event|case)(?: of| that)?) ([^,;]+),/i;
/** In characters: a shorter word tells little. */
const TELLING_WORD = 4;

/** "What happens if the car is stolen?" is not told by whatever else is said of stolen cars. */
export function isOpenEnded({ form, text }: Statement, { kind, words }: AskedQuestion): boolean {
  // A form has captions for what was done, and not for who did it.
  if (kind === 'doer') return form === 'row';
  if (!OPEN.has(kind) || form !== 'sentence') return false;
  if (words.some(({ word }) => ASKS_FOR_LAW.test(word)) && IS_GOVERNED.test(text)) return false;
  if (kind !== 'condition') return true;
  // "If you smell gas, leave the house": of that condition, and of no other.
  const [, condition = ''] = CONDITION.exec(text) ?? [];
  return (
    !condition ||
    extraOf(wordsIn(condition), words).some(
      (word) => word.length >= TELLING_WORD && !/^(?:have|there)$/i.test(word),
    )
  );
}

/** "Deposit of £400", "the funeral cost €7,350", "a refund in the amount of $812.37", "a late fee of $40" */
const COMES_TO =
  /^(?:['’]s)?(?:(?: \p{Ll}+){0,3} of| (?:is|was|are|were|will|be|of|for|costs?|costing|now|currently|stands|at|comes?|came|amounts?|amounted|to|only|just|you|me|us))*:? ?\(?(?:\p{Lu}\p{L}{0,3}\.? ?)?(?:[$£€¥₹₦₱₩]?\d|one month)/u;
/** "The balance of the account as on 11 January 2026 is BDT 1,284,550.75" */
export const IS_SUM =
  /^[^.;$£€¥₹]{0,90}? (?:is|was|are|were|be) (?:(?:\p{Lu}{3}|Rs\.?) ?)?[$£€¥₹]?\d[\d.,]*(?![\d.,])(?! (?:days?|months?|years?|(?:Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)\p{Ll}*)\b)/u;
const SUM_BEFORE = /(?:[$£€¥₹₦₱₩] ?|\b\p{Lu}{2,3} )\d[\d.,]*\*? (?:\p{Ll}+ )?$|\d ?% (?:\p{Ll}+ )?$/u;

/** Whether a sentence holds a sum without plainly saying that it is the one asked for: "Families at camp pay $205". */
export function isLooselyTold(
  { form, text }: Statement,
  { words, kind }: AskedQuestion,
  known: readonly string[],
): boolean {
  if (kind !== 'amount' || form !== 'sentence') return false;
  const telling = words.filter((word) => !word.isOptional && !known.some((one) => isMeant(word, one)));
  const said = [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].flatMap(({ 0: one, index }) => {
    const word = words.find((asked) => !asked.isOptional && isMeant(asked, one));
    return word ? [{ word, start: index, end: index + one.length }] : [];
  });
  const told = new Set(said.map(({ word }) => word));
  if (!telling.every((word) => told.has(word))) return true;
  return (
    told.size === 1 &&
    !said.some(({ start, end }) => {
      const after = text.slice(end);
      return COMES_TO.test(after) || IS_SUM.test(after) || SUM_BEFORE.test(text.slice(0, start));
    })
  );
}

/** A row of a table that has lost its columns. */
const MOST_SUMS = 3;
/** "Net pay $2,076.28 $30,353.19": of which month, and of which year, stands above them. */
const SUMS_SIDE_BY_SIDE = /(?<![\d.,])(\d[\d.,]*[.,]\d\d)\)? [-–+$£€(]* ?(?=(\d[\d.,]*[.,]\d\d)(?!\d))/g;
const SHARES = /\d ?%/g;
const BOXES = /^\d{1,2}[a-d]? \p{Lu}\p{Ll}.* \d{1,2}[a-d]? \p{Lu}\p{Ll}/u;

/** Whether a row of a form or table leaves open which of its values belongs to which caption. */
export function isMixedUp({ form, text, caption }: Statement): boolean {
  if (new Set(text.match(/(?<![\d.,])\d[\d,.]*[.,]\d\d(?!\d)/g)).size > MOST_SUMS) return true;
  // "10 Dependent care benefits 11 Nonqualified plans": the boxes of a form without what stands in them.
  if (BOXES.test(text) && valuesFor('date', text)?.length === 0) return true;
  if (form !== 'row') return false;
  // "Fee $465.00 + test $140.00 = $605.00"
  if (/\d \+ .*\d = /.test(text)) return true;
  // "Vested 0% 25% 50%", "Cash advances 17.90% $0.00 $0.00"
  const shares = text.replace(/\([^()]*\)/g, '').match(SHARES)?.length ?? 0;
  if (shares > 1 || (shares > 0 && /%.*\d[.,]\d\d\b.* .*\d[.,]\d\d\b/.test(text))) return true;
  // "Effective Date: 04/07/2022 Expiration Date": the last caption has lost its value.
  if (/\d.* (?:date|number|name|code|address)\W*$/i.test(text)) return true;
  // "Interest - - - 20.69": of some year, or of some account.
  if (/ - - /.test(text)) return true;
  if ([...text.matchAll(SUMS_SIDE_BY_SIDE)].some(([, sum, next]) => sum !== next)) return true;
  // "Mr Bones 02/12/24 02/12/25": of a vaccination and the next one
  if (/(?:^|\s)(\d{1,2}[./-]\d{1,2}[./-]\d{2,4})\s+(?!\1)\d{1,2}[./-]\d{1,2}[./-]\d{2,4}(?:\s|$)/.test(text))
    return true;
  // "Medicare wages and tips B Medicare tax withheld 37160.56 538.83"
  const words = caption.toLowerCase().match(/\p{L}{4,}/gu) ?? [];
  return new Set(words).size < words.length && /\d[.,]\d\d .*\d[.,]\d\d\b/.test(text);
}

/** "Income tax" is not "taxable income": two words that stand side by side the other way round name another thing. */
export function isTurnedRound({ text }: Statement, { words }: AskedQuestion): boolean {
  const said = wordsIn(text);
  return words.some((word, index) => {
    const next = words[index + 1];
    if (!next || next.phrase !== word.phrase) return false;
    const follows = (one: WeightedWord, other: WeightedWord) =>
      said.some((token, place) => isMeant(one, token) && isMeant(other, said[place + 1] ?? ''));
    return follows(next, word) && !follows(word, next);
  });
}

/** Whether two sentences that say as much of a question tell different things. */
export function tellDifferently(kind: AnswerKind, one: string, other: string): boolean {
  const [told, toldThere] = [one, other].map((text) => valuesFor(kind, text)?.map(plainValue));
  if (told && toldThere) return !told.some((value) => toldThere.includes(value));
  return ONE_THING.has(kind) && !one.includes(other) && !other.includes(one);
}

const plainValue = (value: string): string => value.replace(/\D/g, '') || value.toLowerCase();
