import { MONTH_NAMES } from '../date-metadata/month-names.ts';
import { withFigures } from '../judged-values/read-as.ts';
import { hasCommaBeforeCents } from './amount-tokens.ts';
import { countriesShown, OWN_SIGN } from './countries-shown.ts';
import { analyzeCurrencyTokens } from './currencies.ts';
import { DOLLARS, type SharedSign } from './currency-signs.ts';
import { currencyOfRegion } from './currency-table.ts';
import { signBeside } from './printed-signs.ts';

/**
 * A tax that the United States don't know, what a bill asks for in Spanish, a comma in front of the cents, a telephone number
 * that begins with a zero, and British spelling.
 */
const FROM_ELSEWHERE = new RegExp(
  [
    String.raw`\bGST\b|\btotal a pagar\b|\$ ?\d{1,3}(?:\.\d{3})*,\d{2}\b(?!,)`,
    String.raw`\b(?:ph|tel|phone|telephone)\b[.: ]{0,3}\(?0[1-9]`,
    String.raw`\b(?:colour|centre|cheques?|licence|labour|neighbours?|tyres?|instalments?|fortnight(?:ly)?|enquir(?:y|ies))\b`,
  ].join('|'),
  'i',
);
const MONTHS = MONTH_NAMES.map((name) => `${name.charAt(0).toUpperCase()}${name.slice(1)}`)
  .flatMap((name) => [name, name.slice(0, 3)])
  .flatMap((name) => [name, name.toUpperCase()])
  .join('|');
/** A day in front of its month, in words or in figures, and a year in front of both. */
const DATE_FROM_ELSEWHERE = new RegExp(
  [
    String.raw`(?<![\d.,$])\d{1,2}(?:st|nd|rd|th)?(?: of)? (?:${MONTHS}|Sept)\b(?! ?\d{1,2}\b)`,
    String.raw`(?<![\d/.-])(?:1[3-9]|2\d|3[01])[/.](?:0?[1-9]|1[0-2])[/.](?:\d{4}|\d{2})(?![\d/.-])`,
    String.raw`(?<![\d-])(?:19|20)\d{2}-[01]\d-[0-3]\d(?![\d-])`,
  ].join('|'),
);

/** Only in America the month stands first. */
const AMERICAN_DATE = /(?<![\d/.-])(?:0?[1-9]|1[0-2])[/-](?:1[3-9]|2\d|3[01])[/-](?:\d{4}|\d{2})(?![\d/.-])/;

const NAMED_DOLLARS = /\bUSD\b|\bUS ?\$/;

/** Whose currency the sums of a paper are in, by what it prints and by the country that it shows. */
export class PaperCurrency {
  readonly #text: string;
  readonly #shown: ReadonlyMap<string, number>;
  readonly #home: string | null;

  /** The region is the person's own, an ISO 3166-1 code. It tells whose a shared sign is where the paper shows no country. */
  constructor(text: string, homeRegion: string | null = null) {
    this.#text = text;
    this.#shown = countriesShown(text);
    this.#home = currencyOfRegion(homeRegion);
  }

  /**
   * The currency of a sum by the line where it stands, and else the one that was named for it. Null where the paper leaves
   * it open.
   */
  ofSum(sum: number, line: string, named: string | null): string | null {
    const sign = signBeside(line, sum) ?? signBeside(withFigures(line), sum);
    if (typeof sign === 'string') return sign;
    if (sign && sign !== DOLLARS) return this.#meaningOf(sign);
    if (named && named !== 'USD') return named;
    if (NAMED_DOLLARS.test(line)) return 'USD';
    // Where only another figure has the sign, it may be of another currency.
    return sign || (named && line.includes('$')) ? this.dollars() : this.ofPaper();
  }

  /** Whose a bare "$" is; null where the paper only shows that it isn't from the United States. */
  dollars(): string | null {
    return this.#knownOf(DOLLARS) ?? (this.#isFromElsewhere() ? null : DOLLARS.usual);
  }

  /** The currency that the paper shows by more than the name of a place; null where as much speaks for another one. */
  ofPaper(): string | null {
    const most = this.#mostPrinted();
    const printed = most === 'USD' ? null : most;
    const shown = new Map(this.#shown);
    if (printed) shown.set(printed, (shown.get(printed) ?? 0) + OWN_SIGN);
    const [first, second] = [...shown].sort(([, one], [, other]) => other - one);
    if (first && first[1] >= OWN_SIGN && first[1] > (second?.[1] ?? 0)) return first[0];
    return this.#text.includes('$') ? this.#knownOf(DOLLARS) : null;
  }

  /** The currency by which its figures are read: that of most, or else the one that the paper shows. */
  ofFigures(): string | null {
    const most = this.#mostPrinted();
    return most === 'USD' ? this.dollars() : (most ?? this.ofPaper());
  }

  #meaningOf(sign: SharedSign): string | null {
    return this.#knownOf(sign) ?? sign.usual;
  }

  /** By the country that the paper shows, or the person's own. */
  #knownOf({ currencies }: SharedSign): string | null {
    const plainness = (currency: string) => this.#shown.get(currency) ?? 0;
    const [first = ''] = currencies.toSorted((one, other) => plainness(other) - plainness(one));
    if (plainness(first) > 0) return first;
    return currencies.some((currency) => currency === this.#home) && this.#mayBeFromHome()
      ? this.#home
      : null;
  }

  /** What stands with most figures; any dollar is that of the United States. */
  #mostPrinted(): string | null {
    return analyzeCurrencyTokens(this.#text, (sign) =>
      sign === DOLLARS ? DOLLARS.usual : this.#meaningOf(sign),
    ).dominant;
  }

  #mayBeFromHome(): boolean {
    if (this.#home === 'USD') return !this.#isFromElsewhere();
    return this.#home === 'CAD' || !AMERICAN_DATE.test(this.#text);
  }

  /** It shows that it isn't from the United States. */
  #isFromElsewhere(): boolean {
    return FROM_ELSEWHERE.test(this.#text) || DATE_FROM_ELSEWHERE.test(this.#text);
  }
}

/** What the paper's other figures say of the one in question. */
export const waysOfFigures = (text: string) =>
  [new PaperCurrency(text).ofFigures(), hasCommaBeforeCents(text)] as const;
