import { addDaysIso, urgencyForDays } from '@korvano/shared/expiry/expiry-policy.ts';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { documentPassesFilters } from '../domain/keyword-search/document-filter.ts';
import type { SearchFilters } from '../domain/keyword-search/search-document-filters.ts';
import { DatabaseHandle, type SqlValue } from './db/database-handle.ts';
import { appendExpiryScopeAndCollectionFilters, documentFilterSql } from './document-filter-sql.ts';
import {
  type DocumentRow,
  type JoinedColumns,
  SELECT_DOCUMENTS,
  toDocumentListRecord,
} from './document-rows.ts';
import { initializeSchema } from './schema/initialize-schema.ts';

const TODAY = '2025-03-10';
const db = new DatabaseHandle(':memory:');

beforeAll(() => {
  initializeSchema(db);
  for (const days of [-400, -1, 0, 30, 31, 90, 91, 180, 181])
    addDocument(`in ${days}`, addDaysIso(TODAY, days));
  addDocument('undated', null);
  addDocument('blank', '', '');
  addDocument('renewal first', '2025-04-19', '2025-03-20');
  addDocument('to confirm', null, null, 'needs_review');
  db.run(`UPDATE documents SET doc_type = 'Tax', provider_name = 'Bank École', amount = 0, currency = 'EUR',
    imported_at = '2025-03-09T10:00:00.000Z' WHERE id IN ('in 0', 'undated')`);
  db.run("UPDATE documents SET imported_at = '2025-03-01T10:00:00.000Z' WHERE id = 'in -400'");
  // By a clock that ran a year ahead.
  db.run("UPDATE documents SET imported_at = '2026-03-09T10:00:00.000Z' WHERE id = 'in 30'");
  db.run("UPDATE documents SET doc_type = 'identity_card', folder_id = 'f' WHERE id = 'in 90'");

  addCollection('c1', 'ecole', 'École');
  file('undated', 'c1', 'user');
  file('blank', 'c1', 'rule');
  file('in 0', 'c1', 'ai');
});
afterAll(() => db.close());

test.each(['expired', 'critical', 'soon', 'upcoming', 'distant'])('the bucket %s', (bucket) => {
  const dated = idsFor({ expiryBucket: ` ${bucket.toUpperCase()} ` }).filter((id) => id.startsWith('in '));
  const days = [-400, -1, 0, 30, 31, 90, 91, 180, 181].filter((count) => urgencyForDays(count) === bucket);
  expect(dated).toEqual(days.map((count) => `in ${count}`).sort());
});

test.each<[SearchFilters, string[]]>([
  [{ expiryBucket: 'missing' }, ['blank', 'to confirm', 'undated']],
  [{ expires: 'none' }, ['blank', 'in 181', 'to confirm', 'undated']],
  [{ expiryBucket: 'overdue' }, []],
  [{ expiryBucket: 'critical' }, ['in 0', 'in 30', 'renewal first']],
  [{ scope: 'needs_review' }, ['to confirm']],
  // One had ended a year before it came.
  [{ scope: 'Expiring' }, ['in -1', 'in 0', 'in 30', 'in 31', 'in 90', 'renewal first']],
  [{ collectionId: 'c1' }, ['blank', 'undated']],
  [{ collection: 'ÉCOLE' }, ['blank', 'undated']],
  [{ collectionId: 'ECOLE', expiryBucket: 'missing', scope: 'expiring' }, []],
  [{ collectionId: "' OR 1=1 --" }, []],
])('%j lets through %j', (filters, ids) => {
  expect(idsFor(filters)).toEqual(ids);
});

test.each<SearchFilters>([
  {},
  { docType: 'tax, Identity Card' },
  { status: 'Needs review' },
  { providerContains: 'ÉCO' },
  { expiryBucket: 'critical' },
  { expires: 'none' },
  { scope: 'expiring' },
  { scope: 'needs_review' },
  { scope: 'recent' },
  { dateField: 'expiry', dateFrom: '2025-03-10', dateTo: '2025-06-08' },
  { dateField: 'imported', dateFrom: '2025-03-01' },
  { dateField: 'opened', dateTo: '2099-01-01' },
  { folderId: 'root' },
  { currency: 'eur', amountMin: '0', amountMax: 10 },
])('%j lets the same documents through in memory', (filters) => {
  const now = new Date(`${TODAY}T12:00:00`);
  const { sql, values } = documentFilterSql(filters, now);
  const inDatabase = db.all<{ id: string }>(`SELECT id FROM documents d WHERE ${sql}`, ...values);
  const inMemory = db
    .all<DocumentRow & JoinedColumns>(`${SELECT_DOCUMENTS} WHERE d.deleted_at IS NULL`)
    .map(toDocumentListRecord)
    .filter(documentPassesFilters(filters, now));
  expect(inMemory.map(({ id }) => id).toSorted()).toEqual(inDatabase.map(({ id }) => id).toSorted());
});

test('a filter that asks for nothing adds nothing', () => {
  const parts: string[] = [];
  appendExpiryScopeAndCollectionFilters(
    parts,
    [],
    { expiryBucket: 'Any', scope: 'all', collectionId: 'all' },
    TODAY,
  );
  expect(parts).toEqual([]);
});

function idsFor(filters: SearchFilters): string[] {
  const parts = ['d.deleted_at IS NULL'];
  const params: SqlValue[] = [];
  appendExpiryScopeAndCollectionFilters(parts, params, filters, TODAY);
  const sql = `SELECT d.id FROM documents d WHERE ${parts.join(' AND ')} ORDER BY d.id`;
  return db.all<{ id: string }>(sql, ...params).map(({ id }) => id);
}

function addDocument(
  id: string,
  expiryDate: string | null,
  renewalDate: string | null = null,
  status = 'ready',
): void {
  db.run(
    `INSERT INTO documents (id, source_path, original_name, vault_file_name, extension, size_bytes, sha256, iv, tag,
       imported_at, created_at, updated_at, review_required, status, expiry_date, renewal_date)
     VALUES (?, '', '', '', '', 0, '', '', '', '', '', '', 0, ?, ?, ?)`,
    id,
    status,
    expiryDate,
    renewalDate,
  );
}

function addCollection(id: string, slug: string, name: string): void {
  db.run(
    "INSERT INTO smart_collections (id, slug, name, kind, created_at, updated_at) VALUES (?, ?, ?, 'user', '', '')",
    id,
    slug,
    name,
  );
}

function file(documentId: string, collectionId: string, source: string): void {
  db.run(
    `INSERT INTO collection_memberships (id, collection_id, document_id, source, created_at, updated_at)
     VALUES (?, ?, ?, ?, '', '')`,
    `${collectionId} ${documentId}`,
    collectionId,
    documentId,
    source,
  );
}
