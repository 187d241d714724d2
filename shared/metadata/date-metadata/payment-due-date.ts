/** Whether the document ends on the last day to pay it: it is then due, and doesn't expire. */
export function endsWithPayment(
  facts: readonly { readonly factKey?: string; readonly value: string }[],
  expiryDate: unknown,
): boolean {
  return facts.some(({ factKey, value }) => factKey === 'payment_due_date' && value === expiryDate);
}
