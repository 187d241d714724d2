import { dollarCurrencyOf, normalizeCurrencyToken } from '../financial-metadata/currencies.ts';
import { CHANGE, PARTIAL, PAYMENT, TOTAL, TOTAL_PAID } from './receipt-words.ts';

export interface ReceiptTotal {
  readonly amount: number;
  readonly evidence: string;
}

/** The last sum of a line. */
interface PrintedSum {
  readonly line: string;
  readonly cents: number;
}

/** A figure with cents. The recogniser parts them from their point. */
const SUM = /(?<![\d.,])(\d{1,3}(?:,\d{3})+|\d{1,6}) ?[.,] ?(\d{2})(?!\d|[.,]\d)/g;

/**
 * What was paid: the sum that the payment, or the payment less the change, confirms; or else the greatest total where
 * the receipt prints it twice. Without such a proof nothing.
 */
export function readReceiptTotal(lines: readonly string[]): ReceiptTotal | null {
  const sums = lines.flatMap(readLastSum);
  // What stands right above the change is the payment, and proves no sum by itself.
  const others = sums.filter(
    ({ line, cents }, index) =>
      cents > 0 &&
      !PAYMENT.test(line) &&
      !CHANGE.test(line) &&
      (TOTAL.test(line) || !CHANGE.test(sums[index + 1]?.line ?? '')),
  );
  const totals = others.filter(({ line }) => TOTAL.test(line) && !PARTIAL.test(line));
  const changed = paidLessChange(sums);
  const paid = changed.size > 0 ? changed : new Set(payments(sums));
  const isPaid = ({ cents }: PrintedSum) => paid.has(cents);
  const greatest = others.reduce((most, { cents }) => Math.max(most, cents), 0);
  const repeated = totals.filter(({ cents }) => cents === greatest);
  return (
    onlyOne(sums.filter(({ line }) => TOTAL_PAID.test(line))) ??
    onlyOne(totals.filter(isPaid)) ??
    // Without a caption three figures must agree.
    (changed.size > 0 ? onlyOne(others.filter(isPaid)) : null) ??
    (repeated.length > 1 ? onlyOne(repeated) : null)
  );
}

/**
 * The currency of a receipt. The recogniser takes many a letter for a "$" or a "€", so that a sign counts only where the
 * receipt repeats it in front of its figures and has no other one.
 */
export function readReceiptCurrency(text: string): string | null {
  if (/\bRM ?\d|\(RM\)|\bMYR\b/.test(text)) return 'MYR';
  const signs = Array.from(text.matchAll(/[$€£¥₹](?= ?\d)/g), ([sign]) => sign);
  const [sign] = signs;
  if (signs.length < 2 || signs.some((other) => other !== sign)) return null;
  return sign === '$' ? dollarCurrencyOf(text) : normalizeCurrencyToken(sign);
}

function payments(sums: readonly PrintedSum[]): number[] {
  return sums.filter(({ line }) => PAYMENT.test(line) && !CHANGE.test(line)).map(({ cents }) => cents);
}

/** The line above the change is the payment, whatever the recogniser made of its caption. */
function paidLessChange(sums: readonly PrintedSum[]): ReadonlySet<number> {
  return new Set(
    sums.flatMap(({ line, cents }, index) => {
      const payment = sums[index - 1];
      return payment && CHANGE.test(line) ? [payment.cents - cents] : [];
    }),
  );
}

function onlyOne(sums: readonly PrintedSum[]): ReceiptTotal | null {
  const [first] = sums;
  return first && sums.every(({ cents }) => cents === first.cents)
    ? { amount: first.cents / 100, evidence: first.line }
    : null;
}

function readLastSum(line: string): PrintedSum[] {
  const last = Array.from(line.matchAll(SUM)).at(-1);
  if (!last) return [];
  const [, whole = '', cents] = last;
  return [{ line, cents: Number(whole.replaceAll(',', '')) * 100 + Number(cents) }];
}
