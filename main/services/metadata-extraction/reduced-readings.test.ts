import { expect, test } from 'vitest';
import { applyPlatformCandidateDiscoveryPolicy } from './candidate-discovery.ts';
import { isGroundedIdentifierSignalPreservable } from './grounded/grounded-identifiers.ts';
import { createKeyValueOnlyFallbackExtraction } from './key-value-fallback.ts';
import { extractByRules } from './testing/extract-by-rules.ts';

const POLICY = `Northgate Insurance Ltd
Policy Number: NG-4471-2093
Name of Insured: Asha Rao
Expiry Date: 31/12/2027
Total premium: USD 420.00`;

test('without the rules only what is well grounded is left', () => {
  const reading = extractByRules(POLICY);
  const kept = applyPlatformCandidateDiscoveryPolicy(reading, { mode: 'apple_nlp' });
  expect(kept).toMatchObject({
    amount: null,
    currency: null,
    authorName: null,
    primaryLocation: null,
    entityFacts: [],
  });
  expect([kept.providerName, kept.ownerName]).toEqual(['Northgate Insurance Ltd', 'Asha Rao']);
  expect(kept.expiryDate).toBe('2027-12-31');
  expect(kept.candidateDiscovery).toMatchObject({
    appleNlpRequired: true,
    heuristicFieldCandidatesUsed: false,
  });
});

test.each([
  [{ source: 'printed_numbers', status: 'accepted' as const }, true],
  [{ source: 'printed_numbers', status: 'needs_review' as const }, false],
  [{ source: 'mrz_document_structure' }, true],
  [{ source: 'ocr_field_pair_candidate', status: 'accepted' as const }, false],
])('the identifier %j is kept: %s', (item, isKept) => {
  expect(isGroundedIdentifierSignalPreservable({ value: 'NG-4471', ...item })).toBe(isKept);
});

test('a document that is known by its printed pairs alone has its title from its file', () => {
  const reduced = createKeyValueOnlyFallbackExtraction(extractByRules(POLICY), 'car_policy.pdf');
  expect(reduced).toMatchObject({
    documentTitle: 'car policy',
    documentTitleConfidence: 0.38,
    primaryLocation: null,
  });
  expect(reduced.confidence).toBeLessThanOrEqual(0.68);
  expect(reduced.fallbackKeyValues).toContainEqual(
    expect.objectContaining({ label: 'Policy Number', value: 'NG-4471-2093', source: 'fallback_key_value' }),
  );
});
