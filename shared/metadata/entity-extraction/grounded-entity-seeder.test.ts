/*
 * Exercises the step that turns the findings of the rules into entities, each of which must be
 * borne out by the text. The first test runs all kinds of finding through one document; the later
 * ones isolate wrapped amounts, refused values, address numbers, relatives and display names.
 * Small builders supply the fields that a test does not care about.
 */
import { describe, expect, test } from 'vitest';
import type { AmountCandidate, OwnerCandidate, PartyItem } from '../records/field-candidate.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { cleanOrganizationDisplayValue, cleanPersonDisplayValue } from './display-values.ts';
import {
  isAddressLikeIdentifier,
  type SeededExtraction,
  seedGroundedEntities,
} from './grounded-entity-seeder.ts';
import { extractRelationshipPeople } from './relationship-people.ts';

/**
 * Mixes capitals, two relatives after one marker, an amount with a thousands separator and a line
 * in another script, so that one text serves every kind of seed.
 */
const TEXT = `SUNRISE MUTUAL INSURANCE LTD.
Policy No: SM-778/21   Policyholder Name: MRS ASHA D'SOUZA-RAO
D/O Mr Ravi Rao and Smt Meena Rao residing at 12 Park Road, Springfield
Total Premium Rs. 1,500.00
बीमित व्यक्ति: कमला देवी`;

/**
 * The given fields are spread last and so replace the defaults.
 */
const party = (item: Partial<PartyItem>) =>
  ({ id: 'party_1', role: 'policyholder', source: 'rule', ...item }) as PartyItem;
const owner = (item: Partial<OwnerCandidate>) =>
  ({ id: 'owner_1', role: 'policyholder', source: 'rule', ...item }) as OwnerCandidate;

function seed(extraction: Record<string, unknown>, text = TEXT) {
  return seedGroundedEntities(text, extraction as SeededExtraction);
}

// The same person is offered as owner and as party and must come out once. Of the three amounts
// only the one at 0.7 yields an entity; the one at 0.69 and the estimated one do not, although the
// latter claims 0.9.
test("the rules' findings become entities of the text", () => {
  const entities = seed({
    ownerDecision: {
      items: [owner({ value: "ASHA D'SOUZA-RAO", confidence: 1.4, structurallyValidated: true })],
    },
    partyDecision: {
      items: [
        party({ value: "ASHA D'SOUZA-RAO", label: 'Policyholder', confidence: 0.8 }),
        party({ id: 'party_2', value: 'कमला देवी', role: 'Father', confidence: 0.7 }),
      ],
    },
    providerCandidates: [{ value: 'Sunrise Mutual Insurance Ltd.', role: 'authority', source: 'rule' }],
    identifierDecision: {
      items: [{ id: 'identifier_1', key: 'gstin', value: 'SM-778/21', source: 'rule' } as IdentifierItem],
    },
    financialDecision: {
      items: [
        {
          id: 'amount_1',
          amount: 1500,
          currency: 'INR',
          confidence: 0.7,
          evidence: 'Total Premium Rs. 1,500.00',
        },
        { id: 'amount_2', amount: 1500, currency: 'USD', confidence: 0.69 },
        { id: 'amount_3', amount: 1500, currency: 'EUR', confidence: 0.9, status: 'estimated' },
      ] as AmountCandidate[],
    },
  });
  const found = entities.map((entity) => [
    entity.id,
    entity.value,
    entity.suggestedRole,
    entity.rootCandidateId,
  ]);
  // The merged person keeps the party's id as its root, while relatives read straight from the
  // text have none. The claimed key gstin does not survive and becomes document_id, and the role
  // "authority" becomes issuing_authority.
  expect(found).toEqual([
    ['person_1', "Asha D'Souza-Rao", 'policyholder', 'party_1'],
    ['person_2', 'कमला देवी', 'parent_or_guardian', 'party_2'],
    ['person_3', 'Ravi Rao', 'parent_or_guardian', null],
    ['person_4', 'Meena Rao', 'parent_or_guardian', null],
    [
      'organization_1',
      'Sunrise Mutual Insurance Ltd',
      'issuing_authority',
      'provider:sunrise mutual insurance ltd',
    ],
    ['identifier_1', 'SM-778/21', 'document_id', 'identifier_1'],
    ['money_1', '1500 INR', 'other', 'amount_1'],
    [
      'location_1',
      expect.stringContaining('12 Park Road, Springfield'),
      'address',
      expect.stringMatching(/^location:/),
    ],
  ]);
  // Both seeds leave their mark: the validated level comes from the owner, whose confidence of 1.4
  // is held at 1.
  expect(entities[0]).toMatchObject({
    sourceValue: "ASHA D'SOUZA-RAO",
    confidence: 1,
    sources: ['deterministic_party_seed', 'deterministic_owner_seed'],
    groundingLevel: 'structurally_validated',
  });
  // The entity's value is the normalized amount, whereas sourceValue keeps it as printed.
  expect(entities[6]).toMatchObject({ sourceValue: 'Rs. 1,500.00', label: 'Amount' });
});

