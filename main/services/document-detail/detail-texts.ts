import { extname } from 'node:path';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

const LONGEST_PREVIEW = 8000;

/** The trimmed text; a missing value, false and 0 give none. */
export const textIn = (value: unknown): string => (value ? textOf(value).trim() : '');

export const textOrNull = (value: unknown): string | null => textIn(value) || null;

/** As much of a text as a page shows. */
export const previewText = (value: unknown, fallback: unknown = ''): string =>
  cutText(textIn(value) || textIn(fallback), LONGEST_PREVIEW);

/** In capitals and without its dot: `PDF`; `BIN` when nothing tells. */
export function formatFileType(extension: string | null, originalName: string | null): string {
  const ending = extension?.trim() || extname(originalName ?? '');
  return ending.replace(/^\./, '').toUpperCase() || 'BIN';
}
