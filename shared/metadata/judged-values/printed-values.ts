import type { DateSignals } from '../date-metadata/date-signals.ts';
import { inferNumericDateOrder } from '../heuristic-extraction/dates/numeric-date-order.ts';
import { PageSigns, type Signs } from './page-signs.ts';
import { type PrintedDay, readPrintedDays } from './printed-days.ts';
import { type PrintedNumber, readPrintedNumbers } from './printed-numbers.ts';
import { type CaptionedSums, type PrintedSum, readPrintedSums } from './printed-sums.ts';
import type { PrintedValue } from './printed-value.ts';

/** What may be an answer to one question, and what speaks for there being none. */
export interface Choice<Value extends PrintedValue<unknown>> {
  readonly values: readonly Value[];
  readonly none: Signs;
}

export interface PrintedValues {
  readonly numbers: Choice<PrintedNumber>;
  readonly sums: Choice<PrintedSum>;
  readonly days: Choice<PrintedDay>;
}

/** Every number, sum and day on a paper, with all that tells what it is. `dates` and `named` are what
 * plain captions make of it. */
export function readPrintedValues(
  text: string,
  dates: DateSignals,
  named: CaptionedSums,
  today: string,
): PrintedValues {
  const page = new PageSigns(text);
  const choose = <Value extends PrintedValue<unknown>>(values: readonly Value[]): Choice<Value> => ({
    values,
    none: page.signsOfNone(values.length),
  });
  const days = choose(readPrintedDays(page, dates, today, inferNumericDateOrder(text)));
  return { numbers: choose(readPrintedNumbers(page)), sums: choose(readPrintedSums(page, named)), days };
}
