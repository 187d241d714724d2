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
/** Riyals, which roads and taxes are called too: "SR 520" is none. */
const RIYALS = /(?<![\p{L}\d])[QS]R\.?\s?\d{1,3}(?:,\d{3})*\.\d{2}(?!\d)/u;
/** Elsewhere it speaks for the day. */
const PHILIPPINE_TAX = /\bVAT\b/gi;
const DAY_FIRST_SIGNS = [DAY_FIRST_SCRIPT, INDIAN_TOWN, DAY_FIRST_PLACE, DAY_FIRST_COUNTRY, RIYALS];
/** "U.S." with any words behind it; Germans shorten their "and so on" to "u.s.w.". */
const AMERICAN_PLACE = wholeWords(
  String.raw`united states|usa|u\.s(?!\.w\b)|social security administration|internal revenue service`,
  'new york|washington|rhode island|chicago|miami|stamford|connecticut|illinois',
  'california|texas|florida|massachusetts|new jersey',
);

const SLASHED_DATE = /(?<![\d/.-])(\d{1,2})[/.-](\d{1,2})[/.-](?:\d{4}|\d{2})(?![\d/.-])/g;

/** An amount in dollars that says whose they are. */
const AMERICAN_DOLLARS = /\bUSD\b|\bUS ?\$/;

/** Whoever writes "01.02.2027" puts the day first, whatever country he lives in. */
const DOTTED_DATE = /(?<![\d.])\d{1,2}\.\d{1,2}\.(?:\d{4}|\d{2})(?![\d.])/;

const DAY_FIRST: DateOrderGuess = { order: 'day-first', isSure: true };
const MONTH_FIRST: DateOrderGuess = { order: 'month-first', isSure: true };

/** The order that is likelier; see `guessDateOrder`. */
export const inferNumericDateOrder = (text: string, region?: string | null): DateOrderGuess['order'] =>
  guessDateOrder(text, region).order;

/**
 * How the document writes a date in figures: by its other dates, by the language, the country and the currency of its text,
 * and else as in the region of the person, an ISO 3166-1 code. Unsure in English Canada, which writes both, and where its only
 * sign is a bare dollar, which isn't that region's.
 */
export function guessDateOrder(text: string, region: string | null = null): DateOrderGuess {
  const proven = provenDateOrder(text);
  if (proven) return { order: proven, isSure: true };
  if (isInOtherLanguage(text)) return DAY_FIRST;
  const paper = new PaperCurrency(text, region);
  const currency = paper.ofPaper();
  if (currency === 'CAD') return { order: 'day-first', isSure: false };
  if (currency === 'PHP') return MONTH_FIRST;
  const signs = region === 'PH' ? text.replace(PHILIPPINE_TAX, '') : text;
  if (DAY_FIRST_SIGNS.some((sign) => sign.test(signs))) return DAY_FIRST;
  const { distinct, dominant } = analyzeCurrencyTokens(
    text,
    ({ usual, currencies: [first = null] }) => usual ?? first,
  );
  const hasDollars = distinct === 1 && dominant === 'USD';
  const isFromElsewhere = paper.dollars() !== 'USD';
  if (distinct === 1 && (!hasDollars || isFromElsewhere)) return DAY_FIRST;
  if ([AMERICAN_PLACE, AMERICAN_ADDRESS, AMERICAN_DOLLARS].some((sign) => sign.test(text)))
    return MONTH_FIRST;
  const isAtHome = region === 'US' || region === 'PH';
  const isMonthFirst = isAtHome || (region === null && hasDollars);
  return {
    order: isMonthFirst && !isFromElsewhere && !DOTTED_DATE.test(text) ? 'month-first' : 'day-first',
    isSure: region !== 'CA' && (!hasDollars || isAtHome),
  };
}

function isInOtherLanguage(text: string): boolean {
  const count = (words: RegExp) => text.match(words)?.length ?? 0;
  return OTHER_LANGUAGE.test(text) || count(OTHER_WORDS) > count(ENGLISH_WORDS);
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
