/**
 * Lists, alerts and phones know two last days of a paper. The day to pay stands in one of them, and `paymentDueDate` beside
 * it has the same value.
 */
export const LAST_DAYS = ['expiryDate', 'renewalDate'] as const;

export type LastDayField = (typeof LAST_DAYS)[number];

/** The one of the two that is the day to pay. */
export function dayToPayIn(
  values: Readonly<Partial<Record<LastDayField | 'paymentDueDate', string | null | undefined>>>,
): LastDayField | undefined {
  const payment = values.paymentDueDate;
  return payment ? LAST_DAYS.find((key) => values[key] === payment) : undefined;
}
