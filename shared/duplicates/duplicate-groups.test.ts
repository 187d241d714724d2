import { expect, test } from 'vitest';
import { groupDuplicateEdges, PANEL_BARS } from './duplicate-edges.ts';
import { type DuplicateEntry, findDuplicateGroups } from './duplicate-groups.ts';

const entry = (
  id: string,
  fields: Record<string, string>,
  more: Partial<DuplicateEntry> = {},
): DuplicateEntry => {
  const {
    docType = 'Banking',
    documentSubtype = 'Bank Statement',
    ownerName,
    issueDate,
    ...identifiers
  } = fields;
  return {
    id,
    name: `${id}.pdf`,
    core: { docType, documentSubtype, ownerName, issueDate },
    facts: Object.entries(identifiers).map(([factKey, value]) => ({
      factKey,
      label: factKey.replaceAll('_', ' '),
      value,
      category: 'identifier',
    })),
    ...more,
  };
};

test('copies and versions are found by what they share, and never put into one group', () => {
  const october = { ownerName: 'Asha Verma', account_number: '50012345678901', issueDate: '2024-10-31' };
  const november = { ...october, issueDate: '2024-11-30' };
  const entries = [
    entry('a', october),
    entry('b', october),
    entry('c', november),
    entry('d', { ownerName: 'Harold Finch', account_number: '50099999999999' }),
    { id: 'x', name: 'x.pdf', sha256: 'same' },
    { id: 'y', name: 'y.pdf', sha256: 'same' },
  ];
  const { groups, keptApart } = findDuplicateGroups(entries);
  expect(
    groups.map(({ kind, documentIds, matchPercent }) => [kind, documentIds.join(), matchPercent]),
  ).toEqual([
    ['duplicate', 'x,y', 100],
    ['duplicate', 'a,b', 100],
    ['version', 'a,b,c', 67],
  ]);
  expect(keptApart).toEqual([]);
  const decided = findDuplicateGroups(entries, { decisions: new Map([['a|b', 'keep_both']]) });
  expect(decided.groups.map(({ kind }) => kind)).toEqual(['duplicate', 'version']);
});

test('a look-alike that was kept apart is told of when half of it agrees', () => {
  const warranty = {
    docType: 'Other',
    documentSubtype: 'Warranty',
    ownerName: 'Asha Verma',
    policy_number: 'POL-77881234',
    issueDate: '2024-10-31',
  };
  const { keptApart } = findDuplicateGroups([
    entry('a', { ...warranty, allotment_code: 'A-10001' }),
    entry('b', { ...warranty, allotment_code: 'A-99999' }),
  ]);
  expect(keptApart).toMatchObject([
    {
      id: 'a|b',
      description: 'Same record, but the allotment code needs review.',
      matchPercent: 75,
      matchDetails: 'allotment code differs',
    },
  ]);
});

test('one document cannot bridge two groups, and weak edges make none', () => {
  const near = (left: string, right: string, anchor: string, score = 1) =>
    ({ left, right, relation: 'duplicate_near', anchor, score }) as const;
  const version = { left: 'a', right: 'e', relation: 'version_of', score: 0.5 } as const;
  const idsOf = (percent: number) =>
    groupDuplicateEdges(
      [
        near('a', 'b', 'pan:1'),
        near('b', 'c', 'uan:2'),
        near('b', 'a', 'pan:1'),
        near('c', 'd', 'uan:2', 0.94),
        { left: 'a', right: 'd', relation: 'similar', score: 1 },
        version,
      ],
      { ...PANEL_BARS, pairMatchPercent: () => percent },
    ).map(({ ids }) => ids.join());
  expect(idsOf(49)).toEqual(['a,b', 'b,c']);
  expect(idsOf(50)).toEqual(['a,b', 'b,c', 'a,e']);
});
