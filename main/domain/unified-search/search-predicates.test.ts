import { expect, test } from 'vitest';
import type { EqualsPredicate, SearchPredicate } from '../search-query-plan/search-plan.ts';
import { minorUnits } from './decimal-amount.ts';
import {
  describeImportRange,
  importRangeFromDays,
  resolveImportRange,
  validCalendarDate,
  validImportRange,
} from './search-calendar.ts';
import { eligible, evaluate, type Verdict } from './search-predicates.ts';
import type { SearchableDocument } from './searchable-document.ts';
import { matchesSubtypeFamily } from './subtype-family.ts';
import { testDocument, testPlan } from './test-documents.ts';

const thisYear: SearchPredicate = { field: 'expiry', op: 'range', from: '2024-01-01', to: '2024-12-31' };
const fromAcme: EqualsPredicate = { field: 'provider', op: 'eq', value: 'ACME  Insurance' };
const notAcme: SearchPredicate = {
  field: 'provider',
  op: 'not',
  child: fromAcme,
};
const over1000: SearchPredicate = {
  field: 'invoiceTotal',
  op: 'money_gt',
  currencies: ['INR', 'PKR'],
  value: '1000',
};
const unpaid: SearchPredicate = { field: 'totalDue', op: 'unpaid' };
const shortNotice: SearchPredicate = { field: 'noticeDays', op: 'lt', value: 31 };
const ofJose: SearchPredicate = { field: 'owner', op: 'eq', value: 'José  Roy' };
const dueInMay: SearchPredicate = { field: 'paymentDue', op: 'range', from: '2024-05-01', to: '2024-05-31' };

test.each<[string, Partial<SearchableDocument>, SearchPredicate, Verdict]>([
  ['no date', {}, thisYear, null],
  ['a date on the last day', { dates: { expiry: '2024-12-31' } }, thisYear, true],
  ['a date after it', { dates: { expiry: '2025-01-01' } }, thisYear, false],
  [
    'the last day to pay a bill',
    { dates: { expiry: '2024-05-03' }, fields: { paymentDue: '2024-05-03' } },
    thisYear,
    false,
  ],
  ['a day that there is not', { dates: { expiry: '2024-02-30' } }, thisYear, false],
  ['an open end', { dates: { expiry: '2031-01-01' } }, { ...thisYear, to: null }, true],
  ['a missing date', {}, { field: 'expiry', op: 'missing' }, true],
  ['a date that is there', { dates: { expiry: '2024-02-30' } }, { field: 'expiry', op: 'missing' }, false],
  ['a due date among the facts', { fields: { paymentDue: '2024-05-03' } }, dueInMay, true],
  ['an issuer in other letters', { provider: 'Acme Insurance ' }, fromAcme, true],
  ['another issuer', { provider: 'Acme' }, notAcme, true],
  ['no issuer at all', {}, notAcme, null],
  [
    'one of two owners, decomposed',
    { owner: 'A', fields: { owners: ['A', 'Jose\u0301 ROY'] } },
    ofJose,
    true,
  ],
  ['more', { fields: { invoiceTotal: '1000.01', currency: 'INR' } }, over1000, true],
  ['as much', { fields: { invoiceTotal: '1000', currency: 'INR' } }, over1000, false],
  ['less', { fields: { invoiceTotal: '999.99', currency: 'PKR' } }, { ...over1000, op: 'money_lt' }, true],
  ['another currency', { fields: { invoiceTotal: '5000', currency: 'USD' } }, over1000, false],
  ['no currency', { fields: { invoiceTotal: '5000' } }, over1000, false],
  ['no amount', { fields: { currency: 'INR' } }, over1000, null],
  ['thousandths', { fields: { invoiceTotal: '1000.005', currency: 'INR' } }, over1000, null],
  ['something due', { fields: { totalDue: '12.50' } }, unpaid, true],
  ['nothing due', { fields: { totalDue: '0.00' } }, unpaid, false],
  ['paid', { fields: { totalDue: '12.50', paidAt: '2024-01-01' } }, unpaid, false],
  ['a day to pay, of a sum that was not read', { fields: { paymentDue: '2024-05-03' } }, unpaid, true],
  ['the same, paid', { fields: { paymentDue: '2024-05-03', paid: true } }, unpaid, false],
  ['a due that is no number', { fields: { totalDue: 'see page 2' } }, unpaid, null],
  ['days', { fields: { noticeDays: '30' } }, shortNotice, true],
  ['days with their unit', { fields: { noticeDays: '30 days' } }, shortNotice, false],
])('%s', (_, known, predicate, verdict) => {
  expect(evaluate(testDocument('a', known), predicate)).toBe(verdict);
});

test('a document is selected only by what is certainly true, and within the scope', () => {
  const trashed = testDocument('a', { scope: 'trash', dates: { expiry: '2024-03-01' } });
  const select = (scope: 'active' | 'trash' | 'all', predicates: readonly SearchPredicate[] = [thisYear]) =>
    eligible(trashed, testPlan({ scope, predicates }));
  expect([select('active'), select('trash'), select('all')]).toEqual([false, true, true]);
  expect(select('all', [thisYear, fromAcme])).toBe(false);
});

test.each([
  ['Identity', 'Driver License', 'Motor Driving Licence', true],
  ['Identity', 'Driver License', 'Passport', false],
  ['Other', 'Driver License', 'Motor Driving Licence', false],
  ['Identity', 'Driver License', 'shiny thing', false],
])('%s: %s as %s', (docType, actual, requested, isSame) => {
  expect(matchesSubtypeFamily(actual, requested, docType)).toBe(isSame);
});

test.each([
  ['12', 1200n],
  ['12.5', 1250n],
  ['0012.05', 1205n],
  ['90071992547409931', 9007199254740993100n],
  ['1,200', null],
  ['12.345', null],
  ['.5', null],
  ['12.', null],
  ['-3', null],
])('%s in hundredths', (text, amount) => {
  expect(minorUnits(text)).toBe(amount);
});

test('days of the calendar', () => {
  const days = ['2024-02-29', '2023-02-29', '1900-02-29', '2024-13-01', '2024-1-1', '2024-04-31', null];
  expect(days.map(validCalendarDate)).toEqual([true, false, false, false, false, false, false]);
});

test('an import period ends at midnight, also where clocks change', () => {
  const zone = 'Europe/Berlin';
  // Summer time begins on 31 March 2024.
  const range = importRangeFromDays('2024-03-30', '2024-03-31', zone);
  expect(range).toEqual({ from: '2024-03-29T23:00:00.000Z', to: '2024-03-31T22:00:00.000Z' });
  expect(describeImportRange(range, zone)).toBe('2024-03-30 through 2024-03-31 (local dates)');
  expect(validImportRange({ ...range, more: 1 })).toBe(false);
  const sunday = new Date('2024-03-31T12:00:00Z');
  expect(resolveImportRange('this week', sunday, zone)?.from).toBe('2024-03-24T23:00:00.000Z');
  expect(resolveImportRange('between 2024-03-30 and 2024-03-31', sunday, zone)).toEqual(range);
  for (const phrase of ['between then and now', 'last week', 'between 2024-04-02 and 2024-04-01'])
    expect(resolveImportRange(phrase, sunday, zone)).toBeNull();
});
