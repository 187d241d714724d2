import type { CalendarDay } from '../../time/calendar-days.ts';
import type { DateOrder } from '../date-metadata/printed-dates.ts';
import type { FormValue } from '../form-values.ts';
import { inferNumericDateOrder } from '../heuristic-extraction/dates/numeric-date-order.ts';
import { splitLines } from '../metadata-lines.ts';
import { readReceiptDay } from './receipt-day.ts';
import { readReceiptHead } from './receipt-head.ts';
import { type ReceiptTotal, readReceiptCurrency, readReceiptTotal } from './receipt-total.ts';
import { NO_RECEIPT, OF_BILLS, SALE_SIGNS, TILL_SIGNS } from './receipt-words.ts';

/** What a till printed. Each value is null unless the receipt proves it. */
export interface TillReceipt {
  readonly seller: FormValue | null;
  readonly place: FormValue | null;
  /** An ISO date. */
  readonly day: FormValue | null;
  readonly total: ReceiptTotal | null;
  readonly currency: string | null;
}

const LEAST_TILL_SIGNS = 1;
const LEAST_SIGNS = 3;
const CERTAIN_TILL_SIGNS = 4;
const MAX_LINES = 160;
/** A till's paper is narrow. */
const WIDEST_LINE = 64;

/** The text as a receipt of a till, or null when it is another paper. A receipt belongs to whoever keeps it, and names nobody. */
export function readTillReceipt(
  text: string,
  today: CalendarDay,
  order: DateOrder = inferNumericDateOrder(text),
  homeRegion: string | null = null,
): TillReceipt | null {
  if (!isTillReceipt(text)) return null;
  const lines = linesOf(text);
  const head = readReceiptHead(lines);
  const total = readReceiptTotal(lines);
  return {
    ...head,
    day: readReceiptDay(lines, today, order),
    total,
    currency: readReceiptCurrency(text, { place: head.place?.value ?? null, total, homeRegion }),
  };
}

/** Whether a till printed the text: what it asks for was paid on the spot. */
export function isTillReceipt(text: string): boolean {
  const lines = linesOf(text);
  // Without the blank lines, of which a text may have very many.
  const printed = lines.join('\n');
  const count = (signs: readonly RegExp[]) => signs.filter((sign) => sign.test(printed)).length;
  const ofTill = count(TILL_SIGNS);
  const wide = lines.filter(({ length }) => length > WIDEST_LINE).length;
  return (
    lines.length <= MAX_LINES &&
    wide <= lines.length / 8 &&
    !NO_RECEIPT.test(printed) &&
    (ofTill >= CERTAIN_TILL_SIGNS || !OF_BILLS.test(printed)) &&
    ofTill >= LEAST_TILL_SIGNS &&
    ofTill + count(SALE_SIGNS) >= LEAST_SIGNS
  );
}

function linesOf(text: string): string[] {
  return splitLines(text)
    .map((line) => line.trim())
    .filter(Boolean);
}
