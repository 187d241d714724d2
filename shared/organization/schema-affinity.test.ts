/*
 * Checks how well a document fits a collection, judged by how common its kind is among the members
 * compared with the whole vault. The first tests feed made-up counts to the scoring, so that each
 * rule shows on its own. The later ones go through the catalogue, where subtypes are resolved to
 * entries before ranking.
 */
import { expect, test } from 'vitest';
import { findDocumentsByTerm } from '../document-schema/document-catalogue.ts';
import { buildAffinityView, rankByDocumentFamily } from './affinity-ranking.ts';
import { buildVaultCounts, explain, rankByAffinity, scoreCollection } from './schema-affinity.ts';
import { type DocumentLevels, measureRegionMix, resolveEntry } from './schema-entry-resolution.ts';

/**
 * The constants below drift away from this one step by step: first only the key differs, then the
 * profile too, and at last nothing matches.
 */
const CANDIDATE: DocumentLevels = { key: 'own', profileId: 'profile', docType: 'type' };
const OF_KEY = CANDIDATE;
const OF_PROFILE = { ...CANDIDATE, key: 'other' };
const OF_TYPE = { ...OF_PROFILE, profileId: 'another' };
const NOTHING = { key: 'x', profileId: 'y', docType: 'z' };

/** So many documents share the value, and the rest spreads over the other distinct values. */
function level(distinct: number, own: number, total: number, value: string): ReadonlyMap<string, number> {
  const others = Array.from({ length: distinct - 1 }, (_, place) => [`v${place}`, 1] as const);
  // The later v0 overwrites the earlier one and takes up the remainder. For 4 distinct values, 3
  // own and 10 in total, v0 becomes 10 - 3 - 2 = 5, and 3 + 5 + 1 + 1 is 10 again.
  return new Map([[value, own], ...others, ['v0', total - own - Math.max(0, distinct - 2)]]);
}

// The pairs give the number of distinct values and the documents that share the candidate's. A
// shared type alone yields no verdict, and neither does a kind that fills much of the vault. The
// scores are lower than plain ratios: in the first row all members match against 3 of 10 in the
// vault, which would be 3.33, yet 1.285714 is expected.
test.each([
  [
    'a profile that is twice as frequent',
    [OF_PROFILE, OF_PROFILE],
    { profileId: [4, 3] },
    10,
    'lift',
    1.285714,
    '2 of 2 documents here are records of this kind',
  ],
  [
    'one of the same kind',
    [OF_KEY],
    { key: [2, 2] },
    10,
    'lift',
    3.3,
    '1 of 1 document here is the same kind of document',
  ],
  ['one of the same kind, where all are rare', [OF_KEY], { key: [9, 2] }, 11, undefined, undefined, ''],
  [
    'most of a small collection',
    [OF_PROFILE, OF_PROFILE, NOTHING],
    { profileId: [8, 4] },
    20,
    'concentration',
    1.142857,
    '2 of 3 documents here are records of this kind',
  ],
  [
    'what fills the vault',
    [OF_PROFILE, OF_PROFILE, NOTHING],
    { profileId: [8, 8] },
    20,
    undefined,
    undefined,
    '',
  ],
  [
    'a wider kind with more members',
    [OF_KEY, OF_PROFILE, OF_PROFILE],
    { key: [6, 2], profileId: [4, 4] },
    12,
    'lift',
    1.306667,
    '3 of 3 documents here are records of this kind',
  ],
  ['a type alone', [OF_TYPE, OF_TYPE, NOTHING], { docType: [3, 7] }, 20, undefined, undefined, ''],
] as const)('%s', (_, members, frequencies, total, via, score, sentence) => {
  const known: Readonly<Record<string, readonly [number, number]>> = frequencies;
  // A level that the row doesn't mention gets one value for the whole vault, so it can't set the
  // members apart.
  const countsOf = (name: keyof DocumentLevels) =>
    known[name] ? level(...known[name], total, CANDIDATE[name]) : new Map([[CANDIDATE[name], total]]);
  const counts = { key: countsOf('key'), profileId: countsOf('profileId'), docType: countsOf('docType') };
  const verdict = scoreCollection(CANDIDATE, members, counts, total);
  expect(verdict?.via).toBe(via);
  if (score) expect(verdict?.score).toBeCloseTo(score, 6);
  expect(explain(verdict, members.length)).toBe(sentence);
});

test('collections that fit alike come in the order of their ids', () => {
  // Given out of order and with equal members, so only the ids can decide. Sorting by character
  // code would put "B" first.
  const collections = ['b', 'a', 'B'].map((id) => ({ id, memberLevels: [OF_KEY] }));
  const vault = buildVaultCounts([OF_KEY, OF_KEY, ...Array.from({ length: 8 }, () => NOTHING)]);
  expect(rankByAffinity(CANDIDATE, collections, vault).map(({ collectionId }) => collectionId)).toEqual([
    'a',
    'b',
    'B',
  ]);
});

test('a name that several countries use means the one whose other papers lie in the vault', () => {
  // Two papers of one country aren't enough to decide for it, but three are. "PAN Card" can serve
  // as evidence because it names a single entry.
  const chosenWith = (...subtypes: readonly string[]) => resolveEntry('Passport', measureRegionMix(subtypes));
  expect(findDocumentsByTerm('PAN Card')).toHaveLength(1);
  expect(chosenWith('PAN Card', 'PAN Card', 'Passport')?.reason).not.toMatch(/^region/);
  const indian = chosenWith('PAN Card', 'PAN Card', 'Passport', 'PAN Card');
  expect([indian?.reason, indian?.entry.regions]).toEqual(['region_IN', ['IN']]);
  expect(resolveEntry('No Such Paper')).toBeUndefined();
});

test('a document is proposed where others of its kind lie, and is no evidence for itself', () => {
  const rows = [
    ...['one', 'two'].map((id) => ({ id, subtype: 'PAN Card' })),
    ...Array.from({ length: 8 }, (_, place) => ({ id: `bill ${place}`, subtype: 'Electricity Bill' })),
    { id: 'menu', subtype: 'Menu' },
  ];
  const view = buildAffinityView(rows);
  // Members that the view doesn't know are left out instead of being passed on without levels.
  const rank = (members: readonly string[], id = 'one') =>
    rankByDocumentFamily(id, [{ id: 'cards', name: 'Cards' }], view, () =>
      members.flatMap((member) => {
        const levels = view.levelsById.get(member);
        return levels ? { id: member, levels } : [];
      }),
    );
  // The document is the collection's only member, and without it nothing is left to compare.
  expect(rank(['one'])).toEqual([]);
  expect(rank(['two'], 'menu')).toEqual([]);
  // Two members are passed in, but the sentence counts one, because the document itself is left
  // out of both numbers.
  expect(rank(['one', 'two'])).toMatchObject([
    { collectionId: 'cards', name: 'Cards', reason: '1 of 1 document here is the same kind of document' },
  ]);
});
