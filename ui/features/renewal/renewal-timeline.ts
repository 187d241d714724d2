import type { RenewalCase, RenewalEvent, RenewalStep } from '@korvano/shared/renewal/renewal-case.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { isShipped, type RenewalPlan, type StepNumber, stepKeyOf } from './renewal-plan.ts';
import type { StepValues } from './step-values.ts';

export interface Milestone {
  readonly key: string;
  readonly label: string;
  readonly status: 'completed' | 'in_progress' | 'pending';
  /** When it was reached, as an ISO time; absent until then. */
  readonly reachedAt?: string;
}

const BEFORE_SENDING: readonly StepNumber[] = [1, 2, 3];
/** The type of the events that hold what a person noted of a shipment. */
const SHIPMENT = 'tracking_updated';
const SHIPMENT_FIELDS = ['trackingId', 'carrier', 'shipmentStatus'] as const;

interface RenewalHistory {
  readonly renewal: Pick<RenewalCase, 'status'>;
  readonly plan: RenewalPlan;
  readonly steps: readonly Pick<RenewalStep, 'step' | 'status'>[];
  /** Newest first. */
  readonly events: readonly RenewalEvent[];
}

/** How far an application is: the steps before it is sent, then each state of the shipment that the person noted. */
export function timelineOf({ renewal, plan, steps, events }: RenewalHistory): Milestone[] {
  const past = events.toReversed();
  const prepared = BEFORE_SENDING.map((number): Milestone => {
    const key = stepKeyOf(number);
    const label = plan[number].title;
    if (steps.find(({ step }) => step === key)?.status !== 'completed')
      return { key, label, status: 'pending' };
    const reached = past.find(
      ({ payload }) => payload['stepKey'] === key && payload['status'] === 'completed',
    );
    return { key, label, status: 'completed', ...(reached && { reachedAt: reached.createdAt }) };
  });
  const noted = past
    .filter(({ eventType, payload }) => eventType === SHIPMENT && textOf(payload['shipmentStatus']))
    .filter(
      ({ payload }, index, all) => payload['shipmentStatus'] !== all[index - 1]?.payload['shipmentStatus'],
    );
  if (!isShipped(plan)) return prepared;
  if (noted.length === 0) return [...prepared, { key: 'mailed', label: 'Mailed', status: 'pending' }];
  const latest = renewal.status === 'completed' ? 'completed' : 'in_progress';
  return [
    ...prepared,
    ...noted.map(
      ({ id, payload, createdAt }, index): Milestone => ({
        key: String(id),
        label: textOf(payload['shipmentStatus']),
        status: index < noted.length - 1 ? 'completed' : latest,
        reachedAt: createdAt,
      }),
    ),
  ];
}

/** What is to be noted of the shipment; null when nothing is new. */
export function newShipment(
  events: readonly RenewalEvent[],
  values: StepValues,
): Readonly<Record<string, string>> | null {
  const latest = events.find(({ eventType }) => eventType === SHIPMENT)?.payload;
  const shipment = Object.fromEntries(SHIPMENT_FIELDS.map((key) => [key, textOf(values[key]).trim()]));
  const isNew = SHIPMENT_FIELDS.some((key) => shipment[key] !== textOf(latest?.[key]));
  return isNew ? shipment : null;
}
