import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { stemmer } from '@orama/stemmers/english';

/** Shorter beginnings are shared by chance. */
export const LEAST_BEGINNING = 4;

export const stemOf = (word: string): string => stemmer(word);

/** `known` keeps the stems of one piece of work, which says the same words over and over. */
export const stemsIn = (text: string, known = new Map<string, string>()): ReadonlySet<string> =>
  new Set(
    wordsOf(text).map((word) => {
      const stem = known.get(word) ?? stemOf(word);
      known.set(word, stem);
      return stem;
    }),
  );

/** How all written forms of the word begin: of "policy" and "policies" that is no stem, but "polic". */
export function writtenBeginningOf(word: string): string {
  const beginning = stemOf(word).replace(/i$/, '');
  return beginning.length >= LEAST_BEGINNING && word.startsWith(beginning) ? beginning : word;
}
