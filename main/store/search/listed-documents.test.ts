import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { openDatabase, openReadOnlyDatabase } from '../db/open-database.ts';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { DATABASE_KEY, insertDocument } from '../testing/test-vault.ts';
import { documentWords } from './document-words.ts';
import { type ListedDocuments, listedDocuments } from './listed-documents.ts';
import { noteChangesForSearches } from './noted-changes.ts';
import { searchEntries } from './search-entries.ts';

const folder = mkdtempSync(join(tmpdir(), 'korvano-listed-'));
afterAll(() => rmSync(folder, { recursive: true, force: true }));

function indexDocument(db: DatabaseHandle, id: string, body = 'words'): void {
  const empty = { title: '', fileName: '', provider: '', docType: '', facts: '', identifiers: '', dates: '' };
  searchEntries(db).updateSearchIndex({ ...empty, id, body });
}

test('a search sees at once what became of the documents since the last one', () => {
  const path = join(folder, 'vault.db');
  const db = openDatabase(path, DATABASE_KEY);
  initializeSchema(db);
  noteChangesForSearches(db);
  const reader = openReadOnlyDatabase(path, DATABASE_KEY);
  const list = listedDocuments(reader);
  const names = () =>
    list()
      .documents.map(({ originalName }) => originalName)
      .sort();
  const update = (id: string, column: string, value: string | null) =>
    db.run(`UPDATE documents SET ${column} = ?, updated_at = updated_at || '1' WHERE id = ?`, value, id);
  const index = (id: string, body?: string) => {
    indexDocument(db, id, body);
    return list().entryOf.get(id);
  };

  insertDocument(db, 'a');
  insertDocument(db, 'b');
  expect(names()).toEqual(['a.pdf', 'b.pdf']);
  // It came from a phone, where it was changed before the others.
  insertDocument(db, 'c', { updated_at: '2020-01-01' });
  expect(names()).toEqual(['a.pdf', 'b.pdf', 'c.pdf']);
  update('a', 'original_name', 'renamed.pdf');
  expect(names()).toEqual(['b.pdf', 'c.pdf', 'renamed.pdf']);
  update('c', 'deleted_at', '2026-02-01');
  expect(names()).toEqual(['b.pdf', 'renamed.pdf']);
  update('c', 'deleted_at', null);
  expect(names()).toEqual(['b.pdf', 'c.pdf', 'renamed.pdf']);
  const [first, second] = [index('b'), index('a')];
  expect(index('b')).toBeGreaterThan(Math.max(first ?? 0, second ?? 0));
  const words = documentWords(reader);
  const entry = list().entryOf.get('b') ?? 0;
  expect(words.bodiesOf([entry]).get(entry)?.body).toBe('words');
  expect(words.wordsFrom('word')).toEqual([{ word: 'words', documents: 2 }]);
  // It keeps its place in the index and its length.
  index('b', 'wordy');
  expect(words.bodiesOf([entry]).get(entry)?.body).toBe('wordy');
  expect(words.wordsFrom('word').map(({ word }) => word)).toEqual(['words', 'wordy']);
  const { documents } = list();
  db.run("INSERT INTO app_settings (section, payload_json, updated_at) VALUES ('any', '{}', '')");
  expect(list().documents).toBe(documents);
  reader.close();
  db.close();
});

test('what is kept is what a first look finds, whatever has changed', () => {
  const path = join(folder, 'random.db');
  let db = openDatabase(path, DATABASE_KEY);
  initializeSchema(db);
  noteChangesForSearches(db);
  const reader = openReadOnlyDatabase(path, DATABASE_KEY);
  const places = ['live', 'trash'] as const;
  const kept = places.map((place) => listedDocuments(reader, place));
  const contentOf = ({ documents, byEntry, entryOf, facetValues }: ListedDocuments) => ({
    documents: documents.map(({ alike, ...document }) => ({ ...document, ...facetValues[alike] })),
    entries: Object.fromEntries(entryOf),
    byEntry: byEntry.flatMap((document, entry) => (document ? `${entry} ${document.id}` : [])),
    isOneObject: byEntry.every((document) => !document || documents.includes(document)),
  });

  // The same changes in every run.
  let seed = 7;
  const upTo = (count: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % count;
  };
  const anyId = () => `document-${upTo(40)}`;
  const day = () => `2026-01-${10 + upTo(20)}`;
  const set = (column: string, value: string | number | null) =>
    db.run(`UPDATE documents SET ${column} = ? WHERE id = ?`, value, anyId());
  const changes: (() => unknown)[] = [
    () => {
      const id = anyId();
      if (!db.get('SELECT 1 FROM documents WHERE id = ?', id)) insertDocument(db, id, { imported_at: day() });
    },
    () => set('original_name', `${upTo(1000)}.pdf`),
    () => set('imported_at', day()),
    () => set('folder_id', upTo(2) ? `folder-${upTo(3)}` : null),
    () => set('provider_name', `provider ${upTo(5)}`),
    () => set('expiry_date', upTo(2) ? day() : null),
    () => set('amount', upTo(50)),
    () => set('review_required', upTo(2)),
    () => set('deleted_at', day()),
    () => set('deleted_at', null),
    () => db.run('DELETE FROM documents WHERE id = ?', anyId()),
    () => indexDocument(db, anyId()),
    () => searchEntries(db).removeFromSearchIndex(anyId()),
    () => db.run('UPDATE documents SET status = ? WHERE folder_id = ?', `status ${upTo(3)}`, 'folder-1'),
    () =>
      expect(() =>
        db.transaction(() => {
          set('original_name', 'undone.pdf');
          throw new Error('undone');
        }),
      ).toThrow('undone'),
    // The vault is opened anew, and what was written before nobody has noted.
    () => {
      if (upTo(10)) return;
      db.close();
      db = openDatabase(path, DATABASE_KEY);
      set('original_name', 'unnoted.pdf');
      noteChangesForSearches(db);
    },
    // More than is noted.
    () => {
      if (upTo(60)) return;
      const id = anyId();
      db.transaction(() => {
        set('original_name', 'long ago.pdf');
        for (let time = 0; time < 10_001; time++)
          db.run('UPDATE documents SET size_bytes = ? WHERE id = ?', time, id);
      });
    },
  ];
  db.pragma('foreign_keys = OFF');
  for (let round = 0; round < 400; round++) {
    for (let count = upTo(6); count >= 0; count--) changes[upTo(changes.length)]?.();
    for (const [number, place] of places.entries())
      expect(contentOf((kept[number] as () => ListedDocuments)())).toEqual(
        contentOf(listedDocuments(reader, place)()),
      );
  }
  reader.close();
  db.close();
});
