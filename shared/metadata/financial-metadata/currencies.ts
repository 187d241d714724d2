import { textOf } from '../../text/text-forms.ts';
import { MONTH_NAMES } from '../date-metadata/month-names.ts';
import { AMERICAN_ADDRESS } from '../location-patterns.ts';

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

/** Whose dollar a bare "$" is: by its own letter, or by the places and offices that the text names. */
const DOLLARS: readonly (readonly [code: string, signs: RegExp])[] = [
  ['BRL', /\bR\$/],
  ['TWD', /\bNT\$/],
  ['MXN', /\bMXN\b|\bMX\$|\bS\.? ?A\.? de C\.? ?V\b|\bM\. ?N\./i],
  ['JMD', /\bJ\$/],
  ['TTD', /\bTT\$/],
  ['BBD', /\bB(?:DS|ds|BD)\$/],
  ['XCD', /\bEC\$/],
  ['FJD', /\bFJ\$/],
  ['USD', AMERICAN_ADDRESS],
  [
    'AUD',
    /\bAU?\$|\bAustralian?\b|\b(?:NSW|VIC|QLD|TAS|ACT|WA|SA|NT) \d{4}\b|\b(?:ABN|New South Wales|Queensland)\b/,
  ],
  // A Māori greeting, and the form of its accounts, are as good as the country's name.
  ['NZD', /\bNZ\$|\b(?:New Zealand|Aotearoa|NZBN|Kia ora|Ngā mihi)\b|\b\d{2}-\d{4}-\d{7}-\d{2,3}\b/],
  ['SGD', /\bS\$|\bsingapore\b/i],
  [
    'CAD',
    // The postal code behind the province may be misread.
    /\bCA?\$|\bCanad(?:a|ian)\b|\b[A-Z]\d[A-Z] \d[A-Z]\d\b|\b(?:AB|BC|MB|NB|NS|ON|QC|SK) (?=\w*\d)(?=\w*[A-Z])\w{3} (?=\w*\d)\w{3}\b/,
  ],
  [
    'CAD',
    /\bHST\b|(?:, ?|\b(?:of|in) )(?:Alberta|British Columbia|Manitoba|Nova Scotia|Ontario|Saskatchewan)\b/i,
  ],
  // "Kelty Arm BC", on papers without a postal code
  ['CAD', /\p{Ll},? (?:AB|BC|MB|NS|QC|SK)\b(?! ?\d{5})/u],
  ['HKD', /\bHK\$|\bhong kong\b/i],
  ['JMD', /\bJamaica\b/i],
  ['TTD', /\bTrinidad\b/i],
  ['BBD', /\bBarbados\b/i],
  // A paper of any country may speak of the United States.
  ['USD', /\bUS\s?\$|\bUSD\b|\bUnited States\b|\bIRS\b/],
  // Only French-speaking Canada writes "45,90 $".
  [
    'CAD',
    /\d,\d{2} ?\$|\b(?:TVQ|QST)\b|\b(?:Qu[eé]bec|Montr[eé]al|Toronto|Ottawa|Calgary|Edmonton|Winnipeg)\b/i,
  ],
  ['AUD', /\b(?:Sydney|Melbourne|Brisbane|Adelaide|Canberra|Perth|Hobart)\b/i],
  ['NZD', /\b(?:Auckland|Wellington|Christchurch|Dunedin|Tauranga)\b/i],
];

/** Whose rupee it is, where it isn't India's. */
const RUPEES: readonly (readonly [code: string, country: RegExp])[] = [
  ['PKR', /\bPakistan\b|\b(?:Karachi|Lahore|Islamabad|Rawalpindi)\b/i],
  ['LKR', /\bSri Lanka\b|\bColombo\b/i],
  ['NPR', /\bNepal\b|\bKathmandu\b/i],
  ['MUR', /\bMauritius\b/i],
];

/** The currencies whose countries part thousands with a point and cents with a comma. */
const DECIMAL_COMMA_CURRENCIES: ReadonlySet<string | null> = new Set([
  'EUR',
  'IDR',
  'VND',
  'BRL',
  'TRY',
  'PLN',
  'SEK',
  'NOK',
  'DKK',
  'RUB',
]);

export const CURRENCY_SYMBOLS = Object.keys(CODE_OF_SYMBOL).join('');

/** "Sdn. Bhd." ends the name of a Malaysian company, and "SON BHD" is how it is often misread. */
const BEHIND_COMPANY = String.raw`(?<!\bs[a-z]{1,2}\.?\s?)`;

/** The source of a case-insensitive expression. Digits may touch a code, but not stand before a shorthand. */
export const CURRENCY_TOKEN_PATTERN = `(?:(?<![a-z])${BEHIND_COMPANY}(?:${CODES})(?![a-z])|(?<![a-z0-9])(?:RM|RP)(?![a-z])|(?<![a-z0-9])R(?=\\s?\\d{1,3}(?:[ ,]\\d{3})*\\.\\d{2}(?!\\d))|[${CURRENCY_SYMBOLS}])`;

