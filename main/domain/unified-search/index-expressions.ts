import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { stem, stemsOf, type TermGroup } from './term-groups.ts';

/** What finds, in FTS5's query syntax, every document that holds the group in words; empty for none. */
export function groupExpression(group: TermGroup): string {
  return stemsOf(group)
    .map((words) => `(${words.map((word) => anyOf(formsOf(word))).join(' AND ')})`)
    .join(' OR ');
}

/** The same for any of the words as they are. */
export function anyOf(words: readonly string[]): string {
  return words.length > 0 ? `(${words.map((word) => `"${word}"`).join(' OR ')})` : '';
}

/** The words of the text one after the other, the last of them perhaps in part. */
export function phraseExpression(text: string): string {
  const words = wordsOf(text);
  return words.length > 0 ? `"${words.join(' ')}" *` : '';
}

/** Every word that has this stem. */
function formsOf(word: string): string[] {
  return ['', 's', 'ed', 'ing'].map((ending) => word + ending).filter((form) => stem(form) === word);
}
