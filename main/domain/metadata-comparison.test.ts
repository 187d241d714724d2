import { expect, test } from 'vitest';
import { buildMetadataComparison } from './metadata-comparison.ts';

const PRIMARY = {
  providerName: 'ACME Power Ltd.',
  expiryDate: '2030-01-31',
  amount: 0,
  identifierDecision: { items: [{ label: 'Account', value: 'A-1' }] },
};

test.each([
  [{ ...PRIMARY, expiryDate: null }, 'metadata_aligned', { oneMissingFields: 1, matchingFields: 3 }],
  [{ ...PRIMARY, providerName: 'acme power ltd' }, 'review_metadata_differences', { differentFields: 1 }],
  [{ ...PRIMARY, providerName: 'acme  POWER, Ltd.' }, 'metadata_aligned', { matchRatio: 1 }],
  [{}, 'review_metadata_differences', { oneMissingFields: 4, matchRatio: 0 }],
])(
  'readers are compared by what their texts were understood as: %o',
  (extraction, recommendation, counts) => {
    const { summary, components } = buildMetadataComparison(
      { extraction: PRIMARY },
      [{ parser: 'other', extraction }],
      new Date(0),
    );
    expect(summary).toMatchObject({ recommendation, ...counts });
    expect(components[0]).toMatchObject({ id: 'other', label: 'other' });
  },
);
