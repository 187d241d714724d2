import {
  dayToPayIn,
  LAST_DAYS,
  type LastDayField,
} from '@korvano/shared/metadata/date-metadata/day-to-pay.ts';
import { placeLastDays, type RingingDates } from '@korvano/shared/metadata/last-days/place-last-days.ts';
import type { FoundDay, LastDaysAgain } from '../../metadata-extraction/last-days-again.ts';

export interface KnownDays extends RingingDates<string | null> {
  /** As a fact tells it. */
  readonly payment: string | null;
  /** Whether a person stands behind the field. */
  readonly isSettled: (field: LastDayField | 'paymentDueDate') => boolean;
}

export interface PlacedDays {
  /** Those that change. */
  readonly changes: readonly (readonly [LastDayField, FoundDay | null])[];
  /** Whether another date than before is the one to pay. */
  readonly isPaymentChanged: boolean;
}

/**
 * Where the last days of a paper stand now that it was read again. What only another reader could find stays, unless the
 * text speaks against it.
 */
export function placeDaysAgain(
  known: KnownDays,
  { found, payment, refused }: LastDaysAgain,
  today: string,
): PlacedDays {
  const days = LAST_DAYS.flatMap((field) => found[field] ?? []);
  const toPay = known.isSettled('paymentDueDate')
    ? undefined
    : days.find(({ value }) => value === payment?.value);
  const ownDay = (field: LastDayField): string | null => {
    const day = known[field];
    if (known.isSettled(field)) return day;
    const isOfPayment = toPay && (day === toPay.value || day === known.payment);
    if (day && !isOfPayment && !refused.includes(day)) return day;
    const read = found[field]?.value;
    return read && read !== payment?.value ? read : null;
  };
  const own = { expiryDate: ownDay('expiryDate'), renewalDate: ownDay('renewalDate') };
  // Behind a payment of former years nobody would be told of the end that is still to come.
  const isListed = LAST_DAYS.some((field) => known[field] === toPay?.value);
  const isOld = toPay && toPay.value < today && LAST_DAYS.some((field) => (own[field] ?? '') >= today);
  const pay =
    toPay && (isListed || !isOld)
      ? { value: toPay.value, evidence: '', confidence: 1, isDoubtful: false }
      : null;
  const placed = placeLastDays(own, { pay, namedToPay: pay, ends: null, idle: [] });
  const next = { ...own };
  for (const field of LAST_DAYS)
    if (placed[field] && !known.isSettled(field)) next[field] = placed[field].value;
  const changes = LAST_DAYS.filter((field) => next[field] !== known[field]).map(
    (field) => [field, days.find(({ value }) => value === next[field]) ?? null] as const,
  );
  const paidIn = (dates: RingingDates<string | null>, paymentDueDate: string | null | undefined) => {
    const field = dayToPayIn({ ...dates, paymentDueDate });
    return field && dates[field];
  };
  const isRefused = known.payment !== null && refused.includes(known.payment);
  const paymentNow = toPay || isRefused ? payment?.value : known.payment;
  return { changes, isPaymentChanged: paidIn(next, paymentNow) !== paidIn(known, known.payment) };
}
