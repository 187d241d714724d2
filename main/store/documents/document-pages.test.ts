import { expect, test } from 'vitest';
import type { SearchFilters } from '../../domain/keyword-search/search-document-filters.ts';
import { createDocumentRepository } from '../document-repository.ts';
import { openEncryptedTestVault } from '../testing/encrypted-test-vault.ts';
import { insertDocument } from '../testing/test-vault.ts';

function openLibrary() {
  const { db, cipher } = openEncryptedTestVault();
  const folder = (id: string, parent: string | null) =>
    db.run("INSERT INTO vault_folders VALUES (?, ?, ?, '', '')", id, parent, id);
  folder('home', null);
  folder('rent', 'home');
  insertDocument(db, 'lease', {
    original_name: 'éclair.pdf',
    imported_at: '2026-01-04T10:00:00.000Z',
    doc_type: 'Legal',
    folder_id: 'rent',
    size_bytes: 3,
    expiry_date: '2027-05-01',
    provider_name: '100% Home',
  });
  insertDocument(db, 'policy', {
    original_name: 'Zebra.pdf',
    imported_at: '2026-01-03T10:00:00.000Z',
    doc_type: 'Insurance',
    status: 'needs_review',
    folder_id: 'home',
    size_bytes: 1,
    amount: 0,
    currency: 'eur',
    renewal_date: '2026-08-01',
  });
  insertDocument(db, 'return', {
    original_name: 'apple.pdf',
    imported_at: '2026-01-02T10:00:00.000Z',
    doc_type: 'Tax',
    size_bytes: 2,
    amount: 40,
    source_type: 'google_drive',
  });
  insertDocument(db, 'copy', { original_name: 'Apple.pdf', imported_at: '2026-01-01T10:00:00.000Z' });
  db.run("UPDATE documents SET review_required = 0 WHERE status = 'ready'");
  insertDocument(db, 'trashed', { deleted_at: '2026-01-05', doc_type: 'Medical', status: 'failed' });
  const documents = createDocumentRepository(db, cipher);
  const idsOf = (options: Parameters<typeof documents.listDocumentsPage>[0]) =>
    documents.listDocumentsPage(options).documents.map(({ id }) => id);
  return { documents, idsOf };
}

test('every filter restricts, combines, and is ignored when it says nothing', () => {
  const { documents, idsOf } = openLibrary();
  const all = ['lease', 'policy', 'return', 'copy'];
  const cases: [SearchFilters, string[]][] = [
    [{ docType: 'all', status: '', dateField: 'issued', dateFrom: 'soon', modifiedWithin: 'any' }, all],
    [{ docType: 'Insurance,tax' }, ['policy', 'return']],
    [{ status: 'Needs review' }, ['policy']],
    [{ source: 'google-drive' }, ['return']],
    [{ folderId: 'root' }, ['return', 'copy']],
    [{ folderId: 'home' }, ['lease', 'policy']],
    [{ facetDocumentIds: [] }, []],
    [{ facetDocumentIds: ['copy', 'trashed'] }, ['copy']],
    [{ providerContains: '0% h' }, ['lease']],
    [{ providerContains: '0_ h' }, []],
    [{ currency: 'EUR', amountMin: 0 }, ['policy']],
    [{ amountMin: 0, amountMax: '39.5' }, ['policy']],
    [{ dateField: 'imported', dateFrom: '2026-01-03', dateTo: '2026-01-03' }, ['policy']],
    [{ dateField: 'expiry', dateFrom: '2027-05-01', dateTo: '2027-05-01' }, ['lease']],
    [{ beforeDate: '2026-01-02' }, ['copy']],
    [{ scope: 'needs_review' }, ['policy']],
    [{ docType: "x' OR '1'='1" }, []],
  ];
  for (const [filters, ids] of cases) {
    expect([filters, idsOf({ filters })]).toEqual([filters, ids]);
    expect(documents.listDocumentsPage({ filters }).total).toBe(ids.length);
  }
});

test.each([
  ['name', 'asc', ['return', 'copy', 'policy', 'lease']],
  ['name', undefined, ['lease', 'policy', 'return', 'copy']],
  ['expiry', 'asc', ['policy', 'lease', 'return', 'copy']],
  ['expiry', 'desc', ['lease', 'policy', 'return', 'copy']],
  ['size', 'ASC', ['policy', 'copy', 'return', 'lease']],
  ['recent', 'asc', ['copy', 'return', 'policy', 'lease']],
  ['nonsense', null, ['lease', 'policy', 'return', 'copy']],
])('sorted by %s, %s', (sort, direction, ids) => {
  expect(openLibrary().idsOf({ sort, direction })).toEqual(ids);
});

test('pages follow one another, and menus offer what live documents have', () => {
  const { documents } = openLibrary();
  expect(documents.listDocumentsPage({ limit: 3 })).toMatchObject({
    total: 4,
    hasMore: true,
    nextOffset: 3,
    nextCursor: '3',
  });
  expect(documents.listDocumentsPage({ limit: 500, offset: -5 })).toMatchObject({ limit: 200, offset: 0 });
  expect(documents.listDocumentsPage({ offset: 9 })).toMatchObject({
    documents: [],
    total: 4,
    hasMore: false,
    nextCursor: null,
  });
  expect(documents.listDocumentFieldOptions()).toEqual({
    docTypes: ['Insurance', 'Legal', 'Tax'],
    statuses: ['needs_review', 'ready'],
  });
});
