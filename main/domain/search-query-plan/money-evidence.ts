import { CURRENCIES } from './contract.ts';
import { literalMask } from './evidence.ts';
import type { Currency } from './search-plan.ts';

const CURRENCY_NAMES: Readonly<Record<Currency, string>> = {
  INR: 'INR|rupees?|₹',
  USD: String.raw`USD|(?:US )?dollars?|(?<!C)\$`,
  EUR: 'EUR|euros?|€',
  GBP: 'GBP|pounds?|sterling|£',
  CAD: String.raw`CAD|Canadian dollars?|C\$`,
};
const ANY_CURRENCY = Object.values(CURRENCY_NAMES).join('|');
const ABOVE = 'over|above|more than|greater than|larger than';
const AMOUNT_ABOVE = new RegExp(
  String.raw`\b(?:${ABOVE})\s+(?:(?:${ANY_CURRENCY})\s*)?(\d[\d,]*(?:\.\d{1,2})?)(?![\d.%])`,
  'giu',
);

const OTHER_UNIT = /^\s*\p{L}/u;

/** Whether the search names the currency, by its code, its name or its sign. */
export function namesCurrency(query: string, currency: Currency): boolean {
  return new RegExp(`(?<![a-z])(?:${CURRENCY_NAMES[currency]})(?![a-z])`, 'iu').test(query);
}

/** "invoices over 500": of how much money nobody can tell. */
export function lacksCurrency(query: string): boolean {
  const text = literalMask(query);
  const [amount] = [...text.matchAll(AMOUNT_ABOVE)];
  if (!amount || CURRENCIES.some((currency) => namesCurrency(text, currency))) return false;
  return !OTHER_UNIT.test(text.slice(amount.index + amount[0].length));
}

/** "over 500 dollars", when the search states exactly one such amount in exactly one currency; else null. */
export function moneyEvidence(query: string): { readonly value: string; readonly currency: Currency } | null {
  const text = literalMask(query);
  const [amount, another] = [...text.matchAll(AMOUNT_ABOVE)];
  const named = CURRENCIES.filter((currency) => namesCurrency(text, currency));
  // "Canadian dollars" names the dollar too.
  const currencies = named.includes('CAD') ? named.filter((currency) => currency !== 'USD') : named;
  const [currency, second] = currencies;
  const value = amount?.[1]?.replace(/,+$/u, '');
  return value && !another && currency && !second ? { value, currency } : null;
}
