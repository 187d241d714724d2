import { expect, it } from 'vitest';
import { type DisplayableIdentifier, normalizeIdentifierForDisplay } from './identifier-display.ts';

it.each<[string, DisplayableIdentifier, string, string | undefined, string | undefined]>([
  [
    'a sure Aadhaar number',
    { key: 'aadhaar_number', value: '2345 6789 0124', confidence: 0.9 },
    '2345 6789 0124',
    'Aadhaar Number',
    'trusted_identity_subtype',
  ],
  [
    'an unsure one',
    { key: 'aadhaar_number', value: '2345 6789 0124', confidence: 0.85 },
    '2345 6789 0124',
    'Identity Number',
    'identity_family_generic_display',
  ],
  [
    'one with a digit too few',
    { key: 'aadhaar_number', value: '23456789012', confidence: 1 },
    '23456789012',
    'Identity Number',
    'identity_family_generic_display',
  ],
  [
    'a virtual ID whose caption is not its own',
    { key: 'vid_number', value: '9345678901245678', confidence: 0.95, label: 'Virtual ID' },
    '9345678901245678',
    'Identity Number',
    'identity_family_generic_display',
  ],
  [
    'a virtual ID that a person entered',
    { key: 'vid_number', value: '9345678901245678', confidence: 0.95, source: 'manual' },
    '9345678901245678',
    'Virtual ID Number',
    'trusted_identity_subtype',
  ],
  [
    'a number that a person has named',
    { key: 'husband_s_pan', value: 'ABCPR1234F', label: "Husband's PAN", reason: 'trusted_override' },
    'ABCPR1234F',
    "Husband's PAN",
    undefined,
  ],
  [
    'a line of a passport',
    { key: 'passport_number', value: 'K1234567<3IND8001014M', confidence: 0.97 },
    'K1234567',
    'Passport Number',
    'trusted_identity_subtype',
  ],
  [
    'a passport numbered without a letter',
    { key: 'passport_number', value: '512998301', label: 'Passport Number', confidence: 0.97 },
    '512998301',
    'Passport Number',
    'trusted_identity_subtype',
  ],
  [
    'a residence card',
    { key: 'document_id', value: 'AB1234567', label: 'Residence Card Number' },
    'AB1234567',
    'Residence Card Number',
    'specific_document_id_label',
  ],
  [
    'a policy',
    { key: 'policy_number', value: 'AB-1234', label: 'Policy No.' },
    'AB-1234',
    'Policy No.',
    undefined,
  ],
  [
    'the licence of an agent',
    { key: 'license_number', value: '004417', label: 'License Number', evidence: 'Agent licence no. 004417' },
    '004417',
    'License Number',
    undefined,
  ],
  [
    'the licence of a television',
    {
      key: 'license_number',
      value: '3214567890',
      label: 'License Number',
      evidence: 'TV Licence number: 3214567890',
      confidence: 0.95,
      source: 'labeled_identifier_pattern',
    },
    '3214567890',
    'License Number',
    undefined,
  ],
  [
    'the plate of a car',
    { key: 'vehicle_registration_number', value: 'AB-12-CD', label: 'License Plate' },
    'AB-12-CD',
    'License Plate',
    undefined,
  ],
  ['a number without a name', { value: 'AB-1234' }, 'AB-1234', 'Identifier', undefined],
  ['nothing', { key: 'policy_number', label: 'Policy No.' }, '', undefined, undefined],
])('shows %s', (_, identifier, value, displayLabel, displayReason) => {
  expect(normalizeIdentifierForDisplay(identifier)).toMatchObject({ value });
  const shown = normalizeIdentifierForDisplay(identifier);
  expect([shown.displayLabel, shown.displayReason]).toEqual([displayLabel, displayReason]);
});
