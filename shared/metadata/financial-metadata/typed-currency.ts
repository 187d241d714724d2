import { textOf } from '../../text/text-forms.ts';
import { extractCurrencyFallback } from './currencies.ts';
import { DOLLARS, markedDollarsIn, RUPEES, YEN_OR_YUAN } from './currency-signs.ts';
import { CURRENCIES } from './currency-table.ts';

/** What people type in place of a sign. */
const SIGN_OF_WORD: Readonly<Record<string, string>> = { euro: '€', pound: '£', dollar: '$' };
const CURRENCY_WORD = /(?<!\p{L})(euro|pound|dollar)s?(?!\p{L})/giu;
const CODE = new RegExp(`(?<![a-z])(?:${CURRENCIES.map(({ code }) => code).join('|')})(?![a-z])`, 'i');
/** Signs that say whose currency it is only together with the paper. */
const SHARED_SIGNS = [
  [/(?<!\p{L}\s?)\$/u, DOLLARS],
  [/\bRs\b/i, RUPEES],
  [/¥/, YEN_OR_YUAN],
] as const;

/** The currency that a person typed beside an amount, or null. A bare "$" is the dollar of the paper, where it has one. */
export function readTypedCurrency(value: unknown, paperCurrency: string | null): string | null {
  const text = textOf(value).replace(
    CURRENCY_WORD,
    (_, word: string) => SIGN_OF_WORD[word.toLowerCase()] ?? '',
  );
  const code = CODE.exec(text)?.[0].toUpperCase();
  if (code) return code;
  const shared = SHARED_SIGNS.find(([sign]) => sign.test(text))?.[1];
  if (shared) return shared.currencies.find((currency) => currency === paperCurrency) ?? shared.usual;
  return markedDollarsIn(text.toUpperCase())[0] ?? extractCurrencyFallback(text);
}
