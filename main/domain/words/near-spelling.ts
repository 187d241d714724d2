import { fuzzyTermSimilarity } from '../keyword-search/search-query.ts';

/** A word of the vault, with how many documents have it. */
export interface KnownWord {
  readonly word: string;
  readonly documents: number;
}

const MIN_TERM_LENGTH = 4;
const MIN_SIMILARITY = 0.7;
const MOST_WORDS = 6;
/** A word of more papers is one that the application itself notes of them, such as "title". */
const MOST_OF_VAULT = 0.5;
/** A spelling that is so much commoner than the typed one is what was meant. */
const FAR_COMMONER = 10;
const LETTERS = 'abcdefghijklmnopqrstuvwxyz'.split('');
/** So many letters tell words apart well enough: few begin alike. */
const TELLING_LETTERS = 3;

/**
 * What the person may have meant by a word, nearest first: words of the vault that differ from it by a slip of the pen and
 * are far commoner. None for a word that may be a number or a short name.
 */
export function nearSpellings(
  term: string,
  words: readonly KnownWord[],
  documentCount: number,
): readonly string[] {
  if (term.length < MIN_TERM_LENGTH || /\d/.test(term)) return [];
  const own = words.find(({ word }) => word === term)?.documents ?? 0;
  return words
    .filter(
      ({ word, documents }) =>
        // "via" is no slip of "visa": so short a word is another one.
        word.length >= MIN_TERM_LENGTH &&
        documents > FAR_COMMONER * own &&
        (own === 0 || documents < MOST_OF_VAULT * documentCount) &&
        !word.startsWith(term),
    )
    .map(({ word, documents }) => ({ word, documents, similarity: fuzzyTermSimilarity(term, word) }))
    .filter(({ similarity }) => similarity >= MIN_SIMILARITY)
    .sort((left, right) => right.similarity - left.similarity || right.documents - left.documents)
    .slice(0, MOST_WORDS)
    .map(({ word }) => word);
}

/**
 * How the word that was meant begins where its first letter is wrong, missing or one too many, or follows the second; none
 * of them with the letter that was typed.
 */
export function otherBeginnings(term: string): readonly string[] {
  const [first = '', second = ''] = term;
  const afterFirst = term.slice(1, 1 + TELLING_LETTERS);
  const typed = term.slice(0, TELLING_LETTERS);
  const beginnings = [
    ...LETTERS.flatMap((letter) => [letter + afterFirst, letter + typed]),
    afterFirst,
    `${second}${first}${term.slice(2, 1 + TELLING_LETTERS)}`,
  ];
  return beginnings.filter((beginning) => !beginning.startsWith(first));
}
