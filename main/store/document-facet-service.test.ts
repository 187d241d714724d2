import { expect, test } from 'vitest';
import type { DatabaseHandle } from './db/database-handle.ts';
import { DocumentFacetService } from './document-facet-service.ts';
import { fillFacetValues, storeFacetValues } from './documents/facet-values.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

const writePreview = (db: DatabaseHandle, documentId: string, json: string, updatedAt: string) => {
  db.run(
    `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
     VALUES (?, 'metadata_preview_v1', ?, ?, ?)`,
    documentId,
    json,
    updatedAt,
    updatedAt,
  );
  storeFacetValues(db, documentId);
};
const ownedBy = (name: string) =>
  JSON.stringify({ partyDecision: { items: [{ role: 'owner', value: name }] } });

test('groups follow what is written, and hold live documents only', () => {
  const { db } = openEncryptedTestVault();
  insertDocument(db, 'a', { doc_type: 'Tax' });
  insertDocument(db, 'b', { doc_type: 'Tax' });
  insertDocument(db, 'trashed', { doc_type: 'Tax', deleted_at: '2026-01-03T00:00:00.000Z' });
  writePreview(db, 'a', ownedBy('Ada'), '2026-01-02T00:00:00.000Z');
  writePreview(db, 'b', 'no JSON', '2026-01-02T00:00:00.000Z');
  for (const [status, name] of [
    ['accepted', 'Home'],
    ['suggested', 'Guess'],
  ])
    db.run(
      `INSERT INTO document_labels (id, document_id, label_key, label_name, source, status, created_at, updated_at)
       VALUES (?, 'a', ?, ?, 'user', ?, '2026-01-02', '2026-01-02')`,
      String(name),
      String(name),
      String(name),
      String(status),
    );
  const facets = new DocumentFacetService(db);
  const groups = facets.listFacetGroups();
  expect(groups.tags).toEqual([{ kind: 'tag', key: 'home', label: 'Home', count: 1 }]);
  expect(facets.listDocumentIdsForFacet('type', 'TAX').toSorted()).toEqual(['a', 'b']);
  expect(facets.listDocumentIdsForFacet('person', 'ada')).toEqual(['a']);

  writePreview(db, 'a', ownedBy('Bob'), '2026-01-04T00:00:00.000Z');
  expect(facets.listFacetGroups().people.map(({ label }) => label)).toEqual(['Bob']);
  for (const [kind, key] of [
    ['folder', 'x'],
    ['', 'tax'],
    ['type', ''],
    ['person', 'ada'],
  ])
    expect(facets.listDocumentIdsForFacet(String(kind), String(key))).toEqual([]);
});

test('documents of an earlier build get their groups in steps', () => {
  const { db } = openEncryptedTestVault();
  for (const id of ['a', 'b', 'c']) {
    insertDocument(db, id);
    writePreview(db, id, ownedBy('Ada'), '2026-01-02T00:00:00.000Z');
  }
  db.execute('DELETE FROM document_people; UPDATE documents SET preview_subtype = NULL');
  expect([fillFacetValues(db, 2), fillFacetValues(db, 2), fillFacetValues(db, 2)]).toEqual([
    true,
    false,
    false,
  ]);
  expect(new DocumentFacetService(db).listFacetGroups().people).toMatchObject([{ label: 'Ada', count: 3 }]);
});
