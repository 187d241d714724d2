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

test('filters that are resolved while a restore has the database closed find nothing', () => {
  const { store } = openTestStore();
  const folder = store.createFolder({ name: 'Home' });
  insertDocument(store.db, 'a');
  expect(store.moveDocumentToFolder('a', folder.id).folderId).toBe(folder.id);
  expect(store.listFolderSubtreeIds(folder.id)).toEqual([folder.id]);
  store.close();
  expect([store.listFolderSubtreeIds(folder.id), store.listDocumentIdsInCollection('x')]).toEqual([[], []]);
  expect(store.listDocumentFacets().types).toEqual([]);
  expect(() => store.getDocument('a')).toThrow("The vault's database is closed.");
});
