import { describe, expect, it } from 'vitest';
import { metadataFieldRegistry as registry } from './metadata-field-registry.ts';

describe('printed captions', () => {
  it.each([
    ["Father's Name", 'parentGuardianName', 12],
    ['FATHER / GUARDIAN', 'parentGuardianName', 5],
    ['Beneficiary Name', 'beneficiaryName', 3],
    ['DATE-OF-ISSUE', 'issueDate', 5],
    ['DOB', 'dateOfBirth', 3],
    ['D.O.B.', undefined, 99],
    ['Issuer / Provider', 'providerName', 0],
    ['providerName', 'providerName', 1],
    ['Document Title', 'documentTitle', 2],
    ['documentTitle', 'documentTitle', 1],
    ['Title', 'documentTitle', 3],
    ['People / Parties', 'partyDecision', 3],
    ['Gender', 'gender', 2],
    ['Document Number', 'primaryIdentifier', 6],
    ['Passport Number', 'primaryIdentifier', 11],
    ['Terms & Conditions', undefined, 99],
    ['', undefined, 99],
  ])('%s names %s', (caption, key, priority) => {
    expect(registry.getCanonicalFieldGroup(caption)?.key).toBe(key);
    expect(registry.getCanonicalFieldLabelPriority(caption)).toBe(priority);
  });
});

describe('rows of either review surface', () => {
  it.each([
    [{ inputName: 'expiryDate', fieldKey: 'issueDate' }, 'expiryDate', 'expiryDate'],
    [{ fieldId: 'missing_statementPeriod' }, 'statementStartDate', 'statementStartDate'],
    [{ key: 'row-7', label: 'Date of Issue' }, 'issueDate', 'issueDate'],
    [{ key: 'partyDecision' }, 'partyDecision', 'ownerName'],
    ['primaryIdentifier', 'primaryIdentifier', 'primaryIdentifierValue'],
    [{ fieldId: 'toString' }, undefined, undefined],
    [{}, undefined, undefined],
    [null, undefined, undefined],
  ])('%j is %s', (row, key, inputName) => {
    const identity = registry.resolveFieldIdentity(row);
    expect([identity?.key, identity?.inputName]).toEqual([key, inputName]);
  });

  it('knows one field on both surfaces, and never two unknown ones', () => {
    expect(registry.isSameField({ label: 'DOB' }, { fieldId: 'missing_dateOfBirth' })).toBe(true);
    expect(registry.isSameField({ label: '?' }, { label: '?' })).toBe(false);
  });
});

it('derives every other list from the one list of fields', () => {
  expect(registry.fields).toHaveLength(37);
  expect(registry.canonicalFieldGroups).toHaveLength(25);
  expect(registry.grammarFieldKeys).toHaveLength(30);
  expect(registry.qualityFieldKeys).toHaveLength(25);
  expect(registry.reviewScalarFieldKeys).toHaveLength(26);
  expect(registry.comparisonFieldDefs).toHaveLength(18);
  expect(Object.keys(registry.missingFieldInputMap)).toHaveLength(29);
  expect(Object.keys(registry.qualityFieldInputMap)).toHaveLength(25);
  expect(registry.qualityFieldInputMap.partyDecision).toBe('ownerName');
  expect(registry.partyRoleFieldKeys).toEqual({
    parent_or_guardian: 'parentGuardianName',
    spouse: 'spouseName',
    nominee: 'nomineeName',
    beneficiary: 'beneficiaryName',
  });
  expect(registry.datePreviewFields.map((field) => field.label).slice(-3)).toEqual([
    'Registration Date',
    'Statement Start',
    'Statement End',
  ]);
  expect(registry.getField(' docType')).toBeUndefined();
  expect(() => (registry.fields as unknown[]).push('field')).toThrow(TypeError);
});
