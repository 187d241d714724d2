import { looksLikeGibberishToken, type ParsedSearchText, type QueryProfile } from './search-query.ts';

const LEAST_LENGTH = 3;
const FILE_NAME = /\S\.[a-z]{2,4}\d?$/i;

/** Whether a query has a meaning that documents can be compared with: numbers, names of files and quotes have none. */
export function isSemanticQueryEligible(
  { source, importantTerms, phrases }: Pick<ParsedSearchText, 'source' | 'importantTerms' | 'phrases'>,
  { allowSemanticBoost }: Pick<QueryProfile, 'allowSemanticBoost'>,
): boolean {
  const isAsked = allowSemanticBoost && phrases.length === 0 && !FILE_NAME.test(source);
  return isAsked && importantTerms.some(isSemanticTermEligible);
}

export function isSemanticTermEligible(term: string): boolean {
  const word = term.trim();
  return word.length >= LEAST_LENGTH && !/^\d+$/.test(word) && !looksLikeGibberishToken(word);
}
