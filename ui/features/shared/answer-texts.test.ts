/*
 * Checks that stored dates and sums are reformatted in answers and metadata quotes, while chunk
 * quotes stay unchanged.
 */
import { expect, test } from 'vitest';
import { writeAnswer, writeQuote } from './answer-texts.ts';

test('stored details are written in the person’s own formats, quotes of a paper as they stand', () => {
  expect(writeAnswer('The expiry date is "2027-02-14".')).toBe('The expiry date is "Feb 14, 2027".');
  expect(writeAnswer('1. Policy: The Premium is "1773.8 USD". 2. The Year is "2027".')).toBe(
    '1. Policy: The Premium is "$1,773.80". 2. The Year is "2027".',
  );
  // In the second line neither date nor sum directly follows a lone caption and fills the rest, so
  // both stay.
  const quote = 'Issue Date: 2026-01-06\nEvidence: Date of Incident: 2026-01-06, 12 USD';
  expect(writeQuote({ quote, source: 'metadata' })).toBe(
    'Issue Date: Jan 6, 2026\nEvidence: Date of Incident: 2026-01-06, 12 USD',
  );
  expect(writeQuote({ quote, source: 'chunk' })).toBe(quote);
});
