/*
 * Runs the string judge with its learnt table, not a mock, and checks the likeliest kind, the
 * shares and the verdicts of `canBeName`. A table learnt anew can therefore change results here
 * though no code did.
 */
import { expect, it } from 'vitest';
import { canBeName } from './can-be-name.ts';
import { judgeString, likeliestKind, type StringNature } from './string-judge.ts';

// Digits are all folded to 0 before judging, so "+44 20 7946 0018" is judged as "00 00 0000 0000":
// by its shape, not its value.
it.each<[text: string, kind: keyof StringNature]>([
  ['Anita Rao', 'person'],
  ['KOWALSKI JAN', 'person'],
  ['Larkfield Dental Clinic', 'body'],
  ['Stadtwerke Lindenau GmbH', 'body'],
  ['San Francisco', 'place'],
  ['Money Out', 'words'],
  ['Loan Type', 'words'],
  ['X7K-20419', 'code'],
  ['+44 20 7946 0018', 'code'],
  ['50.00', 'code'],
])('%s is most likely: %s', (text, kind) => {
  expect(likeliestKind(judgeString(text))).toBe(kind);
});

it('takes no box of a form for somebody', () => {
  expect(judgeString('Presidential Election Campaign').person).toBeLessThan(0.1);
});

// The first three leave no words, only the feature for a count of 0, which keeps the divisor
// `Math.sqrt(features.length)` above zero.
it('answers whatever it is asked', () => {
  for (const text of ['', '—', '張偉', '50.00'])
    expect(Object.values(judgeString(text)).reduce((one, other) => one + other)).toBeCloseTo(1);
});

// "Ethicon, Inc" stands twice because the answer depends on whose name is asked for.
it.each([
  ['Margaret Thornton', 'person', true],
  ['अनिता शर्मा', 'person', true],
  ['Ethicon, Inc', 'anybody', true],
  ['Ethicon, Inc', 'person', false],
  ['Money Out', 'anybody', false],
  ['Option', 'anybody', false],
  ['Presidential Election Campaign', 'person', false],
  ...(['SURESH', 'Ravi', 'Arjun', 'Rohit', 'Dewi', 'Budi', 'Rekha'] as const).map(
    (name) => [name, 'person', true] as const,
  ),
  ...(['Daughter', 'Female', 'Signature', 'Retired', 'Address', 'Nominee'] as const).map(
    (word) => [word, 'person', false] as const,
  ),
] as const)('%s as the name of a %s: %s', (value, whose, expected) => {
  expect(canBeName(value, whose)).toBe(expected);
});
