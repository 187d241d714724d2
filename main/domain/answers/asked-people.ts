import { MONTH_NAMES } from '@korvano/shared/metadata/date-metadata/month-names.ts';
import { isSingleName } from '@korvano/shared/names/single-names.ts';
import { STOP_WORDS, wordsOf } from '@korvano/shared/search/query-terms.ts';
import { FAMILY } from '../search-query-plan/topics.ts';

const WORD = /(?<![\p{L}\p{M}'’])[\p{L}\p{M}]{2,}/gu;
const KIND_OF_PAPER = 'bill';
/** "Will's", "will's" */
const OWNER = /^[\p{L}\p{M}-]+['’]s?(?!\p{L})/u;
/** The "Will" of "Will Turner's" */
const OWNER_IN_FULL = /^(?:\p{Lu}[\p{L}\p{M}-]+\s+)+[\p{L}\p{M}-]+['’]s?(?!\p{L})/u;
const ASKING = /^(?:what|who|when|where|which|why|how|that|this|it)$/;
const PRONOUN = /^(?:he|she|we|they|his|her|their|any)$/;
/** "The phone bill's due date", "my will", and not "my son mark" */
const BEFORE_THING = new RegExp(
  String.raw`\b(?:(?:an?|the|this|that|my|our|your|his|her|their|last|next|each|every)\s+(?:(?!(?:${FAMILY})\s)\p{Ll}+\s+)?|(?:what|which)\s+)$`,
  'iu',
);
/** "The Will", "Mum's Will" and "the May bill", though somebody may be called so */
const BEFORE_WORD = /(?:\b(?:an?|the|this|that|my|our|your|his|her|their|last|next)|['’]s?)\s+$/i;
/** "When was will born?" */
const BEFORE_SOMEBODY = /\b(?:did|does|is|was|has)\s+$/i;
const BEFORE_MONTH =
  /\b(?:in|of|for|since|until|till|by|before|after|from|last|next|this|and|or|to|\d+)\s+$/i;
/** "May 2026" */
const BEFORE_NUMBER = /^\p{L}+ \d/u;

const isMonth = (word: string): boolean => MONTH_NAMES.includes(word);

/** Names that any paper says, for they are words too: "Will", "Bill" and "May". */
export const isAlsoWord = (name: string): boolean =>
  STOP_WORDS.has(name) || name === KIND_OF_PAPER || isMonth(name);

/** "Is Mark's car insured?" and "my wife's passport" name nobody by "is" and "my", though somebody may be called so. */
const isOfSentence = (word: string): boolean =>
  (STOP_WORDS.has(word) && word !== 'will') || PRONOUN.test(word);

/**
 * The names, in small letters, by which a question calls somebody: one of the people, or whoever has something and is called by
 * a word. "How much is May's phone bill?" asks for that of a month, unless a person is called so.
 */
export function namesOfPeopleIn(
  question: string,
  people: readonly string[],
  mayBeMonth: boolean,
): readonly string[] {
  const known = new Set(people.flatMap(wordsOf));
  const isCapitalTelling = /\p{Ll}{3}/u.test(question);
  const named = [...question.matchAll(WORD)].filter(({ 0: written, index }) => {
    const word = written.toLowerCase();
    const before = question.slice(0, index);
    const isCapital = isCapitalTelling && /^\p{Lu}/u.test(written) && /\S\s/u.test(before);
    const rest = question.slice(index);
    const isOwner = OWNER.test(rest) && !ASKING.test(word);
    if (!isCapital && BEFORE_THING.test(before)) return false;
    if (isOfSentence(word)) return known.has(word) ? isOwner || isCapital : isOwner && isAlsoWord(word);
    const isPossessor = isOwner || ((isCapital || known.has(word)) && OWNER_IN_FULL.test(rest));
    if (isAlsoWord(word) && !isPossessor && BEFORE_WORD.test(before)) return false;
    if (!known.has(word)) return isPossessor && isAlsoWord(word) && !(mayBeMonth && isMonth(word));
    if (isMonth(word) && (BEFORE_MONTH.test(before) || BEFORE_NUMBER.test(rest))) return isPossessor;
    return (
      isPossessor || isCapital || BEFORE_SOMEBODY.test(before) || (!isAlsoWord(word) && isSingleName(word))
    );
  });
  return [...new Set(named.map(([written]) => written.toLowerCase()))];
}