// The evidence is written on one line but the text breaks it with a newline, spaces and a tab, so
// the match must not depend on the kind of white space.
test('an amount whose line wraps is printed all the same', () => {
  const item = { id: 'amount_1', amount: 1500, currency: 'INR', confidence: 0.9 };
  const items = [{ ...item, evidence: 'Total Premium Rs. 1,500.00' }] as AmountCandidate[];
  expect(seed({ financialDecision: { items } }, 'Total Premium\n   Rs.\t1,500.00')).toMatchObject([
    { type: 'money', value: '1500 INR', evidence: 'Total Premium Rs. 1,500.00' },
  ]);
});

test.each([
  ['a name that the text lacks', { ownerDecision: { items: [owner({ value: 'Nobody Here' })] } }],
  ['an honorific that the text lacks', { ownerDecision: { items: [owner({ value: 'Shri Ravi Rao' })] } }],
  ['a seal', { providerCandidates: [{ value: 'Mutual Seal' }] }],
  ['a fragment', { providerCandidates: [{ value: 'of Insurance' }] }],
  ['no amount', { financialDecision: { items: [{ amount: 0, currency: 'INR', confidence: 0.9 }] } }],
])('%s gives no entity', (_, extraction) => {
  // The seal and the fragment do stand in this text, so they must be refused for what they are and
  // not for being absent. The honorific is the reverse case: the name is there, but not with that
  // title.
  expect(seed(extraction, 'Ravi Rao, Mutual Seal of Insurance INR')).toEqual([]);
});

// Six digits alone do not decide: beside place names they belong to an address, beside a policy
// caption they do not. The last row shows that a street in the evidence does not turn a document
// number into an address.
test.each([
  ['Sector 62', '', true],
  ['201 301', 'Noida, Uttar Pradesh', true],
  ['201301', 'Policy No 201301', false],
  ['SM-778/21', 'Park Road', false],
])('%j in %j belongs to an address: %s', (value, evidence, isAddress) => {
  expect(isAddressLikeIdentifier(value, evidence)).toBe(isAddress);
});

describe('relatives', () => {
  test.each([
    ['s/o  Mr. RAVI RAO , 12 Park Road', [['RAVI RAO', 'parent_or_guardian']]],
    [
      'W/O Ravi Rao and Meena Rao, 12',
      [
        ['Ravi Rao', 'spouse'],
        ['Meena Rao', 'parent_or_guardian'],
      ],
    ],
    ['C/O Ravi Rao\nMeena Rao', [['Ravi Rao', 'parent_or_guardian']]],
    ['MIS/O Ravi Rao, S/O: Ravi Rao, S/O', []],
  ])('of %j', (text, people) => {
    // The second name after a wife's marker is a parent and not another spouse, and a line break
    // ends the list of names. A marker inside a word, one followed by a colon and one with nothing
    // after it give nobody.
    expect(extractRelationshipPeople(text).map(({ value, role }) => [value, role])).toEqual(people);
  });

  // Each piece is repeated 200,000 times, up to 800,000 characters. A pattern that backtracks over
  // the rest of the text from every start would far exceed the second allowed here.
  test.each(['S/O ', ' ', 'S/O a', 'S/O a\t', 'and '])('among many %j are found in linear time', (piece) => {
    const start = performance.now();
    extractRelationshipPeople(`S/O Ravi${piece.repeat(200_000)}`);
    expect(performance.now() - start).toBeLessThan(1000);
  });
});

// A leading title is dropped and full capitals are recased, also after an apostrophe or hyphen.
// Mixed case such as McRae is kept, and so is a title with no space after it.
test.each([
  ["SHRI RAM LAL O'NEIL-RAO.", "Ram Lal O'Neil-Rao"],
  ['Mr.Ravi McRae', 'Mr.Ravi McRae'],
  ['कमला देवी', 'कमला देवी'],
])('the person %j is shown as %j', (value, shown) => {
  expect(cleanPersonDisplayValue(value)).toBe(shown);
});

// Stray letters after the legal form are cut off together with its full stop, but a full stop
// elsewhere in a name is no reason to cut.
test.each([
  ['Acme Insurance Ltd. a b', 'Acme Insurance Ltd'],
  ['Acme. co', 'Acme. co'],
  ['Banca Verdi S.p.a', 'Banca Verdi S.p.a'],
])('the organisation %j is shown as %j', (value, shown) => {
  expect(cleanOrganizationDisplayValue(value)).toBe(shown);
});
