import { expect, test } from 'vitest';
import { resolveDocumentMetadata } from './resolved-metadata.ts';

const row = { providerName: 'Acme Energy', expiryDate: '2030-01-01', extractionConfidence: 0.6 };

test('each field is answered by the strongest store that knows it, and lists what it overruled', () => {
  const { fields, values, governedKeys } = resolveDocumentMetadata({
    document: row,
    metadataCore: {
      providerName: 'ACME ENERGY LTD',
      ownerName: 'Asha Rao',
      confidence: 0.8,
      amount: 0,
      currency: '',
    },
    trustedMetadata: {
      fields: { providerName: { value: ' Acme Energy ', evidence: 'letterhead' }, ownerName: { value: '' } },
    },
    dateDecision: { fields: { expiryDate: { status: 'missing', value: '2031-01-01' } } },
  });
  expect(fields.providerName).toEqual({
    value: 'Acme Energy',
    source: 'trusted_metadata_v1',
    confidence: 1,
    evidence: 'letterhead',
    status: 'accepted',
    alternates: [
      { value: 'ACME ENERGY LTD', source: 'metadata_core' },
      { value: 'Acme Energy', source: 'document_row' },
    ],
  });
  expect(fields.ownerName).toMatchObject({ source: 'metadata_core', confidence: 0.8 });
  expect(values).toEqual({
    providerName: 'Acme Energy',
    ownerName: 'Asha Rao',
    amount: '0',
    expiryDate: '2030-01-01',
  });
  expect(governedKeys).toHaveLength(25);
});

test('confirmations that were switched off count for nothing', () => {
  const trustedMetadata = { active: false, fields: { providerName: { value: 'Other' } } };
  expect(resolveDocumentMetadata({ document: row, trustedMetadata }).fields.providerName?.source).toBe(
    'document_row',
  );
});

test("a reviewed core is a person's word, and a name from the family graph a suggestion", () => {
  const reviewed = resolveDocumentMetadata({
    metadataCore: { source: 'Manual_Review', ownerName: 'Asha Rao', confidence: 0.2 },
  });
  expect(reviewed.fields.ownerName).toMatchObject({ source: 'manual_review', confidence: 1, alternates: [] });
  const suggested = resolveDocumentMetadata({
    metadataCore: {
      spouseName: 'Ravi Rao',
      confidence: 0.9,
      fieldQuality: {
        spouseName: { source: 'family_graph_document_tiebreak', confidence: 0.8, evidence: 'W/O' },
      },
    },
  });
  expect(suggested.fields.spouseName).toMatchObject({
    confidence: 0.72,
    status: 'needs_review',
    evidence: 'W/O',
  });
});

test('one date stays in one role, unless a person confirmed it in several', () => {
  const read = { issueDate: '2024-05-01', expiryDate: '2024-05-01' };
  const { values, governedKeys } = resolveDocumentMetadata({ metadataCore: read });
  expect(values).toEqual({ issueDate: '2024-05-01' });
  expect(governedKeys).toContain('expiryDate');
  const fields = { issueDate: { value: '2024-05-01' }, expiryDate: { value: '2024-05-01' } };
  expect(resolveDocumentMetadata({ trustedMetadata: { fields } }).values).toEqual(read);
});

test('the end of the time that a policy covers is its expiry date', () => {
  const dates = { statementEndDate: '2027-02-15', expiryDate: '2027-02-15' };
  const of = (docType: string) => resolveDocumentMetadata({ metadataCore: { docType, ...dates } }).values;
  expect(of('Insurance')).toEqual({ docType: 'Insurance', expiryDate: '2027-02-15' });
  expect(of('Banking')).toEqual({ docType: 'Banking', statementEndDate: '2027-02-15' });
});
