/*
 * Vitest cases that feed hand-made entity candidates into a bare extraction and check which
 * decision each one lands in, with what status, score and confidence. The helper merge fills the
 * gaps of partial candidates through role, lays them over an empty extraction and calls
 * mergeEntityCandidates, so a test states only what matters to it. The cases go from single
 * identifiers and persons to agreement between readings, entities that have no role, dates, and
 * places and amounts. The last table tests labelForEntityRole directly, without a merge.
 */
import { describe, expect, test } from 'vitest';
import type {
  EntityCandidate,
  EntityEnrichmentResult,
  EntityRoleCandidate,
} from '../records/entity-enrichment.ts';
import type { DateFieldDecision } from '../records/field-decision.ts';
import { type MergedIntoExtraction, mergeEntityCandidates } from './entity-candidate-merger.ts';
import { labelForEntityRole } from './location-fact-label.ts';

const NOT_FOUND = { status: 'missing', source: 'none', reviewRequired: false } as const;
const NO_DATE = {
  ...NOT_FOUND,
  confidence: 0,
  reason: 'none',
  evidence: null,
  ambiguous: false,
} as DateFieldDecision;
/**
 * The owner and identifier decisions carry no items, and providerCandidates, authorCandidates and
 * entityFacts are absent, so a merge onto this also covers the fallbacks to an empty list. The
 * primaryDisplay is filled on purpose, to let a test see it cleared.
 */
const EMPTY = {
  ownerDecision: { ...NOT_FOUND, value: null },
  partyDecision: { ...NOT_FOUND, primaryDisplay: 'Somebody', items: [] },
  identifierDecision: NOT_FOUND,
  dateDecision: { ...NOT_FOUND, fields: { issueDate: NO_DATE, registrationDate: NO_DATE } },
  authorName: null,
} as unknown as MergedIntoExtraction;

const REF = { start: 0, end: 10, quote: 'the quote' };

/**
 * The overrides are spread last, so a test can replace each default, even with null. The entityId
 * default matters too: an entity with the id entity_1 counts as one that already has a role.
 */
function role(candidate: Partial<EntityRoleCandidate>): EntityRoleCandidate {
  return {
    entityId: 'entity_1',
    entityType: 'person',
    value: 'Asha Rao',
    normalizedValue: null,
    role: 'document_holder',
    label: null,
    confidence: 1,
    evidence: '',
    evidenceRef: REF,
    source: 'local_ai_entity_enrichment',
    rootCandidateId: 'root_1',
    derivationFamily: 'llm_discovery',
    crossReaderConfirmed: false,
    reason: 'printed',
    ...candidate,
  };
}

/**
 * The extraction argument replaces whole top-level fields of EMPTY; nothing is merged inside a
 * decision, so a test that passes ownerDecision must give all of it.
 */
function merge(
  candidates: readonly Partial<EntityRoleCandidate>[],
  extraction: Partial<MergedIntoExtraction> = {},
  entities: readonly Partial<EntityCandidate>[] = [],
) {
  const enrichment = {
    version: 'v3',
    assignments: [],
    diagnostics: {},
    entities,
    candidates: candidates.map(role),
  };
  return mergeEntityCandidates({ ...EMPTY, ...extraction }, enrichment as unknown as EntityEnrichmentResult);
}

// Confidence 1 comes out as 0.85, while 0.83 lies below that cap and stays. Acceptance needs both
// a printed label and enough confidence: the second row lacks the label, the third the confidence.
test.each([
  ['pan_number', 1, 'PAN', 'accepted', 0.85],
  ['pan_number', 1, null, 'needs_review', 0.85],
  ['pan_number', 0.83, 'PAN', 'needs_review', 0.83],
])('the %s read at %s under %j is %s', (name, confidence, label, status, capped) => {
  const { identifierDecision } = merge([
    { entityType: 'identifier', role: name, value: 'PAN No: ABCDE 1234F', confidence, label },
  ]);
  // The caption and the inner space are gone from the value, and a missing label is replaced by
  // the role with its underscore turned into a space.
  expect(identifierDecision).toMatchObject({
    candidateCount: 1,
    items: [
      { key: name, label: label ?? 'pan number', value: 'ABCDE1234F', confidence: capped, score: 7, status },
    ],
  });
});

