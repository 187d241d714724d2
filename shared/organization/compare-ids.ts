/** One order for ids and keys on every device, whatever its language. */
const COLLATOR = new Intl.Collator('en');

export const compareIds = (one: string, other: string): number => COLLATOR.compare(one, other);
