import { textOf } from '../text/text-forms.ts';
import { currencyOfSign } from './financial-metadata/currency-signs.ts';
import { splitFigure, valueOfFigure } from './financial-metadata/figures.ts';
import { readTypedCurrency } from './financial-metadata/typed-currency.ts';

/** A point that ends an abbreviation written before a figure, as in "Rs. 1,500" or "Rs.1500". */
const POINT_OF_A_WORD = /(?<=[\p{L}\p{M}])\./gu;

/** A minus as typesetters and many keyboards write it. A dash between words is none. */
const MINUS = /\u2212|\u2013(?=[\d.])/gu;

/** "45.-" and "1.250,–" have no cents. */
const NO_CENTS = /(?<=\d[.,])[-\u2013\u2014]+(?!\s?\d)/gu;

/** Each figure of a text, with what groups its digits. */
const FIGURE = /\d{1,3}(?:[\s'’]\d{3})+(?!\d)(?:[.,]\d+)?|[.,]?\d(?:[\d.,]*\d)?/g;
const GROUPED = /^\d*$|^\d{1,3}(?:[.,\s'’]\d{2,3})*[.,\s'’]\d{3}$/;
/** "50.00-" may be less than nothing, or no more than a dash. */
const BEGINS_WITH_MINUS = /^[-\u2013\u2212]/;
/** A minus in front of a figure or of its currency, and none between words. */
const NEGATIVE = /(?<![\p{L}\d])-\s?(?:\p{L}{0,3}\p{Sc}|\p{L}{1,3})?\s?$/u;

/** The text without white space around it, or null when nothing is left. */
export function cleanNullableText(value: unknown): string | null {
  return textOf(value).trim() || null;
}

/** The value as an ISO date, or null unless it spells a day of the calendar exactly so. */
export function coerceDate(value: unknown): string | null {
  const text = cleanNullableText(value);
  const parts = text && /^(\d{4})-(\d{2})-(\d{2})$/.exec(text);
  if (!parts) return null;
  return isCalendarDay(Number(parts[1]), Number(parts[2]), Number(parts[3])) ? text : null;
}

/** Whether the day exists in the Gregorian calendar, from the year 100 on. */
export function isCalendarDay(year: number, month: number, day: number): boolean {
  if (year < 100 || month < 1 || month > 12 || day < 1) return false;
  return day <= new Date(Date.UTC(year, month, 0)).getUTCDate();
}

/** The amount that a number or a text such as "USD -1,234.50" or "1.234,50 €" names, or null. */
export const coerceAmount = (value: unknown): number | null => readTypedAmount(value, null);

/**
 * The amount as a person types it: what "1.250" means goes by the currency that they typed beside it, and else by that of
 * the paper. Null where the text has further figures, as "£25 per month for 12 months".
 */
export function readTypedAmount(value: unknown, paperCurrency: string | null): number | null {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  const text = textOf(value).replace(NO_CENTS, '00').replace(MINUS, '-').replace(POINT_OF_A_WORD, '');
  const [figure, ...others] = text.matchAll(FIGURE);
  if (!figure || others.length > 0) return null;
  const behind = text.slice(figure.index + figure[0].length);
  if (BEGINS_WITH_MINUS.test(behind)) return null;
  const currency = readTypedCurrency(value, paperCurrency) ?? paperCurrency;
  const parts = splitFigure(figure[0], { currency });
  if (!GROUPED.test(parts.rawWhole)) return null;
  const size = valueOfFigure(parts);
  return NEGATIVE.test(text.slice(0, figure.index)) ? -size : size;
}

/** The code of a currency, in any case, or null. "KSh" is one of three letters, but no code. */
export function coerceCurrency(value: unknown): string | null {
  const text = cleanNullableText(value) ?? '';
  return /^[A-Z]{3}$/i.test(text) ? (currencyOfSign(text) ?? text.toUpperCase()) : null;
}

/** The calendar date of a point in time where the computer stands, or null when it is no valid time. */
export function toIsoDateFromDate(input: Date | number | string): string | null {
  const date = new Date(input);
  if (Number.isNaN(date.getTime())) return null;
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}
