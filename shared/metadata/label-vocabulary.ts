import { comparableAnyScript } from '../text/text-forms.ts';

const LONGEST_KEY = 60;

/**
 * The one form in which captions are compared with lists of captions, in every script: neither case nor
 * punctuation counts, nor what a bilingual caption's other half left behind.
 */
export function normalizeLabelKey(value: unknown): string {
  return comparableAnyScript(value).slice(0, LONGEST_KEY);
}
