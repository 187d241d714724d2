import { CURRENCIES } from './currency-table.ts';

/** A sign that stands for one of several currencies, and the one that it means nearly everywhere. */
export interface SharedSign {
  readonly currencies: readonly string[];
  readonly usual: string | null;
}

const MARKED_DOLLAR = /(?<!\p{L})\p{L}{1,3}\$/gu;
const USUAL = ['USD', 'INR', 'JPY'];

const codesOfSign = new Map<string, string[]>();
for (const { code, codeIs, signs } of CURRENCIES)
  for (const sign of codeIs === 'a word' ? signs : [code, ...signs])
    codesOfSign.set(sign, [...(codesOfSign.get(sign) ?? []), code]);

const MEANINGS: ReadonlyMap<string, string | SharedSign> = new Map(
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
export const DOLLARS = MEANINGS.get('$') as SharedSign;
export const SIGNS: readonly string[] = [...MEANINGS.keys()];

/** What a sign means, written as in print: an ISO 4217 code, or one of several; null where it is none. */
export const meaningOfSign = (sign: string): string | SharedSign | null => MEANINGS.get(sign) ?? null;

/** The currency that a sign means on a paper in this one. */
export function currencyOfSign(sign: string, paperCurrency: string | null = null): string | null {
  const meaning = meaningOfSign(sign);
  if (meaning === null || typeof meaning === 'string') return meaning;
  return meaning.currencies.find((currency) => currency === paperCurrency) ?? meaning.usual;
}

/** The currency in whose way the figures beside a sign are written. */
export function customOfSign(sign: string, paperCurrency: string | null): string | null {
  const meaning = meaningOfSign(sign);
  const [first] = meaning && typeof meaning !== 'string' ? meaning.currencies : [];
  return currencyOfSign(sign, paperCurrency) ?? first ?? paperCurrency;
}

/** The currencies whose dollars a text marks by a letter, as in "NZ$". */
export function markedDollarsIn(text: string): readonly string[] {
  const signs = new Set(text.match(MARKED_DOLLAR));
  return [...signs].map(meaningOfSign).filter((code) => typeof code === 'string');
}
