import { describe, expect, it } from 'vitest';
import {
  aliasesForCanonicalKey,
  canonicalKeyForAlias,
  type IdentifierInput,
  inferIdentifierRole,
  resolveCanonicalIdentifier,
  storageKeyForIdentifier,
} from './canonical-identifier.ts';

describe('one identifier under any caption', () => {
  it.each<[IdentifierInput, string | undefined, string, string, string]>([
    [{ key: 'pan', value: 'abcpe1234f' }, undefined, 'pan_number', 'ABCPE1234F', 'recognized_key'],
    [
      { key: 'primary_identifier', label: 'Primary Identifier', value: 'ABCPE 1234 F' },
      'PAN Card',
      'pan_number',
      'ABCPE1234F',
      'value_shape_and_context',
    ],
    [
      { key: 'primary_identifier', label: 'Reference', value: 'ABCPE1234F' },
      'Sale Deed',
      'primary_identifier',
      'ABCPE1234F',
      'generic_identifier',
    ],
    [
      { key: 'primary_identifier', value: 'ABCPE1234F' },
      'Form 16',
      'pan_number',
      'ABCPE1234F',
      'schema_primary_identifier',
    ],
    [
      { key: 'primary_identifier', label: 'Aadhaar No.', value: '2345-6789-0124' },
      undefined,
      'aadhaar_number',
      '234567890124',
      'recognized_label',
    ],
    [
      { key: 'primary_identifier', label: 'Aadhaar', value: '234567890123' },
      undefined,
      'primary_identifier',
      '234567890123',
      'generic_identifier',
    ],
    [
      { key: 'primary_identifier', value: 'K1234567' },
      'Passport',
      'passport_number',
      'K1234567',
      'value_shape_and_context',
    ],
    [
      { key: 'primary_identifier', label: 'D.L. No', value: 'MH-12/2019/0012345' },
      undefined,
      'license_number',
      'MH1220190012345',
      'recognized_label',
    ],
    [
      { key: 'primary_identifier', label: 'Identity Number', value: 'MH-12/2019/0012345' },
      'Driver License',
      'license_number',
      'MH1220190012345',
      'schema_primary_identifier',
    ],
    [
      { key: 'primary_identifier', label: 'DLNOTE', value: 'MH1220190012345' },
      undefined,
      'primary_identifier',
      'MH1220190012345',
      'generic_identifier',
    ],
    [{ key: 'pan', value: '12' }, undefined, 'pan', '12', 'generic_identifier'],
    [{ factKey: 'iban', value: 'DE89 3704 0044' }, undefined, 'iban', 'DE8937040044', 'recognized_key'],
    [{}, undefined, 'primary_identifier', '', 'generic_identifier'],
  ])('%j on a %s', (input, documentSubtype, canonicalKey, compactValue, reason) => {
    expect(
      resolveCanonicalIdentifier(input, { documentSubtype, documentTitle: 'passport photo.pdf' }),
    ).toMatchObject({
      canonicalKey,
      compactValue,
      reason,
    });
  });
});

describe('numbers that are not the holder’s current one', () => {
  it.each<[IdentifierInput, string, string]>([
    [
      { key: 'passport_number', label: 'Previous Passport No', value: 'J7654321' },
      'previous',
      'old_passport_number',
    ],
    [{ key: 'old_passport_number', value: 'J7654321' }, 'previous', 'old_passport_number'],
    [{ key: 'old_pan_number', value: 'unreadable' }, 'previous', 'old_pan_number'],
    [{ key: 'pan_number', label: 'Nominee PAN', value: 'BCDPF2345G' }, 'related_party', 'nominee_pan_number'],
    ...Object.entries({
      'Husband’s PAN': 'husband_pan_number',
      "Wife's PAN": 'wife_pan_number',
      "Mother-in-law's PAN": 'mother_in_law_pan_number',
      "Guardian's PAN": 'guardian_pan_number',
      'Guardian PAN': 'guardian_pan_number',
      'PAN of guardian': 'guardian_pan_number',
      'PAN (Guardian)': 'guardian_pan_number',
      "Ward's PAN": 'ward_pan_number',
      'PAN del cónyuge': 'conyuge_pan_number',
    }).map(([label, key]): [IdentifierInput, string, string] => [
      { key: 'pan_number', label, value: 'BCDPF2345G' },
      'related_party',
      key,
    ]),
    [{ key: 'policy_number', label: 'Guardian policy no', value: 'G-48120' }, 'current', 'policy_number'],
    [{ key: 'account_number', label: 'Ward No. 12 account', value: '48120' }, 'current', 'account_number'],
    [{ key: 'nominee_pan_number', label: 'Nominee PAN', value: '?' }, 'related_party', 'nominee_pan_number'],
  ])('%j', (input, role, storageKey) => {
    expect(resolveCanonicalIdentifier(input)).toMatchObject({ role, storageKey });
  });

  it('infers no role from nothing', () => {
    expect(inferIdentifierRole({ label: 'Reference' })).toBe('unknown');
    expect(inferIdentifierRole({ key: 'primary_identifier', label: 'Father’s PAN' })).toBe('related_party');
    expect(storageKeyForIdentifier('pan_number', 'related_party', 'Guardian PAN')).toBe('guardian_pan');
  });
});

it('lists every key of a kind', () => {
  expect(aliasesForCanonicalKey('DL No.', { includeGeneric: true })).toHaveLength(16);
  expect(aliasesForCanonicalKey('old_passport_number')).toEqual([
    'passport_number',
    'passport',
    'passport_no',
  ]);
  expect(aliasesForCanonicalKey('nominee_pan_number')).toEqual(['nominee_pan_number']);
  expect(canonicalKeyForAlias('toString')).toBeNull();
});
