import { CURRENCIES } from './currency-table.ts';

const MARKED_DOLLAR = /(?<!\p{L})\p{L}{1,3}\$/gu;

/** A sign that stands for one of several currencies, and the one that it means nearly everywhere. */
export interface SharedSign {
  readonly currencies: readonly string[];
  readonly usual: string | null;
}

const codesOfSign = new Map<string, string[]>();
for (const { code, codeIs, signs } of CURRENCIES)
  for (const sign of codeIs === 'a word' ? signs : [code, ...signs])
    codesOfSign.set(sign, [...(codesOfSign.get(sign) ?? []), code]);

const USUAL = ['USD', 'INR', 'JPY'];
const SIGNS: ReadonlyMap<string, string | SharedSign> = new Map(
  Array.from(codesOfSign, ([sign, currencies]) => {
    const [only = '', ...others] = currencies;
    return [
      sign,
      others.length === 0
        ? only
        : { currencies, usual: USUAL.find((code) => currencies.includes(code)) ?? null },
    ];
  }),
);
const sharedSign = (sign: string) => SIGNS.get(sign) as SharedSign;
export const DOLLARS = sharedSign('$');
export const RUPEES = sharedSign('Rs');
export const YEN_OR_YUAN = sharedSign('¥');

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
