/** Brings any raw value, hand-edited or written by a newer build, to the preference's type. Never throws. */
export type Normalizer<Value> = (raw: unknown, fallback: Value) => Value;

const DECIMAL = /^[+-]?(\d+(\.\d*)?|\.\d+)$/;

export function clampedInteger(minimum: number, maximum: number): Normalizer<number> {
  return (raw, fallback) => {
    const isNumeric = typeof raw === 'number' || (typeof raw === 'string' && DECIMAL.test(raw.trim()));
    if (!isNumeric) return fallback;
    const value = Math.round(Number(raw));
    // Adding 0 turns a rounded -0 into 0.
    return Number.isFinite(value) ? Math.min(maximum, Math.max(minimum, value)) + 0 : fallback;
  };
}

export const booleanValue: Normalizer<boolean> = (raw, fallback) =>
  typeof raw === 'boolean' ? raw : fallback;

export function oneOf<Value>(allowed: readonly Value[]): Normalizer<Value> {
  return (raw, fallback) => allowed.find((value) => value === raw) ?? fallback;
}
