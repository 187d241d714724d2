import { type Judged, weightsOf, weighValues } from './judge-values.ts';
import type { PageSigns } from './page-signs.ts';
import { type CaptionedSums, type PrintedSum, readPrintedSums } from './printed-sums.ts';

/** Of written papers without a part in the learning one sum in 18 that is taken so is wrong. */
const LIKELY = 0.77;

/** The sum that a paper is about, negative where its holder gets it; null where it has none, or none is likely. */
export function judgeSum(page: PageSigns, named: CaptionedSums): Judged<PrintedSum> | null {
  const sums = readPrintedSums(page, named);
  const [best] = weighValues(sums, page.signsOfNone(sums.length), weightsOf('amount'));
  return best && best.share >= LIKELY ? best : null;
}
