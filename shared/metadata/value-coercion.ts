import { textOf } from '../text/text-forms.ts';
import { currencyOfCode } from './financial-metadata/currency-table.ts';
import { readTypedCurrency } from './financial-metadata/typed-currency.ts';

/** A point that ends an abbreviation written before a figure, as in "Rs. 1,500" or "Rs.1500". */
const POINT_OF_A_WORD = /(?<=[\p{L}\p{M}])\./gu;

/** A minus as typesetters and many keyboards write it. A dash between words is none. */
const MINUS = /\u2212|\u2013(?=[\d.])/gu;

/** A decimal comma: it closes the figure and stands after points that part thousands, or alone with one or two digits. */
const DECIMAL_COMMA = /^(-?\d{1,3}(?:\.\d{3})+|-?\d+),(\d{1,2})$/;

/** "1.250" and "1.250.000": the points part thousands, or a lone one is the decimal point. */
const POINTED_GROUPS = /^-?[1-9]\d{0,2}(?:\.\d{3})+$/;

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

/**
 * The amount that a number or a text such as "USD -1,234.50" or "1.234,50 €" names, or null. A comma parts
 * thousands unless it can only be a decimal comma.
 */
export function coerceAmount(value: unknown): number | null {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  const figure = figureOf(value);
  const decimalComma = DECIMAL_COMMA.exec(figure);
  const plain = decimalComma
    ? `${decimalComma[1]?.replaceAll('.', '')}.${decimalComma[2]}`
    : figure.replaceAll(',', '');
  return /^-?(?:\d+\.?\d*|\.\d+)$/.test(plain) ? finiteOrNull(Number(plain)) : null;
}

/**
 * The amount as a person types it: what "1.250" means goes by the currency that they typed beside it, and else by that of
 * the paper.
 */
export function readTypedAmount(value: unknown, paperCurrency: string | null): number | null {
  const figure = figureOf(value);
  const isGrouped =
    POINTED_GROUPS.test(figure) &&
    (figure.indexOf('.') !== figure.lastIndexOf('.') ||
      currencyOfCode(readTypedCurrency(value, paperCurrency) ?? paperCurrency)?.hasDecimalComma);
  return coerceAmount(isGrouped ? figure.replaceAll('.', '') : value);
}

/** Three upper-case letters, or null. */
export function coerceCurrency(value: unknown): string | null {
  const text = cleanNullableText(value)?.toUpperCase() ?? '';
  return /^[A-Z]{3}$/.test(text) ? text : null;
}

/** The calendar date of a point in time where the computer stands, or null when it is no valid time. */
export function toIsoDateFromDate(input: Date | number | string): string | null {
  const date = new Date(input);
  if (Number.isNaN(date.getTime())) return null;
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

const figureOf = (value: unknown): string =>
  textOf(value)
    .replace(MINUS, '-')
    .replace(POINT_OF_A_WORD, '')
    .replace(/[^\d.,-]/g, '');

function finiteOrNull(value: number): number | null {
  return Number.isFinite(value) ? value : null;
}
