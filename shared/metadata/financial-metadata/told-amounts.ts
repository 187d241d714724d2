import type { JsonRecord } from '../../json/records.ts';
import { numberOf } from '../../text/number-forms.ts';
import { textOf } from '../../text/text-forms.ts';
import { coerceAmount } from '../value-coercion.ts';

const UNNAMED_ROLE = 'primary_amount';
/** Two amounts of one role that are nearly as sure, as the pay of a month and of the year, are both told. */
const CLOSE_CONFIDENCE = 0.1;

/**
 * Of the amounts that a paper prints, those that a person is told. "Security deposit: $6,400 (two months' rent)" is no rent
 * beside a line that states it, and an amount that nothing names is told only when it is the paper's own.
 */
export function toldAmounts(items: readonly JsonRecord[], ownAmount: unknown): JsonRecord[] {
  const confidenceOf = (item: JsonRecord) => numberOf(item['confidence']) ?? 1;
  const best = new Map<string, number>();
  for (const item of items) {
    const role = textOf(item['role']);
    best.set(role, Math.max(best.get(role) ?? 0, confidenceOf(item)));
  }
  return items.filter((item) => {
    const role = textOf(item['role']);
    if (!isPrintedAsMoney(item)) return false;
    if (role === UNNAMED_ROLE) return numberOf(item['amount'] ?? item['value']) === numberOf(ownAmount);
    return role === '' || (best.get(role) ?? 0) - confidenceOf(item) <= CLOSE_CONFIDENCE;
  });
}

/** Without a currency, cents or parted thousands it is the number of a box, as "20" above a column of wages. */
function isPrintedAsMoney(item: JsonRecord): boolean {
  const amount = numberOf(item['amount'] ?? item['value']);
  const evidence = textOf(item['evidence']);
  if (textOf(item['currency']) || !evidence || !Number.isInteger(amount)) return true;
  const figures = evidence.match(/\d[\d.,]*\d/g) ?? [];
  return figures.some((figure) => /[.,]/.test(figure) && coerceAmount(figure) === amount);
}
