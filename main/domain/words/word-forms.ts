import { getFtsTermVariants } from '@korvano/shared/search/query-terms.ts';
import { sameAs } from './synonyms.ts';

const NO_PLURAL = /(?:ss|us|is|news)$/;
/** "Car" would find cards, "ID" ideas, and "M&S" Dr M Shaw. */
const MOST_LETTERS = 3;
const ONLY_WHOLE = /^\p{L}+$/u;

/** Under which forms a document may hold a searched word: itself, its stem, its other number, and what is said in its place. */
export function formsOf(term: string): readonly string[] {
  const singular = singularOf(term);
  const words = singular ? [term, singular] : [term, ...pluralInIes(term)];
  return [...new Set(words.flatMap((word) => [...getFtsTermVariants(word), ...sameAs(word)]))];
}

/** Whether other words begin like this one by chance. */
export const standsWhole = (form: string): boolean =>
  form.includes('&') || (form.length <= MOST_LETTERS && ONLY_WHOLE.test(form));

function singularOf(term: string): string | null {
  if (!/^[a-z]{3,}s$/.test(term) || NO_PLURAL.test(term)) return null;
  if (term.endsWith('ies') && term.length > 4) return `${term.slice(0, -3)}y`;
  return /(?:x|z|ch|sh|ss)es$/.test(term) ? term.slice(0, -2) : term.slice(0, -1);
}

/** Every other plural begins like its word. */
const pluralInIes = (term: string): string[] =>
  /^[a-z]{2,}[^aeiou]y$/.test(term) ? [`${term.slice(0, -1)}ies`] : [];