/** The same for a currency behind a figure, which it may touch. */
export const CURRENCY_SUFFIX_PATTERN = `(?:(?:${CODES}|RM|RP)(?![a-z])|[${CURRENCY_SYMBOLS}])`;

/** What people type in place of a sign. */
const SIGN_OF_WORD: Readonly<Record<string, string>> = { euro: '€', pound: '£', dollar: '$' };
const CURRENCY_WORD = /(?<!\p{L})(euro|pound|dollar)s?(?!\p{L})/giu;
const MARKED_DOLLAR = /\p{L}\s?\$/u;
/** Signs that say whose currency it is only together with the paper. */
const SHARED_SIGNS: readonly (readonly [sign: RegExp, currencies: readonly string[]])[] = [
  [/(?<!\p{L}\s?)\$/u, DOLLARS.map(([code]) => code)],
  [/\bRs\b/i, ['INR', ...RUPEES.map(([code]) => code)]],
  [/¥/, ['JPY', 'CNY']],
];

const CURRENCY_TOKENS = new RegExp(CURRENCY_TOKEN_PATTERN, 'gi');
const SYMBOL = new RegExp(`[${CURRENCY_SYMBOLS}]`);
const CODE = new RegExp(String.raw`\b(?:${CODES})\b`);
const TYPED_CODE = new RegExp(`(?<![a-z])(?:${CODES})(?![a-z])`, 'i');

/** A figure grouped as only India groups it, below one crore. */
const LAKHS = String.raw`\d{1,2},\d{2},\d{3}\b`;
const MISREAD_RUPEE_BRACE = /(?<=^|[\s(:])\{(?=\d)/g;
const MISREAD_RUPEE_SIGN = new RegExp(String.raw`(?<![A-Za-z0-9])(?:\$(?=\s?${LAKHS})|R(?=${LAKHS}))`, 'g');

/**
 * A tax that the United States don't know, a day in front of its month, what a bill asks for in Spanish, a comma in
 * front of the cents, and a telephone number that begins with a zero.
 */
const FROM_ELSEWHERE = new RegExp(
  String.raw`\bGST\b|\btotal a pagar\b|\$ ?\d{1,3}(?:\.\d{3})*,\d{2}\b(?!,)|\b(?:ph|tel|phone|telephone)\b[.: ]{0,3}\(?0[1-9]|\b\d{1,2} (?:${MONTH_NAMES.join('|')}) (?:19|20)\d{2}\b`,
  'i',
);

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
  // "(sgd)" stands in front of a signature.
  if (/^[sS]gd$/.test(textOf(token).trim())) return null;
  const text = textOf(token).trim().toUpperCase();
  const symbol = SYMBOL.exec(text)?.[0];
  return (symbol && CODE_OF_SYMBOL[symbol]) || CODE_OF_SHORTHAND[text] || (CODE.exec(text)?.[0] ?? null);
}

/** Whether a lone group of three digits behind a point, as in "Rp 50.000", parts thousands. */
export function hasDecimalComma(currency: string | null): boolean {
  return DECIMAL_COMMA_CURRENCIES.has(currency);
}

/** Puts the rupee sign back where OCR read a brace, a dollar sign or an R before a figure that shows it. */
export function normalizeOcrCurrencyGlyphs(text: unknown): string {
  return textOf(text).replace(MISREAD_RUPEE_BRACE, '₹').replace(MISREAD_RUPEE_SIGN, '₹');
}

/**
 * The currency of a text's bare dollars: that of the United States unless the text speaks of another country. Null where
 * it only shows that it is from elsewhere.
 */
export function dollarCurrencyOf(text: string): string | null {
  const known = DOLLARS.find(([, signs]) => signs.test(text))?.[0];
  return known ?? (FROM_ELSEWHERE.test(text) ? null : 'USD');
}

/** The rupees of a text that calls them but "Rs"; null where it has none. */
export function rupeesOf(text: string): string | null {
  if (!/\bRs\.?\s?\d/.test(text)) return null;
  return RUPEES.find(([, country]) => country.test(text))?.[0] ?? 'INR';
}

/** The first currency that a text names, or null. */
export function extractCurrencyFallback(rawText: unknown): string | null {
  return currenciesIn(rawText)[0] ?? null;
}

/** The currency that a person typed beside an amount, or null. A bare "$" is the dollar of the paper, where it has one. */
export function readTypedCurrency(value: unknown, paperCurrency: string | null): string | null {
  const text = textOf(value).replace(
    CURRENCY_WORD,
    (_, word: string) => SIGN_OF_WORD[word.toLowerCase()] ?? '',
  );
  const code = TYPED_CODE.exec(text)?.[0].toUpperCase();
  if (code) return code;
  const isOfPaper = SHARED_SIGNS.some(
    ([sign, currencies]) => sign.test(text) && currencies.some((known) => known === paperCurrency),
  );
  if (isOfPaper) return paperCurrency;
  return MARKED_DOLLAR.test(text)
    ? dollarCurrencyOf(text)
    : (extractCurrencyFallback(text) ?? rupeesOf(text));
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
