import { textOf } from '../text/text-forms.ts';

/** The text without white space around it, or null when nothing is left. */
export function cleanNullableText(value: unknown): string | null {
  return textOf(value).trim() || null;
}
