import { addDaysIso, ENDED_BEFORE_ARRIVAL_DAYS } from '@korvano/shared/expiry/expiry-policy.ts';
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
  /** The rules of an earlier build found it: those of today know better. */
  readonly isPaymentByRules: boolean;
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
export function placeDaysAgain(known: KnownDays, again: LastDaysAgain, today: string): PlacedDays {
  const { found, payment, refused } = again;
  const isRefused = isPaymentRefused(known, again);
  const toPay = isRefused || !isPaymentSurer(known, again) ? findDayToPay(known, again) : null;
  const ownDay = (field: LastDayField): string | null => {
    const day = known[field];
    if (known.isSettled(field)) return day;
    const isToPay = day === toPay || ((toPay || isRefused) && day === known.payment);
    if (day && !isToPay && !refused.includes(day)) return day;
    const read = found[field].value;
    return read === payment?.value ? null : read;
  };
  const own = { expiryDate: ownDay('expiryDate'), renewalDate: ownDay('renewalDate') };
  const next = withDayToPay(own, isHiding(toPay, own, known, today) ? null : toPay, { known, again });

  const changes = LAST_DAYS.filter((field) => next[field] !== known[field]).map((field) => {
    const days = [found[field], found.expiryDate, found.renewalDate];
    return [field, days.find(({ value }) => value === next[field]) ?? NO_DAY] as const;
  });
  const isPaymentRead = toPay !== null || known.payment === null || isRefused;
  const paymentNow = isPaymentRead ? payment?.value : known.payment;
  const isChanged = changes.length > 0 || shownToPay(next, paymentNow) !== shownToPay(known, known.payment);
  return { changes, isPaymentRead, isChanged };
}

function isPaymentRefused(known: KnownDays, again: LastDaysAgain): boolean {
  const { payment, isPaymentByRules } = known;
  const isConfirmed = LAST_DAYS.some((field) => known[field] === payment && known.isSettled(field));
  if (payment === null || isConfirmed) return false;
  const isMistaken = isPaymentByRules && again.payment !== undefined && payment !== again.payment.value;
  return isMistaken || again.refused.includes(payment);
}

/** A model or a phone has named the day, and the rules only guess at one. */
const isPaymentSurer = ({ payment, isPaymentByRules }: KnownDays, again: LastDaysAgain): boolean =>
  payment !== null && !isPaymentByRules && again.payment?.status === 'needs_review';

function findDayToPay(known: KnownDays, { found, payment }: LastDaysAgain): string | null {
  if (!payment || known.isSettled('paymentDueDate')) return null;
  return LAST_DAYS.some((field) => found[field].value === payment.value) ? payment.value : null;
}

/** Behind a payment of former years nobody would be told of the end that is still to come. */
function isHiding(
  toPay: string | null,
  own: RingingDates<string | null>,
  known: KnownDays,
  today: string,
): boolean {
  if (!toPay || LAST_DAYS.some((field) => known[field] === toPay)) return false;
  const isOld = toPay < (addDaysIso(today, -ENDED_BEFORE_ARRIVAL_DAYS) ?? '');
  return isOld && LAST_DAYS.some((field) => (own[field] ?? '') >= today);
}

function withDayToPay(
  own: RingingDates<string | null>,
  value: string | null,
  { known, again }: { readonly known: KnownDays; readonly again: LastDaysAgain },
): RingingDates<string | null> {
  if (value === null) return own;
  const pay = { value, evidence: '', confidence: 1, isDoubtful: false };
  const placed = placeLastDays(own, { pay, namedToPay: pay, ends: null, idle: [] });
  const dayOf = (field: LastDayField) => {
    if (known.isSettled(field)) return own[field];
    // A paper may be renewed and paid on one day.
    return placed[field]?.value ?? own[field] ?? (again.found[field].value === value ? value : null);
  };
  return { expiryDate: dayOf('expiryDate'), renewalDate: dayOf('renewalDate') };
}

function shownToPay(dates: RingingDates<string | null>, paymentDueDate: string | null | undefined) {
  const field = dayToPayIn({ ...dates, paymentDueDate });
  return field && dates[field];
}
