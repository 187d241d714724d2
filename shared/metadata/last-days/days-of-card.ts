import { readLineAmounts } from '../financial-metadata/amount-tokens.ts';
import { readTotalDue } from '../financial-metadata/total-due.ts';
import { TO_BE_PAID } from './counted-days.ts';
import type { LastDays } from './last-day.ts';

/** Stands on French passports. */
const COUNTRY = /(?<!\p{L})pays(?!\p{L})/giu;
const FEE = /(?<!\p{L})(?:fees?|\p{L}*gebühr\p{L}*|frais|tasas?|tass[ae]|leges)(?!\p{L})/iu;

/** A letter about the next card does. Of a lone figure a scan may have made a price. */
const speaksOfMoney = (text: string): boolean =>
  FEE.test(text) ||
  TO_BE_PAID.test(text.replace(COUNTRY, '')) ||
  Number(readTotalDue(text)?.value) > 0 ||
  readLineAmounts(text).some(({ currency, rawWhole }) => currency !== null && rawWhole.length > 1);

/**
 * The last days of an identity card that came on that day. In a photograph the captions around its end are often noise, which may
 * sound like a day to pay.
 */
export function daysOfCard(days: LastDays, text: string, cameOn: string): LastDays {
  if (!days.namedToPay || speaksOfMoney(text)) return days;
  const isToCome = days.namedToPay.value > cameOn;
  return { ...days, pay: null, namedToPay: null, ends: days.ends ?? (isToCome ? days.namedToPay : null) };
}
