import { expect, test } from 'vitest';
import { dateInRange, parseDateIntent } from './date-intent.ts';

/** Wednesday. */
const MARCH_12 = '2025-03-12';

test.each([
  ['licence expiring next month', MARCH_12, 'expiry', '2025-04-01', '2025-04-30', 'next month expiring'],
  ['Expiring NEXT-month!', MARCH_12, 'expiry', '2025-04-01', '2025-04-30', 'next month expiring'],
  ['receipts from last year', MARCH_12, 'any', '2024-01-01', '2024-12-31', 'last year'],
  ['premium due in 30 days', MARCH_12, 'expiry', '2025-03-12', '2025-04-11', 'in 30 days due'],
  ['issued this week', MARCH_12, 'issue', '2025-03-10', '2025-03-16', 'this week issued'],
  ['issued this week', '2025-03-16', 'issue', '2025-03-10', '2025-03-16', 'this week issued'],
  ['issued this week', '2025-03-17', 'issue', '2025-03-17', '2025-03-23', 'this week issued'],
  ['past 2 weeks', MARCH_12, 'any', '2025-02-26', '2025-03-12', 'past 2 weeks'],
  ['last month', '2025-01-15', 'any', '2024-12-01', '2024-12-31', 'last month'],
  ['next month next month', '2025-01-31', 'any', '2025-02-01', '2025-02-28', 'next month'],
  ['expired', MARCH_12, 'expiry', undefined, '2025-03-11', 'expired'],
  ['overdue bills', MARCH_12, 'expiry', undefined, '2025-03-11', 'overdue'],
  ['expired next week', MARCH_12, 'expiry', '2025-03-17', '2025-03-23', 'next week expired'],
  ['expired documents issued', MARCH_12, 'expiry', undefined, '2025-03-11', 'expired'],
  ['valid soon', MARCH_12, 'expiry', '2025-03-12', '2025-06-10', 'soon valid'],
  ['documents dated today', MARCH_12, 'issue', '2025-03-12', '2025-03-12', 'today dated'],
])('%s, read on %s', (query, today, field, from, to, words) => {
  const intent = parseDateIntent(query, new Date(`${today}T12:00:00Z`), 'UTC');
  expect(intent).toEqual({ field, ...(from && { from }), to, words: words.split(' ') });
});

test.each(['in 0 days', 'in 3651 days', 'previous 3 days', '2025', 'march', 'renewal', 'next', ''])(
  '%j names no date',
  (query) => {
    expect(parseDateIntent(query, new Date(`${MARCH_12}T12:00:00Z`), 'UTC')).toBeNull();
  },
);

test('today is the day where the person is', () => {
  const now = new Date('2025-03-12T20:00:00Z');
  expect(parseDateIntent('today', now, 'Asia/Tokyo')?.to).toBe('2025-03-13');
});

test('a stored date lies in a range by its day', () => {
  const april = { field: 'any', from: '2025-04-01', to: '2025-04-30', words: [] } as const;
  expect(dateInRange('2025-04-30T23:00:00.000Z', april)).toBe(true);
  expect(dateInRange('2025-05-01', april)).toBe(false);
  expect(dateInRange('14/04/2025', april)).toBe(false);
  expect(dateInRange('1990-01-01', { field: 'expiry', to: '2025-03-11', words: [] })).toBe(true);
  expect(dateInRange('2025-04-14', null)).toBe(false);
});
