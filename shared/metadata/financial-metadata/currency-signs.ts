import { COUNTRIES } from './countries.ts';

/** Whose dollar "NZ$" and its like are. */
const MARKED_DOLLARS = {
  USD: 'US$ U.S.$',
  AUD: 'A$ AU$',
  BBD: 'BBD$ BDS$ Bds$',
  BRL: 'R$',
  CAD: 'C$ CA$',
  FJD: 'FJ$',
  HKD: 'HK$',
  JMD: 'J$ JA$',
  MXN: 'MX$',
  NAD: 'N$',
  NZD: 'NZ$',
  SGD: 'S$',
  TOP: 'T$',
  TTD: 'TT$',
  TWD: 'NT$',
  XCD: 'EC$',
};

const MARKED_DOLLAR = /(?<!\p{L})\p{L}{1,3}\$/gu;

/** What is written for a currency besides its code. */
const WRITTEN = {
  ...MARKED_DOLLARS,
  BDT: 'Tk ৳',
  BOB: 'Bs',
  CHF: 'Fr Sfr SFr',
  CNY: 'RMB',
  CZK: 'Kč',
  ETB: 'birr Birr',
  EUR: '€ euro euros Euro Euros EURO EUROS',
  GBP: '£',
  GHS: 'GH₵ GH¢ GHC ₵',
  HUF: 'Ft',
  IDR: 'Rp',
  ILS: '₪',
  INR: '₹',
  KES: 'KSh Ksh KSH KShs Kshs KSHS',
  KRW: '₩',
  KZT: '₸',
  MYR: 'RM',
  NGN: '₦',
  PEN: 'S/',
  PHP: '₱',
  PLN: 'zł',
  RON: 'lei',
  RUB: '₽ руб',
  THB: '฿',
  TRY: '₺ TL',
  TZS: 'TSh Tsh TShs',
  UAH: '₴ грн',
  UGX: 'USh Ush UShs',
  VND: '₫',
  ZAR: 'R',
};

/** A sign that stands for one of several currencies, and the one that it means nearly everywhere. */
export interface SharedSign {
  readonly currencies: readonly string[];
  readonly usual: string | null;
}

export const DOLLARS: SharedSign = {
  currencies:
    'USD AUD NZD CAD SGD HKD TWD MXN JMD TTD BBD XCD FJD NAD TOP BRL ARS CLP COP UYU DOP BSD BZD KYD GYD'.split(
      ' ',
    ),
  usual: 'USD',
};
export const RUPEES: SharedSign = { currencies: ['INR', 'PKR', 'LKR', 'NPR', 'MUR'], usual: 'INR' };
export const YEN_OR_YUAN: SharedSign = { currencies: ['JPY', 'CNY'], usual: 'JPY' };
const CROWNS: SharedSign = { currencies: ['SEK', 'NOK', 'DKK', 'ISK'], usual: null };
const SHARED: readonly (readonly [signs: string, sign: SharedSign])[] = [
  ['$', DOLLARS],
  ['Rs', RUPEES],
  ['¥', YEN_OR_YUAN],
  ['kr Kr kroner kronor', CROWNS],
];

/** In capitals they are words more often than codes. */
const WORDS: ReadonlySet<string> = new Set(['ALL', 'TOP', 'CUP', 'PEN', 'MOP', 'GEL']);
const SIGNS: ReadonlyMap<string, string | SharedSign> = new Map<string, string | SharedSign>([
  ...COUNTRIES.flatMap(({ currency }) => (WORDS.has(currency) ? [] : [[currency, currency] as const])),
  ...[...Object.entries(WRITTEN).map(([code, signs]) => [signs, code] as const), ...SHARED].flatMap(
    ([signs, meaning]) => signs.split(' ').map((sign) => [sign, meaning] as const),
  ),
]);

/** The longest first, so that "NZ$" is no "Z$". */
const SIGN = [...SIGNS.keys()]
  .sort((one, other) => other.length - one.length)
  .map((sign) => sign.replace(/[$/.]/g, String.raw`\$&`))
  .join('|');
const FIGURE = String.raw`\d{1,3}(?:[ .,'’]\d{2,3})+(?:[.,]\d{1,2})?|\d+(?:[.,]\d{1,2})?`;
const SUM = new RegExp(
  String.raw`(?:(?<![\p{L}\d])(${SIGN})[.:]?\s{0,20}-?)?(?<![\d.,])(${FIGURE})(?:\s?(${SIGN})(?![\p{L}\d]))?`,
  'gu',
);

/** What the sign right beside the sum in its line means: an ISO 4217 code, or one of several; null where none stands there. */
export function signBeside(line: string, sum: number): string | SharedSign | null {
  const cents = Math.round(100 * Math.abs(sum));
  for (const [, before = '', figure = '', behind = ''] of line.matchAll(SUM)) {
    const digits = Number(figure.replace(/\D/g, ''));
    const isSum = [1, 10, 100].some((size) => size * digits === cents);
    const sign = SIGNS.get(before) ?? SIGNS.get(behind);
    if (isSum && sign) return sign;
  }
  return null;
}

/** The currencies whose dollars a text marks by a letter, as in "NZ$". */
export function markedDollarsIn(text: string): readonly string[] {
  const signs = new Set(text.match(MARKED_DOLLAR));
  return [...signs].map((sign) => SIGNS.get(sign)).filter((code) => typeof code === 'string');
}
