import { foldCase } from './fold-case.ts';
import { textOf } from './text-forms.ts';

/** A letter, with its marks, of a script that writes words without a space between them, or may do so. */
const UNSPACED_LETTER =
  /[\p{sc=Han}\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Hangul}\p{sc=Thai}\p{sc=Lao}\p{sc=Khmer}\p{sc=Myanmar}]\p{M}*/gu;

/**
 * The words of a text in any script, in lower case and with one space between them: two spellings of a name or
 * number are the same when their words are. Where a script writes without spaces every letter is a word.
 */
export function comparableWords(value: unknown): string {
  return foldCase(textOf(value))
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ')
    .replace(UNSPACED_LETTER, ' $& ')
    .replace(/ {2,}/g, ' ')
    .trim();
}

/** Whether the words stand in the text in that order, as whole words. Both are comparable words. */
export function holdsWords(text: string, words: string): boolean {
  return words !== '' && ` ${text} `.includes(` ${words} `);
}

/** Whether the text is written, at least in part, in a script that puts no space between words. */
export function isUnspacedScript(text: string): boolean {
  return text.search(UNSPACED_LETTER) >= 0;
}
