const DAY_MS = 86_400_000;

/** That many days from today's date in UTC, as YYYY-MM-DD. */
export function isoDateFromNow(days: number): string {
  return isoTimestampFromNow(days).slice(0, 10);
}

/** The same day at a full hour in UTC. */
export function isoTimestampFromNow(days: number, hour = 12): string {
  const today = new Date().setUTCHours(hour, 0, 0, 0);
  return new Date(today + days * DAY_MS).toISOString();
}
