import { expect, test } from 'vitest';
import { NOTE_FORMS } from './notes.ts';

const core = NOTE_FORMS.metadata_core_v1;

test('a sound note is the stored one itself, with all that this build does not know', () => {
  const stored = {
    ownerName: 'Ada',
    amount: '12.50',
    expiryDate: null,
    courtName: 'High Court',
    ownerDecision: { value: 'Ada', items: [{ value: 'Ada', weight: 3 }] },
    fieldProvenance: { courtName: { tier: 3, sequence: 1, deviceId: 'phone' } },
  };
  expect(core(stored)).toBe(stored);
});

test.each([
  ['a text that is a number', { ownerName: 12 }, { ownerName: '12' }],
  ['a text that is none', { ownerName: { first: 'Ada' } }, { ownerName: null }],
  ['a number in words', { confidence: '0.9' }, { confidence: 0.9 }],
  ['a decision that is none', { ownerDecision: 'Ada' }, { ownerDecision: null }],
  [
    'a candidate that is none',
    { identifierDecision: { items: [{ value: 'A1', weight: 3 }, 'A2', null] } },
    { identifierDecision: { items: [{ value: 'A1', weight: 3 }] } },
  ],
  ['a list that is none', { parties: { name: 'Ada' } }, { parties: null }],
  [
    'the word of an earlier build on a field',
    { fieldStates: { expiryDate: 'not_present' } },
    { fieldStates: { expiryDate: { state: 'not_present' } } },
  ],
  [
    'the bare number of an earlier build',
    { primaryIdentifier: 'A1' },
    { primaryIdentifier: { key: 'primary_identifier', label: 'Primary Identifier', value: 'A1' } },
  ],
])('%s is brought into its form, and nothing else changes', (_what, stored, sound) => {
  const besides = { courtName: 'High Court', providerName: 'Acme' };
  expect(core({ ...besides, ...stored })).toEqual({ ...besides, ...sound });
});

test('what a person confirmed in an earlier build is a value, or that there is none', () => {
  const fields = { ownerName: 'Ada', expiryDate: 'not_present', amount: { value: 5 } };
  expect(NOTE_FORMS.trusted_metadata_v1({ fields })).toEqual({
    fields: { ownerName: { value: 'Ada' }, expiryDate: { state: 'not_present' }, amount: { value: 5 } },
  });
});

test('what is no note is none', () => {
  for (const stored of [null, 'text', ['a list'], 5]) expect(core(stored)).toBeNull();
});
