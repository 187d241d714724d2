/** The days by which a paper may ask for something. Each is read, shown, corrected and cleared for itself. */
export const LAST_DAYS = ['expiryDate', 'renewalDate', 'paymentDueDate'] as const;

export type LastDayField = (typeof LAST_DAYS)[number];
