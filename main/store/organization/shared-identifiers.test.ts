import { expect, test } from 'vitest';
import { createOrganizationRepository } from '../organization-repository.ts';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { makeUnhurriedIndexes } from '../schema/unhurried-indexes.ts';
import { openEncryptedTestVault } from '../testing/encrypted-test-vault.ts';
import { insertDocument } from '../testing/test-vault.ts';

function openVault() {
  const { db, cipher } = openEncryptedTestVault();
  const repository = createOrganizationRepository(db, cipher);
  let day = 10;
  const add = (id: string) => insertDocument(db, id, { imported_at: `2026-01-${day++}T00:00:00.000Z` });
  const addFact = (id: string, key: string, value: string, label = '') => {
    add(id);
    db.run(
      `INSERT INTO document_facts (id, document_id, fact_key, label, value, normalized_value, category, created_at,
         updated_at)
       VALUES (?, ?, ?, ?, ?, ?, 'identifier', '', '')`,
      `${id} ${key}`,
      id,
      key,
      label,
      value,
      value,
    );
  };
  const annotate = (id: string, type: string, content: string) =>
    db.run(
      `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
       VALUES (?, ?, ?, '', '')`,
      id,
      type,
      content,
    );
  const addHint = (id: string, key: string, compact: string) => {
    add(id);
    annotate(id, 'identifier_hints_v1', JSON.stringify({ items: [{ key, compact }, 'damaged', null] }));
  };
  const index = () => {
    for (const { id } of db.all<{ id: string }>('SELECT id FROM documents')) repository.indexMatchKeys(id);
  };
  const sharing = (id: string) =>
    repository.pageDocumentsSharingIdentifier(id).documents.map((document) => document.id);
  return { db, repository, add, addFact, annotate, addHint, index, sharing };
}

test('the same number is found however it was printed, and only as the same kind', () => {
  const { db, repository, add, addFact, annotate, addHint, index, sharing } = openVault();
  addFact('spaced', 'account_number', '1234 5678 9012');
  addFact('plain', 'account_no', '123456789012');
  addFact('captioned', 'primary_identifier', 'Account No: 1234-5678-9012', 'Account number');
  addFact('other kind', 'policy_number', '123456789012');
  addFact('former', 'old_account_number', '123456789012', 'Previous account number');
  addFact('trashed', 'account_number', '123456789012');
  addHint('hinted', 'account_number', '123456789012');
  add('damaged');
  annotate('damaged', 'identifier_hints_v1', '{');
  db.run("UPDATE documents SET deleted_at = '2026-02-01' WHERE id = 'trashed'");
  index();

  expect(sharing('spaced')).toEqual(['hinted', 'captioned', 'plain']);
  expect(sharing('hinted')).toEqual(['captioned', 'plain', 'spaced']);
  expect(repository.listRenewalIds('former').sort()).toEqual(['captioned', 'hinted', 'plain', 'spaced']);
  expect(repository.listRenewalIds('plain')).toEqual(['former']);
  expect([sharing('former'), sharing('other kind'), sharing('damaged')]).toEqual([[], [], []]);
  expect(repository.pageDocumentsSharingIdentifier('damaged').fetched).toBe(0);
});

test('pages go on behind their last document, whatever came or went meanwhile', () => {
  const { db, repository, addFact, index } = openVault();
  for (const id of ['a', 'b', 'c', 'd', 'e']) addFact(id, 'pan_number', 'ABCPE1234F');
  index();
  const first = repository.pageDocumentsSharingIdentifier('a', { limit: 2 });
  expect([first.documents.map(({ id }) => id), first.remaining]).toEqual([['e', 'd'], 2]);
  db.run("DELETE FROM documents WHERE id = 'e'");
  addFact('f', 'pan_number', 'ABCPE1234F');
  index();
  const second = repository.pageDocumentsSharingIdentifier('a', { limit: 2, cursor: first.nextCursor });
  expect([second.documents.map(({ id }) => id), second.remaining]).toEqual([['c', 'b'], 0]);
  const third = repository.pageDocumentsSharingIdentifier('a', { cursor: second.nextCursor });
  expect(third).toMatchObject({ documents: [], remaining: 0, nextCursor: null });
});

test('pairs that were kept apart are listed, those first that a person is asked about', () => {
  const { db, repository, add, annotate } = openVault();
  for (const id of ['a', 'b', 'c', 'd']) add(id);
  annotate('a', 'duplicate_withheld_v1', '{"pairs":[{"otherDocumentId":"b"}]}');
  annotate('b', 'duplicate_withheld_v1', 'null');
  annotate('c', 'duplicate_withheld_v1', '{}');
  annotate('d', 'duplicate_withheld_v1', '{"pairs":[{"reason":"possible_duplicate"}]}');
  db.run("UPDATE documents SET deleted_at = '2026-02-01' WHERE id = 'c'");
  const listed = [
    { documentId: 'd', pairs: [{ reason: 'possible_duplicate' }] },
    { documentId: 'a', pairs: [{ otherDocumentId: 'b' }] },
    { documentId: 'b', pairs: [] },
  ];
  expect(repository.listWithheldDuplicateRecords()).toEqual(listed);

  // A vault of an earlier build gets it when the application quits.
  const index = "SELECT 1 FROM sqlite_schema WHERE name = 'idx_document_annotations_withheld'";
  db.execute('DROP INDEX idx_document_annotations_withheld');
  initializeSchema(db);
  expect(db.value(index)).toBeUndefined();
  expect(repository.listWithheldDuplicateRecords()).toEqual(listed);
  makeUnhurriedIndexes(db);
  expect(db.value(index)).toBe(1);
});

test('a photograph without a readable number is found by the numbers in its text', () => {
  const { repository, add } = openVault();
  const figures = Array.from({ length: 12 }, (_, place) => `${place + 11}/10/2024 paid ${place + 31}.75`);
  const texts = {
    paper: figures.join('\n'),
    photograph: figures.slice(3).join(' '),
    'of the same shop': `${figures[0]} 47.11 and 08.15`,
    'without text': null,
  };
  for (const [id, text] of Object.entries(texts)) {
    add(id);
    repository.indexMatchKeys(id, text);
    repository.indexMatchKeys(id);
  }
  expect(repository.listTwinIds('photograph', 5)).toEqual(['paper']);
  expect(repository.listTwinIds('without text', 5)).toEqual([]);
});

test('each of several short letters is found in the file that holds them all', () => {
  const { repository, add } = openVault();
  const letters = Array.from({ length: 4 }, (_, place) =>
    Array.from({ length: 6 }, (__, figure) => `${(place + 3) * 1009 + figure * 37}.50`).join(' and '),
  );
  for (const [id, text] of [...letters, letters.join('\n')].entries()) {
    add(String(id));
    repository.indexMatchKeys(String(id), text);
  }
  expect(letters.map((_, place) => repository.listTwinIds(String(place), 5))).toEqual(
    letters.map(() => [String(letters.length)]),
  );
});
