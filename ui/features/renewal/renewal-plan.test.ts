import { expect, test } from 'vitest';
import { planFor, summarizeStep, valuesOf } from './renewal-plan.ts';

const PASSPORT = {
  docType: 'Identity',
  documentSubtype: 'Passport',
  documentTitle: null,
  providerName: 'Avonmere Passport Office',
  primaryLocation: null,
  ownerName: 'Ada Lovelace',
  dateOfBirth: null,
  primaryIdentifierValue: 'A1',
};

test.each([
  ['United States Department of State', 'Passport', 'Form DS-82'],
  ['U.S. Department of State', 'Passport', 'Form DS-82'],
  ['Avonmere Passport Office', 'Passport', 'Application'],
  ['United States Insurance', 'Motor Policy', 'Application'],
])('what %s issued as %s gets the step "%s"', (providerName, documentSubtype, title) => {
  expect(planFor({ ...PASSPORT, providerName, documentSubtype })[2].title).toBe(title);
});

test('a field shows what the vault knows until somebody has entered something, emptiness included', () => {
  const plan = planFor(PASSPORT)[2];
  const first = valuesOf(plan, {}, PASSPORT);
  expect(first).toEqual({
    fullLegalName: 'Ada Lovelace',
    dateOfBirth: '',
    mailingAddress: '',
    documentNumber: 'A1',
  });
  expect(summarizeStep(plan, first)).toBe('2 of 4 form fields');
  expect(valuesOf(plan, { ...first, fullLegalName: '' }, PASSPORT)['fullLegalName']).toBe('');
});
