import { textOf } from '../../text/text-forms.ts';
import { currencyOfSign, meaningOfSign, type SharedSign } from './currency-signs.ts';
import { signsIn } from './printed-signs.ts';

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

/** Puts the rupee sign back where OCR read a brace, a dollar sign or an R before a figure that shows it. */
export function normalizeOcrCurrencyGlyphs(text: unknown): string {
  return textOf(text).replace(MISREAD_RUPEE_BRACE, '₹').replace(MISREAD_RUPEE_SIGN, '₹');
}

/** The currency that a sign stands for, or the first that a text names; null where there is none. */
export function extractCurrencyFallback(
  rawText: unknown,
  paperCurrency: string | null = null,
): string | null {
  return (
    currencyOfSign(textOf(rawText).trim(), paperCurrency) ??
    currenciesIn(rawText, ({ usual }) => usual)[0] ??
    null
  );
}

/** `meaningOf` tells whose a shared sign is where the text names none of its currencies. */
export function analyzeCurrencyTokens(
  rawText: unknown,
  meaningOf: (sign: SharedSign) => string | null = ({ usual }) => usual,
): CurrencyTokenAnalysis {
  const frequency = countByFrequency(currenciesIn(rawText, meaningOf));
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

/** A shared sign is that of the currency which the text names beside it: "NZ$ 65, of which $5 are for postage". */
function currenciesIn(rawText: unknown, meaningOf: (sign: SharedSign) => string | null): string[] {
  const signs = signsIn(normalizeOcrCurrencyGlyphs(rawText));
  const plain = new Set(signs.map(meaningOfSign).filter((meaning) => typeof meaning === 'string'));
  return signs
    .map((sign) => {
      const meaning = meaningOfSign(sign);
      if (typeof meaning === 'string' || !meaning) return meaning;
      return meaning.currencies.find((currency) => plain.has(currency)) ?? meaningOf(meaning);
    })
    .filter((currency) => currency !== null);
}

function countByFrequency(currencies: readonly string[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const currency of currencies) counts.set(currency, (counts.get(currency) ?? 0) + 1);
  return new Map([...counts].sort(([, left], [, right]) => right - left));
}
