import { addDaysIso } from '../../../expiry/expiry-policy.ts';
import { findDates } from '../../date-metadata/find-dates.ts';
import type { DateOrder } from '../../date-metadata/printed-dates.ts';
import { maskDateTokens } from '../../financial-metadata/amount-tokens.ts';
import { sumsIn } from '../../last-days/parts-of-price.ts';
import { SUM_OF_ROW } from '../../last-days/sum-to-pay.ts';

/** "12.12.2026 300,00" is a day beside a sum. */
const CENTS = /(?<!\d)(?:\d{1,3}(?:[.,'’ \u00a0\u202f]\d{3})+|\d[\d,]*)[.,]\d{2}(?!\d)/g;
/** From a day to the end of the sum in its row. */
const LONGEST_ROW = 60;
/** Of the net sum, with the cents that rounding adds. */
const HIGHEST_TAX = 0.28;
/** In days. */
const LONGEST_COURSE_STEP = 7;
/** Longer than a currency. */
const WORD = /\p{L}{4}/u;

const inCents = (sum: number): number => Math.round(100 * sum);

/** A figure with two decimals, whatever its marks. */
const centsOf = (figure: string): number => Number(figure.replace(/\D/g, ''));

const centsIn = (text: string): number[] => (maskDateTokens(text).match(CENTS) ?? []).map(centsOf);

/** Whether something was paid between the total and what is left of it: the paper prints the three, in that order. */
export function isPaidBetween(text: string, total: number, left: number): boolean {
  const sums = sumsIn(text).map(({ cents }) => cents);
  // "Due now 200.00, on arrival 700.00" and "VAT 100.00" below what is due tell of no payment.
  const paid = sums.indexOf(inCents(total) - inCents(left), sums.indexOf(inCents(total)) + 1);
  return paid >= 0 && paid < sums.lastIndexOf(inCents(left));
}

export interface Rest {
  readonly value: number;
  /** Its line. */
  readonly evidence: string;
}

/** Whether the two may be a tax and what it is put on, which also come to a total and stand below it on many bills. */
const areNetAndTax = (one: number, other: number): boolean =>
  Math.min(one, other) <= HIGHEST_TAX * Math.max(one, other);

/** What is left of the greatest sum when each one below it is taken away, as at the end of a bill in any language. */
export function readRest(text: string): Rest | null {
  const sums = centsIn(text);
  const total = sums.indexOf(sums.reduce((most, one) => Math.max(most, one), 0));
  let at = total;
  for (;;) {
    const [whole = 0, taken = 0, left] = sums.slice(at, at + 3);
    if (left === undefined || whole - taken !== left) break;
    if (areNetAndTax(taken, left)) return null;
    at += 2;
  }
  const rest = sums[at];
  if (at === total || !rest) return null;
  const evidence = text.split('\n').findLast((line) => centsIn(line).includes(rest)) ?? '';
  return { value: rest / 100, evidence: evidence.trim() };
}

/** What is left of the total right below all that was paid of it or taken off, whatever the paper calls it. */
export function readLeft(text: string, total: number): Rest | null {
  const whole = inCents(total);
  let left = 0;
  for (const { cents, at, hasGone, isTakenOff } of sumsIn(text)) {
    if (left > 0 && (hasGone || isTakenOff)) left -= cents;
    else if (left > 0 && left < whole && cents === left)
      return { value: left / 100, evidence: lineAt(text, at).trim() };
    else left = cents === whole ? whole : 0;
  }
  return null;
}

const lineAt = (text: string, at: number): string =>
  text.slice(text.lastIndexOf('\n', at) + 1).split('\n', 1)[0] ?? '';

interface Row {
  /** An ISO date. */
  readonly day: string;
  readonly sum: number;
  /** Something stands behind the sum, such as "paid". */
  readonly isMarked: boolean;
}

/** How the paper's days are to be understood. */
export interface PaperDays {
  readonly order: DateOrder;
  /** An ISO date. */
  readonly issued: string | null;
}

/** Whether the total is parted into rows, each with its day, of which one has this sum and is next. */
export function isOneOfParts(text: string, part: number, total: number, days: PaperDays): boolean {
  const rows = findDates(text, days.order).flatMap(({ value: day, end }): Row[] => {
    const [row, sum] = SUM_OF_ROW.exec(text.slice(end, end + LONGEST_ROW)) ?? [];
    if (!row || !sum) return [];
    const [behind = ''] = text.slice(end + row.length).split('\n', 1);
    return [{ day, sum: centsOf(sum), isMarked: WORD.test(behind) }];
  });
  const whole = inCents(total);
  let first = 0;
  let sum = 0;
  return rows.some((own, last) => {
    sum += own.sum;
    while (sum > whole) sum -= rows[first++]?.sum ?? 0;
    const parts = rows.slice(first, last + 1);
    return (
      sum === whole &&
      parts.length > 1 &&
      parts.some((one) => one.sum === inCents(part)) &&
      isPlan(parts, days.issued ?? '')
    );
  });
}

/** Nights and lessons are paid together, and so are bills of which one was to be paid before the paper was written. */
function isPlan(rows: readonly Row[], issued: string): boolean {
  return rows.every(({ day, isMarked }, index) => {
    const next = rows[index + 1];
    const isApart = !next || next.day === day || next.day > (addDaysIso(day, LONGEST_COURSE_STEP) ?? '');
    return isApart && (isMarked || day >= issued);
  });
}
