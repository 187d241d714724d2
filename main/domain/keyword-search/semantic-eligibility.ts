import { looksLikeGibberishToken, type ParsedSearchText, type QueryProfile } from './search-query.ts';

const LEAST_LENGTH = 3;
/** One word has no meaning that its own letters would not find. */
const LEAST_TERMS = 2;

/** Whether a query says enough for documents to be compared with its meaning. */
export function isSemanticQueryEligible(
  { importantTerms, phrases }: Pick<ParsedSearchText, 'importantTerms' | 'phrases'>,
  { allowSemanticBoost }: Pick<QueryProfile, 'allowSemanticBoost'>,
): boolean {
  const telling = importantTerms.filter(isSemanticTermEligible).length;
  return allowSemanticBoost && telling > 0 && (telling >= LEAST_TERMS || phrases.length > 0);
}

export function isSemanticTermEligible(term: string): boolean {
  const word = term.trim();
  return word.length >= LEAST_LENGTH && !/^\d+$/.test(word) && !looksLikeGibberishToken(word);
}
