import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { openDatabase, openReadOnlyDatabase } from '../db/open-database.ts';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { DATABASE_KEY, insertDocument } from '../testing/test-vault.ts';
import { documentWords } from './document-words.ts';
import { listedDocuments } from './listed-documents.ts';
import { searchEntries } from './search-entries.ts';

const folder = mkdtempSync(join(tmpdir(), 'korvano-listed-'));
afterAll(() => rmSync(folder, { recursive: true, force: true }));

test('a search sees at once what became of the documents since the last one', () => {
  const path = join(folder, 'vault.db');
  const db = openDatabase(path, DATABASE_KEY);
  initializeSchema(db);
  const reader = openReadOnlyDatabase(path, DATABASE_KEY);
  const list = listedDocuments(reader);
  const names = () =>
    list()
      .documents.map(({ originalName }) => originalName)
      .sort();
  const update = (id: string, column: string, value: string | null) =>
    db.run(`UPDATE documents SET ${column} = ?, updated_at = updated_at || '1' WHERE id = ?`, value, id);
  const index = (id: string, body = 'words') => {
    const empty = {
      title: '',
      fileName: '',
      provider: '',
      docType: '',
      facts: '',
      identifiers: '',
      dates: '',
    };
    searchEntries(db).updateSearchIndex({ ...empty, id, body });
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
