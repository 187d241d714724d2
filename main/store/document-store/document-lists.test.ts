import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

test('a page of the library knows facets, and passes go on where they stopped', () => {
  const { store } = openTestStore();
  for (const [id, provider] of [
    ['a', 'Acme Co., Ltd.'],
    ['b', 'Zen'],
    ['c', 'Other'],
  ])
    insertDocument(store.db, String(id), { provider_name: String(provider) });
  const page = (facetKey: string) =>
    store.listDocumentsPage({ sort: 'name', direction: 'asc', filters: { facetKind: 'provider', facetKey } });
  expect(page('acme co., ltd.,zen').documents.map(({ id }) => id)).toEqual(['a', 'b']);
  expect([page('nobody').total, page('').total]).toEqual([0, 3]);

  expect(store.listLiveDocumentIdsAfter('', 2)).toEqual(['a', 'b']);
  expect(store.listLiveDocumentIdsAfter('b', 0)).toEqual(['c']);
  store.deleteDocument('c');
  expect([store.listLiveDocumentIdsAfter('b'), store.getDocumentCount()]).toEqual([[], 2]);
});
