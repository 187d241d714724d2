const DECIMAL_NUMBER = /^[+-]?(?:\d+(?:\.\d*)?|\.\d+)(?:e[+-]?\d+)?$/i;

/**
 * The finite number that a stored value holds or spells in decimal, else null. Absent, blank, true and false
 * are no numbers: a null in a stored record never reads as 0.
 */
export function numberOf(value: unknown): number | null {
  if (typeof value === 'string') {
    const text = value.trim();
    return DECIMAL_NUMBER.test(text) ? finite(Number(text)) : null;
  }
  return typeof value === 'number' ? finite(value) : null;
}

/** The number of a candidate's score or rank, where null, false and blank text count as 0 and true as 1. */
export function scoreOf(value: unknown): number | null {
  if (value === null || typeof value === 'boolean') return Number(value);
  if (typeof value === 'string' && value.trim() === '') return 0;
  return numberOf(value);
}

/** A candidate's confidence from 0 to 1, or the fallback when the value is no number. */
export function confidenceOf(value: unknown, fallback = 0): number {
  const score = scoreOf(value);
  return score === null ? fallback : Math.min(1, Math.max(0, score));
}

function finite(value: number): number | null {
  return Number.isFinite(value) ? value : null;
}
