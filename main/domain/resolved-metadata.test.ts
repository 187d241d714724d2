/*
 * Checks how one answer per metadata field is settled from several stores: a person's
 * confirmations, the date decision, the core that was read and the document's row. Stores are
 * asked in a fixed order; the first usable value wins and later ones become alternates. Only then
 * are dates compared with each other, so a field that won its own contest can still be dropped.
 * The later cases cover a person's word, which outranks the plausibility checks and can also
 * silence the other stores.
 */
import { describe, expect, test } from 'vitest';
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
  // The confirmed value is trimmed and gets confidence 1. The row's providerName is no alternate,
  // because the row is silent on any field that the core has as a key.
  expect(fields.providerName).toEqual({
    value: 'Acme Energy',
    source: 'trusted_metadata_v1',
    confidence: 1,
    evidence: 'letterhead',
    status: 'accepted',
    alternates: [{ value: 'ACME ENERGY LTD', source: 'metadata_core' }],
  });
  // An empty confirmation counts as no answer, so the next store is asked.
  expect(fields.ownerName).toMatchObject({ source: 'metadata_core', confidence: 0.8 });
  // The amount 0 is a value and stays as text, while the empty currency is left out. The
  // decision's expiryDate is refused for its status "missing", so the row's date answers.
  expect(values).toEqual({
    providerName: 'Acme Energy',
    ownerName: 'Asha Rao',
    amount: '0',
    expiryDate: '2030-01-01',
  });
  expect(governedKeys).toHaveLength(26);
});

test('confirmations that were switched off count for nothing', () => {
  const trustedMetadata = { active: false, fields: { providerName: { value: 'Other' } } };
  expect(resolveDocumentMetadata({ document: row, trustedMetadata }).fields.providerName?.source).toBe(
    'document_row',
  );
});

test("a reviewed core is a person's word, and a name from the family graph a suggestion", () => {
  // The core's own confidence of 0.2 is ignored once a person has reviewed it. Alternates stay
  // empty because the same core does not answer a second time as metadata_core.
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
  // The field's own 0.8 is capped at 0.72; the core's general 0.9 plays no part.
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
  // A dropped field stays governed, which lets withKnownValues overwrite it with null in the core.
  expect(governedKeys).toContain('expiryDate');
  const fields = { issueDate: { value: '2024-05-01' }, expiryDate: { value: '2024-05-01' } };
  expect(resolveDocumentMetadata({ trustedMetadata: { fields } }).values).toEqual(read);
});

test('a date that cannot be right stays out of the record, and one that only waits for review is in it', () => {
  const decided = { status: 'needs_review', value: '2026-02-01' };
  // Both stores matter here: a decision that needs review is refused only if the core holds an
  // explicit null for that date.
  const resolve = (expiryDate: string | null) =>
    resolveDocumentMetadata({
      metadataCore: { expiryDate },
      dateDecision: { fields: { expiryDate: decided } },
    });
  expect(resolve(null).values).toEqual({});
  expect(resolve('2026-02-01').values).toEqual({ expiryDate: '2026-02-01' });
});

// Insurance always counts as a term. The other types do so here because both dates are equal,
// which is why even "Other" loses its statementEndDate.
test.each(['Insurance', 'Property', 'Legal', 'Other'])(
  'the end of a term is the expiry date: %s',
  (docType) => {
    const dates = { statementEndDate: '2027-02-15', expiryDate: '2027-02-15' };
    const { values } = resolveDocumentMetadata({ metadataCore: { docType, ...dates } });
    expect(values).toEqual({ docType, expiryDate: '2027-02-15' });
  },
);

test('the number and the place of a reading stand in its decisions', () => {
  // For the identifier, the decision object is read before the flat field; for the location, the
  // flat field comes first and the decision only fills a gap.
  const { values } = resolveDocumentMetadata({
    metadataCore: {
      primaryIdentifier: { label: 'Policy Number', value: 'EMA-4471' },
      primaryIdentifierValue: null,
      locationDecision: { selected: { value: '4 Mill Lane' } },
    },
  });
  expect(values).toEqual({
    primaryIdentifierLabel: 'Policy Number',
    primaryIdentifierValue: 'EMA-4471',
    primaryLocation: '4 Mill Lane',
  });
});

