/**
 * How the shared rules read the loose values of rows and of a peer's JSON. The phone converts in exactly this
 * way, and two devices agree only because both do.
 */

/** A number as itself, numeric text as its number, empty text and null as 0, anything else as not-a-number. */
export function numberOf(value: unknown): number {
  return typeof value === 'object' && value !== null ? Number.NaN : Number(value);
}

/** The plain text form of a value; absent and null read as empty. */
export function plainTextOf(value: unknown): string {
  if (value === undefined || value === null) return '';
  if (Array.isArray(value)) return value.map(plainTextOf).join(',');
  // A peer's object may carry a member named toString: never let it convert itself.
  return typeof value === 'object' ? '[object Object]' : String(value as string | number | boolean);
}

/** The plain text of a value, in which 0, not-a-number and false read as empty too. */
export function textOrEmpty(value: unknown): string {
  return value ? plainTextOf(value) : '';
}

export type WireRecord = Readonly<Record<string, unknown>>;

/** Whether the value is a JSON object, and so neither null nor a list. */
export function isRecord(value: unknown): value is WireRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The record's own member of that name; what every object inherits is no member. */
export function memberOf(record: WireRecord, key: string): unknown {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}
