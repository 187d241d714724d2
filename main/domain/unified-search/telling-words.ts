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
    formsOf(term).some((form) =>
      isUnparted(form)
        ? said.includes(form)
        : standsWhole(form)
          ? said.includes(` ${form} `) || said.includes(` ${form}s `)
          : said.includes(` ${wordsOf(form).join(' ')}${form.includes(' ') ? ' ' : ''}`),
    ),
  );
}
