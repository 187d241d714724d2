import { isUnparted, wordsOf } from '@korvano/shared/search/query-terms.ts';
import { clauseOf, inNamingFields } from '../keyword-search/search-lanes.ts';
import { formsOf, standsWhole } from '../words/word-forms.ts';
import { searchedTerms } from './term-groups.ts';

/** Finds what is told by all of the words, in whatever form, in FTS5's query syntax. */
export const aboutExpression = (words: string): string =>
  searchedTerms(words)
    .map((term) => inNamingFields(clauseOf(term)))
    .join(' AND ');

/** Finds what says all of the words anywhere. */
export const sayingExpression = (words: string): string =>
  searchedTerms(words)
    .map((term) => clauseOf(term))
    .join(' AND ');

/** The same of a text that is at hand. */
export function saysAll(text: string, words: string): boolean {
  const said = ` ${wordsOf(text).join(' ')} `;
  return searchedTerms(words).every((term) =>
    formsOf(term).some((form) => {
      if (isUnparted(form)) return said.includes(form);
      const parts = wordsOf(form).join(' ');
      return standsWhole(form)
        ? said.includes(` ${parts} `) || said.includes(` ${parts}s `)
        : said.includes(` ${parts}${form.includes(' ') ? ' ' : ''}`);
    }),
  );
}
