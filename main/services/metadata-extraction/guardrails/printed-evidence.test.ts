import { expect, test } from 'vitest';
import {
  findEvidenceRefForAmount,
  findEvidenceRefForDate,
  findEvidenceRefForName,
  findExactEvidenceRef,
} from './printed-evidence.ts';

test.each([
  ['Valid until 31 January 2030', true],
  ['Valid until Jan. 31st, 2030', true],
  ['Valid until 31.1.2030', true],
  ['Valid until 1/31/30', true],
  ['January 1 to January 31, 2030', true],
  ['Valid until 30 January 2030', false],
])('%j states 31 January 2030: %s', (line, isStated) => {
  expect(findEvidenceRefForDate(`Permit\n${line}`, '2030-01-31')?.quote).toBe(isStated ? line : undefined);
});

test.each([
  [1234.5, 'Total 1,234.50', true],
  [1234.5, 'Summe 1.234,50 €', true],
  [1234.5, 'Total 1 234,50', true],
  [123456, 'Rs.1,23,456/-', true],
  [1500, 'INR1500', true],
  [1500, 'ref AB1500CD and 915001', false],
])('%d is printed in %j: %s', (amount, line, isPrinted) => {
  expect(findEvidenceRefForAmount(line, amount) !== null).toBe(isPrinted);
});

test('the words that a value was read from come first', () => {
  expect(findEvidenceRefForDate('Due on the last day\n2030-01-31', '2030-01-31', 'last day')?.chunkId).toBe(
    'line:1',
  );
});

test('a name may be printed in parts, but every part must be there', () => {
  const passport = 'Surname\nVERMA\nGiven name\nPANKAJ';
  expect(findEvidenceRefForName(passport, 'Pankaj Verma')).not.toBeNull();
  expect(findEvidenceRefForName(passport, 'Pankaj Sharma')).toBeNull();
});

test('exact evidence is no beginning of a longer text', () => {
  const text = 'Issued by the Department of Transport';
  expect(findExactEvidenceRef(text, 'Department of Transportation')).toBeNull();
  expect(findExactEvidenceRef(text, 'department of transport')?.startOffset).toBe(14);
});
