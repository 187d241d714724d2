import { textOf } from '../../text/text-forms.ts';
import { currencyOfSign, SIGNS } from './currency-signs.ts';

/** What people type in place of a sign, in any case. */
const SIGN_OF_WORD: ReadonlyMap<string, string> = new Map([
  ...SIGNS.toReversed().map((sign) => [sign.toLowerCase(), sign] as const),
  ...(['pound', 'pounds'] as const).map((word) => [word, '£'] as const),
  ...(['dollar', 'dollars'] as const).map((word) => [word, '$'] as const),
]);
const MARKED_OR_BARE = /(?:(?<!\p{L})\p{L}{1,3} ?)?\$|\p{L}*\p{Sc}|\p{L}+\/?/gu;

/** The currency that a person typed beside an amount, or null. A shared sign is that of the paper, where it has one. */
export function readTypedCurrency(value: unknown, paperCurrency: string | null): string | null {
  const words =
    textOf(value)
      .replace(/\bdollars?\b/gi, '$')
      .match(MARKED_OR_BARE) ?? [];
  for (const word of words.flatMap((one) => [one.replace(' ', ''), one.at(-1) === '$' ? '$' : ''])) {
    const currency = currencyOfSign(SIGN_OF_WORD.get(word.toLowerCase()) ?? '', paperCurrency);
    if (currency) return currency;
  }
  return null;
}
