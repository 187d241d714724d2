/*
 * Pins down how date phrases become ranges of days, measured from one fixed moment so that results
 * do not depend on when the tests run. The tables cover phrases with a certain meaning, phrases
 * that must give null, numeric dates under different locales, and a reference day that cannot be
 * determined.
 */
import { expect, test } from 'vitest';
import type { DateField } from '../search-plan.ts';
import { resolveDatePhrase } from './phrase.ts';

/** Wednesday, 12 March 2025 in New York. */
const now = new Date('2025-03-12T23:30:00Z');

// Rows without a field look forward, as an expiry does. "april" is therefore 2025 for an expiry
// but 2024 for an issue date, and "this month" starts today only for an expiry. "next 3660 days"
// sits exactly on the upper limit.
test.each<[phrase: string, from: string | null, to: string | null, field?: DateField]>([
  ['this week', '2025-03-10', '2025-03-16'],
  ['last week', '2025-03-03', '2025-03-09'],
  ['rest of this week', '2025-03-12', '2025-03-16'],
  ['monday', '2025-03-17', '2025-03-17'],
  ['wednesday', '2025-03-12', '2025-03-12'],
  ['next wednesday', '2025-03-19', '2025-03-19'],
  ['next 30 days', '2025-03-12', '2025-04-11'],
  ['the next 2 weeks', '2025-03-12', '2025-03-26'],
  ['next 3660 days', '2025-03-12', '2035-03-20'],
  ['next march', '2026-03-01', '2026-03-31'],
  ['next april', '2025-04-01', '2025-04-30'],
  ['this month', '2025-03-01', '2025-03-31', 'issue'],
  ['this month', '2025-03-12', '2025-03-31', 'expiry'],
  ['this year', '2025-03-12', '2025-12-31', 'expiry'],
  ['april', '2025-04-01', '2025-04-30', 'expiry'],
  ['april', '2024-04-01', '2024-04-30', 'issue'],
  ['already expired', null, '2025-03-11', 'expiry'],
  ['after tomorrow', '2025-03-14', null],
  ['in the first quarter of 2025', '2025-01-01', '2025-03-31'],
  ['q4 2024', '2024-10-01', '2024-12-31'],
  ['the second half of 2024', '2024-07-01', '2024-12-31'],
  ['end of february 2024', '2024-02-29', '2024-02-29'],
  ['from 1st jan 2025 to 31 january 2025', '2025-01-01', '2025-01-31'],
  ['since 5-jan-2025', '2025-01-05', null],
  ['since 5.Jan.2025', '2025-01-05', null],
  ['by 2025/4/1', null, '2025-04-01'],
  ['before 2025', null, '2024-12-31'],
  ['between march 2024 and may 2024', '2024-03-01', '2024-05-31'],
  ['in 3 months', '2025-03-12', '2025-06-12'],
  ['last 2 months', '2025-01-12', '2025-03-12', 'issue'],
  ['last winter', '2024-12-01', '2025-02-28'],
  ['tomorow', '2025-03-13', '2025-03-13'],
])('%s', (phrase, from, to, field) => {
  expect(resolveDatePhrase(phrase, { now, timezone: 'America/New_York', field })).toEqual({ from, to });
});

// The reasons differ: "rest of last week" would run from 12 back to 9 March, 3661 days exceeds the
// limit, 30 February rolls over into March, and 12/03/2025 names two possible days without a
// locale.
test.each([
  'rest of last week',
  'next 0 days',
  'next 3661 days',
  'mar 2025',
  'between 2025-03-20 and 2025-03-01',
  'on 30 february 2025',
  '12/03/2025',
  'tody',
  '',
])('"%s" is no certain date', (phrase) => {
  expect(resolveDatePhrase(phrase, { now, timezone: 'America/New_York' })).toBeNull();
});

test.each([
  ['before 31/03/2027', undefined, null, '2027-03-30'],
  ['before 12/03/2027', 'en-GB', null, '2027-03-11'],
  ['before 12/03/2027', 'en-US', null, '2027-12-02'],
  ['5.2.2027', 'de-DE', '2027-02-05', '2027-02-05'],
])('"%s" as somebody with the locale %s writes it', (phrase, locale, from, to) => {
  // No zone is given here, which is harmless because these dates are absolute and do not depend on
  // today.
  expect(resolveDatePhrase(phrase, { now, locale })).toEqual({ from, to });
});

test('without a day of reference nothing is read', () => {
  expect(resolveDatePhrase('today', { now, timezone: 'Nowhere/Land' })).toBeNull();
  expect(resolveDatePhrase('today', { now: new Date(Number.NaN) })).toBeNull();
});
