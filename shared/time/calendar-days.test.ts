import { expect, test } from 'vitest';
import { addDays, isoDay, localDay, localInstant } from './calendar-days.ts';

test.each([
  ['2025-03-01T23:30:00Z', 'Asia/Kolkata', '2025-03-02'],
  ['2025-03-02T03:30:00Z', 'America/New_York', '2025-03-01'],
  ['2025-12-31T13:00:00Z', 'Pacific/Kiritimati', '2026-01-01'],
])('%s is in %s on %s', (instant, timeZone, day) => {
  expect(isoDay(localDay(new Date(instant), timeZone))).toBe(day);
});

test.each([
  ['before the clocks go forward', 29, 'Europe/Berlin', '2025-03-29T08:00:00.000Z'],
  ['on the day itself', 30, 'Europe/Berlin', '2025-03-30T07:00:00.000Z'],
  ['in a zone of half hours', 30, 'Asia/Kolkata', '2025-03-30T03:30:00.000Z'],
])('nine in the morning %s', (_, day, timeZone, instant) => {
  expect(localInstant({ year: 2025, month: 3, day }, 9, timeZone).toISOString()).toBe(instant);
});

test("the computer's own time zone serves when none is given", () => {
  const day = { year: 2025, month: 7, day: 14 };
  expect(localDay(localInstant(day, 9))).toEqual(day);
});

test('days are added on the calendar', () => {
  expect(isoDay(addDays({ year: 2024, month: 2, day: 28 }, 2))).toBe('2024-03-01');
  expect(isoDay(addDays({ year: 2025, month: 1, day: 1 }, -1.9))).toBe('2024-12-31');
});
