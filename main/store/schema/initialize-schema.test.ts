/*
 * Opens in-memory databases in different states with `initializeSchema` and reads back through SQL
 * what became of them. The states are a new database, an old layout, versions set back or forward,
 * and tables with parts removed. Most tests build a current database first, spoil one aspect of it
 * and then open it again. One test calls `reconcileDeclaredColumns` directly with a schema text of
 * its own.
 */
import { expect, test, vi } from 'vitest';
import { DatabaseHandle } from '../db/database-handle.ts';
import { insertDocument } from '../testing/test-vault.ts';
import { columnNames } from './columns.ts';
import { initializeSchema } from './initialize-schema.ts';
import { getUserVersion, setUserVersion } from './migration-record.ts';
import { reconcileDeclaredColumns } from './reconcile-columns.ts';

/**
 * A fixed time lets rows be compared exactly, as with the `deleted_at` that must arrive unchanged
 * in `document_deletions`.
 */
const NOW = '2026-01-02T03:04:05.678Z';

function newDatabase(): DatabaseHandle {
  const db = new DatabaseHandle(':memory:');
  initializeSchema(db);
  return db;
}

/**
 * Ordering by name makes two readings comparable. SQLite rewrites the stored `sql` when a column
 * is added, so a changed table shows up here as well as a new one.
 */
const schemaOf = (db: DatabaseHandle) =>
  db.all<{ sql: string }>('SELECT type, name, sql FROM sqlite_master ORDER BY name');

test('a new database climbs to version 7, and a second run changes nothing', () => {
  // Set before the first open, so that the check at the end covers both runs. The spy has no
  // replacement, so a warning would still be printed.
  const warnings = vi.spyOn(console, 'warn');
  const db = newDatabase();
  const first = schemaOf(db);
  initializeSchema(db);

  expect(getUserVersion(db)).toBe(7);
  expect(schemaOf(db)).toEqual(first);
  // An exact count, so it has to change together with the declared columns of `documents`.
  expect(columnNames(db, 'documents')).toHaveLength(52);
  // Sorted by name, not by the order in which they ran. There are eight records for seven versions
  // because two names end in `_v1`.
  expect(
    db.all<{ name: string }>('SELECT name FROM schema_migrations ORDER BY name').map((row) => row.name),
  ).toEqual([
    'add_fk_reminder_notifications_v1',
    'add_logical_clock_v3',
    'add_per_document_keys_v4',
    'add_sync_columns_v2',
    'add_version_document_keys_v6',
    'baseline_v1',
    'drop_change_history_v7',
    'retired_change_history_v5',
  ]);
  expect(warnings).not.toHaveBeenCalled();
});

test('a database at 8 stays there, and one at 9 is refused before anything runs', () => {
  const db = newDatabase();
  // Version 8 lies above the 7 that a finished open writes, yet within what this build accepts.
  // The closing step raises only lower versions, so 8 must not fall back to 7.
  setUserVersion(db, 8);
  initializeSchema(db);
  expect(getUserVersion(db)).toBe(8);

  const newer = new DatabaseHandle(':memory:');
  setUserVersion(newer, 9);
  expect(() => initializeSchema(newer)).toThrow('created by a newer version of Korvano');
  // An empty catalogue shows that the refusal comes before the first CREATE statement.
  expect(schemaOf(newer)).toEqual([]);
});

/** The tables of a vault from before versions were kept, as far as migrations look at them. */
const OLD_LAYOUT = `
  CREATE TABLE documents (
    id TEXT PRIMARY KEY, source_path TEXT, original_name TEXT NOT NULL, vault_file_name TEXT NOT NULL,
    extension TEXT NOT NULL, size_bytes INTEGER NOT NULL, sha256 TEXT NOT NULL, iv TEXT NOT NULL,
    tag TEXT NOT NULL, imported_at TEXT NOT NULL, status TEXT NOT NULL, expiry_date TEXT, amount REAL,
    currency TEXT, deleted_at TEXT, created_at TEXT NOT NULL, updated_at TEXT NOT NULL
  );
  CREATE TABLE credential_entries (
    id TEXT PRIMARY KEY, encrypted_payload BLOB NOT NULL, iv TEXT NOT NULL, tag TEXT NOT NULL,
    created_at TEXT NOT NULL, updated_at TEXT NOT NULL, deleted_at TEXT
  );
  CREATE TABLE reminder_notifications (
    document_id TEXT NOT NULL, reminder_day INTEGER NOT NULL, notified_on TEXT NOT NULL,
    PRIMARY KEY (document_id, reminder_day)
  );
  CREATE TABLE audit_log (
    id INTEGER PRIMARY KEY AUTOINCREMENT, event_type TEXT NOT NULL, entity_id TEXT, payload_json TEXT,
    created_at TEXT NOT NULL
  );
  CREATE TABLE item_change_history (id TEXT, secret TEXT);
  CREATE VIRTUAL TABLE documents_fts USING fts5(doc_id UNINDEXED, title, body);
`;

