import { cutText } from '../text/cut-text.ts';
import { textOf } from '../text/text-forms.ts';

/** The forms in which an item's values are read. They never shorten what is stored. */

/** Trimmed; a missing, false or zero value is no text. */
export const storedText = (value: unknown): string => (value ? textOf(value).trim() : '');

/** As it was typed, unless that is nothing but blanks. */
export const typedText = (value: unknown): string => (storedText(value) ? textOf(value) : '');

/** As it was typed. */
export const plainText = (value: unknown): string => textOf(value);

export const cleanText = (value: unknown, max: number): string => cutText(storedText(value), max);

export const cleanBoolean = (value: unknown): boolean => value === true || value === 1 || value === 'true';
