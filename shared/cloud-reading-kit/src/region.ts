import { textOf } from '../../text/text-forms.ts';
import { MONTH_FIRST_REGIONS } from './contract.ts';

/** A language, perhaps a script, then the country. */
const LOCALE = /^[a-z]{2,3}(?:[-_][a-z]{4})?[-_]([a-z]{2})(?:[-_]|$)/i;

/** The two-letter country code in capitals, or an empty text. */
export function normalizeRegion(value: unknown): string {
  const region = textOf(value).trim().toUpperCase();
  return /^[A-Z]{2}$/.test(region) ? region : '';
}

/** How the region writes a date in figures. Without a region nobody can tell. */
export function regionDateOrder(region: unknown): 'month-first' | 'day-first' | undefined {
  const code = normalizeRegion(region);
  if (!code) return undefined;
  return MONTH_FIRST_REGIONS.includes(code) ? 'month-first' : 'day-first';
}

/** The country that a locale such as "en-IN" or "zh-Hant-TW" names, or an empty text. */
export function regionOfLocale(locale: unknown): string {
  return normalizeRegion(LOCALE.exec(textOf(locale))?.[1]);
}

/**
 * Where a person's documents come from: where they say, else the country of their language, which often is another than
 * the one that issued their papers.
 */
export function regionFor({
  chosen,
  locale,
}: {
  readonly chosen?: unknown;
  readonly locale?: unknown;
}): string {
  return normalizeRegion(chosen) || regionOfLocale(locale);
}
