import { expect, test } from 'vitest';
import { foldCase } from './fold-case.ts';

test.each([
  ['Policy No. 7', 'POLICY no. 7'],
  ['École', 'ÉCOLE'],
  ['École', 'E\u0301cole'],
  ['Straße', 'STRASSE'],
  ['ΟΔΟΣ', 'οδοσ'],
  ['Օրենք', 'ՕՐԵՆՔ'],
])('%s and %s are one word', (left, right) => {
  expect(foldCase(left)).toBe(foldCase(right));
});

test('an accent still tells words apart', () => {
  expect(foldCase('Peña')).not.toBe(foldCase('Pena'));
});
