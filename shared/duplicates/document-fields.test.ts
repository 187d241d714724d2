import { expect, test } from 'vitest';
import { COMPARISON_METADATA_FIELDS, comparisonSignature } from './comparison-metadata-fields.ts';
import { buildDocumentFields, type DocumentFieldsInput } from './document-fields.ts';

const fieldsOf = (input: DocumentFieldsInput) => Object.fromEntries(buildDocumentFields(input));

test('the signature changes with what is compared, and with nothing else', () => {
  const core = { amount: 12, fieldQuality: { amount: { status: 'accepted' } } };
  expect(comparisonSignature(null)).toBe(JSON.stringify(Array(20).fill(null)));
  expect(comparisonSignature({ ...core, currency: 'INR' })).toBe(comparisonSignature(core));
  for (const field of COMPARISON_METADATA_FIELDS)
    expect(comparisonSignature({ ...core, [field]: 'other' })).not.toBe(comparisonSignature(core));
});

test('one value written in several ways is kept once, in its first form', () => {
  const facts = [
    { factKey: 'owner_name', value: 'Asha Rao' },
    { factKey: 'party_document_holder', value: 'Asha Roo' },
    { factKey: 'address', value: '12 Lake  Road', normalizedValue: '12 lake road' },
  ];
  expect(fieldsOf({ core: { ownerName: 'ASHA RAO', amount: 0 }, facts })).toEqual({
    ownerName: ['ASHA RAO', 'Asha Roo'],
    amount: ['0'],
    primaryLocation: ['12 lake road'],
  });
});

test('the core goes before the row, and estimates stay out', () => {
  const core = {
    issueDate: '2024-05-01',
    expiryDate: '',
    dateOfBirth: '1990-01-01',
    parentGuardianName: 'Ravi Rao',
    fieldQuality: {
      dateOfBirth: { status: 'estimated', source: 'heuristic' },
      parentGuardianName: { status: 'estimated', source: 'manual_review' },
    },
  };
  const document = { issueDate: '2020-01-01', expiryDate: '2034-04-30' };
  expect(fieldsOf({ core, document, ownerName: 'Asha Rao' })).toEqual({
    ownerName: ['Asha Rao'],
    issueDate: ['2024-05-01'],
    expiryDate: ['2034-04-30'],
    parentGuardianName: ['Ravi Rao'],
  });
});

test('identifiers go under their canonical keys, and facts about the import nowhere', () => {
  const facts = [
    { factKey: 'passport_number', label: 'Previous Passport No', value: 'Z1234567', category: 'identifier' },
    { factKey: 'pan_number', label: "Nominee's PAN", value: 'ABCDE1234F', category: 'identifier' },
    { factKey: 'file_name', value: 'scan.pdf', category: 'system' },
    { factKey: 'renew', value: 'Renew soon', category: 'Action' },
  ];
  expect(fieldsOf({ facts })).toEqual({
    old_passport_number: ['z1234567'],
    nominee_pan_number: ['abcde1234f'],
  });
});

test('identifiers read from the text count only while no stored one exists', () => {
  const reading = {
    key: 'pan_number',
    value: 'ABCDE1234F',
    reason: 'labeled_identifier_pattern',
    confidence: 0.6,
  };
  const textIdentifiers = [
    reading,
    { ...reading, key: 'uan', confidence: 0.59 },
    { ...reading, key: 'vin', reason: 'unlabeled_identifier_context' },
  ];
  expect(fieldsOf({ textIdentifiers })).toEqual({ pan_number: ['ABCDE1234F'] });
  expect(fieldsOf({ textIdentifiers, facts: [{ category: 'identifier', value: '1' }] })).toEqual({});
});
