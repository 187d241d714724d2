import { expect, test } from 'vitest';
import { computeCompositeConfidence, computeReviewDecision, toConfidenceBand } from './review-decision.ts';

const MODEL = 'local-model-guarded';

test.each([
  [
    { processingConfidence: 0.95, extractionConfidence: 0.92, extractionSource: MODEL },
    0.9335,
    'high',
    'auto_verified_high_confidence',
  ],
  [
    { processingConfidence: 0.95, extractionConfidence: 0.92, extractionSource: 'Heuristic' },
    0.8635,
    'medium',
    'medium_confidence_requires_review',
  ],
  [
    {
      processingConfidence: 0.95,
      extractionConfidence: 0.92,
      extractionSource: MODEL,
      dateReviewRequired: true,
    },
    0.9335,
    'high',
    'critical_guardrail_failed',
  ],
  [
    { processingConfidence: 0.6, extractionConfidence: 0.7, extractionSource: 'heuristic-fallback' },
    0.585,
    'low',
    'low_confidence_requires_review',
  ],
  [
    {
      processingConfidence: 0.95,
      extractionConfidence: 0.95,
      extractionSource: MODEL,
      processingNeedsReview: true,
    },
    0.95,
    'high',
    'manual_review_required',
  ],
  [
    { processingConfidence: 1, extractionConfidence: 1, extractionSource: 'heuristic' },
    0.93,
    'high',
    'auto_verified_high_confidence',
  ],
  [
    { processingConfidence: 0.05, extractionConfidence: 0.05, extractionSource: 'heuristic' },
    0,
    'low',
    'low_confidence_requires_review',
  ],
  [undefined, 0, 'low', 'low_confidence_requires_review'],
])('%j gives %d, %s and %s', (input, compositeConfidence, confidenceBand, policyReason) => {
  const isReady = policyReason === 'auto_verified_high_confidence';
  expect(computeReviewDecision(input)).toEqual({
    reviewRequired: !isReady,
    finalStatus: isReady ? 'ready' : 'needs_review',
    confidenceBand,
    compositeConfidence,
    policyReason,
  });
});

test('the band follows from the rounded confidence', () => {
  const bandOf = (confidence: number) => toConfidenceBand(computeCompositeConfidence(confidence, confidence));
  expect([0.89996, 0.89994, 0.75].map(bandOf)).toEqual(['high', 'medium', 'medium']);
});

test('where the details were judged one by one, they alone tell whether a person has to look', () => {
  const byRules = { processingConfidence: 0.9, extractionConfidence: 0.84, extractionSource: 'heuristic' };
  expect(
    computeReviewDecision({ ...byRules, extractionNeedsReview: true, detailsToCheck: [] }),
  ).toMatchObject({ reviewRequired: false, finalStatus: 'ready' });
  const detailsToCheck = [{ field: 'ownerName', label: 'Owner' }];
  expect(computeReviewDecision({ ...byRules, detailsToCheck })).toMatchObject({
    reviewRequired: true,
    detailsToCheck,
  });
});