test('a vault from before versions keeps its rows and gains what they lacked', () => {
  const db = new DatabaseHandle(':memory:');
  db.execute(OLD_LAYOUT);
  const paths = {
    drive: 'GDRIVE://file/1',
    windows: 'C:\\Users\\Ada\\OneDrive\\lease.pdf',
    local: '/home/ada/lease.pdf',
  };
  for (const [id, path] of Object.entries(paths)) insertDocument(db, id, { source_path: path });
  insertDocument(db, 'trashed', { deleted_at: NOW });
  // The values follow the column order of `OLD_LAYOUT`, so the third time is `deleted_at`. That
  // makes the entry a deleted one, which is why it is expected in `credential_deletions`.
  db.run("INSERT INTO credential_entries VALUES ('item', x'00', '', '', ?, ?, ?)", NOW, NOW, NOW);
  // The first reminder belongs to a document, while the second names one that does not exist. The
  // old table has no foreign key, so both can be stored.
  db.run("INSERT INTO reminder_notifications VALUES ('local', 30, ?), ('gone', 7, ?)", NOW, NOW);
  // The log gets 1 + 2100 = 2101 rows and 2000 are expected to remain. At least 100 recent rows
  // must therefore go, which a limit on age alone would not achieve. One transaction spares a
  // commit for each row.
  db.transaction(() => {
    const log = 'INSERT INTO audit_log (event_type, created_at) VALUES (?, ?)';
    db.run(log, 'old', '2001-01-01T00:00:00.000Z');
    for (let event = 0; event < 2100; event++) db.run(log, 'recent', new Date().toISOString());
  });
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  initializeSchema(db);

  expect(db.all('SELECT id, source_type, rev, device_seq, rename_rev FROM documents ORDER BY id')).toEqual([
    { id: 'drive', source_type: 'google_drive', rev: 1, device_seq: 0, rename_rev: 0 },
    { id: 'local', source_type: 'local', rev: 1, device_seq: 0, rename_rev: 0 },
    { id: 'trashed', source_type: 'local', rev: 1, device_seq: 0, rename_rev: 0 },
    { id: 'windows', source_type: 'onedrive', rev: 1, device_seq: 0, rename_rev: 0 },
  ]);
  expect(db.all('SELECT * FROM document_deletions')).toEqual([{ document_id: 'trashed', deleted_at: NOW }]);
  expect(db.value('SELECT credential_id FROM credential_deletions')).toBe('item');
  expect(db.value('SELECT key_version FROM credential_entries')).toBe(1);
  expect(db.value('SELECT COUNT(*) FROM audit_log')).toBe(2000);
  // The old full-text table had just `doc_id`, `title` and `body`. SQLite cannot add a column to a
  // virtual table, so it has to be built again, which the warning below announces.
  expect(columnNames(db, 'documents_fts')).toContain('identifiers');
  // `columnNames` gives an empty list for a table that does not exist, so this shows that the
  // table was dropped.
  expect(columnNames(db, 'item_change_history')).toEqual([]);
  expect(warnings).toHaveBeenCalledWith(
    '[schema] FTS schema mismatch — rebuilding documents_fts and triggering re-index.',
  );
  warnings.mockRestore();

  // Both reminders outlive the open, even the one without a document. Deleting 'local' then takes
  // its reminder along, which the old layout could not do, and leaves 'gone'.
  expect(db.value('SELECT COUNT(*) FROM reminder_notifications')).toBe(2);
  db.run("DELETE FROM documents WHERE id = 'local'");
  expect(db.value('SELECT document_id FROM reminder_notifications')).toBe('gone');
});

test('versions from before they had keys take the key that their document holds', () => {
  const db = newDatabase();
  insertDocument(db, 'a', { wrapped_dek: 'envelope' });
  // The insert leaves out `wrapped_dek`, so the version starts without the key that its document
  // has.
  db.run(
    `INSERT INTO document_versions (id, document_id, version_number, blob_file_name, original_name, extension,
       size_bytes, sha256, iv, tag, created_reason, created_at)
     VALUES ('v', 'a', 1, '', '', '', 1, '', '', '', 'replacement', ?)`,
    NOW,
  );
  // Just the number goes back to 3. The tables keep their current shape, so whatever runs again
  // must cope with columns that are already there.
  setUserVersion(db, 3);
  initializeSchema(db);
  expect(db.value('SELECT wrapped_dek FROM document_versions')).toBe('envelope');
  expect(getUserVersion(db)).toBe(7);
});

