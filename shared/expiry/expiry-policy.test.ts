import { describe, expect, test } from 'vitest';
import {
  addDaysIso,
  alertDateKind,
  alertsUrgencyForDays,
  cardExpirationIso,
  clampSnoozeDays,
  daysUntilIsoDate,
  effectiveAlertDate,
  expiryBucketCondition,
  isActionSuppressed,
  isWithinListHorizon,
  localNotifyAt,
  parseIsoDateParts,
  resolveReminderWindow,
  urgencyForDays,
} from './expiry-policy.ts';

const BERLIN = 'Europe/Berlin';

test.each([
  ['2025-03-11T22:00:00Z', true],
  ['  2025-03-11', true],
  ['2025-02-30', true],
  ['2025-3-11', false],
  ['11/03/2025', false],
  ['1899-12-31', false],
  ['2101-01-01', false],
  ['2025-13-01', false],
  ['2025-00-10', false],
  [null, false],
])('%s is a date: %s', (value, isDate) => {
  expect(parseIsoDateParts(value) !== null).toBe(isDate);
});

test.each([
  ['late in the evening', '2025-03-10T22:30:00Z', '2025-03-11', 1],
  ['today', '2025-03-10T22:30:00Z', '2025-03-10', 0],
  ['across the change to summer time', '2025-03-29T11:00:00Z', '2025-03-31', 2],
  ['across the change to winter time', '2025-10-25T21:59:00Z', '2025-10-27', 2],
  ['a day past the end of its month', '2025-02-27T11:00:00Z', '2025-02-30', 3],
  ['past dates', '2025-03-10T11:00:00Z', '2024-03-10', -365],
  ['a clock beyond the years that count', '2101-01-01T11:00:00Z', '2100-12-31', null],
])('days until a date, %s', (_, now, date, days) => {
  expect(daysUntilIsoDate(date, new Date(now), BERLIN)).toBe(days);
});

test('days are added as whole days', () => {
  expect(addDaysIso('2100-12-31', 1)).toBe('2101-01-01');
  expect(addDaysIso('2025-03-01', -2.9)).toBe('2025-02-27');
  expect(addDaysIso('2025-03-01', Number.NaN)).toBeNull();
});

test.each([
  ['the earlier date', '2025-06-30', '2025-05-31', '2025-05-31', 'renewal'],
  ['one date for both', '2025-05-31', '2025-05-31', '2025-05-31', 'expiry'],
  ['an expiry that is no date', 'soon', '2025-05-31', '2025-05-31', 'renewal'],
  ['only an expiry', '2025-05-31T10:00:00Z', null, '2025-05-31', 'expiry'],
  ['no date', '', undefined, null, null],
])('the alert date of a record: %s', (_, expiryDate, renewalDate, alertDate, kind) => {
  const record = { expiryDate, renewalDate };
  expect(effectiveAlertDate(record)).toBe(alertDate);
  expect(alertDateKind(record)).toBe(kind);
});

test.each([
  [2, '28', '2028-02-29'],
  ['02', 2025, '2025-02-28'],
  [12, 28, '2028-12-31'],
  [4, ' 2028 ', '2028-04-30'],
  [13, 28, null],
  [5, 'soon', null],
  ['', 28, null],
])('a card of month %s and year %s expires on %s', (month, year, date) => {
  expect(cardExpirationIso(month, year)).toBe(date);
});

test('a card without a year gives a text that is no date', () => {
  expect(parseIsoDateParts(cardExpirationIso(5, ''))).toBeNull();
});

test.each([
  [-1, 'expired', 'critical', 'overdue'],
  [0, 'critical', 'critical', 'today'],
  [1, 'critical', 'critical', 'one_day'],
  [7, 'critical', 'critical', 'seven_days'],
  [8, 'critical', 'critical', 'thirty_days'],
  [30, 'critical', 'critical', 'thirty_days'],
  [31, 'soon', 'soon', undefined],
  [90, 'soon', 'soon', undefined],
  [91, 'upcoming', 'upcoming', undefined],
  [180, 'upcoming', 'upcoming', undefined],
  [181, 'distant', 'upcoming', undefined],
  [null, 'missing', 'upcoming', undefined],
] as const)('%s days ahead is %s', (days, urgency, alertsUrgency, window) => {
  expect(urgencyForDays(days)).toBe(urgency);
  expect(alertsUrgencyForDays(days)).toBe(alertsUrgency);
  expect(resolveReminderWindow(days)?.key).toBe(window);
  expect(isWithinListHorizon(days)).toBe(days !== null && days <= 180);
});

describe('the moment of an alert', () => {
  const now = new Date('2025-03-28T12:00:00Z');

  test.each([
    [
      'a week before a date eight days ahead, past the clock change',
      '2025-04-05',
      6,
      '2025-03-30T07:00:00.000Z',
    ],
    ['on the day itself', '2025-03-29', null, '2025-03-29T08:00:00.000Z'],
    ['today, when nine has passed', '2025-03-28', 0, undefined],
    ['longer before than the date is away', '2025-04-05', 30, undefined],
    ['never for what is no date', 'soon', 0, undefined],
  ])('%s', (_, date, leadDays, instant) => {
    expect(localNotifyAt(date, leadDays, now, 9, BERLIN)?.toISOString()).toBe(instant);
  });
});

test('a snooze lasts one to sixty days and hides the reminder until its day', () => {
  expect([0, 2.5, 61, Number.NaN].map(clampSnoozeDays)).toEqual([1, 3, 60, 7]);
  expect(isActionSuppressed('snooze', '2025-03-11', '2025-03-10')).toBe(true);
  expect(isActionSuppressed('snooze', '2025-03-10', '2025-03-10')).toBe(false);
  expect(isActionSuppressed('ack', null, '2025-03-10')).toBe(true);
  expect(isActionSuppressed('dismiss', '2025-03-11', '2025-03-10')).toBe(false);
});

test('a bucket filter lets exactly the dates of that urgency through', () => {
  const today = '2025-03-10';
  const passes = (bucket: string, date: string) => {
    const condition = expiryBucketCondition(bucket, today);
    if (!condition) return false;
    const { after = '', from = '', upTo = '9999', before = '9999' } = condition;
    const bounded = Object.keys(condition).some((key) => key !== 'missing');
    return bounded && date > after && date >= from && date <= upTo && date < before;
  };
  for (const days of [-400, -1, 0, 30, 31, 90, 91, 180, 181, 4000]) {
    const date = addDaysIso(today, days) ?? '';
    const buckets = ['expired', 'critical', 'soon', 'upcoming', 'distant', 'missing', 'overdue'];
    expect(buckets.filter((bucket) => passes(bucket, date))).toEqual([urgencyForDays(days)]);
    expect(passes(' None ', date)).toBe(days > 180);
  }
});
