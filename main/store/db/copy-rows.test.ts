import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { DATABASE_KEY, insertDocument, openTestVault } from '../testing/test-vault.ts';
import { copyDatabaseRows, healPhoneTextColumns } from './copy-rows.ts';
import { DatabaseHandle } from './database-handle.ts';
import { openDatabase } from './open-database.ts';

const TIME = '2026-01-02T03:04:05.678Z';

let warnings: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => warnings.mockRestore());

const newDatabase = () => openTestVault().db;

/** A database as a phone or an older build left it: no reference is enforced. */
function looseDatabase(): DatabaseHandle {
  const db = newDatabase();
  db.pragma('foreign_keys = OFF');
  return db;
}

const addReminder = (db: DatabaseHandle, table: string, id: string, document: string, message: string) =>
  db.run(
    `INSERT INTO ${table} (id, document_id, scheduled_at, channels_json, message, created_at, updated_at)
     VALUES (?, ?, ?, '[]', ?, ?, ?)`,
    id,
    document,
    TIME,
    message,
    TIME,
    TIME,
  );

test('a phone’s rows arrive in the desktop’s tables and formats', () => {
  const phone = looseDatabase();
  phone.execute(`
    CREATE TABLE synced_reminders AS SELECT * FROM document_reminders;
    CREATE TABLE upload_queue (id TEXT, path TEXT);
    INSERT INTO upload_queue VALUES ('1', 'a'), ('2', 'b');
    ALTER TABLE documents ADD COLUMN thumbnail TEXT;
  `);
  insertDocument(phone, 'a', { thumbnail: 'kept on the phone' });
  phone.run("INSERT INTO documents_fts (doc_id, title) VALUES ('a', 'words')");
  addReminder(phone, 'document_reminders', 'r', 'a', 'older');
  addReminder(phone, 'synced_reminders', 'r', 'a', 'newer');
  addReminder(phone, 'synced_reminders', 's', 'gone', 'of nothing');
  phone.run(
    "INSERT INTO credential_entries (id, encrypted_payload, iv, tag, created_at, updated_at) VALUES ('c', 'AQID', '', '', ?, ?)",
    TIME,
    TIME,
  );
  const desktop = newDatabase();

  expect(copyDatabaseRows(phone, desktop)).toEqual(['upload_queue (2)']);
  expect(desktop.value('SELECT COUNT(*) FROM documents')).toBe(1);
  expect(desktop.all('SELECT id, message FROM document_reminders')).toEqual([{ id: 'r', message: 'newer' }]);
  expect(desktop.value('SELECT encrypted_payload FROM credential_entries')).toEqual(Buffer.from([1, 2, 3]));
  expect(desktop.value('SELECT COUNT(*) FROM documents_fts')).toBe(0);
});

test('what belongs to records long gone does not stop the copy', () => {
  const source = looseDatabase();
  insertDocument(source, 'a');
  const folder = 'INSERT INTO vault_folders VALUES (?, ?, ?, ?, ?)';
  source.run(folder, 'child', 'parent', 'Child', TIME, TIME);
  source.run(folder, 'parent', null, 'Parent', TIME, TIME);
  source.run(folder, 'lost', 'gone', 'Lost', TIME, TIME);
  source.run("INSERT INTO reminder_notifications VALUES ('gone', 7, ?), ('a', 7, ?)", TIME, TIME);
  source.run(
    "INSERT INTO renewal_cases (id, document_id, status, created_at, updated_at) VALUES ('case', 'gone', 'active', ?, ?)",
    TIME,
    TIME,
  );
  source.run("INSERT INTO renewal_drafts VALUES ('case', '{}', ?)", TIME);
  const destination = newDatabase();
  copyDatabaseRows(source, destination);

  expect(destination.all('SELECT id, parent_folder_id FROM vault_folders ORDER BY id')).toEqual([
    { id: 'child', parent_folder_id: 'parent' },
    { id: 'lost', parent_folder_id: null },
    { id: 'parent', parent_folder_id: null },
  ]);
  expect(destination.all('SELECT document_id FROM reminder_notifications')).toEqual([{ document_id: 'a' }]);
  expect(destination.value('SELECT COUNT(*) FROM renewal_drafts')).toBe(0);
  expect(destination.all('PRAGMA foreign_key_check')).toEqual([]);
  expect(destination.pragma('foreign_keys')).toBe(1);
  expect(warnings.mock.calls.flat()).toContain(
    '[db] 1 row(s) of renewal_drafts were not copied (what they belong to is gone)',
  );
});

