import type { CalendarDay } from '../../../time/calendar-days.ts';
import type { DateSignals } from '../../date-metadata/date-signals.ts';
import type { DateOrder } from '../../date-metadata/printed-dates.ts';
import type { DocType } from '../../document-type/document-types.ts';
import type { IdentityPaper } from '../../identity-papers/identity-paper.ts';
import type { LastDays } from '../../last-days/read-last-days.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { withIdentityPaperDates } from '../numbers/identity-paper-signals.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import {
  applyLastDays,
  applyLayoutDateFallback,
  applyPeriodOfValidity,
  applyPropertyDateFallback,
  extractDateSignals,
} from './date-stages.ts';

/** Each stage fills what the one before it left open; only a date of an identity paper's own form replaces one. */
export function readDocumentDates(
  { metadata }: DocumentTexts,
  signals: readonly LabelValueSignal[],
  docType: DocType,
  paper: IdentityPaper | null,
  today: CalendarDay,
  order: DateOrder,
  lastDays: LastDays,
): DateSignals {
  const printed = applyPropertyDateFallback(extractDateSignals(metadata, today, order), metadata, docType);
  const captioned = applyLayoutDateFallback(printed, signals, order);
  const own = applyPeriodOfValidity(captioned, docType);
  return withIdentityPaperDates(applyLastDays(own, lastDays), paper);
}
