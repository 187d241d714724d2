import { getFtsTermVariants } from '@korvano/shared/search/query-terms.ts';

const NO_PLURAL = /(?:ss|us|is|news)$/;

/** Under which forms a document may hold a searched word: itself, its stem and synonyms, and those of its singular. */
export function formsOf(term: string): readonly string[] {
  const singular = singularOf(term);
  return singular
    ? [...new Set([...getFtsTermVariants(term), ...getFtsTermVariants(singular)])]
    : getFtsTermVariants(term);
}

function singularOf(term: string): string | null {
  if (!/^[a-z]{3,}s$/.test(term) || NO_PLURAL.test(term)) return null;
  if (term.endsWith('ies') && term.length > 4) return `${term.slice(0, -3)}y`;
  return /(?:x|z|ch|sh|ss)es$/.test(term) ? term.slice(0, -2) : term.slice(0, -1);
}
