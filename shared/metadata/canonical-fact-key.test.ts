/*
 * Pins which producer names fold into a stored key, which stay as they are, and which field a fact
 * is compared under.
 */
import { expect, test } from 'vitest';
import { canonicalFactKey, comparisonFieldForFact, fieldForKey } from './canonical-fact-key.ts';

test.each([
  [
    'owner_name',
    'ownerName Owner_Name document_owner document_holder holder_name owner party_document_holder party_owner',
  ],
  ['document_type', 'doc_type document_type docType'],
  ['provider_name', 'issuer provider issuing_authority provider_issuer'],
  ['primary_location', 'address location property_location residence premises'],
  ['expiry_date', 'valid_until expiration_date expires_on'],
  ['date_of_birth', 'dob birth_date dateOfBirth'],
  ['parent_guardian_name', 'parent_or_guardian party_parent_or_guardian father mother_name guardian'],
  ['spouse_name', 'spouse party_spouse husband wife_name'],
  ['beneficiary_name', 'beneficiary recipient beneficiary_name'],
  ['amount', 'primary_amount amount'],
  ['gender', 'sex'],
])('facts stored under %s', (storedKey, keys) => {
  // A set of one member proves that the whole row of spellings gives the same key.
  expect(new Set(keys.split(' ').map((factKey) => canonicalFactKey({ factKey })))).toEqual(
    new Set([storedKey]),
  );
});

// `party_person_name` loses its prefix and then stops at `person_name`, which is barred from
// folding. `primary_identifier` belongs to a field whose type the index leaves out.
test.each([
  'person_name',
  'party_person_name',
  'name',
  'title',
  'type',
  'total',
  'issued',
  'party_buyer',
  'kv_7',
  'primary_identifier',
])('%s keeps its key', (key) => {
  expect(canonicalFactKey({ key })).toBe(key);
  expect(fieldForKey(key)).toBeNull();
});

test("a person's own field keeps its key and is compared by its label", () => {
  // "Shelf" names no field, so the rest of the key after the prefix decides. In the second fact
  // the label does name one and wins over the key.
  const fact = { factKey: 'custom_metadata_document_owner', label: 'Shelf' };
  expect(canonicalFactKey(fact)).toBe(fact.factKey);
  expect(comparisonFieldForFact(fact)).toBe('ownerName');
  expect(comparisonFieldForFact({ factKey: 'custom_metadata_x', label: 'Date of Birth' })).toBe(
    'dateOfBirth',
  );
});

test('an identifier is never folded', () => {
  // Without this category the same key would be compared as `ownerName`.
  const fact = { factKey: 'owner_name', category: 'identifier' };
  expect([canonicalFactKey(fact), comparisonFieldForFact(fact)]).toEqual(['owner_name', null]);
});
