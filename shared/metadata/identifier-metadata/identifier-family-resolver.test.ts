/*
 * Pins down which family an identifier gets, how lacking family fields are filled, how a wanted
 * family is compared and which values pass as identifiers. The first table sends an identifier and
 * its context through the resolver; the later cases call the helpers directly. The inputs are
 * literals, so no case depends on another having run.
 */
import { describe, expect, it } from 'vitest';
import {
  enrichIdentifierFamily,
  identifierSatisfiesFamily,
  KNOWN_IDENTIFIER_FAMILIES,
  resolveIdentifierFamily,
  valueLooksIdentifierLike,
} from './identifier-family-resolver.ts';

// The two residence card rows differ only in their value: the bare digits of 12345678 do not pass
// as an identifier, so the label gets no say and the key's own family comes back with 0.95.
describe('the family of an identifier', () => {
  it.each([
    [{ key: 'pan_number' }, {}, 'identity_reference', 0.95, 'known_identifier_key'],
    [{ key: 'Aadhaar Number' }, {}, 'identity_reference', 0.95, 'known_identifier_key'],
    [
      { key: 'document_id', label: 'Residence Card Number', value: 'RC1234567' },
      {},
      'identity_reference',
      0.86,
      'identity_label_semantics',
    ],
    [
      { key: 'document_id', label: 'Residence Card Number', value: '12345678' },
      {},
      'document_reference',
      0.95,
      'known_identifier_key',
    ],
    [
      { key: 'certificate_number', label: 'Policy Certificate No', value: 'PC-2231-77' },
      {},
      'policy_reference',
      0.84,
      'policy_label_semantics',
    ],
    [
      { key: 'reference_number', value: 'AB1234567' },
      { documentProfile: { id: 'identity_document' } },
      'identity_reference',
      0.78,
      'identity_document_context',
    ],
    [
      { key: 'identity_reference', value: '57306699' },
      {},
      'document_reference',
      0.55,
      'generic_document_reference',
    ],
    [{ label: 'Member No', value: 'M-22817' }, {}, 'account_reference', 0.82, 'account_label_semantics'],
  ])('%j in %j', (identifier, context, family, familyConfidence, familyReason) => {
    // This is a partial match: the `families` list is not compared, so a changed secondary family
    // would not show in this table.
    expect(resolveIdentifierFamily(identifier, context)).toMatchObject({
      family,
      familyConfidence,
      familyReason,
    });
  });

  it('fills only what the identifier lacks', () => {
    // The given list stays, less its duplicate, while the primary family still comes from the key,
    // because the fields are filled one by one.
    const known = { key: 'pan_number', families: ['tax_reference', 'tax_reference'], familyConfidence: 0.4 };
    expect(enrichIdentifierFamily(known)).toEqual({
      key: 'pan_number',
      family: 'identity_reference',
      families: ['tax_reference'],
      familyConfidence: 0.4,
      familyReason: 'known_identifier_key',
    });
    expect(enrichIdentifierFamily({ key: 'vin', familyConfidence: null }).familyConfidence).toBe(0.95);
  });

  it('is satisfied by any of its families', () => {
    const identifier = { family: 'tax_reference', families: ['identity_reference'] };
    expect(identifierSatisfiesFamily(identifier, 'identity_reference')).toBe(true);
    expect(identifierSatisfiesFamily(identifier, ' ')).toBe(false);
  });
});

// AB-123 passes with five characters once its hyphen is dropped; ABCDEFGH has no digit and passes
// on its eight letters.
it.each([
  ['12/05/2024', false],
  ['2024-05-12', false],
  ['$1,250.00', false],
  ['57306699', false],
  ['12 Park Road', false],
  ['Reference Number', false],
  ['me@example.org', false],
  ['A'.repeat(41), false],
  ['ABCDEFGH', true],
  ['AB-123', true],
])('%s looks like an identifier: %s', (value, expected) => {
  expect(valueLooksIdentifierLike(value)).toBe(expected);
});

// Adding or removing a key means changing this count as well.
it('knows forty keys', () => {
  expect(Object.keys(KNOWN_IDENTIFIER_FAMILIES)).toHaveLength(40);
});
