/*
 * Checks how a document is matched with collections, first by vectors, then by merging proposals,
 * then by metadata alone. The vector cases use two-dimensional unit vectors, so that each cosine
 * can be read off the table and set against the floors. The merge case feeds in three sources that
 * partly name the same collections. The last table needs no vectors and compares what was read of
 * a document with a collection's name, description or members.
 */
import { expect, test } from 'vitest';
import { rankCollectionsForDocument, selectSuggestions } from './collection-ranking.ts';
import { rankByMetadataSimilarity } from './metadata-similarity.ts';
import { mergeSuggestions } from './suggestion-merge.ts';

/** A vector whose cosine with [1, 0] is the given one. */
const at = (cosine: number) => [cosine, Math.sqrt(1 - cosine ** 2)];
const DOCUMENT = [1, 0];
/**
 * No `minMembers` is given, so the default of 3 decides whether members or the description are
 * judged.
 */
const ranked = (
  memberVectors: readonly (readonly number[])[],
  descriptionVector: readonly number[],
  floor: number | undefined,
) =>
  rankCollectionsForDocument(DOCUMENT, [{ id: 'c', memberVectors, descriptionVector }], {
    similarityFloor: 0.86,
    descriptionFloorFor: () => floor,
  }).map(({ basis, memberIndex }) => `${basis} ${memberIndex}`);

test.each([
  ['its closest member', [at(0.1), at(0.9), at(0.9)], at(0.99), 0.83, ['members 1']],
  ['no member close enough, whatever the description', [at(0.1), at(0.2), at(0.85)], at(0.99), 0.83, []],
  ['too few members', [at(1), at(1)], at(0.86), 0.83, ['description -1']],
  ['too few members and a description that says little', [at(1), at(1)], at(0.84), 0.83, []],
  ['a description that cannot be judged', [], at(0.99), undefined, []],
  ['members that cannot be compared', [[0, 0], [Number.NaN, 1], [1]], at(0.99), 0.83, ['description -1']],
] as const)('a collection is judged by %s', (_, members, description, floor, expected) => {
  expect(ranked(members, description, floor)).toEqual(expected);
});

// No floor is set here, so any comparable vector would match, and the empty result comes from the
// document's vector alone.
test('a document without a vector that says something resembles nothing', () => {
  const collection = { id: 'c', memberVectors: [at(1), at(1), at(1)] };
  for (const vector of [[0, 0], [Number.NaN, 1], []])
    expect(rankCollectionsForDocument(vector, [collection])).toEqual([]);
});

test('the best are chosen, and an excluded one takes no place', () => {
  const rows = ['a', 'b', 'c'].map((collectionId) => ({ collectionId }));
  const chosen = (limit?: number, ...excludeCollectionIds: readonly string[]) =>
    selectSuggestions(rows, { limit, excludeCollectionIds }).map(({ collectionId }) => collectionId);
  // A limit of 0 counts as none and gives the default of 2, while -3 is raised to 1. Exclusion
  // comes before the cut, so `c` moves up when `a` is left out.
  expect([chosen(), chosen(0, 'a'), chosen(-3)]).toEqual([['a', 'b'], ['b', 'c'], ['a']]);
});

test('what several engines propose is one row, the rules first, and says who agreed', () => {
  const rule = { collectionId: 'tax', name: 'Tax', labelId: 'label' };
  const affinity = { basis: 'document_family' as const, name: 'Home', score: 3.3, reason: '1 document' };
  const merged = mergeSuggestions(
    [rule],
    ['home', 'tax', 'cars', 'gone'].map((collectionId) => ({ collectionId, name: '', score: 0.95 })),
    {
      affinitySuggestions: ['tax', 'home'].map((collectionId) => ({ ...affinity, collectionId })),
      exclude: ['gone'],
    },
  );
  // `tax` leads although the similarity list starts with `home`, and `home` takes its name from
  // the affinity row because the similarity row's is empty.
  expect(merged).toEqual([
    { ...rule, source: 'rule', basis: 'document_type', alsoMatchedBy: 'affinity,similarity', reason: null },
    {
      collectionId: 'home',
      name: 'Home',
      source: 'affinity',
      basis: 'document_family',
      labelId: null,
      alsoMatchedBy: 'similarity',
      reason: '1 document',
    },
    expect.objectContaining({
      collectionId: 'cars',
      source: 'similarity',
      basis: 'members',
      alsoMatchedBy: null,
    }),
  ]);
});

const PERSON = { docType: 'Identity', subtype: 'PAN Card', provider: 'Tax Office', people: ['Asha'] };
const members = (...readings: readonly object[]) =>
  readings.map((reading, place) => ({ id: `${place}`, reading }));

// The first of the three members equals the document, yet the score is 0.556 and not 1. A single
// equal member yields no row.
test.each([
  [
    { docType: 'Identity', subtype: 'Passport' },
    { name: 'Identity', description: 'Passports, identity cards, and KYC documents.' },
    ['description', 1],
  ],
  [
    { docType: 'Other', subtype: 'Electricity Bill', provider: 'City Power' },
    { name: 'Utilities & bills', description: 'Electricity, water and gas bills.' },
    ['description', 0.5],
  ],
  [
    PERSON,
    {
      members: members(PERSON, { ...PERSON, people: ['Ravi'] }, { docType: 'Identity', subtype: 'Passport' }),
    },
    ['members', 0.556],
  ],
  [PERSON, { members: members(PERSON) }, undefined],
  [{ docType: 'Other' }, { name: 'Other', members: members({}, {}) }, undefined],
  [{ provider: 'City Power' }, { name: 'City' }, undefined],
])('without vectors %j is compared with %j', (reading, collection, expected) => {
  const [row] = rankByMetadataSimilarity(reading, [{ id: 'c', ...collection }]);
  expect(row && [row.basis, Number(row.score.toFixed(3))]).toEqual(expected);
});
