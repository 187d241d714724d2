import type { DatabaseHandle } from '../../db/database-handle.ts';
import { addMissingColumns, columnNames } from '../columns.ts';
import { dropFtsTable } from '../full-text-tables.ts';
import { hasMigration, recordMigration } from '../migration-record.ts';
import { migrateCredentialSecretSchema } from '../repairs.ts';
import { DOCUMENTS_FTS, DOCUMENTS_FTS_COLUMNS } from '../tables/search.ts';
import { DOCUMENT_SYNC, VAULT_ITEM_SYNC } from '../tables/sync.ts';
import type { Migration } from './migration.ts';

/** Brings a database of any layout from before versions were kept to the one that the ladder expects. */
export const baseline: Migration = {
  targetVersion: 1,
  name: 'baseline_v1',
  up: migrateBaselineV1,
  // One step switches foreign keys, which has no effect inside a transaction.
  useTransaction: false,
};

const AUDIT_LOG_DAYS = 90;
const AUDIT_LOG_ROWS = 2000;

/** Every table of the schema text exists by now, possibly in an older shape. */
function migrateBaselineV1(db: DatabaseHandle): void {
  migrateDocumentFolderSchema(db);
  migrateSearchFilterSchema(db);
  migrateCredentialSecretSchema(db);
  migrateLifecycleSchema(db);
  migrateDocumentsFtsSchema(db);
  migrateReminderNotificationsFK(db);
  pruneAuditLog(db);
  migrateMobileSync(db);
  migrateVaultItemSync(db);
  migrateDeviceManagement(db);
}

function migrateDocumentFolderSchema(db: DatabaseHandle): void {
  addMissingColumns(db, 'documents', { folder_id: 'TEXT' });
  db.execute('CREATE INDEX IF NOT EXISTS idx_documents_folder ON documents(folder_id)');
}

function migrateSearchFilterSchema(db: DatabaseHandle): void {
  addMissingColumns(db, 'documents', {
    source_type: "TEXT NOT NULL DEFAULT 'local'",
    statement_period_start: 'TEXT',
    statement_period_end: 'TEXT',
  });
  db.execute(`
    CREATE INDEX IF NOT EXISTS idx_documents_source_type ON documents(source_type);
    CREATE INDEX IF NOT EXISTS idx_documents_currency_amount ON documents(currency, amount);
    UPDATE documents SET source_type = CASE
      WHEN LOWER(COALESCE(source_path, '')) LIKE 'gdrive://%'
        OR LOWER(COALESCE(source_path, '')) LIKE '%korvano-drive-import%'
        OR LOWER(COALESCE(source_path, '')) LIKE '%/google drive/%'
        OR LOWER(COALESCE(source_path, '')) LIKE '%\\google drive\\%' THEN 'google_drive'
      WHEN LOWER(COALESCE(source_path, '')) LIKE 'onedrive://%'
        OR LOWER(COALESCE(source_path, '')) LIKE '%/onedrive/%'
        OR LOWER(COALESCE(source_path, '')) LIKE '%\\onedrive\\%' THEN 'onedrive'
      ELSE COALESCE(NULLIF(source_type, ''), 'local')
    END;
  `);
}

function migrateLifecycleSchema(db: DatabaseHandle): void {
  addMissingColumns(db, 'documents', {
    deleted_at: 'TEXT',
    deleted_reason: 'TEXT',
    deleted_from_folder_id: 'TEXT',
    starred: 'INTEGER NOT NULL DEFAULT 0',
  });
  db.execute('CREATE INDEX IF NOT EXISTS idx_documents_starred ON documents(starred, updated_at DESC)');
}

/** A full-text table cannot gain a column: it is made anew, and every live document is indexed again. */
function migrateDocumentsFtsSchema(db: DatabaseHandle): void {
  const existing = columnNames(db, 'documents_fts').map((name) => name.trim());
  if (DOCUMENTS_FTS_COLUMNS.every((name) => existing.includes(name))) return;
  console.warn('[schema] FTS schema mismatch — rebuilding documents_fts and triggering re-index.');
  dropFtsTable(db, 'documents_fts');
  db.execute(DOCUMENTS_FTS);
  db.run(
    'DELETE FROM search_index_state WHERE doc_id IN (SELECT id FROM documents WHERE deleted_at IS NULL)',
  );
}

/** Gives `reminder_notifications` its reference to `documents`; rows of documents long gone stay. */
function migrateReminderNotificationsFK(db: DatabaseHandle): void {
  const name = 'add_fk_reminder_notifications_v1';
  if (hasMigration(db, name)) return;
  const reference = `SELECT 1 FROM pragma_foreign_key_list('reminder_notifications') WHERE "table" = 'documents'`;
  if (!db.get(reference)) rebuildReminderNotifications(db);
  recordMigration(db, name);
}

function rebuildReminderNotifications(db: DatabaseHandle): void {
  db.pragma('foreign_keys = OFF');
  try {
    db.transaction(() =>
      db.execute(`
        CREATE TABLE reminder_notifications_new (
          document_id TEXT NOT NULL,
          reminder_day INTEGER NOT NULL,
          notified_on TEXT NOT NULL,
          PRIMARY KEY (document_id, reminder_day),
          FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
        );
        INSERT OR IGNORE INTO reminder_notifications_new (document_id, reminder_day, notified_on)
          SELECT document_id, reminder_day, notified_on FROM reminder_notifications;
        DROP TABLE reminder_notifications;
        ALTER TABLE reminder_notifications_new RENAME TO reminder_notifications;
      `),
    );
  } finally {
    db.pragma('foreign_keys = ON');
  }
}

/** The only pruning that the audit log ever gets: what is younger than 90 days, and of that the newest 2000. */
function pruneAuditLog(db: DatabaseHandle): void {
  const cutoff = new Date(Date.now() - AUDIT_LOG_DAYS * 86_400_000).toISOString();
  db.run('DELETE FROM audit_log WHERE created_at < ?', cutoff);
  db.run(
    'DELETE FROM audit_log WHERE id NOT IN (SELECT id FROM audit_log ORDER BY id DESC LIMIT ?)',
    AUDIT_LOG_ROWS,
  );
}

/** Deletions from before there were tombstones still have to reach the phones. */
function migrateMobileSync(db: DatabaseHandle): void {
  addMissingColumns(db, 'documents', { source_device_id: 'TEXT' });
  db.execute(DOCUMENT_SYNC);
  db.run(`INSERT OR IGNORE INTO document_deletions (document_id, deleted_at)
    SELECT id, deleted_at FROM documents WHERE deleted_at IS NOT NULL`);
}

function migrateVaultItemSync(db: DatabaseHandle): void {
  addMissingColumns(db, 'credential_entries', { source_device_id: 'TEXT' });
  db.execute(VAULT_ITEM_SYNC);
  db.run(`INSERT OR IGNORE INTO credential_deletions (credential_id, deleted_at)
    SELECT id, deleted_at FROM credential_entries WHERE deleted_at IS NOT NULL`);
}

function migrateDeviceManagement(db: DatabaseHandle): void {
  addMissingColumns(db, 'paired_devices', {
    revoked_at: 'TEXT',
    device_name: 'TEXT',
    device_platform: 'TEXT',
    install_id: 'TEXT',
  });
}
