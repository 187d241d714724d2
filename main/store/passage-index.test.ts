import { expect, test } from 'vitest';
import { quoteFtsPhrase } from '../domain/keyword-search/search-query.ts';
import { partPassages, refillPassageIndex } from './passage-index.ts';
import { insertDocument, openTestVault } from './testing/test-vault.ts';

test('an empty index is filled from the sealed passages, once', () => {
  const { db, cipher } = openTestVault();
  insertDocument(db, 'a');
  for (const [index, text] of ['The premium is due', 'on the first of May'].entries())
    db.run(
      "INSERT INTO document_chunks (document_id, chunk_index, chunk_text, created_at, updated_at) VALUES ('a', ?, ?, '', '')",
      index,
      cipher.seal('chunk_text', ['a', index], text),
    );
  expect([refillPassageIndex(db, cipher), refillPassageIndex(db, cipher)]).toEqual([2, 0]);
  const found = 'SELECT chunk_id, document_id FROM document_chunks_fts WHERE document_chunks_fts MATCH ?';
  expect(db.all(found, 'premium')).toEqual([{ chunk_id: 1, document_id: 'a' }]);
});

test('words inside the lines of passages that an earlier version indexed are found', () => {
  const { db } = openTestVault();
  insertDocument(db, 'a');
  db.run(
    "INSERT INTO document_chunks_fts (chunk_id, document_id, content) VALUES (1, 'a', '北京市电力公司电费账单')",
  );
  const find = () =>
    db.column(
      'SELECT chunk_id FROM document_chunks_fts WHERE document_chunks_fts MATCH ?',
      quoteFtsPhrase('电费'),
    );
  expect(find()).toEqual([]);
  partPassages(db, 'a');
  expect(find()).toEqual([1]);
});