/** Collections from before a slug had to be unique. */
function withTwinSlugs(source: DatabaseHandle, secondName: string): void {
  source.pragma('foreign_keys = OFF');
  source.execute(`
    DROP TABLE smart_collections;
    CREATE TABLE smart_collections (id TEXT, slug TEXT, name TEXT, kind TEXT, pinned INTEGER, created_at TEXT, updated_at TEXT);
    INSERT INTO smart_collections VALUES ('1', 'tax', 'Tax', 'custom', NULL, '', ''), ('1', 'tax', '${secondName}', 'custom', NULL, '', '');
  `);
}

test('a row that would be lost fails the copy; one that is there twice does not', () => {
  const source = newDatabase();
  withTwinSlugs(source, 'Taxes');
  const destination = newDatabase();
  expect(() => copyDatabaseRows(source, destination)).toThrow(
    'a row of smart_collections would be lost (another row has its key)',
  );
  expect(destination.value('SELECT COUNT(*) FROM smart_collections')).toBe(0);
});

test('a value that the desktop requires takes its default, and a repeated row is copied once', () => {
  const source = newDatabase();
  withTwinSlugs(source, 'Tax');
  const destination = newDatabase();
  copyDatabaseRows(source, destination);
  expect(destination.all('SELECT name, pinned FROM smart_collections')).toEqual([{ name: 'Tax', pinned: 0 }]);
});

test('phone text inside an open vault is turned into bytes once', () => {
  const db = newDatabase();
  db.run(
    `INSERT INTO credential_entries (id, encrypted_payload, iv, tag, encrypted_secret, created_at, updated_at)
     VALUES ('c', 'AQID', '', '', x'09', '', '')`,
  );
  expect([healPhoneTextColumns(db), healPhoneTextColumns(db)]).toEqual([1, 0]);
  expect(db.get('SELECT encrypted_payload, encrypted_secret FROM credential_entries')).toEqual({
    encrypted_payload: Buffer.from([1, 2, 3]),
    encrypted_secret: Buffer.from([9]),
  });
});

test('a conversion leaves an earlier plaintext copy alone, and its own source where rows would be lost', () => {
  const folder = mkdtempSync(join(tmpdir(), 'copy-rows-'));
  const path = join(folder, 'korvano.db');
  const source = openDatabase(path);
  initializeSchema(source);
  withTwinSlugs(source, 'Taxes');
  source.close();
  writeFileSync(`${path}.pre-encryption-bak`, 'maybe all there is');

  expect(() => openDatabase(path, DATABASE_KEY)).toThrow('Nothing was changed.');
  expect(readdirSync(folder)).toEqual(['korvano.db', 'korvano.db.pre-encryption-bak']);

  const mended = openDatabase(path);
  mended.pragma('foreign_keys = OFF');
  mended.run("DELETE FROM smart_collections WHERE name = 'Taxes'");
  mended.close();
  openDatabase(path, DATABASE_KEY).close();
  expect(existsSync(`${path}.pre-encryption-bak`)).toBe(false);
  const kept = readdirSync(folder).find((name) => name.includes('.pre-encryption-bak-'));
  expect(readFileSync(join(folder, kept ?? ''), 'utf8')).toBe('maybe all there is');
  rmSync(folder, { recursive: true });
});
