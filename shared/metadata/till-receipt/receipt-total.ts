import { US_STATE_CODE } from '../entity-extraction/location-words.ts';
import { extractCurrencyFallback } from '../financial-metadata/currencies.ts';
import { PaperCurrency } from '../financial-metadata/paper-currency.ts';
import { ANY_CODE } from '../financial-metadata/printed-signs.ts';
import {
  ADJUSTMENT,
  CARD,
  CHANGE,
  INCLUSIVE,
  PARTIAL,
  PAYMENT,
  SUBTOTAL,
  TOTAL,
  TOTAL_PAID,
} from './receipt-words.ts';

export interface ReceiptTotal {
  readonly amount: number;
  readonly evidence: string;
}

/** The last sum of a line. */
interface PrintedSum {
  readonly line: string;
  readonly cents: number;
  /** Of all sums in the line. */
  readonly greatest: number;
}

/** A figure with cents, and no rate of a tax. The recogniser parts them from their point. */
const SUM = /(?<![\d.,])(\d{1,3}(?:,\d{3})+|\d{1,6}) ?[.,] ?(\d{2})(?!\d|[.,]\d| ?%)/g;
/** "RMO.25" */
const LETTER_FOR_ZERO = /(?<=^|[^\p{L}]|[RF]M)O(?=[.,] ?\d{2}(?!\d))/gu;
/** "EUR 7,22", "6,00 EUR" */
const CODE = new RegExp(String.raw`\b(?:${ANY_CODE})\b(?= *\d)|(?<=\d *)(?:${ANY_CODE})\b`, 'g');
/** "-50.00", "50.00-" */
const TAKEN_OFF = /[-–−] ?\p{Sc}? ?\d[\d,]*[.,]\d{2}\D{0,3}$|\d[.,]\d{2} ?[-–−]$/u;
/** In many countries what is paid is rounded to this coin. */
const SMALLEST_COIN = 5;

/**
 * What was paid: the sum that the payment, or the payment less the change, confirms; or else the greatest total where
 * other figures repeat it or add up to it. Without such a proof nothing.
 */
export function readReceiptTotal(lines: readonly string[]): ReceiptTotal | null {
  const sums = lines.flatMap(readLastSum);
  const totals = sums.filter(isTotal);
  const changed = paidLessChange(sums);
  const paid = changed.size > 0 ? changed : new Set(payments(sums));
  const isPaid = ({ cents }: PrintedSum) => paid.has(cents);
  // What stands right above the change is the payment, and proves no sum by itself.
  const others = sums.filter(
    (sum, index) =>
      sum.cents > 0 && !isPayment(sum) && (isTotal(sum) || !CHANGE.test(sums[index + 1]?.line ?? '')),
  );
  const isByCard = totals.length === 0 && sums.some((sum) => isPaid(sum) && CARD.test(sum.line));
  return (
    onlyOne(sums.filter(({ line }) => TOTAL_PAID.test(line))) ??
    onlyOne(totals.filter(isPaid)) ??
    onlyOne(totals.filter((total) => isPaymentLessChange(total, sums))) ??
    // Without a caption three figures must agree, or a card have paid to the cent.
    (changed.size > 0 || isByCard ? onlyOne(others.filter(isPaid)) : readProvedTotal(others))
  );
}

/** The greatest total that other figures prove, as it was rounded for the payment. */
function readProvedTotal(sums: readonly PrintedSum[]): ReceiptTotal | null {
  const totals = sums.filter((sum) => isTotal(sum) || SUBTOTAL.test(sum.line));
  const greatest = totals.reduce((most, { cents }) => Math.max(most, cents), 0);
  const rounded = roundToCoin(greatest);
  const [total] = [rounded, greatest]
    .map((cents) => totals.find((sum) => sum.cents === cents && isTotal(sum)))
    .filter((sum) => sum !== undefined);
  if (!total) return null;
  const index = sums.indexOf(total);
  const isGreatest = sums.every((sum) => sum.greatest <= greatest);
  const isRepeated = sums.some(
    (sum) => sum !== total && (sum.cents === total.cents || roundToCoin(sum.cents) === total.cents),
  );
  const isTotalTwice = sums.filter((sum) => isTotal(sum) && sum.cents === total.cents).length > 1;
  const isProved =
    isTotalTwice ||
    (isGreatest && (isRepeated || isSumOfLinesAbove(sums, index))) ||
    isLessDiscounts(sums, index);
  return isProved ? toTotal(total) : null;
}

/** Whether two sums that follow the total differ by it, whatever the recogniser made of their captions. */
function isPaymentLessChange(total: PrintedSum, sums: readonly PrintedSum[]): boolean {
  const below = sums.slice(sums.indexOf(total) + 1);
  return below.some(({ cents }, index) => {
    const change = below[index + 1]?.cents ?? 0;
    return change > 0 && cents - change === total.cents;
  });
}

