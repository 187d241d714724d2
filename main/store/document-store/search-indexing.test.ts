/*
 * Writes through the store and then reads the full-text table to see that entries follow their
 * documents. Covered are single writes, several writes in one transaction, locked vaults, a
 * failing index and a rebuild that breaks off. The spies sit on `repositories.search`, the object
 * whose methods the indexing code looks up at each call, so they see or replace its real work.
 */
import { expect, test, vi } from 'vitest';
import { openTestStore, type TestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

/**
 * Asks the full-text table itself, so a result shows what the entry holds and not how a search
 * ranks it. Sorting by id keeps the expected lists independent of the order of writing.
 */
const found = ({ store }: TestStore, word: string) =>
  store.db
    .all<{ id: string }>(
      'SELECT doc_id AS id FROM documents_fts WHERE documents_fts MATCH ? ORDER BY 1',
      word,
    )
    .map(({ id }) => id);

test('a search finds a document by everything that was written last', () => {
  const vault = openTestStore();
  const { store } = vault;
  insertDocument(store.db, 'a');
  store.updateDocumentStatus('a', 'ready', { rawText: 'premium' });
  store.upsertDocumentAnnotation('a', 'metadata_core_v1', { ownerName: 'Ada' });
  store.replaceDocumentFacts('a', [{ label: 'City', value: 'Pune' }]);
  store.renameDocument('a', 'Lease');
  for (const word of ['premium', 'Ada', 'Pune', 'Lease'])
    expect([word, found(vault, word)]).toEqual([word, ['a']]);
  // The entry is made anew from what is still stored, so words of a deleted annotation go with it.
  store.deleteDocumentAnnotationByType('a', 'metadata_core_v1');
  expect(found(vault, 'Ada')).toEqual([]);
});

test('a document is indexed once for all that a transaction writes, and not for what no search reads', () => {
  const vault = openTestStore();
  const { store } = vault;
  for (const id of ['a', 'b']) insertDocument(store.db, id);
  const indexed = vi.spyOn(store.repositories.search, 'updateSearchIndex');
  const { search } = store.repositories;
  store.db.transaction(() => {
    store.updateDocumentStatus('a', 'extracting', { rawText: 'premium' });
    store.upsertDocumentAnnotation('a', 'metadata_core_v1', { ownerName: 'Ada' });
    store.updateDocumentStatus('b', 'ready', { rawText: 'premium' });
    store.replaceDocumentFacts('a', [{ label: 'City', value: 'Pune' }]);
    store.updateDocumentStatus('a', 'ready', { notes: ['read'] });
  });
  // Document a is written four times and b once, yet there are two calls: `beforeCommit` gets the
  // key `index a` or `index b`, and one run for each key is left at the end.
  expect(indexed.mock.calls.map(([{ id }]) => id)).toEqual(['a', 'b']);
  for (const [word, ids] of [
    ['premium', ['a', 'b']],
    ['Ada', ['a']],
    ['Pune', ['a']],
  ] as const)
    expect([word, found(vault, word)]).toEqual([word, ids]);

  // Status, notes and the review flag are not searched, so the entry still counts as up to date,
  // `indexOutdatedDocument` skips it and the count stays at 2.
  store.updateDocumentStatus('a', 'needs_review', { notes: ['looked at'], reviewRequired: true });
  store.indexOutdatedDocument('a');
  expect(indexed).toHaveBeenCalledTimes(2);
  expect(search.listStaleDocumentIds()).toEqual([]);

  // An entry that was out of date is still so after a change that no search reads.
  search.markSearchEntryStale('b');
  store.updateDocumentStatus('b', 'needs_review');
  expect(search.listStaleDocumentIds()).toEqual(['b']);
  store.indexOutdatedDocument('b');
  expect(search.listStaleDocumentIds()).toEqual([]);
});

test('after an unlock, outdated entries and those of sealed texts are made again', async () => {
  const vault = openTestStore();
  const { store } = vault;
  for (const id of ['stale', 'sealed']) {
    insertDocument(store.db, id);
    store.updateDocumentStatus(id, 'ready', { rawText: `text of ${id}` });
  }
  const sealed = store.db.value<string>("SELECT raw_text FROM documents WHERE id = 'sealed'") ?? '';
  // Puts the column's sealed form into the entry and leaves its state row alone. The entry is thus
  // not outdated, and only the look for encrypted payloads can find it.
  store.db.run("UPDATE documents_fts SET body = ? WHERE doc_id = 'sealed'", sealed);
  insertDocument(store.db, 'new');
  // Both this update and the insert before it go past the store, so nothing is indexed: `new` has
  // no entry and `stale` has one older than its document.
  store.db.run("UPDATE documents SET provider_name = 'Acme', updated_at = '2030-01-01' WHERE id = 'stale'");

  vault.vaultKey = null;
  expect(await store.repairSearchIndexAfterUnlock()).toMatchObject({ total: 0 });
  vault.vaultKey = new Uint8Array(32).fill(7);
  // Outdated are `stale` and `new`, sealed is one more; the two lists are joined without
  // duplicates, which gives 2 + 1 = 3.
  expect(await store.repairSearchIndexAfterUnlock()).toEqual({ total: 3, stale: 2, encryptedPayloads: 1 });
  expect([found(vault, 'Acme'), found(vault, 'text')]).toEqual([['stale'], ['sealed', 'stale']]);
  expect(await store.repairSearchIndexAfterUnlock()).toMatchObject({ total: 0 });
});

test('a change in a locked vault takes no words from the index', async () => {
  const vault = openTestStore();
  const { store } = vault;
  insertDocument(store.db, 'a');
  store.updateDocumentStatus('a', 'ready', { rawText: 'premium' });
  const { vaultKey } = vault;
  vault.vaultKey = null;
  // Without the key the text reads as null, so the entry is only marked stale. Making it now would
  // drop `premium`; `Acme` comes in with the repair after the unlock.
  store.updateDocumentStatus('a', 'queued', { providerName: 'Acme' });
  expect(found(vault, 'premium')).toEqual(['a']);
  vault.vaultKey = vaultKey;
  expect(await store.repairSearchIndexAfterUnlock()).toMatchObject({ total: 1 });
  expect([found(vault, 'premium'), found(vault, 'Acme')]).toEqual([['a'], ['a']]);
});

test('a damaged index takes no write with it', () => {
  const vault = openTestStore();
  const { store } = vault;
  insertDocument(store.db, 'a');
  // The insert goes past the store, so the entry is made here. The rebuild below then finds a
  // document that was marked stale, not one that never had an entry.
  store.reindexDocument('a');
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Stands for a broken index: the error is caught inside `indexWrittenDocument`, which marks the
  // entry stale and lets the write commit.
  const damage = vi.spyOn(store.repositories.search, 'updateSearchIndex').mockImplementation(() => {
    throw new Error('database disk image is malformed');
  });
  store.upsertDocumentAnnotation('a', 'trusted_metadata_v1', { fields: { ownerName: { value: 'Ada' } } });
  store.replaceDocumentFacts('a', [{ label: 'City', value: 'Pune' }]);
  damage.mockRestore();
  warnings.mockRestore();
  expect(store.getDocumentAnnotationByType('a', 'trusted_metadata_v1')).not.toBeNull();
  expect(store.listDocumentFacts('a')).toHaveLength(1);
  // Two writes failed to index, but they concern one document, so one entry is made and it holds
  // the words of both.
  expect(store.rebuildSearchIndex(10, { onlyStale: true })).toBe(1);
  expect([found(vault, 'Ada'), found(vault, 'Pune')]).toEqual([['a'], ['a']]);
});

test('a rebuild that fails tells how far it came', () => {
  const { store } = openTestStore();
  for (const id of ['a', 'b', 'c']) insertDocument(store.db, id);
  expect(store.rebuildSearchIndex()).toBe(3);
  // Taken before the spy replaces the method, and bound because it is called without its object.
  const update = store.repositories.search.updateSearchIndex.bind(store.repositories.search);
  // Two documents are really indexed and the third throws, so the error carries 2. The entries
  // made by the first rebuild do not matter, as without `onlyStale` no document is skipped.
  vi.spyOn(store.repositories.search, 'updateSearchIndex')
    .mockImplementationOnce(update)
    .mockImplementationOnce(update)
    .mockImplementationOnce(() => {
      throw new Error('disk full');
    });
  expect(() => store.rebuildSearchIndex(5)).toThrow(
    expect.objectContaining({ message: 'disk full', indexedCount: 2 }),
  );
});
