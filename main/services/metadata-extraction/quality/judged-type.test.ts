import { expect, test } from 'vitest';
import { extractByRules } from '../testing/extract-by-rules.ts';

const DIARY = `Hollins Surgery
Your blood pressure diary
Morning 128/82 evening 131/85
Bring this diary to the nurse. Take your tablets as usual.`;

test('a paper that no rule can name gets the type that its words speak for, and nobody is asked about it', () => {
  const { fieldQuality, facts, consistencyDecision, ...extraction } = extractByRules(DIARY);
  expect(extraction).toMatchObject({
    docType: 'Medical',
    typeByRules: 'Other',
    documentSubtype: null,
    documentProfile: { id: 'generic_document' },
  });
  expect(fieldQuality['docType']).toMatchObject({ value: 'Medical', status: 'accepted' });
  expect(facts).toContainEqual(expect.objectContaining({ factKey: 'document_type', value: 'Medical' }));
  expect(consistencyDecision.reviewRequired).toBe(false);
});

test.each([
  ['a person has told it', DIARY, { docType: { value: 'Insurance' } }, 'Insurance'],
  ['the kind is certain', `Boarding Pass\n${DIARY}`, {}, 'Other'],
])('the type stands where %s', (_why, text, fields, docType) => {
  const trustedMetadata = { active: true, fields };
  expect(extractByRules(text, { trustedMetadata })).toMatchObject({ docType });
});