describe('a person', () => {
  // The last two columns are the statuses expected among owners and among parties. A relation mark
  // right before the name takes the person out of the owners but leaves a party. "Asha Raoh" is
  // another name than "Asha Rao", so the mark before it does not count. A parent_or_guardian whose
  // evidence shows no relation is dropped from both lists.
  test.each([
    ['document_holder', '', ['accepted'], ['accepted']],
    ['policyholder', '', ['accepted'], ['accepted']],
    ['document_holder', 'S/O Mr. Asha Rao', [], ['accepted']],
    ['document_holder', 'Card of S/O Asha Raoh', ['accepted'], ['accepted']],
    ['parent_or_guardian', 'Asha Rao', [], []],
    ['parent_or_guardian', "Father's Name: Asha Rao", [], ['accepted']],
    ['referenced_person', '', [], []],
  ])('who is a %s in %j', (name, evidence, owners, parties) => {
    const { ownerDecision, partyDecision } = merge([{ role: name, evidence }]);
    // A missing items list would give undefined here and fail against the empty array, so the
    // merge has to set the list even when nobody qualifies.
    expect(ownerDecision.items?.map(({ status }) => status)).toEqual(owners);
    expect(partyDecision.items.map(({ status }) => status)).toEqual(parties);
    // The extraction started with "Somebody", so null shows that the merge clears the name in each
    // row, even where no party was added.
    expect(partyDecision.primaryDisplay).toBeNull();
  });

  test('is a relative when the page says so behind a shorter caption', () => {
    // The short evidence alone reads like the holder's own caption; only the wider quote of the
    // reference tells that the name is a relative's.
    const evidenceRef = { ...REF, quote: "Father's / Guardian's Name ASHA RAO" };
    expect(merge([{ evidence: 'Name: ASHA RAO', evidenceRef }]).ownerDecision.items).toEqual([]);
  });

  test('is a relative in every script', () => {
    const relative = { value: 'राम प्रसाद', evidence: "Father's Name: राम प्रसाद" };
    // The same name comes once as a parent and once under the default document_holder. The
    // evidence makes both a relative, so they fall together into one party, and the owners stay
    // empty.
    const { ownerDecision, partyDecision } = merge([{ ...relative, role: 'parent_or_guardian' }, relative]);
    expect(ownerDecision.items).toEqual([]);
    expect(partyDecision.items).toMatchObject([{ value: 'राम प्रसाद', role: 'parent_or_guardian' }]);
  });

  test('who signed is the author when sure enough', () => {
    // The bound of 0.78 is inclusive. The third case shows that an author the extraction already
    // has is kept, even against a signer of confidence 1.
    expect(merge([{ role: 'signer', confidence: 0.78 }]).authorName).toBe('Asha Rao');
    expect(merge([{ role: 'signer', confidence: 0.77 }]).authorName).toBeNull();
    expect(merge([{ role: 'signer' }], { authorName: 'Ravi Rao' }).authorName).toBe('Ravi Rao');
  });
});

describe('readings of one value', () => {
  const rules = {
    id: 'owner_1',
    value: 'ASHA RAO',
    source: 'caption',
    confidence: 0.7,
    score: 9,
    status: 'estimated',
  };
  // The second owner is in another script and has to stay an item of its own, which would fail if
  // names were compared by their Latin letters alone.
  const extraction = {
    ownerDecision: { ...NOT_FOUND, value: null, items: [rules, { ...rules, id: 'owner_2', value: 'कमला' }] },
  } as unknown as MergedIntoExtraction;

  test('agree when their origins differ', () => {
    const { ownerDecision } = merge(
      [{}, { entityId: 'entity_2', rootCandidateId: 'root_2', derivationFamily: 'deterministic' }],
      extraction,
    );
    // Three readings with three different roots become one item. It keeps the id, spelling and
    // status of the first, while confidence rises from 0.7 to 0.85 and score from 9 to 11.
    expect(ownerDecision.items).toMatchObject([
      {
        id: 'owner_1',
        value: 'ASHA RAO',
        status: 'estimated',
        source: 'candidate_consensus',
        reason: 'independent_candidate_agreement',
        confidence: 0.85,
        score: 11,
        rootCandidateIds: ['owner_1', 'root_1', 'root_2'],
        derivationFamilies: ['caption', 'llm_discovery', 'deterministic'],
      },
      { value: 'कमला' },
    ]);
  });

  test('prove nothing when one restates the other', () => {
    const entity = {
      type: 'person',
      id: 'person_1',
      value: 'Asha Rao',
      evidenceRef: REF,
      confidence: 0.9,
    } as const;
    // The root is the id of the rules' own item, so this entity goes back to the same reading. Its
    // different derivationFamily must not be enough to count as agreement.
    const promoted = { ...entity, rootCandidateId: 'owner_1', derivationFamily: 'deterministic' };
    // The restatement arrives once as a candidate with a role and once as an entity without one;
    // both ways must leave source and score untouched.
    for (const result of [
      merge([{ rootCandidateId: 'owner_1' }], extraction),
      merge([], extraction, [promoted]),
    ])
      expect(result.ownerDecision.items?.[0]).toMatchObject({ source: 'caption', score: 9 });
  });
});

