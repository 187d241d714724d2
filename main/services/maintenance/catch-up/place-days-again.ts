import {
  dayToPayIn,
  LAST_DAYS,
  type LastDayField,
} from '@korvano/shared/metadata/date-metadata/day-to-pay.ts';
import { placeLastDays, type RingingDates } from '@korvano/shared/metadata/last-days/place-last-days.ts';
import { missingDate } from '../../metadata-extraction/date-decisions.ts';
import type { FoundDay, LastDaysAgain } from '../../metadata-extraction/last-days-again.ts';

export interface KnownDays extends RingingDates<string | null> {
  /** As a fact tells it. */
  readonly payment: string | null;
  /** Whether a person stands behind the field. */
  readonly isSettled: (field: LastDayField | 'paymentDueDate') => boolean;
}

export interface PlacedDays {
  /** Those that change. */
  readonly changes: readonly (readonly [LastDayField, FoundDay])[];
  /** Whether the fact that names the day to pay is the one of this reading, or none if it has none. */
  readonly isPaymentRead: boolean;
  /** Whether anybody would see a difference. */
  readonly isChanged: boolean;
}

const NO_DAY: FoundDay = {
  value: null,
  decision: missingDate(),
  quality: { status: 'missing', confidence: 0 },
  fact: undefined,
};

/**
 * Where the last days of a paper stand now that it was read again. What only another reader could find stays, unless the
 * text speaks against it.
 */
export function placeDaysAgain(
  known: KnownDays,
  { found, payment, refused }: LastDaysAgain,
  today: string,
): PlacedDays {
  const days = LAST_DAYS.map((field) => found[field]);
  const toPay = known.isSettled('paymentDueDate')
    ? undefined
    : days.find(({ value }) => value && value === payment?.value)?.value;
  const ownDay = (field: LastDayField): string | null => {
    const day = known[field];
    if (known.isSettled(field)) return day;
    const isOfPayment = toPay && (day === toPay || day === known.payment);
    if (day && !isOfPayment && !refused.includes(day)) return day;
    const read = found[field].value;
    return read && read !== payment?.value ? read : null;
  };
  const own = { expiryDate: ownDay('expiryDate'), renewalDate: ownDay('renewalDate') };
  // Behind a payment of former years nobody would be told of the end that is still to come.
  const isListed = LAST_DAYS.some((field) => known[field] === toPay);
  const isOld = toPay && toPay < today && LAST_DAYS.some((field) => (own[field] ?? '') >= today);
  const pay =
    toPay && (isListed || !isOld) ? { value: toPay, evidence: '', confidence: 1, isDoubtful: false } : null;
  const placed = placeLastDays(own, { pay, namedToPay: pay, ends: null, idle: [] });
  const next = { ...own };
  for (const field of LAST_DAYS)
    if (placed[field] && !known.isSettled(field)) next[field] = placed[field].value;
  const changes = LAST_DAYS.filter((field) => next[field] !== known[field]).map((field) => {
    const day = [found[field], ...days].find(({ value }) => value === next[field]);
    return [field, day ?? NO_DAY] as const;
  });
  const paidIn = (dates: RingingDates<string | null>, paymentDueDate: string | null | undefined) => {
    const field = dayToPayIn({ ...dates, paymentDueDate });
    return field && dates[field];
  };
  const isPaymentRead = Boolean(toPay) || known.payment === null || refused.includes(known.payment);
  const paymentNow = isPaymentRead ? payment?.value : known.payment;
  const isChanged = changes.length > 0 || paidIn(next, paymentNow) !== paidIn(known, known.payment);
  return { changes, isPaymentRead, isChanged };
}
