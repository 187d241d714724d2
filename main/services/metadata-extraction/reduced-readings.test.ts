import { expect, test } from 'vitest';
import { applyPlatformCandidateDiscoveryPolicy } from './candidate-discovery.ts';
import type { PartialExtraction } from './extraction-stages.ts';
import { isGroundedIdentifierSignalPreservable } from './grounded/grounded-identifiers.ts';
import { isValidatedOwnerSignalPreservable } from './grounded/grounded-owners.ts';
import { preserveGroundedProviderCandidates } from './grounded/grounded-providers.ts';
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
  expect(kept.expiryDate).toBe('2027-12-31');
  expect(kept.candidateDiscovery).toMatchObject({
    appleNlpRequired: true,
    heuristicFieldCandidatesUsed: false,
  });
});

test.each([
  [{ value: 'Ab', confidence: 1 }, undefined],
  [{ value: 'Acme', confidence: 0.5 }, undefined],
  [{ value: 'Acme' }, 0.78],
])('the issuer %j is kept with confidence %j', (candidate, confidence) => {
  const reading = { providerCandidates: [candidate, candidate] } as unknown as PartialExtraction;
  expect(preserveGroundedProviderCandidates(reading).map((kept) => kept.confidence)).toEqual(
    confidence === undefined ? [] : [confidence],
  );
});

test.each([
  [{ source: 'identifier_signal', confidence: 0.5, score: 8 }, false],
  [{ source: 'identifier_signal', confidence: 0.5, score: 9 }, true],
  [{ source: 'layout_table_identifier', confidence: 0.9 }, true],
  [{ source: 'unlabeled_identifier_context', confidence: 1, score: 20 }, false],
])('the identifier %j is kept: %s', (item, isKept) => {
  expect(isGroundedIdentifierSignalPreservable({ value: 'NG-4471', ...item })).toBe(isKept);
});

test.each([
  [{ source: 'mrz_document_structure' }, true],
  [{ role: 'policyholder', confidence: 0.8, label: 'Name', evidence: 'Policyholder Name: Asha Rao' }, false],
  [
    { role: 'policyholder', confidence: 0.8, label: 'Insured', evidence: 'Policyholder Name: Asha Rao' },
    true,
  ],
  [{ role: 'holder', confidence: 0.9, label: 'Holder', evidence: 'Holder Name: Asha Rao' }, false],
])('the owner %j is kept: %s', (item, isKept) => {
  const reading = { documentProfile: { id: 'identity_document' } } as unknown as PartialExtraction;
  expect(isValidatedOwnerSignalPreservable(item, reading)).toBe(isKept);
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
