import { textOf } from '../../text/text-forms.ts';
import { currencyOfCode } from './currency-table.ts';

const CODES = [
  'USD|EUR|JPY|INR|GBP|AUD|CAD|SGD|CHF|AED|SAR|MYR|THB|IDR|PHP|VND|KRW|CNY|HKD|TWD|NZD|MXN|BRL|ZAR|RUB|TRY',
  'PLN|SEK|NOK|DKK|ILS|EGP|PKR|BDT|LKR|NPR|KWD|QAR|BHD|OMR|JOD|NGN|KES|GHS|JMD|TTD|BBD|XCD|FJD|UGX|TZS|ZMW|BWP|MUR|HUF|CZK',
].join('|');

const CODE_OF_SYMBOL: Readonly<Record<string, string>> = {
  '₹': 'INR',
  $: 'USD',
  '€': 'EUR',
  '£': 'GBP',
  '¥': 'JPY',
  '₱': 'PHP',
  '₩': 'KRW',
  '₫': 'VND',
  '₪': 'ILS',
  '₦': 'NGN',
};
const CODE_OF_SHORTHAND: Readonly<Record<string, string>> = { RM: 'MYR', RP: 'IDR', R: 'ZAR' };

export const CURRENCY_SYMBOLS = Object.keys(CODE_OF_SYMBOL).join('');

/** "Sdn. Bhd." or "(M) Bhd" ends the name of a Malaysian company, and "SON, BHD" is how it is often misread. */
const BEHIND_COMPANY = String.raw`(?<!(?:\bs[a-z]{1,2}[.,]?|\(m\))\s?)`;

const LETTER = 'a-z\\u00c0-\\u024f';

/** The source of a case-insensitive expression. Digits may touch a code, but not stand before a shorthand. */
export const CURRENCY_TOKEN_PATTERN = `(?:(?<![${LETTER}])${BEHIND_COMPANY}(?:${CODES})(?![${LETTER}])|(?<![${LETTER}0-9])(?:RM|RP)(?![${LETTER}])|(?<![${LETTER}0-9])R(?=\\s?\\d{1,3}(?:[ ,]\\d{3})*\\.\\d{2}(?!\\d))|(?<![a-z](?=.[a-z]))[${CURRENCY_SYMBOLS}])`;

/** The same for a currency behind a figure, which it may touch. */
export const CURRENCY_SUFFIX_PATTERN = `(?:(?:${CODES}|RM|RP)(?![a-z])|[${CURRENCY_SYMBOLS}])`;

const CURRENCY_TOKENS = new RegExp(CURRENCY_TOKEN_PATTERN, 'gi');
const SYMBOL = new RegExp(`[${CURRENCY_SYMBOLS}]`);
const CODE = new RegExp(String.raw`\b(?:${CODES})\b`);
/** A figure grouped as only India groups it, below one crore. */
const LAKHS = String.raw`\d{1,2},\d{2},\d{3}\b`;
const MISREAD_RUPEE_BRACE = /(?<=^|[\s(:])\{(?=\d)/g;
const MISREAD_RUPEE_SIGN = new RegExp(String.raw`(?<![A-Za-z0-9])(?:\$(?=\s?${LAKHS})|R(?=${LAKHS}))`, 'g');

/** Which currencies a text names, and how often. */
export interface CurrencyTokenAnalysis {
  /** The most frequent one; among equals the first that the text names. */
  readonly dominant: string | null;
  readonly dominantCount: number;
  readonly distinct: number;
  /** Most frequent first. */
  readonly frequency: ReadonlyMap<string, number>;
}

/** The ISO code that a printed currency stands for, or null. */
export function normalizeCurrencyToken(token: string | null | undefined): string | null {
  // "(sgd)" stands in front of a signature, and "AuD" behind the name of an audiologist.
  if (/^(?:[sS]gd|[A-Z][a-z][A-Z])$/.test(textOf(token).trim())) return null;
  const text = textOf(token).trim().toUpperCase();
  const symbol = SYMBOL.exec(text)?.[0];
  return (symbol && CODE_OF_SYMBOL[symbol]) || CODE_OF_SHORTHAND[text] || (CODE.exec(text)?.[0] ?? null);
}

/** Whether a lone group of three digits behind a point, as in "Rp 50.000", parts thousands. */
export function hasDecimalComma(currency: string | null): boolean {
  return currencyOfCode(currency)?.hasDecimalComma ?? false;
}

/** Puts the rupee sign back where OCR read a brace, a dollar sign or an R before a figure that shows it. */
export function normalizeOcrCurrencyGlyphs(text: unknown): string {
  return textOf(text).replace(MISREAD_RUPEE_BRACE, '₹').replace(MISREAD_RUPEE_SIGN, '₹');
}

/** The first currency that a text names, or null. */
export function extractCurrencyFallback(rawText: unknown): string | null {
  return currenciesIn(rawText)[0] ?? null;
}

export function analyzeCurrencyTokens(rawText: unknown): CurrencyTokenAnalysis {
  const frequency = countByFrequency(currenciesIn(rawText));
  const [first] = frequency;
  return {
    dominant: first?.[0] ?? null,
    dominantCount: first?.[1] ?? 0,
    distinct: frequency.size,
    frequency,
  };
}

/** The currency that most amounts carry; among equals the first. */
export function selectDominantCurrency(
  candidates: readonly { readonly currency: string | null }[],
): string | null {
  const currencies = candidates.map(({ currency }) => currency).filter((currency) => currency !== null);
  return countByFrequency(currencies).keys().next().value ?? null;
}

function currenciesIn(rawText: unknown): string[] {
  return Array.from(normalizeOcrCurrencyGlyphs(rawText).matchAll(CURRENCY_TOKENS), ([token]) =>
    normalizeCurrencyToken(token),
  ).filter((currency) => currency !== null);
}

function countByFrequency(currencies: readonly string[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const currency of currencies) counts.set(currency, (counts.get(currency) ?? 0) + 1);
  return new Map([...counts].sort(([, left], [, right]) => right - left));
}
