/**
 * How the shared rules read the loose values of rows and of a peer's JSON. The phone converts in exactly this
 * way, and two devices agree only because both do.
 */

/** A number as itself, numeric text as its number, empty text and null as 0, anything else as not-a-number. */
export function wireNumber(value: unknown): number {
  return typeof value === 'object' && value !== null ? Number.NaN : Number(value);
}

/** The plain text form of a value; absent and null read as empty. */
export function wireText(value: unknown): string {
  if (value === undefined || value === null) return '';
  if (Array.isArray(value)) return value.map(wireText).join(',');
  // A peer's object may carry a member named toString: never let it convert itself.
  return typeof value === 'object' ? '[object Object]' : String(value as string | number | boolean);
}

/** The plain text of a value, in which 0, not-a-number and false read as empty too. */
export function wireTextOrEmpty(value: unknown): string {
  return value ? wireText(value) : '';
}
