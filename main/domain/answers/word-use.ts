import type { AnswerKind } from './answer-kinds.ts';
import type { AskedWord } from './asked-words.ts';

/** A word of a text, and where it stands. */
export interface UsedWord {
  readonly text: string;
  readonly word: string;
  readonly start: number;
  readonly end: number;
}

/** "Payable" and "payment" are no deed. */
export const NO_DEED = /(?:able|ible|ments?|tions?)$/i;

/** "A work made for hire" hires nobody. */
export const isNoun = ({ word, isDeed }: AskedWord, found: string, before: string): boolean =>
  isDeed && found === word && /\b(?:for|upon|of) $/i.test(before);

/** "The renewal payment" does not tell when to pay; "payment is due" does. */
const isThing = (word: string, after: string): boolean =>
  NO_DEED.test(word) &&
  (word.toLowerCase() === 'employment' ||
    !/^ (?:date|is|are|has|have|shall|must|will|due|by|within|in)\b/.test(after));

/** "We may cancel your policy" does not tell whether or how you may. */
export const BY_THEM =
  /\b(?:we|insurers?|company|landlord|bank|lender) (?:may|can|will|must|shall|have the right to)(?: \p{Ll}+){0,3} $/iu;
const BY_ME =
  /(?:^|[^\p{L} ] ?|\b(?:you|we|i|to|not|cannot|and|or|then|now|only|also|just|still|please|must|should|will|can|may|have|already) )$/iu;
/** "Families who get free meals pay £90" tells nobody else what to pay. */
const isDoneByOthers = (word: string, before: string): boolean =>
  BY_THEM.test(before) || (/^pay$/i.test(word) && !BY_ME.test(before));

/** "Volunteer work is permitted" tells of no other work. */
const QUALIFIED =
  /^[^\p{L}]*(?!(?:The|Your?|Any|All|No|We|This|These|If|Only|It|They|An?|Do|Not|Please|And|Or|When|To|Is|Are|My|Our) )\p{Lu}\p{Ll}+ $/u;

/** Words in front of which a word is not meant, by the kinds of question for which that holds. */
const MENTIONED: readonly (readonly [before: RegExp, isOf: (kind: AnswerKind) => boolean])[] = [
  // Payments that are held back return nothing.
  [/\bheld $/i, () => true],
  // "Some cars built in 2021" need not be the one that is asked about.
  [/\b(?:some|other) (?:\p{Ll}+ )?$|\bduring $/iu, (kind) => kind !== 'cover'],
  // "Holding after this purchase: 165 shares"
  [
    /\b(?:after|before) (?:this|the|your|each|every) $/i,
    (kind) => ['amount', 'count', 'usage', 'value'].includes(kind),
  ],
  // "£500 after deducting any excess" tells of no excess how high it is.
  [/\b(?:any|no|without|less|free of|before|after|excluding|plus) $/i, (kind) => kind === 'amount'],
  [/\bnot? (?:for )?$/i, (kind) => kind === 'phone'],
  [QUALIFIED, (kind) => kind === 'permission'],
];
/** What is covered in a private garage is not the garage. */
const WITHIN = /\b(?:in|inside|on|at)(?: (?:the|an?|my|our|your|any))?(?: \p{Ll}+)? $/u;

/** Parts of names and of days, which only look like what was asked. */
const NAMES: readonly (readonly [asked: RegExp, found: RegExp])[] = [
  // "The 1st day of January" is not the first of anything else.
  [/./, /^\d\p{L}* day of\b/u],
  [/^birthday$/, /^\p{L}+ certificate\b/iu],
];
/** "Your return must be in by 30 June" refunds nothing. */
const isTaxReturn = (asked: string, found: string, before: string): boolean =>
  asked === 'refund' && /^return$/i.test(found) && /\b(?:your|tax|the|an?) $/i.test(before);

/** Whether a word that could be the asked one says something else where it stands. */
export function isUsedOtherwise(
  asked: AskedWord,
  { text, word, start, end }: UsedWord,
  kind: AnswerKind,
): boolean {
  const [before, onwards] = [text.slice(0, start), text.slice(start)];
  return (
    MENTIONED.some(([words, isOf]) => isOf(kind) && words.test(before)) ||
    NAMES.some(([name, found]) => name.test(asked.word) && found.test(onwards)) ||
    isTaxReturn(asked.word, word, before) ||
    isNoun(asked, word, before) ||
    (asked.isDeed && isThing(word, text.slice(end))) ||
    (asked.isOwnDeed && isDoneByOthers(word, before)) ||
    // What a service costs is not told by who is serving.
    (kind === 'amount' && /ing$/i.test(word) && !asked.word.endsWith('ing')) ||
    (kind === 'cover' && !asked.isWhere && WITHIN.test(before))
  );
}
