import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import {
  buildDuplicateSignature,
  type DuplicateSignatureInput,
  duplicateSignatureSimilarity,
} from './duplicate-signature.ts';

const sha256 = (text: string) => createHash('sha256').update(text).digest('hex');
const signatureOf = (input: DuplicateSignatureInput) => buildDuplicateSignature(input, sha256);
const valuesOf = (input: DuplicateSignatureInput) =>
  signatureOf(input).values.map(({ category, value }) => `${category}: ${value}`);

test('a document that says nothing has an empty signature', () => {
  expect(signatureOf({ document: {} })).toEqual({
    version: 'v1',
    hash: 'e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855',
    text: '',
    values: [],
    valueCount: 0,
    strongValueCount: 0,
  });
});

test('a signature holds what identifies the document, in a fixed order', () => {
  const signature = signatureOf({
    document: { docType: 'Identity', issueDate: '2020-01-01' },
    metadataCore: {
      documentProfile: { id: 'identity_document', label: 'Identity Document' },
      documentSubtype: 'PAN Card',
      ownerName: 'Asha  Rao',
      primaryIdentifier: { key: 'pan_number', value: 'PAN No. ABCDE1234F' },
      issueDate: '2024-05-01',
      expiryDate: '2024-05-01',
    },
    reliability: { identifierDecision: { items: [{ value: 'abcde-1234-f' }] } },
    facts: [
      { factKey: 'person_name', value: 'Ravi Rao', category: 'person' },
      { factKey: 'country', value: 'India', category: 'classification' },
    ],
  });
  expect(signature.text.split('\n')).toEqual([
    'identity document',
    'identity',
    'pan card',
    'asha rao',
    'abcde1234f',
    '2024 05 01',
    'ravi rao',
  ]);
  expect(signature.values[4]).toEqual({
    category: 'identifier',
    value: 'abcde1234f',
    normalized: 'abcde1234f',
    strength: 'strong',
  });
  expect([signature.valueCount, signature.strongValueCount]).toEqual([7, 3]);
  expect(signature.hash).toBe(sha256(signature.text));
});

test("a person's word goes before the reading, while it is active", () => {
  const input = (active: boolean) => ({
    metadataCore: { ownerName: 'Asha Roo' },
    trustedMetadata: { active, fields: { ownerName: { value: 'Asha Rao' } } },
  });
  expect(valuesOf(input(true))).toEqual(['owner: Asha Rao']);
  expect(valuesOf(input(false))).toEqual(['owner: Asha Roo']);
});

test('values that identify nothing are left out', () => {
  const metadataCore = {
    documentTitle: '2024',
    providerName: 'India',
    ownerName: 'आशा राव',
    documentSubtype: 'ID',
  };
  expect(valuesOf({ metadataCore })).toEqual([]);
});

test('content is read from the first 80 facts, identifiers from all', () => {
  const filler = Array.from({ length: 80 }, () => ({ factKey: 'note', value: 'note', category: 'other' }));
  const facts = [
    ...filler,
    { factKey: 'signer', value: 'Ravi Rao', category: 'person' },
    { factKey: 'policy_number', label: 'Policy', value: 'P 123456' },
    { factKey: 'policy_number', value: 'P 777777' },
  ];
  expect(valuesOf({ facts })).toEqual(['identifier: p123456']);
});

test('a signature that holds all of a smaller one is fully alike', () => {
  expect(duplicateSignatureSimilarity('alpha beta 1234567', 'alpha\nbeta')).toBe(1);
  expect(duplicateSignatureSimilarity('alpha beta gamma', 'alpha delta epsilon')).toBe(0.333);
  expect(duplicateSignatureSimilarity('alpha', 'in document')).toBe(0);
});
