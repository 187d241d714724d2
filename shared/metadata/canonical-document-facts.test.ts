/*
 * Checks how facts receive their stored key, join and outrank one another, by passing short lists
 * through the whole merge.
 */
import { expect, test } from 'vitest';
import { canonicalizeAndMergeDocumentFacts, type MergeableFact } from './canonical-document-facts.ts';

const merge = (...facts: MergeableFact[]) => canonicalizeAndMergeDocumentFacts(facts);

test('a reviewed fact keeps its id and takes the evidence that only the reading had', () => {
  // Both keys fold to `owner_name` and the compared values agree, so the facts share a signature.
  // Source rank 5 beats 2 before confidence is looked at.
  const [fact, ...others] = merge(
    {
      id: 'a',
      factKey: 'owner_name',
      value: 'ANNA  BERG',
      source: 'extraction',
      confidence: 0.9,
      evidenceQuote: 'Name: ANNA  BERG',
      createdAt: '2026-01-01T00:00:00.000Z',
    },
    {
      id: 'b',
      factKey: 'document_owner',
      value: 'anna berg',
      source: 'manual_review',
      createdAt: '2026-02-01T00:00:00.000Z',
    },
  );
  expect(others).toEqual([]);
  expect(fact).toMatchObject({
    id: 'b',
    factKey: 'owner_name',
    value: 'anna berg',
    evidenceQuote: 'Name: ANNA  BERG',
    createdAt: '2026-01-01T00:00:00.000Z',
    mergedSourceIds: ['a', 'b'],
  });
});

// Sources tie here, so status, confidence and id decide in that order. `rejected` ranks 0, below
// the 1 of a missing status, and a missing confidence counts as -1.
test.each<[string, MergeableFact, MergeableFact, string]>([
  ['a status beats none', { id: 'a', status: 'extracted' }, { id: 'b', status: 'rejected' }, 'a'],
  ['confidence 0 beats none', { id: 'b' }, { id: 'a', confidence: 0 }, 'a'],
  ['the greater id decides a draw', { id: 'a' }, { id: 'b' }, 'b'],
])('%s', (_name, left, right, winner) => {
  const same = { factKey: 'amount', value: '12' };
  expect(merge({ ...same, ...left }, { ...same, ...right })).toMatchObject([{ id: winner }]);
});

test('a relative keeps a number of their own, and unnamed facts stand alone', () => {
  const number = { factKey: 'pan_number', category: 'identifier', value: 'ABCDE1234F' };
  // The last two PAN facts join, while each relative's label keeps its fact apart. `total` has no
  // value, hence no signature, and unmerged facts come first: 1 + 3 = 4.
  const facts = merge(
    { ...number, label: "Father's PAN" },
    { ...number, label: 'Nominee PAN' },
    { ...number, label: 'PAN' },
    { ...number, label: 'Permanent Account Number', value: 'abcde 1234 f' },
    { factKey: 'total', value: '' },
  );
  expect(facts).toHaveLength(4);
  expect(facts[0]?.factKey).toBe('total');
});