/** Whether the sums of the lines right above add up to this one. */
function isSumOfLinesAbove(sums: readonly PrintedSum[], index: number): boolean {
  const total = sums[index]?.cents ?? 0;
  let added = 0;
  for (let above = index - 1; above >= 0 && added < total; above--) added += sums[above]?.cents ?? 0;
  return added === total;
}

/** Whether it is to the cent what the lines right above come to, less what was taken off. */
function isLessDiscounts(sums: readonly PrintedSum[], index: number): boolean {
  const total = sums[index]?.cents ?? 0;
  let added = 0;
  let hasDiscount = false;
  for (const { line, cents } of sums.slice(0, index).reverse()) {
    const isTakenOff = TAKEN_OFF.test(line.trim());
    hasDiscount ||= isTakenOff;
    added += isTakenOff ? -cents : cents;
    if (hasDiscount && added === total) return true;
  }
  return false;
}

function roundToCoin(cents: number): number {
  return Math.round(cents / SMALLEST_COIN) * SMALLEST_COIN;
}

/**
 * The currency of a receipt. The recogniser takes many a letter for a "$" or a "€", so that a sign counts only where the
 * receipt has no other one, and repeats it in front of its figures or prints it at what was paid. Many print none: there the
 * shop's address tells it.
 */
export function readReceiptCurrency(
  text: string,
  {
    place,
    total,
    homeRegion,
  }: { place: string | null; total: ReceiptTotal | null; homeRegion: string | null },
): string | null {
  if (/\bRM ?\d|\(RM\)|\bMYR\b/.test(text)) return 'MYR';
  const signs = Array.from(text.matchAll(/\p{Sc}(?= ?\d)/gu), ([sign]) => sign);
  const [sign] = signs;
  if (sign === undefined)
    return codeIn(text) ?? currencyOfPlace(place ?? '') ?? new PaperCurrency(text, homeRegion).ofPaper();
  const isOfPaid = (line: string) =>
    line.includes(sign) && readLastSum(line).some(({ cents }) => cents / 100 === total?.amount);
  if ((signs.length < 2 && !text.split('\n').some(isOfPaid)) || signs.some((other) => other !== sign))
    return null;
  return sign === '$' ? new PaperCurrency(text, homeRegion).dollars() : extractCurrencyFallback(sign);
}

function codeIn(text: string): string | null {
  if (/\bGSTIN\b|\bCGST\b/.test(text)) return 'INR';
  const codes = Array.from(text.matchAll(CODE), ([code]) => code);
  const [first] = codes;
  return first !== undefined && codes.every((code) => code === first) ? first : null;
}

function currencyOfPlace(place: string): string | null {
  const [, state = ''] = /\b([A-Z]{2}),? \d{5}(?:-\d{4})?$/.exec(place) ?? [];
  if (US_STATE_CODE.test(state)) return 'USD';
  return /\b[A-Z]\d[A-Z] ?\d[A-Z]\d$/.test(place) ? 'CAD' : null;
}

function isTotal({ line }: PrintedSum): boolean {
  return TOTAL.test(line) && (INCLUSIVE.test(line) || !PARTIAL.test(line));
}

function isPayment({ line }: PrintedSum): boolean {
  return PAYMENT.test(line) || CHANGE.test(line);
}

function payments(sums: readonly PrintedSum[]): number[] {
  return sums.filter(({ line }) => PAYMENT.test(line) && !CHANGE.test(line)).map(({ cents }) => cents);
}

/** The line above the change is the payment, whatever the recogniser made of its caption. */
function paidLessChange(sums: readonly PrintedSum[]): ReadonlySet<number> {
  return new Set(
    sums.flatMap(({ line, cents }, index) => {
      const payment = sums[index - 1];
      const isPaid =
        payment && (PAYMENT.test(payment.line) || !(isTotal(payment) || ADJUSTMENT.test(payment.line)));
      return isPaid && CHANGE.test(line) ? [payment.cents - cents] : [];
    }),
  );
}

function onlyOne(sums: readonly PrintedSum[]): ReceiptTotal | null {
  const [first] = sums;
  return first && sums.every(({ cents }) => cents === first.cents) ? toTotal(first) : null;
}

function toTotal({ cents, line }: PrintedSum): ReceiptTotal {
  return { amount: cents / 100, evidence: line };
}

function readLastSum(line: string): PrintedSum[] {
  const all = Array.from(
    line.replace(LETTER_FOR_ZERO, '0').matchAll(SUM),
    ([, whole = '', cents]) => Number(whole.replaceAll(',', '')) * 100 + Number(cents),
  );
  const cents = all.at(-1);
  return cents === undefined ? [] : [{ line, cents, greatest: Math.max(...all) }];
}
