import { currencyOfSign } from '@korvano/shared/metadata/financial-metadata/currency-signs.ts';
import { CURRENCIES } from '@korvano/shared/metadata/financial-metadata/currency-table.ts';
import { normalize } from './evidence.ts';

/** Which currencies a wording beside a sum may mean, as ISO 4217 codes. */
const codesOf = new Map<string, Set<string>>();
const add = (wording: string, code: string) =>
  codesOf.set(wording, (codesOf.get(wording) ?? new Set()).add(code));

const names = new Intl.DisplayNames('en', { type: 'currency' });
for (const { code, codeIs, signs } of CURRENCIES) {
  // As in print: "20 ft" are no forints.
  for (const sign of signs) add(sign, code);
  const name = normalize(names.of(code));
  const noun = name.split(' ').at(-1) ?? name;
  for (const word of new Set([name, noun])) for (const end of ['', 's']) add(word + end, code);
  // "Over 500 in all" speaks of no money of Albania.
  if (codeIs !== 'a word') add(code.toLowerCase(), code);
}
for (const wording of ['sterling', 'pounds sterling']) add(wording, 'GBP');

const LONGEST = 4;

/**
 * All that is meant by the wording. Of a name that several share, also what papers are taken for that show no more than the
 * sign: a bill in pesos may say "$".
 */
export function currenciesCalled(wording: string): readonly string[] {
  const codes = codesOf.get(wording) ?? codesOf.get(normalize(wording)) ?? new Set();
  if (codes.size < 2) return [...codes];
  const signs = CURRENCIES.filter(({ code }) => codes.has(code)).flatMap((one) => one.signs);
  const taken = signs.map((sign) => currencyOfSign(sign)).filter((code) => code !== null);
  return [...new Set([...codes, ...taken])];
}

/** The currency that a text begins with, in as many words as belong to it; empty where there is none. */
export function leadingCurrency(text: string): string {
  const words = [...text.matchAll(/[\p{L}\p{Sc}/]+/gu)].slice(0, LONGEST);
  const wordings = words.map(({ 0: word, index }) => text.slice(0, index + word.length));
  return wordings.findLast((wording) => currenciesCalled(wording.trim()).length > 0) ?? '';
}