test('what cannot be is never offered, unless a person said so', () => {
  // No row with an importedAt is given, so the birth date is measured against generatedAt and lies
  // after it.
  const read = {
    ownerName: 'Page 1 of 2',
    dateOfBirth: '2028-03-01',
    generatedAt: '2026-07-01T00:00:00.000Z',
  };
  expect(resolveDocumentMetadata({ metadataCore: read }).values).toEqual({});
  const trustedMetadata = { fields: { ownerName: { value: 'Page' } } };
  // Confirmed stores skip the plausibility check, so "Page" passes as a name. The birth date is
  // not confirmed and stays out.
  expect(resolveDocumentMetadata({ metadataCore: read, trustedMetadata }).values).toEqual({
    ownerName: 'Page',
  });
  const possible = { ...read, ownerName: 'Ellen Page', dateOfBirth: '1987-02-21' };
  expect(resolveDocumentMetadata({ metadataCore: possible }).values).toMatchObject({
    ownerName: 'Ellen Page',
  });
});

describe('what a person said', () => {
  const BY_PERSON = { tier: 3 };
  const BY_RULES = { tier: 1 };

  test.each([
    ['cleared', { fieldProvenance: { expiryDate: BY_PERSON } }, null],
    ['marked as absent', {}, { fieldStates: { expiryDate: { state: 'not_present' } } }],
  ])('a value that they %s comes back from no other store', (_, core, trustedMetadata) => {
    // Row and accepted decision both offer the date, yet the search stops before them. Only a
    // value in the trusted metadata could still answer for a cleared field.
    const { values } = resolveDocumentMetadata({
      document: { expiryDate: '2030-01-01' },
      metadataCore: core,
      trustedMetadata,
      dateDecision: { fields: { expiryDate: { status: 'accepted', value: '2030-01-01' } } },
    });
    expect(values).toEqual({});
  });

  // The Property row depends on the former expiry kept in fieldQuality: 2027-02-15 equals the
  // statement's end, so the period goes although the new expiry differs. Banking is no term type,
  // so the same match leaves its period alone.
  test.each([
    ['Insurance', 'corrected', '2028-02-15', {}],
    ['Insurance', 'cleared', null, {}],
    ['Property', 'corrected', '2028-02-15', {}],
    ['Banking', 'cleared', null, { statementStartDate: '2026-02-16', statementEndDate: '2027-02-15' }],
  ])(
    'leaves the former end of a term nowhere, and a statement its period: %s, %s',
    (docType, _, expiryDate, period) => {
      const { values } = resolveDocumentMetadata({
        metadataCore: {
          docType,
          expiryDate,
          statementStartDate: '2026-02-16',
          statementEndDate: '2027-02-15',
          fieldQuality: { expiryDate: { value: '2027-02-15' } },
          fieldProvenance: {
            expiryDate: BY_PERSON,
            statementEndDate: BY_RULES,
            statementStartDate: BY_RULES,
          },
        },
      });
      // Spreading null adds nothing, so the cleared rows expect no expiryDate key at all.
      expect(values).toEqual({ docType, ...(expiryDate && { expiryDate }), ...period });
    },
  );

  test('makes theirs only the fields that they saw', () => {
    // Provenance of a single field outweighs the source of the whole core: gender, at tier 1, is
    // answered as an ordinary reading.
    const { fields } = resolveDocumentMetadata({
      metadataCore: {
        source: 'manual_review',
        ownerName: 'Asha Rao',
        gender: 'Female',
        fieldProvenance: { ownerName: BY_PERSON, gender: BY_RULES },
      },
    });
    expect([fields.ownerName?.source, fields.gender?.source]).toEqual(['manual_review', 'metadata_core']);
  });
});
