/**
 * Catalogue counters cross the wire as canonical decimal text, so that no number parser can lose precision on
 * them. They are compared as integers: as text, "10" sorts before "9".
 */

/** One below the largest safe integer, which stays free so that a counter reaching it shows as an overflow. */
export const MAX_SEQ = Number.MAX_SAFE_INTEGER - 1;

const SEQUENCE = /^(?:0|[1-9][0-9]{0,15})$/;

export function isSeq(value: unknown): value is string {
  return typeof value === 'string' && SEQUENCE.test(value) && Number(value) <= MAX_SEQ;
}

/** The value of a text that `isSeq` accepts. */
export function parseSeq(seq: string): number {
  return Number(seq);
}

/** Throws a range error for anything but a whole number from 0 to `MAX_SEQ`. */
export function formatSeq(value: number): string {
  if (!Number.isInteger(value) || value < 0 || value > MAX_SEQ || Object.is(value, -0)) {
    throw new RangeError('sequence out of range');
  }
  return String(value);
}

/** Negative, zero or positive, as the first is less than, equal to or greater than the second. */
export function compareSeq(one: string, other: string): number {
  return parseSeq(one) - parseSeq(other);
}
