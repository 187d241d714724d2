/*
 * Pins down when a text passes as a person's name and how well it scores. The first table expects
 * one reason for each refused value, which rests on the order of the tests: "World Health
 * Organisation" is refused for "health" before the test for organisations is reached. The second
 * table checks the score, which starts at 0.35 and rises with the shape of the name and with what
 * its evidence says.
 */
import { expect, test } from 'vitest';
import { inspectPersonCandidate, looksLikeOrganizationName } from './person-candidate-quality.ts';

test.each([
  [' \n ', 'person_value_empty'],
  ['Asha Rao 2', 'person_shape_invalid'],
  ['asha@example.org', 'person_shape_invalid'],
  ['One Two Three Four Five Six Seven', 'person_shape_invalid'],
  ['A'.repeat(81), 'person_shape_invalid'],
  ['Issued to Asha Rao', 'person_value_is_sentence_fragment'],
  ['City Hospital', 'person_value_contains_domain_terms'],
  ['Add-On Cover', 'person_value_contains_domain_terms'],
  ['Member ID', 'person_value_contains_metadata_label'],
  ['invoiceno', 'person_value_contains_metadata_label'],
  ['Rao Traders Pvt. Ltd.', 'person_value_looks_like_organization'],
  ['Rao & Co.', 'person_value_looks_like_organization'],
  ['World Health Organisation', 'person_value_contains_domain_terms'],
  ['Patient Name', 'person_value_is_label_or_fragment'],
  ['Insured Person Details', 'person_value_is_label_or_fragment'],
])('%j is no name: %s', (value, reason) => {
  expect(inspectPersonCandidate(value)).toEqual({ valid: false, reason, quality: 0 });
});

/**
 * The 300 characters of filler take this past the limit for short evidence, so the caption still
 * counts but the bonus for a short line does not: 35 + 25 + 15 gives 0.75.
 */
const long = `Insured Name: Asha Rao ${'x '.repeat(150)}`;

test.each([
  ['ASHA RAO', { evidence: 'S/O Mr ASHA RAO' }, 1, true],
  ['Asha M. Rao', {}, 0.6, false],
  ['Asha', {}, 0.35, false],
  ['José Núñez', { evidence: 'Mr José Núñez' }, 0.6, false],
  ["Anne-Marie O'Neill", { evidence: 'Patient name Mrs Anne, DOB', crossReaderConfirmed: true }, 1, true],
  ['Asha Rao', { evidence: long }, 0.75, false],
  ['Members Rao', {}, 0.6, false],
  ['Member of the Rao', {}, 0.6, false],
])('%s, read from %j', (value, context, quality, structurallyValidated) => {
  expect(inspectPersonCandidate(value, context)).toEqual({
    valid: true,
    reason: null,
    quality,
    structurallyValidated,
  });
});

test('an organisation is known by a whole word', () => {
  expect(looksLikeOrganizationName('Rao Traders Ltd.')).toBe(true);
  expect(looksLikeOrganizationName('Ltdson')).toBe(false);
});
