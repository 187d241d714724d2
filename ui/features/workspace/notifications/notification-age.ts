import { countOf, formatDay } from '../../shared/formats.ts';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** How long ago something was told; the day once it is longer. Empty for what is no time. */
export function describeAge(time: string, now = new Date()): string {
  const then = new Date(time);
  const age = now.getTime() - then.getTime();
  if (Number.isNaN(age)) return '';
  if (age < MINUTE_MS) return 'Just now';
  if (age < HOUR_MS) return `${countOf(Math.floor(age / MINUTE_MS), 'minute')} ago`;
  if (then.toDateString() === now.toDateString()) return `${countOf(Math.floor(age / HOUR_MS), 'hour')} ago`;
  const yesterday = new Date(now);
  yesterday.setDate(now.getDate() - 1);
  return then.toDateString() === yesterday.toDateString() ? 'Yesterday' : formatDay(time, now);
}
