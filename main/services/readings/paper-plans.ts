import { type PlannedPart, readPaymentPlan } from '@korvano/shared/metadata/last-days/payment-plan.ts';
import { readLastDays } from '@korvano/shared/metadata/last-days/read-last-days.ts';

/** What the text of a paper says of being paid in parts. */
export interface PaperPlans {
  /** The day to pay when it came, where that was sure. */
  readonly firstDay: string | null;
  /** The parts from a day on, by that day: of the first one, and of those that were asked for. */
  readonly from: Readonly<Record<string, readonly PlannedPart[]>>;
}

/** Takes a tenth of a second when the rules weren't used for a while: whoever looks through many papers has a thread do it. */
export function readPlans(text: string, cameOn: string, days: readonly string[]): PaperPlans {
  const { pay } = readLastDays(text, cameOn);
  const firstDay = pay && !pay.isDoubtful ? pay.value : null;
  const starts = new Set(firstDay ? [firstDay, ...days] : days);
  return {
    firstDay,
    from: Object.fromEntries([...starts].map((day) => [day, readPaymentPlan(text, day, cameOn)])),
  };
}
