import { type Judged, weighEach, weightsOf, weighValues } from './judge-values.ts';
import type { PageSigns } from './page-signs.ts';
import { type PrintedNumber, readPrintedNumbers } from './printed-numbers.ts';

export interface JudgedNumber extends Judged<PrintedNumber> {
  /** What people give when they ask about the paper. */
  readonly isMain: boolean;
  /** Otherwise it only may be the holder's. */
  readonly isSure: boolean;
}

/** Where a fifth of the papers had no part in the learning, one number in twelve of those that were taken so was wrong. */
const LIKELY_MAIN = 0.8;
const LIKELY_HOLDERS = 0.7;
const WORTH_KNOWING = 0.2;

/** The numbers that identify a paper or its holder, the one that people give when asking about it first. */
export function judgeNumbers(page: PageSigns): JudgedNumber[] {
  const printed = readPrintedNumbers(page);
  const [main] = weighValues(printed, page.signsOfNone(printed.length), weightsOf('number'));
  const others = weighEach(printed, weightsOf('holder'))
    .filter(({ share, compact }) => share >= WORTH_KNOWING && !isSameNumber(compact, main?.compact ?? ''))
    .map((number) => ({ ...number, isMain: false, isSure: number.share >= LIKELY_HOLDERS }));
  const isKnown = main !== undefined && main.share >= WORTH_KNOWING;
  return isKnown ? [{ ...main, isMain: true, isSure: main.share >= LIKELY_MAIN }, ...others] : others;
}

/** Or one that is cut out of it. */
function isSameNumber(one: string, other: string): boolean {
  return other !== '' && (one.includes(other) || other.includes(one));
}
