import { expect, it } from 'vitest';
import { createDateDecisionFromSignals } from './dates/date-decision.ts';
import { extractDateSignals } from './dates/date-stages.ts';
import { createFinancialDecisionFromSignal } from './numbers/financial-decision.ts';
import { createIdentifierDecisionFromSignals, type LooseIdentifier } from './numbers/identifier-decision.ts';

it.each([
  [{ confidence: 0.9 }, { amount: 5, currency: 'usd' }, 'accepted', false, 'USD'],
  [{ confidence: 0.89, currency: 'INR' }, { amount: 5, currency: '₹' }, 'estimated', true, 'INR'],
  [{ confidence: 0.95, ambiguous: true }, { amount: 5 }, 'accepted', true, null],
  [{ ambiguous: true, currency: 'EUR' }, {}, 'needs_review', true, 'EUR'],
  [{ currency: 'EUR' }, {}, 'missing', false, null],
])('the amount of %j as %j', (signal, payload, status, reviewRequired, currency) => {
  const decision = createFinancialDecisionFromSignal(signal, payload);
  expect(decision).toMatchObject({ status, reviewRequired, currency });
});

it('a date stands on its confidence, and only two rivals without a winner ask for review', () => {
  const signals = extractDateSignals('', { year: 2026, month: 7, day: 1 });
  const decide = (issueDate: string | null, confidence: number, ambiguous = false) =>
    createDateDecisionFromSignals({
      ...signals,
      issueDate,
      roles: { ...signals.roles, issueDate: { ...signals.roles.issueDate, confidence, ambiguous } },
    });
  expect(decide('2024-02-01', 0.82).fields.issueDate).toMatchObject({
    status: 'accepted',
    value: '2024-02-01',
  });
  expect(decide('2024-02-01', 0.81)).toMatchObject({ status: 'estimated', reviewRequired: false });
  expect(decide('2024-02-30', 0.9).fields.issueDate.status).toBe('missing');
  expect(decide(null, 0.4, true)).toMatchObject({ status: 'needs_review', reviewRequired: true });
  expect(createDateDecisionFromSignals(null)).toMatchObject({ status: 'accepted', reviewRequired: false });
});

const item = (value: string, source: string, score: number): LooseIdentifier => ({
  id: value,
  key: 'policy_number',
  label: 'Policy Number',
  value,
  source,
  score,
  confidence: 0.8,
});
const itemsOf = (...items: LooseIdentifier[]) => createIdentifierDecisionFromSignals({ items });

it('identifiers get their full form, and one doubtful item makes the decision doubtful', () => {
  const doubtful = { ...item('AB12345', 'x', 5), status: 'needs_review' as const, rank: -1 };
  const decision = itemsOf(item('XY98765', 'x', 9), doubtful);
  expect(decision).toMatchObject({ status: 'needs_review', confidence: 0.8, candidateCount: 2 });
  expect(decision.items?.[1]).toMatchObject({ rank: null, shape: null, family: 'policy_reference' });
  expect(itemsOf()).toEqual({
    status: 'missing',
    reason: 'identifier_not_detected',
    source: 'none',
    reviewRequired: false,
    candidateCount: 0,
    items: [],
  });
});
