import { wholeWords } from '../../../text/word-patterns.ts';
import type { DateOrder } from '../../date-metadata/printed-dates.ts';
import { analyzeCurrencyTokens, dollarCurrencyOf } from '../../financial-metadata/currencies.ts';
import { AMERICAN_ADDRESS } from '../../location-patterns.ts';
import { hasGenericBusinessFormContext } from '../type/generic-forms.ts';

type KnownDateOrder = Exclude<DateOrder, ''>;

/** "Civil Lines, Nagpur 440001" is in India as well. */
const INDIAN_TOWN = /, ?\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)? ?[-–]? ?[1-9]\d{5}(?!\d)/u;
const DAY_FIRST_SCRIPT = /आधार|令和|\d{4}\s*年\s*\d{1,2}\s*月\s*\d{1,2}\s*日/;
const DAY_FIRST_PLACE = wholeWords(
  'india|aadhaa?r|pan card|permanent account number|pin ?code|rupees|gst|ifsc',
  'european union|europe|united kingdom|france|germany|spain|italy|netherlands|ireland|belgium|switzerland',
  'vat number|postcode',
);
/** Only English puts the month first. */
const OTHER_LANGUAGE = wholeWords(
  'fecha|datum|dato|rechnung|betrag|factur[ae]|fattura|factuur|importe|montant|importo|kontoauszug',
);
/** "U.S." with any words behind it; Germans shorten their "and so on" to "u.s.w.". */
const AMERICAN_PLACE = wholeWords(
  String.raw`united states|usa|u\.s(?!\.w\b)|social security administration|internal revenue service`,
  'new york|washington|rhode island|chicago|miami|stamford|connecticut|illinois',
  'california|texas|florida|massachusetts|new jersey',
);

const SLASHED_DATE = /(?<![\d/.-])(\d{1,2})[/.-](\d{1,2})[/.-](?:\d{4}|\d{2})(?![\d/.-])/g;

/** How the document writes a date in figures, by the places, the currency and the form of its text. */
export function inferNumericDateOrder(text: string): KnownDateOrder {
  const proven = provenDateOrder(text);
  if (proven) return proven;
  if ([DAY_FIRST_SCRIPT, INDIAN_TOWN, DAY_FIRST_PLACE, OTHER_LANGUAGE].some((sign) => sign.test(text)))
    return 'day-first';
  const { distinct, dominant } = analyzeCurrencyTokens(text);
  if (distinct === 1)
    return dominant === 'USD' && dollarCurrencyOf(text) === 'USD' ? 'month-first' : 'day-first';
  const isAmerican =
    AMERICAN_PLACE.test(text) || AMERICAN_ADDRESS.test(text) || hasGenericBusinessFormContext(text);
  return isAmerican ? 'month-first' : 'day-first';
}

/** What its own dates prove, such as 04/16/2026; null when none does, or when they disagree. */
function provenDateOrder(text: string): KnownDateOrder | null {
  const orders = new Set<KnownDateOrder>();
  for (const [, first, second] of text.matchAll(SLASHED_DATE)) {
    if (Number(first) > 12 && Number(second) <= 12) orders.add('day-first');
    if (Number(second) > 12 && Number(first) <= 12) orders.add('month-first');
  }
  const [order, ...others] = orders;
  return others.length === 0 ? (order ?? null) : null;
}
