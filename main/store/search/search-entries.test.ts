import { expect, test } from 'vitest';
import { openEncryptedTestVault } from '../testing/encrypted-test-vault.ts';
import { insertDocument } from '../testing/test-vault.ts';
import { searchEntries } from './search-entries.ts';

const EMPTY = {
  title: '',
  fileName: '',
  provider: '',
  docType: '',
  facts: '',
  identifiers: '',
  dates: '',
  body: '',
};

test('entries that are out of date or hold sealed text are known', () => {
  const { db, cipher } = openEncryptedTestVault();
  const search = searchEntries(db);
  for (const [id, body] of [
    ['a', 'one'],
    ['bb', cipher.seal('document_text', ['bb'], 'two') ?? ''],
  ] as const) {
    insertDocument(db, id);
    search.updateSearchIndex({ ...EMPTY, id, body });
  }
  search.updateSearchIndex({ ...EMPTY, id: 'a', body: 'one again' });
  insertDocument(db, 'new');
  expect([search.getIndexedDocumentCount(), search.listStaleDocumentIds()]).toEqual([2, ['new']]);
  expect(search.listEncryptedPayloadDocumentIds()).toEqual(['bb']);
  db.run("UPDATE documents SET updated_at = '2000-01-01' WHERE id = 'a'");
  db.run("UPDATE search_index_state SET index_version = 'older' WHERE doc_id = 'bb'");
  expect(search.listStaleDocumentIds(2)).toEqual(['a', expect.any(String)]);
  db.run("UPDATE documents SET deleted_at = '2026-02-01' WHERE id = 'a'");
  search.removeFromSearchIndex('bb');
  expect([search.getIndexedDocumentCount(), search.listStaleDocumentIds().sort()]).toEqual([
    0,
    ['bb', 'new'],
  ]);
});