// Each row gives an entity, the expected issuers and the expected owners. An organisation passes
// at 0.82 but not at 0.79, and a single Latin word or a value made mostly of digits is no lead.
// The row with the id entity_1 fails because that entity already has a role.
test.each<[Partial<EntityCandidate>, string[], string[]]>([
  [{ type: 'organization', value: 'Acme Mutual', confidence: 0.82 }, ['Acme Mutual'], []],
  [{ type: 'organization', value: '東京都水道局', confidence: 0.82 }, ['東京都水道局'], []],
  [{ type: 'organization', value: 'Acme Mutual', confidence: 0.79 }, [], []],
  [{ type: 'organization', value: 'Acme', confidence: 0.9 }, [], []],
  [{ type: 'organization', value: 'Ref 1234567', confidence: 0.9 }, [], []],
  [{ type: 'organization', value: 'Acme Mutual', confidence: 0.9, id: 'entity_1' }, [], []],
  [{ type: 'person', value: 'Ravi Rao', confidence: 0.9 }, [], ['Ravi Rao']],
  [{ type: 'person', value: 'Ravi Rao 2', confidence: 0.9 }, [], []],
  [{ type: 'person', value: 'Ravi Rao', confidence: 0.9, evidence: 'S/O Ravi Rao' }, [], []],
  [{ type: 'location', value: '12 Park Road', confidence: 0.9 }, [], []],
])('without a role %j is a lead for issuer %j and owner %j', (entity, providers, owners) => {
  // The referenced_person adds no owner itself; it is there to claim entity_1. The row's entity is
  // spread last so that it can replace the id entity_9.
  const { providerCandidates, ownerDecision } = merge([{ role: 'referenced_person' }], {}, [
    { id: 'entity_9', evidenceRef: REF, evidence: 'quoted', ...entity },
  ]);
  expect(providerCandidates.map(({ value }) => value)).toEqual(providers);
  expect(ownerDecision.items?.map(({ value }) => value)).toEqual(owners);
  for (const lead of [...providerCandidates, ...(ownerDecision.items ?? [])]) expect(lead.score).toBe(4);
  for (const { status } of ownerDecision.items ?? []) expect(status).toBe('needs_review');
});

test('dates go to their fields, and one day to one field', () => {
  // Day and month are both at most 12, so the date is marked ambiguous and read day first, as 2
  // March. 31/02/2020 is no calendar day and leaves no candidate, and payment_due_date adds none
  // to the two fields checked.
  const date = { entityType: 'date', value: '02/03/2020', confidence: 0.9 } as const;
  const { dateDecision } = merge([
    { ...date, role: 'issue_date' },
    { ...date, role: 'registration_date', confidence: 0.82 },
    { ...date, role: 'issue_date', value: '31/02/2020' },
    { ...date, role: 'payment_due_date' },
  ]);
  expect(dateDecision.fields.issueDate.candidates).toMatchObject([
    { value: '2020-03-02', rawValue: '02/03/2020', ambiguous: true, status: 'accepted' },
  ]);
  expect(dateDecision.fields.registrationDate.candidates).toMatchObject([{ status: 'needs_review' }]);
  // Both fields claim 2 March 2020. The conflict names issueDate as winner, yet the other
  // candidate stays listed in its own field.
  expect(dateDecision.conflicts).toMatchObject([{ value: '2020-03-02', winner: 'issueDate' }]);
});

test('places and amounts become facts, a place under each of its roles', () => {
  const place = { entityType: 'location', value: '12 Park Road' } as const;
  // Four candidates give three facts: the two address readings of one place fall together under
  // the first one's label, while property_location keeps the same place as a separate fact.
  const { entityFacts } = merge([
    { ...place, role: 'address', label: 'Permanent Address' },
    { ...place, role: 'property_location' },
    { ...place, role: 'address' },
    { entityType: 'money', role: 'total', value: 'Rs. 500', confidence: 0.7 },
  ]);
  expect(entityFacts.map(({ label, category, status }) => [label, category, status])).toEqual([
    ['Permanent Address', 'location', 'accepted'],
    ['Location', 'property', 'accepted'],
    ['total', 'financial', 'needs_review'],
  ]);
});

// A caption that only abbreviates gives way to the role, one in another script is shown as
// printed, and "Property-Location" is shortened to "Location".
test.each([
  ['address', 'R/o', 'address'],
  ['address', 'स्थायी पता', 'स्थायी पता'],
  ['other', null, 'other'],
  ['address', 'Property-Location', 'Location'],
])('a place as %s under %j is shown as %j', (name, caption, label) => {
  expect(labelForEntityRole(name, caption)).toBe(label);
});