test('a migration that fails leaves the version, and the next open ends at 7', () => {
  const db = newDatabase();
  setUserVersion(db, 5);
  // With the records of the last two migrations removed, a view takes the name of a table that is
  // to be dropped. SQLite refuses DROP TABLE on a view, and its own message is the one expected
  // below.
  db.execute(`
    DELETE FROM schema_migrations WHERE name LIKE '%_v6' OR name LIKE '%_v7';
    CREATE VIEW item_change_history AS SELECT 1;
  `);
  expect(() => initializeSchema(db)).toThrow('use DROP VIEW');
  // `initializeSchema` writes the version as its last step, so an error on the way leaves 5 and
  // the next open tries again.
  expect(getUserVersion(db)).toBe(5);
  db.execute('DROP VIEW item_change_history');
  initializeSchema(db);
  expect(getUserVersion(db)).toBe(7);
  // The two removed records are back and none is there twice, which makes eight as in a new
  // database.
  expect(db.value('SELECT COUNT(*) FROM schema_migrations')).toBe(8);
});

test('vaults past every migration are still repaired, at their own version', () => {
  const db = newDatabase();
  // Dropping `documents_fts` takes its shadow tables along, so the last statement plants a
  // leftover by hand. It must be purged before the schema is created, or the full-text table could
  // not be made again.
  db.execute(`
    ALTER TABLE documents DROP COLUMN rename_rev;
    ALTER TABLE documents DROP COLUMN vision_model;
    ALTER TABLE paired_devices DROP COLUMN last_handshake_at;
    ALTER TABLE paired_devices DROP COLUMN phone_identity_key;
    CREATE TABLE metadata_correction_memory (id TEXT);
    DROP TABLE documents_fts;
    CREATE TABLE documents_fts_data (id INTEGER PRIMARY KEY, block BLOB);
  `);
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  initializeSchema(db);
  // Four columns were dropped but three are reported, as `rename_rev` comes back by another way.
  // This has to be the first warning of the run.
  expect(warnings.mock.calls[0]?.[0]).toContain(
    'reconciled 3 declared column(s) missing from this database: ' +
      'documents.vision_model, paired_devices.last_handshake_at, paired_devices.phone_identity_key.',
  );
  warnings.mockRestore();
  expect(columnNames(db, 'documents')).toContain('rename_rev');
  expect(columnNames(db, 'metadata_correction_memory')).toEqual([]);
  expect(columnNames(db, 'documents_fts')).toHaveLength(9);
  expect(getUserVersion(db)).toBe(7);
});

test('only bare nullable columns are added, whole and without their comments', () => {
  const db = new DatabaseHandle(':memory:');
  db.execute('CREATE TABLE prices (id TEXT PRIMARY KEY)');
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The commas inside the comments and in `DECIMAL(10, 2)` must not split a column. `gross` is
  // left out for its NOT NULL and default, `total` because it is computed, and CHECK is no column
  // at all. `elsewhere` is not in the database and must not be created.
  const added = reconcileDeclaredColumns(
    db,
    `CREATE TABLE IF NOT EXISTS prices (
       id TEXT PRIMARY KEY, /* a block,
       comment */ net DECIMAL(10, 2), -- one, two
       gross DECIMAL(10, 2) NOT NULL DEFAULT 0,
       total REAL AS (net + 1),
       CHECK (net > 0)
     );
     CREATE TABLE elsewhere (note TEXT);
     CREATE VIRTUAL TABLE words USING fts5(word);`,
  );
  warnings.mockRestore();
  expect(added).toEqual(['prices.net']);
  expect(columnNames(db, 'elsewhere')).toEqual([]);
});

test('what hangs off a document goes with it', () => {
  const db = newDatabase();
  insertDocument(db, 'a');
  db.run("INSERT INTO document_user_notes VALUES ('a', 'a note', ?, ?)", NOW, NOW);
  db.run(
    "INSERT INTO organization_events (document_id, event_type, created_at) VALUES ('a', 'moved', ?)",
    NOW,
  );
  db.run(
    "INSERT INTO paired_devices (id, name, pairing_secret, fingerprint, paired_at) VALUES ('p', '', x'', '', '')",
  );
  db.run("INSERT INTO sync_state (device_id) VALUES ('p')");
  // The insert gave just the device, so this is the column's default, a time at the very start of
  // the epoch.
  expect(db.value('SELECT last_cursor FROM sync_state')).toBe('1970-01-01T00:00:00.000Z');
  db.run('DELETE FROM documents');
  db.run('DELETE FROM paired_devices');
  expect(db.value('SELECT COUNT(*) FROM document_user_notes')).toBe(0);
  expect(db.value('SELECT COUNT(*) FROM sync_state')).toBe(0);
  // The event keeps its row although its document is gone, unlike the note, so the history of
  // moves outlasts what was moved.
  expect(db.value('SELECT COUNT(*) FROM organization_events')).toBe(1);
});
