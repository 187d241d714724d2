/*
 * Holds the table of item types and the canonical fields to what the lookups built from them
 * promise. The exact counts and ordered lists make an added type, field or page rule fail here
 * until the expectation is changed with it.
 */
import { describe, expect, it } from 'vitest';
import {
  ALL_FIELD_KEYS,
  canonicalToFieldKey,
  fieldKindFor,
  getItemType,
  getWebRules,
  groupForCanonical,
  ITEM_TYPES,
  isAllowedType,
} from './vault-item-schema.ts';

describe('the item types', () => {
  it('keep the same secret in every type, and never search it', () => {
    const sensitiveKeys = new Map<string, boolean>();
    for (const field of ITEM_TYPES.flatMap((type) => [...type.fields])) {
      expect(field.searchable).toBe(!field.sensitive);
      // The first time a key is met it is compared with itself, later with what was noted before.
      // "??" is needed because a noted false must count.
      expect(sensitiveKeys.get(field.key) ?? field.sensitive).toBe(field.sensitive);
      sensitiveKeys.set(field.key, field.sensitive);
    }
    // A Map keeps the order of first insertion, so this list follows the order of the types and of
    // their fields.
    expect([...sensitiveKeys].filter(([, isSensitive]) => isSensitive).map(([key]) => key)).toEqual([
      'password',
      'totpSecret',
      'privateKey',
      'pin',
      'cardNumber',
      'securityCode',
      'accountNumber',
      'iban',
      'seedPhrase',
      'passphrase',
      'keyId',
      'secret',
      'ssn',
      'passportNumber',
      'licenseNumber',
    ]);
  });

  it('are told by their ids', () => {
    expect(ITEM_TYPES).toHaveLength(15);
    expect(ALL_FIELD_KEYS).toHaveLength(60);
    expect(getItemType('secure_note')?.fields.map(({ key }) => key)).toEqual(['note']);
    // "note" is a field key and no type id; "constructor" would be found by a lookup on a plain
    // object.
    expect(['login', 'note', '', 'constructor'].map(isAllowedType)).toEqual([true, false, false, false]);
  });

  it.each([
    ['identity', 'name', null],
    ['bank_account', 'name', 'accountHolder'],
    ['card', 'pin', 'pin'],
    ['login', 'totp', 'totpSecret'],
    ['identity', 'national_id', 'ssn'],
    ['ssh_key', 'hostname', 'sshHost'],
    ['server', 'hostname', 'hostname'],
    ['boat', 'name', null],
  ])('of a %s, %s is kept in %s', (type, canonical, key) => {
    expect(canonicalToFieldKey(type, canonical)).toBe(key);
  });
});

describe('the canonical fields', () => {
  it('are compared with a page from the specific to the generic', () => {
    const rules = getWebRules();
    // Only fields marked for web pages count; those held in items alone give no rule.
    expect(rules).toHaveLength(29);
    expect([rules[0]?.canonical, rules.at(-1)?.canonical]).toEqual(['password', 'pin']);
    expect(
      rules.filter(({ inputType }) => inputType).map((rule) => [rule.canonical, rule.inputType]),
    ).toEqual([
      ['password', 'password'],
      ['phone', 'tel'],
      ['pin', 'password'],
    ]);
  });

  it('say the group and the control', () => {
    // "toString" is inherited by every plain object, so it must not pass for a field.
    expect(['wallet_seed', 'toString'].map(groupForCanonical)).toEqual(['crypto', 'other']);
    expect([
      fieldKindFor('cc_csc'),
      fieldKindFor('cc_name'),
      fieldKindFor(null),
      fieldKindFor('cc_name', 'date'),
    ]).toEqual(['secret', 'text', 'text', 'date']);
  });
});
