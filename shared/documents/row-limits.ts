/** The limit as a whole number from `least` to `most`, or the fallback when it is absent or no number. */
export function limitWithin(
  limit: number | null | undefined,
  fallback: number,
  most: number,
  least = 1,
): number {
  if (limit === null || limit === undefined || !Number.isFinite(limit)) return fallback;
  return Math.min(Math.max(Math.trunc(limit), least), most);
}
