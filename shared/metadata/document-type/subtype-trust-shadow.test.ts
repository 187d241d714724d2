import { expect, it } from 'vitest';
import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type { SubtypeCandidate } from '../records/field-candidate.ts';
import { evaluateSubtypeTrustShadow } from './subtype-trust-shadow.ts';

it.each<[string, string, Partial<MetadataExtractionResult>, object]>([
  [
    'has nothing to say about nothing',
    '',
    {},
    { currentSubtype: null, recommendedSubtype: null, comparison: 'abstained', margin: 0, candidates: [] },
  ],
  [
    'believes a person',
    '',
    { documentSubtype: 'PASSPORT', source: 'heuristic+trusted_override' },
    { comparison: 'agreed', trusted: true, recommendedSubtype: 'Passport' },
  ],
  [
    'believes a rule that the heading confirms',
    'REPUBLIC OF IRELAND\nPassport of the Republic',
    { documentSubtypeCandidates: [candidate('Passport', 'deterministic_subtype')] },
    { trusted: true, margin: 7, comparison: 'disagreed' },
  ],
  [
    'believes a caption whose document carries the expected number',
    '',
    {
      documentSubtypeCandidates: [candidate('PAN Card', 'label_value_subtype')],
      primaryIdentifierLabel: 'PAN',
    },
    { trusted: true, candidates: [{ score: 8, evidenceFamilies: [{}, { value: 'pan_number' }] }] },
  ],
  [
    'adds up different witnesses, and no witness twice',
    '',
    {
      documentSubtypeCandidates: [
        candidate('Passport', 'subtype_signal'),
        candidate('passport', 'canonical_label'),
        candidate('Passport', 'local-model-guarded'),
      ],
    },
    {
      trusted: false,
      candidates: [
        { score: 5, originalSources: ['subtype_signal', 'canonical_label', 'local-model-guarded'] },
      ],
    },
  ],
])('%s', (_, text, extraction, expected) => {
  expect(evaluateSubtypeTrustShadow(text, extraction, { authorityRequested: true })).toMatchObject({
    authorityRequested: true,
    authorityApplied: false,
    ...expected,
  });
});

function candidate(value: string, source: string): SubtypeCandidate {
  return { value, source, confidence: 0.8 };
}
