/*
 * Pins which texts and numbers pass as a counter, and that order goes by value, not by text.
 */
import { expect, it } from 'vitest';
import { compareSeq, formatSeq, isSeq, MAX_SEQ } from './seq.ts';

it('accepts only the canonical text of a counter', () => {
  // The sixteen digits ending in 991 fit the pattern and fail on `MAX_SEQ`, while seventeen nines
  // already fail the pattern.
  const refused = [
    '',
    '00',
    '01',
    '-1',
    '+1',
    ' 1',
    '1\n',
    '1.0',
    '9007199254740991',
    '9'.repeat(17),
    5,
    null,
  ];
  expect(['0', '1', '9007199254740990'].every(isSeq)).toBe(true);
  expect(refused.filter(isSeq)).toEqual([]);
});

it('writes counters, and refuses what is none', () => {
  expect([0, MAX_SEQ].map(formatSeq)).toEqual(['0', '9007199254740990']);
  // `-0` passes the integer and sign checks, so `Object.is` has to catch it.
  for (const value of [MAX_SEQ + 1, -1, 1.5, -0, Number.NaN]) {
    expect(() => formatSeq(value)).toThrow(new RangeError('sequence out of range'));
  }
});

it('orders counters by value', () => {
  expect(['10', '9', '0', '9007199254740990'].sort(compareSeq)).toEqual(['0', '9', '10', '9007199254740990']);
});
