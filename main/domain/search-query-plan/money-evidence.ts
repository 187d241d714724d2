import { currencyOfCode } from '@korvano/shared/metadata/financial-metadata/currency-table.ts';
import { splitFigure, valueOfFigure } from '@korvano/shared/metadata/financial-metadata/figures.ts';
import { literalMask, type Span } from './evidence.ts';
import { currenciesCalled, leadingCurrency } from './money-words.ts';

/** A sum that the search compares papers with, and the words that say so. */
export interface StatedSum extends Span {
  readonly operator: 'money_gt' | 'money_lt';
  /** As it is typed. */
  readonly value: string;
  /** The same in plain digits. */
  readonly amount: string;
  /** All that its currency may be, as ISO 4217 codes; none when the search names none. */
  readonly currencies: readonly string[];
}

/** The comparison, a currency's sign and the figure, whose thousands a comma, a point or a blank may part. */
const COMPARED_SUM = new RegExp(
  [
    String.raw`\b(?:(under|below|less than)|over|above|more than|greater than|larger than)\s+(?:([\p{L}\p{Sc}/]+)\.?\s*)?`,
    String.raw`(\d{1,3}(?:[. \u00a0\u202f'’]\d{3})+(?:[.,]\d{1,2})?|\d[\d,]*(?:\.\d{1,2})?)(?![\d.%])`,
  ].join(''),
  'giu',
);
/** "SEK invoices over 500", "invoices in euros over 500" */
const CURRENCY_BEFORE = /(?:\bin\s+(\S+)|(\S+)\s+(?:invoices?|bills?|receipts?))\s+$/iu;
const OTHER_UNIT = /^\s*\p{L}/u;

function sumsIn(query: string): StatedSum[] {
  const text = literalMask(query);
  return [...text.matchAll(COMPARED_SUM)].flatMap((match) => {
    const [compared, below, sign, value = ''] = match;
    const place = { start: match.index, end: match.index + compared.length };
    const { currencies, start, end } = sign
      ? { currencies: currenciesCalled(sign), ...place }
      : currencyBeside(text, place);
    // "Over box 500" compares nothing.
    if (sign && currencies.length === 0) return [];
    const figure = value.replace(/,+$/u, '');
    const amount = amountOf(figure, currencies);
    if (amount === null) return [];
    const operator = below ? 'money_lt' : 'money_gt';
    return {
      operator,
      value: figure,
      amount,
      currencies,
      start,
      end,
      text: query.slice(start, end),
    };
  });
}

/** Null for "500.555 USD", which may be five hundred or half a million. */
function amountOf(figure: string, currencies: readonly string[]): string | null {
  const known = currencies.map(currencyOfCode);
  const commaBeforeCents = known.length === 0 || known.some((currency) => currency?.hasDecimalComma);
  const parts = splitFigure(figure, { currency: currencies[0] ?? null, commaBeforeCents });
  return parts.rawFraction.length < 3 ? String(valueOfFigure(parts)) : null;
}

/** What the words after the figure or before the comparison name, and from where to where the sum reaches with them. */
function currencyBeside(text: string, { start, end }: Pick<Span, 'start' | 'end'>) {
  const space = /^\s*(?:in\s+)?/iu.exec(text.slice(end))?.[0].length ?? 0;
  const unit = leadingCurrency(text.slice(end + space));
  if (unit) return { currencies: currenciesCalled(unit), start, end: end + space + unit.length };
  const before = CURRENCY_BEFORE.exec(text.slice(0, start));
  const currencies = currenciesCalled(before?.[1] ?? before?.[2] ?? '');
  return { currencies, start: before && currencies.length > 0 ? before.index : start, end };
}

/** "invoices over 500": of how much money nobody can tell. */
export function lacksCurrency(query: string): boolean {
  const [sum] = sumsIn(query);
  return sum?.currencies.length === 0 && !OTHER_UNIT.test(query.slice(sum.end));
}

/** "over 500 dollars", when the search states exactly one such sum, in a currency; else null. */
export function moneyEvidence(query: string): StatedSum | null {
  const [sum, another] = sumsIn(query);
  return sum && !another && sum.currencies.length > 0 ? sum : null;
}
