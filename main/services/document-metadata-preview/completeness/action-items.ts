import { CRITICAL_DAYS, SOON_DAYS } from '@korvano/shared/expiry/expiry-policy.ts';
import type { ActionItem } from '@korvano/shared/metadata/records/metadata-preview.ts';

export interface ActionInput {
  /** Until the last day to pay; null without one, and when nothing is to be done about it. */
  readonly paymentDays: number | null;
  /** Until the document expires, likewise: a bill is paid, not renewed. */
  readonly expiryDays: number | null;
  /** Until the last day to renew or cancel it, likewise. */
  readonly renewalDays: number | null;
  readonly reviewRequired: boolean;
  readonly missingCount: number;
  /** What the person should compare with the paper. */
  readonly labelsToCheck: readonly string[];
  /** How the paper names a day to answer by that no detail holds. */
  readonly dayToAnswer: string | null;
  /** Whether it may name a day to pay in words that nobody here understands. */
  readonly mayHideDayToPay: boolean;
}

/** What the person should do next, the most urgent first. */
export function buildActionItems(input: ActionInput): ActionItem[] {
  const {
    paymentDays,
    expiryDays,
    renewalDays,
    reviewRequired,
    missingCount,
    labelsToCheck,
    dayToAnswer,
    mayHideDayToPay,
  } = input;
  const items = [
    ...(paymentDays === null ? [] : paymentItems(paymentDays)),
    ...renewalItems(expiryDays, renewalDays),
  ];
  if (dayToAnswer) {
    items.push({
      id: 'answer_in_time',
      label: `Check “${dayToAnswer}”`,
      detail: 'The document asks for an answer by then. Korvano does not remind you of this day.',
      tone: 'soon',
    });
  }
  if (mayHideDayToPay) {
    items.push({
      id: 'look_for_day_to_pay',
      label: 'Look for a day to pay',
      detail: 'Korvano did not find one, and knows few words of this script. Set a reminder if there is one.',
      tone: 'neutral',
    });
  }
  if (reviewRequired && labelsToCheck.length > 0) {
    items.push({
      id: 'check_details',
      label: `Check ${new Intl.ListFormat('en').format(labelsToCheck)}`,
      detail: 'Korvano could not read everything for certain. Compare it with the paper.',
      tone: 'neutral',
      action: 'open_metadata_review',
      ctaLabel: 'Check',
    });
  }
  if (missingCount > 0) {
    items.push({
      id: 'fill_missing',
      label: 'Complete key details',
      detail: `${missingCount} key ${missingCount === 1 ? 'detail is' : 'details are'} still missing.`,
      tone: 'neutral',
      action: 'open_metadata_review',
      ctaLabel: 'Complete Fields',
    });
  }
  if (items.length > 0 || reviewRequired) return items;
  return [
    {
      id: 'all_good',
      label: 'Key details look complete',
      detail: 'No urgent action required.',
      tone: 'secure',
    },
  ];
}

const PAID = { action: 'mark_paid', ctaLabel: 'Paid' } as const;

function paymentItems(days: number): ActionItem[] {
  if (days > SOON_DAYS) return [];
  const tone = days <= CRITICAL_DAYS ? 'critical' : 'soon';
  if (days < 0) {
    const detail = `It was due ${countDays(-days)} ago.`;
    return [{ id: 'payment_overdue', label: 'Check that this is paid', detail, tone, ...PAID }];
  }
  const detail = days === 0 ? 'It is due today.' : `It is due in ${countDays(days)}.`;
  return [{ id: 'payment_due', label: 'Pay in time', detail, tone, ...PAID }];
}

export const countDays = (days: number): string => `${days} ${days === 1 ? 'day' : 'days'}`;

function renewalItems(expiryDays: number | null, renewalDays: number | null): ActionItem[] {
  // Whoever waits for the end is bound for another term by then.
  const isToDecide = renewalDays !== null && renewalDays >= 0 && renewalDays < (expiryDays ?? Infinity);
  const days = isToDecide ? renewalDays : expiryDays;
  if (days === null || days > SOON_DAYS) return [];
  const action = 'start_renewal';
  if (days < 0) {
    const detail = `This document expired ${countDays(-days)} ago.`;
    const label = 'Renew document now';
    return [{ id: 'renew_overdue', label, detail, tone: 'critical', action, ctaLabel: 'Start Renewal' }];
  }
  const when = days === 0 ? 'today' : `in ${countDays(days)}`;
  const detail = isToDecide
    ? `The last day to renew or cancel is ${when}.`
    : `This document expires ${when}.`;
  if (days <= CRITICAL_DAYS) {
    const label = isToDecide ? 'Renew or cancel in time' : 'Start renewal immediately';
    return [{ id: 'renew_critical', label, detail, tone: 'critical', action, ctaLabel: 'Start Renewal' }];
  }
  return [
    { id: 'renew_soon', label: 'Prepare renewal', detail, tone: 'soon', action, ctaLabel: 'Prepare Renewal' },
  ];
}
