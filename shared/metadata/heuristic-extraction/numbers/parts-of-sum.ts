import { findDates } from '../../date-metadata/find-dates.ts';
import { maskDateTokens } from '../../financial-metadata/amount-tokens.ts';
import { SUM_OF_ROW } from '../../last-days/sum-to-pay.ts';

/** "12.12.2026 300,00" is a day beside a sum. */
const CENTS = /(?<!\d)(?:\d{1,3}(?:[.,'’ \u00a0\u202f]\d{3})+|\d[\d,]*)[.,]\d{2}(?!\d)/g;
/** From a day to the end of the sum in its row. */
const LONGEST_ROW = 60;

const inCents = (sum: number): number => Math.round(100 * sum);

/** A figure with two decimals, whatever its marks. */
const centsOf = (figure: string): number => Number(figure.replace(/\D/g, ''));

const sumsIn = (text: string): number[] => (maskDateTokens(text).match(CENTS) ?? []).map(centsOf);

/** Whether something was paid between the total and what is left of it: the paper prints the three, in that order. */
export function isPaidBetween(text: string, total: number, left: number): boolean {
  const sums = sumsIn(text);
  // "Due now 200.00, on arrival 700.00" and "VAT 100.00" below what is due tell of no payment.
  const paid = sums.indexOf(inCents(total) - inCents(left), sums.indexOf(inCents(total)) + 1);
  return paid >= 0 && paid < sums.lastIndexOf(inCents(left));
}

export interface Rest {
  readonly value: number;
  /** Its line. */
  readonly evidence: string;
}

/** What is left of the greatest sum when each one below it is taken away, as at the end of a bill in any language. */
export function readRest(text: string): Rest | null {
  const sums = sumsIn(text);
  const total = sums.indexOf(sums.reduce((most, one) => Math.max(most, one), 0));
  let at = total;
  while (at + 2 < sums.length && (sums[at] ?? 0) - (sums[at + 1] ?? 0) === sums[at + 2]) at += 2;
  const rest = sums[at];
  if (at === total || !rest) return null;
  const evidence = text.split('\n').findLast((line) => sumsIn(line).includes(rest)) ?? '';
  return { value: rest / 100, evidence: evidence.trim() };
}

/** Whether the total is parted into rows, each with its day, of which one has this sum. */
export function isOneOfParts(text: string, part: number, total: number): boolean {
  const parts = findDates(text).flatMap(({ end }) => {
    const [, sum] = SUM_OF_ROW.exec(text.slice(end, end + LONGEST_ROW)) ?? [];
    return sum ? [centsOf(sum)] : [];
  });
  const whole = inCents(total);
  let first = 0;
  let sum = 0;
  return parts.some((own, last) => {
    sum += own;
    while (sum > whole) sum -= parts[first++] ?? 0;
    return sum === whole && last > first && parts.slice(first, last + 1).includes(inCents(part));
  });
}
