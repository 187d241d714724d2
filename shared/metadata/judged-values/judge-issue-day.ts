import type { DateSignals } from '../date-metadata/date-signals.ts';
import type { DateOrder } from '../date-metadata/printed-dates.ts';
import { type Judged, weightsOf, weighValues } from './judge-values.ts';
import type { PageSigns } from './page-signs.ts';
import { type PrintedDay, readPrintedDays } from './printed-days.ts';

/** Of written papers without a part in the learning one day in 15 that is taken so is wrong. */
const LIKELY = 0.8;

/** The day on which a paper was written; null where it doesn't say it, or none is likely. `dates` are those of the captions. */
export function judgeIssueDay(
  page: PageSigns,
  dates: DateSignals,
  today: string,
  order: DateOrder,
): Judged<PrintedDay> | null {
  const days = readPrintedDays(page, dates, today, order);
  const [best] = weighValues(days, page.signsOfNone(days.length), weightsOf('issued'));
  return best && best.share >= LIKELY ? best : null;
}
