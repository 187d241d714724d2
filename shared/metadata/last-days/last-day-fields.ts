/** The days by which a paper may ask for something. Each is read, shown, corrected and cleared for itself. */
export const LAST_DAYS = ['expiryDate', 'renewalDate', 'paymentDueDate'] as const;

export type LastDayField = (typeof LAST_DAYS)[number];

/** The key of the fact that repeats each. */
export const LAST_DAY_FACTS: Readonly<Record<LastDayField, string>> = {
  expiryDate: 'expiry_date',
  renewalDate: 'renewal_date',
  paymentDueDate: 'payment_due_date',
};
