/** What the form asks for: a day and a time of day as they are stored, in the person's own time zone. */
export interface ReminderTime {
  readonly day: string;
  readonly time: string;
}

/** The morning, when there is a day to do something about it. */
const USUAL_TIME = '09:00';

const twoDigits = (number: number): string => String(number).padStart(2, '0');

export function localTimeOf(instant: Date): ReminderTime {
  return {
    day: [instant.getFullYear(), twoDigits(instant.getMonth() + 1), twoDigits(instant.getDate())].join('-'),
    time: `${twoDigits(instant.getHours())}:${twoDigits(instant.getMinutes())}`,
  };
}

export function suggestedTime(now: Date): ReminderTime {
  const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  return { day: localTimeOf(tomorrow).day, time: USUAL_TIME };
}

/** The instant for the main process; what is no time stays a text that it refuses. */
export function instantOf({ day, time }: ReminderTime): string {
  const instant = new Date(`${day}T${time}`);
  // Of a year alone the browser would make its first day.
  const isDay = /^\d{4}-\d\d-\d\d$/.test(day);
  return isDay && !Number.isNaN(instant.getTime()) ? instant.toISOString() : '';
}

/** "today", "tomorrow", "in 12 days"; empty once the time has come. */
export function countdownTo(scheduledAt: string, now = new Date()): string {
  const then = new Date(scheduledAt);
  if (Number.isNaN(then.getTime()) || then <= now) return '';
  const midnightOf = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  const days = (midnightOf(then) - midnightOf(now)) / 86_400_000;
  if (days === 0) return 'Today';
  return days === 1 ? 'Tomorrow' : `In ${days} days`;
}
