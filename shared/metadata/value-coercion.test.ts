import { describe, expect, it } from 'vitest';
import { coerceDocType, coerceDocTypeLoose } from './document-type/document-types.ts';
import {
  cleanNullableText,
  coerceAmount,
  coerceCurrency,
  coerceDate,
  readTypedAmount,
  toIsoDateFromDate,
} from './value-coercion.ts';

describe('amounts', () => {
  it.each([
    [1500, 1500],
    ['1,500', 1500],
    ['1,23,456.50', 123456.5],
    ['USD -25.75', -25.75],
    ['\u221225.75', -25.75],
    ['\u201325,75 €', -25.75],
    ['Total \u2013 1,500', 1500],
    ['10\u201320', null],
    ['Rs. 1,500', 1500],
    ['Rs.1500.50', 1500.5],
    ['रु. 1,500', 1500],
    ['.5', 0.5],
    ['$.50', 0.5],
    ['1.234,56', 1234.56],
    ['1.234.567,89 €', 1234567.89],
    ['12,50 EUR', 12.5],
    ['1,234.', 1234],
    ['1.2.3', null],
    ['12-05', null],
    ['n/a', null],
    ['N.A.', null],
    ['-', null],
    ['', null],
    [null, null],
    [Number.POSITIVE_INFINITY, null],
  ])('%j is %j', (value, amount) => {
    expect(coerceAmount(value)).toBe(amount);
  });

  it.each([
    ['1.250', 'EUR', 1250],
    ['12.500', 'EUR', 12500],
    ['1.250', 'GBP', 1.25],
    ['1.250', null, 1.25],
    ['€ 1.250', null, 1250],
    ['KWD 1.250', 'EUR', 1.25],
    ['1.250.000', 'GBP', 1_250_000],
    ['0.250', 'EUR', 0.25],
    ['1.25', 'EUR', 1.25],
    ['1.250,50', 'EUR', 1250.5],
    ['1,250.50', 'EUR', 1250.5],
    ['a lot', 'EUR', null],
    ['1.250,\u2013', 'CHF', 1250],
    ['Rs. 1,250/-', 'INR', 1250],
    ['CHF 45.-', 'EUR', 45],
    ['1 250,50', 'NOK', 1250.5],
    ['\u00a325 per month for 12 months', 'GBP', null],
    ['2 x 45.00', 'GBP', null],
    ['\u00a3412.60 (12 months)', 'GBP', null],
    ['100 or 200', null, null],
    ['50.00-', 'EUR', null],
  ])('%j typed on a paper in %s is %j', (value, currency, amount) => {
    expect(readTypedAmount(value, currency)).toBe(amount);
  });
});

describe('dates', () => {
  it.each([
    ['2024-02-29', '2024-02-29'],
    [' 2024-02-29 ', '2024-02-29'],
    ['2000-02-29', '2000-02-29'],
    ['1900-02-29', null],
    ['2023-02-29', null],
    ['2024-13-01', null],
    ['2024-00-10', null],
    ['2024-1-05', null],
    ['2024-01-05T10:00', null],
    ['0050-01-01', null],
    ['0100-01-01', '0100-01-01'],
  ])('%j is %j', (value, date) => {
    expect(coerceDate(value)).toBe(date);
  });

  it('writes the local calendar date of a point in time', () => {
    expect(toIsoDateFromDate(new Date(2026, 2, 5, 0, 0, 1))).toBe('2026-03-05');
    expect(toIsoDateFromDate(new Date(Number.NaN))).toBeNull();
  });
});

describe('document types', () => {
  it.each([
    [' Tax ', 'Tax', 'Tax'],
    ['tax', 'Other', 'Tax'],
    ['Medical Insurance', 'Other', 'Insurance'],
    ['National ID / Identity Card', 'Other', 'Identity'],
    ['Accident Report', 'Other', 'Other'],
    ['Property Tax Receipt', 'Other', 'Tax'],
    ['Rental Agreement', 'Other', 'Legal'],
    ['Salary Statement', 'Other', 'Employment'],
    ['Residential Lease', 'Other', 'Other'],
    [undefined, 'Other', 'Other'],
  ])('%j is %s, read leniently %s', (value, exact, loose) => {
    expect([coerceDocType(value), coerceDocTypeLoose(value)]).toEqual([exact, loose]);
  });
});

it('keeps text and currency codes, and nothing of what is neither', () => {
  expect([' a b ', ' ', null, 0].map(cleanNullableText)).toEqual(['a b', null, null, '0']);
  expect([' usd', 'US$', 'Rs', 'euro', 'KSh'].map(coerceCurrency)).toEqual(['USD', null, null, null, 'KES']);
});
