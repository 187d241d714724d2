import { expect, test, vi } from 'vitest';
import type { SqlValue } from './db/database-handle.ts';
import { createSearchRepository } from './search-repository.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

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

function openSearch() {
  const { db, cipher } = openEncryptedTestVault();
  const search = createSearchRepository(db);
  const add = (id: string, texts: Partial<typeof EMPTY>, columns = {}) => {
    insertDocument(db, id, { imported_at: `2026-01-0${id.length}T00:00:00.000Z`, ...columns });
    search.updateSearchIndex({ ...EMPTY, id, ...texts });
  };
  const found = (...query: Parameters<typeof search.searchDocuments>) =>
    search.searchDocuments(...query).map(({ id }) => id);
  return { db, cipher, search, add, found };
}

test('hits tell where and how well the query matched', () => {
  const { db, search, add } = openSearch();
  add('a', {
    title: 'Passport',
    identifiers: 'Passport number\nAB 12 345',
    body: 'Issued to Ada in Zürich.',
  });
  add(
    'bb',
    { body: `${'filler '.repeat(40)}the passport of a traveller` },
    { reviewed_at: '2026', review_required: 0 },
  );
  db.run(
    `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
     VALUES ('a', 'trusted_metadata_v1', '{}', '', '')`,
  );
  const hits = search.searchDocuments('passp');
  expect([...hits]).toMatchObject([
    {
      id: 'a',
      documentTitle: 'Passport',
      keywordScore: 1,
      searchTrustLevel: 'trusted',
      searchFieldHints: [
        { key: 'title', label: 'Title', matchedTerms: ['passp'], matchedValue: 'Passport' },
        { key: 'identifiers', matchedValue: 'Passport number' },
      ],
      rawText: '',
    },
    { id: 'bb', searchTrustLevel: 'reviewed', searchSnippet: expect.stringContaining('the passport of') },
  ]);
  expect(hits[1]?.keywordScore).toBeLessThan(1);
  expect(hits.searchDiagnostics).toEqual({ lexicalMode: 'fts', lexicalError: '', matchMode: 'all' });
  expect(search.searchDocuments('ab-12')[0]?.exactIdentifierMatch).toBe(true);
});

test('filters apply, letter case and accents do not matter, and what is in the trash stays unfound', () => {
  const { db, add, found } = openSearch();
  add('a', { title: 'École' }, { doc_type: 'Education', amount: 5 });
  add('bb', { title: 'ecole', body: 'École' }, { doc_type: 'Tax' });
  add('ccc', { title: 'École' });
  db.run("UPDATE documents SET deleted_at = '2026-02-01' WHERE id = 'ccc'");
  for (const query of ['École', 'ECOLE', 'école']) expect(found(query).sort()).toEqual(['a', 'bb']);
  expect(found('ecole', 50, { filters: { docType: 'education', amountMin: 5 } })).toEqual(['a']);
  expect(found('ecole', 1)).toHaveLength(1);
  expect(found(' ', 50, { filters: { docType: 'tax' } })).toEqual(['bb', 'a']);
  expect(found('ecole', 50, { filters: { facetDocumentIds: [] } })).toEqual([]);
});

test('a query without words finds nothing, and one that the index cannot answer is compared with every entry', () => {
  const { db, search, add, found } = openSearch();
  add('a', { title: 'École', facts: 'Rate\n5% of income', body: 'tuition fees' });
  add('bb', { body: 'tuition and other fees' });
  insertDocument(db, 'ccc', { original_name: 'Tuition.pdf', imported_at: '2026-01-09' });
  expect(search.searchDocuments('***').searchDiagnostics).toEqual({
    lexicalMode: 'no-terms',
    lexicalError: 'No safe FTS terms were available.',
    matchMode: 'all',
  });
  expect(found('tuition').sort()).toEqual(['a', 'bb']);

  const all = db.all.bind(db);
  vi.spyOn(db, 'all').mockImplementation((sql, ...values) => {
    if (sql.includes(' MATCH ')) throw new Error('database disk image is malformed');
    return all(sql, ...(values as SqlValue[]));
  });
  const answer = search.searchDocuments('tuition');
  expect(answer.map(({ id }) => id)).toEqual(['ccc', 'bb', 'a']);
  expect(answer.searchDiagnostics).toMatchObject({
    lexicalMode: 'fallback',
    lexicalError: 'database disk image is malformed',
  });
  expect(answer[0]).toMatchObject({ keywordScore: 0.35, searchFieldHints: [{ key: 'fileName' }] });
  expect(found('ecole')).toEqual(['a']);
  expect(found('"tuition fees"', 50, { matchMode: 'phrase' })).toEqual(['a']);
  expect(found('income other', 50, { matchMode: 'any' })).toEqual(['bb', 'a']);
  expect(found('income other')).toEqual([]);
  expect(found('tuition', 1, { filters: { folderId: 'root' } })).toEqual(['ccc']);
});

test('words typed as one are found apart', () => {
  const { add, found } = openSearch();
  add('a', { body: 'water heater manual' });
  add('bb', { body: 'water pump' });
  expect(found('waterheater')).toEqual([]);
  expect(found('waterheater', 50, { matchMode: 'compound' })).toEqual(['a']);
});

test('a misspelt query finds its document', () => {
  const { search, add } = openSearch();
  add('a', { title: 'Passport', provider: 'Passport office' });
  add('bb', { title: 'Passport' });
  add('ccc', { body: 'Passport' });
  const hits = search.searchDocumentsFuzzy('pasport');
  expect(hits.map(({ id }) => id)).toEqual(['a', 'bb']);
  expect(hits[0]).toMatchObject({
    fuzzyCorrections: [{ from: 'pasport', to: 'passport', similarity: 0.875 }],
    searchSnippet: 'Close metadata match: Title, Provider',
  });
  expect(hits[1]?.keywordScore).toBeCloseTo(0.38);
  const matched = (query: string) => search.searchDocumentsFuzzy(query).length;
  expect([
    matched('pazzzort'),
    matched('pasport ofice wrong'),
    matched('pasport nothing else'),
    matched('at'),
  ]).toEqual([0, 1, 0, 0]);
});

test('entries that are out of date or hold sealed text are known', () => {
  const { db, cipher, search, add } = openSearch();
  add('a', { body: 'one' });
  add('bb', { body: cipher.seal('document_text', ['bb'], 'two') ?? '' });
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
