import { wholeWords } from '../../../text/word-patterns.ts';
import type { DateOrderGuess } from '../../date-metadata/printed-dates.ts';
import { analyzeCurrencyTokens } from '../../financial-metadata/currencies.ts';
import { PaperCurrency } from '../../financial-metadata/paper-currency.ts';
import { AMERICAN_ADDRESS } from '../../location-patterns.ts';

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
/** In small letters: "Los Angeles" and "Le Mans" stand in English papers too. */
const ENGLISH_WORDS = /(?<!\p{L})(?:the|of|and|to|your|you|is|for|by|this|we)(?!\p{L})/gu;
const OTHER_WORDS =
  /(?<!\p{L})(?:der|die|das|und|bis|zum|de|du|da|la|le|les|des|et|pour|avant|vous|el|del|antes|para|hasta|il|della|entro|het|een|voor|até|por|não|och|som|og|til|dnia|oraz)(?!\p{L})/gu;
/** Offices, taxes, postal codes and web addresses of countries that write the day first. */
const DAY_FIRST_COUNTRY =
  /\b(?:NHS|HMRC|DVLA|VAT|Eircode|ABN)\b|\b[A-Z]{1,2}\d[A-Z\d]? \d[A-Z]{2}\b|\.(?:com?|org|gov|govt|ac|net|nhs)\.(?!us\b)[a-z]{2}\b|\bgov\.uk\b/;
/** "U.S." with any words behind it; Germans shorten their "and so on" to "u.s.w.". */
const AMERICAN_PLACE = wholeWords(
  String.raw`united states|usa|u\.s(?!\.w\b)|social security administration|internal revenue service`,
  'new york|washington|rhode island|chicago|miami|stamford|connecticut|illinois',
  'california|texas|florida|massachusetts|new jersey',
);

const SLASHED_DATE = /(?<![\d/.-])(\d{1,2})[/.-](\d{1,2})[/.-](?:\d{4}|\d{2})(?![\d/.-])/g;

/** An amount in dollars that says whose they are. */
const AMERICAN_DOLLARS = /\bUSD\b|\bUS ?\$/;
/** Where prices stand behind a bare dollar sign. */
const REGIONS_WITH_DOLLARS: ReadonlySet<string> = new Set(
  'US AU NZ CA SG HK TW JM TT BB BS BZ BM KY GY SR FJ LR NA AG DM GD KN LC VC MX AR CL CO UY DO'.split(' '),
);

/** Whoever writes "01.02.2027" puts the day first, whatever country he lives in. */
const DOTTED_DATE = /(?<![\d.])\d{1,2}\.\d{1,2}\.(?:\d{4}|\d{2})(?![\d.])/;

/** The order that is likelier; see `guessDateOrder`. */
export const inferNumericDateOrder = (text: string, region?: string | null): DateOrderGuess['order'] =>
  guessDateOrder(text, region).order;

/**
 * How the document writes a date in figures: by its other dates, by the language, the country and the currency of its text,
 * and else as in the region of the person, an ISO 3166-1 code. Unsure where its only sign is a bare dollar, which isn't
 * that region's.
 */
export function guessDateOrder(text: string, region: string | null = null): DateOrderGuess {
  const proven = provenDateOrder(text);
  if (proven) return { order: proven, isSure: true };
  if (isDayFirst(text)) return { order: 'day-first', isSure: true };
  const { distinct, dominant } = analyzeCurrencyTokens(text);
  const hasDollars = distinct === 1 && dominant === 'USD';
  const isFromElsewhere = new PaperCurrency(text).dollars() !== 'USD';
  if (distinct === 1 && (!hasDollars || isFromElsewhere)) return { order: 'day-first', isSure: true };
  if ([AMERICAN_PLACE, AMERICAN_ADDRESS, AMERICAN_DOLLARS].some((sign) => sign.test(text)))
    return { order: 'month-first', isSure: true };
  const isAmerican = region === 'US' || (region === null && hasDollars);
  return {
    order: isAmerican && !isFromElsewhere && !DOTTED_DATE.test(text) ? 'month-first' : 'day-first',
    isSure: !hasDollars || REGIONS_WITH_DOLLARS.has(region ?? ''),
  };
}

function isDayFirst(text: string): boolean {
  const count = (words: RegExp) => text.match(words)?.length ?? 0;
  return (
    [DAY_FIRST_SCRIPT, INDIAN_TOWN, DAY_FIRST_PLACE, OTHER_LANGUAGE, DAY_FIRST_COUNTRY].some((sign) =>
      sign.test(text),
    ) || count(OTHER_WORDS) > count(ENGLISH_WORDS)
  );
}

/** What its own dates prove, such as 04/16/2026; null when none does, or when they disagree. */
function provenDateOrder(text: string): DateOrderGuess['order'] | null {
  const orders = new Set<DateOrderGuess['order']>();
  for (const [, first, second] of text.matchAll(SLASHED_DATE)) {
    if (Number(first) > 12 && Number(second) <= 12) orders.add('day-first');
    if (Number(second) > 12 && Number(first) <= 12) orders.add('month-first');
  }
  const [order, ...others] = orders;
  return others.length === 0 ? (order ?? null) : null;
}
