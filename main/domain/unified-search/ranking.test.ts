import type { Provenance } from '@korvano/shared/search/unified-search.ts';
import { expect, test } from 'vitest';
import { createDualRetrievalPolicy, type RetrievalMode } from './dual-retrieval-policy.ts';
import { matchStrength } from './match-strength.ts';
import { resultProvenance } from './provenance.ts';
import { fuse } from './retrieval-policy.ts';
import type { SearchHit } from './searchable-document.ts';
import { byId, testDocument, testHit, testPlan } from './test-documents.ts';

const meant = (id: string, score: number) => testHit(id, score, { source: 'semantic' });

test('documents of both lanes come first and keep what the words told of them', () => {
  const fused = fuse([testHit('a'), testHit('b', 1, { agreement: 1 })], [meant('b', 0.9), meant('c', 0.8)]);
  expect(fused.map(({ id }) => id)).toEqual(['b', 'a', 'c']);
  expect(fused[0]).toMatchObject({ score: 1 / 61 + 1 / 62, agreement: 1, sources: ['keyword', 'semantic'] });
});

test.each<[Partial<SearchHit>, Provenance, number]>([
  [{ source: 'metadata' }, 'exact', 100],
  [{ source: 'metadata' }, 'approximate', 40],
  [{ source: 'keyword', agreement: 1 }, 'ranked', 85],
  [{ source: 'keyword', agreement: 0.9 }, 'ranked', 65],
  [{ source: 'keyword', agreement: 0.9, sources: ['keyword', 'semantic'] }, 'ranked', 85],
  [{ source: 'semantic' }, 'ranked', 65],
  [{}, 'ranked', 40],
])('%j of an answer that is %s', (hit, provenance, percent) => {
  expect(matchStrength(hit, provenance).matchPercent).toBe(percent);
});

test('how far an answer can be trusted', () => {
  expect([
    resultProvenance({ countKind: 'exact_metadata', semanticFallback: { approximate: true } }),
    resultProvenance({ countKind: 'literal_matches' }),
    resultProvenance({ countKind: 'ranked_candidates' }),
    resultProvenance({}),
  ]).toEqual(['approximate', 'exact', 'ranked', 'none']);
});

test('a policy ranks what the conditions let through, exact names first when asked', () => {
  const documents = [
    testDocument('a', { filename: 'scan 1.pdf', provider: 'Acme', dates: { expiry: '2024-05-01' } }),
    testDocument('b', { filename: 'Acme', provider: 'Acme', dates: { expiry: 'soon' } }),
    testDocument('c', { provider: '' }),
    testDocument('d', { provider: 'Other' }),
  ];
  const corpus = { documents, byId: byId(documents) };
  const plan = testPlan({ text: 'acme', predicates: [{ field: 'provider', op: 'eq', value: 'Acme' }] });
  const lexical = ['a', 'a', 'c', 'd', 'b', 'gone'].map((id) => testHit(id));
  const ranked = (mode: RetrievalMode, sort: 'relevance' | 'expiryAscending' = 'relevance') =>
    createDualRetrievalPolicy(mode)
      .rank(lexical, [], { ...plan, sort }, corpus)
      .map(({ id, exactPriority }) => [id, exactPriority]);
  expect(ranked('equal')).toEqual([
    ['a', undefined],
    ['b', undefined],
  ]);
  expect(ranked('exact-priority')).toEqual([
    ['b', 3],
    ['a', 1],
  ]);
  expect(ranked('exact-priority', 'expiryAscending')).toEqual([
    ['a', 1],
    ['b', 3],
  ]);
  expect(createDualRetrievalPolicy('equal').coverage(plan, corpus)).toEqual({ unknownMetadataDocuments: 1 });
});

test('a policy that cannot be is refused', () => {
  expect(() => createDualRetrievalPolicy('strict' as RetrievalMode)).toThrow('Unknown retrieval policy');
  for (const candidateLimit of [0, 1001, 2.5])
    expect(() => createDualRetrievalPolicy('equal', { candidateLimit })).toThrow('Invalid candidate limit');
});
