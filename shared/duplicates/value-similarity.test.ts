import { expect, test } from 'vitest';
import { isGenericValue } from './generic-values.ts';
import { isSingleInstancePair } from './single-instance-documents.ts';
import { isLikelyMisread, isNearMissValue, jaccardSimilarity, tokenSimilarity } from './token-similarity.ts';

test('containment is no identity, and too little text is not measured', () => {
  expect(jaccardSimilarity(['a', 'b', 'b'], ['a', 'b', 'c', 'd'])).toBe(0.5);
  expect(jaccardSimilarity([], ['a'])).toBeNull();
  expect(tokenSimilarity('abcdefgh'.split(''), 'hijklmnop'.split(''))).toBe(0.063);
  expect(tokenSimilarity('abcde'.split(''), 'abcdef'.split(''), 6)).toBeNull();
});

test.each([
  ['Plot 12 ', 'plot 12', true],
  ['margaret olson', 'margaret olsen', true],
  ['margaretolson', 'margaretolsen', false],
  ['warner modern', 'wamer modern', false],
  ['warner moderns', 'wamer moderns', true],
  ['ab cde', 'ab cdf', false],
  ['abc def', 'abc deg', true],
  ['plot twelve b', 'plot twelve 8', false],
  ['', '', false],
])('the names %j and %j may be one misread: %s', (left, right, expected) => {
  expect(isNearMissValue(left, right)).toBe(expected);
});

test.each([
  ['120034567890', '12oo34567890', true],
  ['120134567890', '12ol34567890', true],
  ['120134567890', '12ol3456789o', false],
  ['120134567', '12ol34567', false],
  ['12013', '12o13', false],
  ['600123', '800123', false],
  ['700123', '100123', true],
  ['120134', '120134', false],
  ['120134', '1201344', false],
])('the codes %s and %s may be one misread: %s', (left, right, expected) => {
  expect(isLikelyMisread(left, right)).toBe(expected);
});

test('what stands on many documents identifies none', () => {
  const generic = ['2024', '7', '42', 'ab', 'Not  Available', 'INDIA', '—', 'नाम'];
  expect([...generic, '123', '2024-05-01', 'R & D'].filter(isGenericValue)).toEqual(generic);
});

test('a kind of document that exists once for each identifier', () => {
  const passport = { documentSubtype: 'Passport', documentProfileId: 'identity_document' };
  expect(isSingleInstancePair(passport, { ...passport, documentSubtype: ' passport' })).toBe(true);
  const unnamed = { documentProfileId: 'identity_document' };
  expect(isSingleInstancePair(unnamed, unnamed)).toBe(false);
  const statement = { documentSubtype: 'House Ledger', documentProfileId: 'bank_statement' };
  expect(isSingleInstancePair(statement, statement)).toBe(false);
  expect(isSingleInstancePair({ ...statement, documentProfileId: 'identity_document' }, statement)).toBe(
    false,
  );
});
