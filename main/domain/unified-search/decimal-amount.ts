/** The amount in hundredths, exactly, of digits with at most two more after a point; null for anything else. */
export function minorUnits(value: string): bigint | null {
  const [, whole, fraction = ''] = /^(\d+)(?:\.(\d{1,2}))?$/.exec(value) ?? [];
  return whole === undefined ? null : BigInt(whole) * 100n + BigInt(fraction.padEnd(2, '0'));
}
