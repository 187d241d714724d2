/*
 * Runs resolveFinancial on short lists of proposed amounts and checks which one is selected, with
 * what status, reason and currency. The table covers the choice between candidates. The separate
 * test covers doubts that arrive on the decision itself, with and without an amount to select.
 */
import { expect, it } from 'vitest';
import type { AmountCandidate } from '../records/field-candidate.ts';
import { type PricedExtraction, resolveFinancial } from './amount-resolution.ts';

it.each<[string, readonly Partial<AmountCandidate>[], PricedExtraction, object]>([
  [
    'no amount',
    [],
    { currency: 'eur' },
    { status: 'missing', reason: 'no_financial_candidates', currency: 'EUR' },
  ],
  [
    'the amount the extraction holds',
    [],
    { amount: 120, currency: 'EUR', source: 'heuristic', confidence: 0.9 },
    { status: 'estimated', selected: { amount: 120, role: 'primary_amount' }, confidence: 0.9 },
  ],
  [
    'a total before an amount of no known role',
    [{ amount: 90 }, { amount: 120, role: 'total' }],
    {},
    { selected: { amount: 120, resolverScore: 0.9 } },
  ],
  [
    'the larger of equals',
    [{ amount: 100 }, { amount: 102 }],
    {},
    { selected: { amount: 102 }, reviewRequired: false },
  ],
  [
    'amounts that contradict each other',
    [{ amount: 100 }, { amount: 110 }],
    {},
    { status: 'needs_review', reason: 'conflicting_financial_candidates' },
  ],
  [
    'no other amount that the paper names',
    [{ amount: 100, source: 'financial_signal', confidence: 1 }],
    {},
    { status: 'missing', selected: null },
  ],
  ['an amount once', [{ amount: 100 }, { amount: 100.001 }], { amount: 100 }, { alternates: [] }],
  [
    'an amount per currency',
    [
      { amount: 100, currency: 'usd', status: 'accepted' },
      { amount: 100, currency: 'EUR' },
    ],
    {},
    { status: 'accepted', currency: 'USD', alternates: [{ currency: 'EUR' }] },
  ],
])('finds %s', (_, proposals, extraction, expected) => {
  // Rows share a confidence of 0.8 unless they override it, so most score gaps come from role and
  // status: the total gets 0.8 + 0.1 = 0.9 and beats the plain 0.8.
  const items = proposals.map(
    (item) => ({ source: 'printed_sums', confidence: 0.8, ...item }) as AmountCandidate,
  );
  // Just the fields that a row lists are compared; the others may hold anything.
  expect(resolveFinancial({ items }, extraction)).toMatchObject(expected);
});

it('keeps what somebody doubted in review', () => {
  expect(resolveFinancial({ ambiguous: true, currency: 'USD' }, {})).toMatchObject({
    status: 'needs_review',
    reason: 'ambiguous_financial_candidates',
    currency: 'USD',
  });
  // The 12 is selected without a rival, yet the decision's own flag still forces the status.
  expect(resolveFinancial({ reviewRequired: true }, { amount: 12 }).status).toBe('needs_review');
});
