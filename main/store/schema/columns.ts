/*
 * Reads which columns a table has from SQLite's own catalogue and adds the ones that are absent.
 * The lookup binds the table name as a parameter, and the column check and the adding step both
 * build on it. As each column is looked up before its ALTER TABLE, a second run with the same
 * columns does nothing.
 */
import type { DatabaseHandle } from '../db/database-handle.ts';

/** Table names reach SQL texts only from this list. */
const VALID_TABLE_NAMES = [
  'documents',
  'document_versions',
  'backup_runs',
  'missing_drive_files',
  'document_usage',
  'document_user_notes',
  'duplicate_decisions',
  'credential_entries',
  'vault_folders',
  'reminder_notifications',
  'reminder_window_notifications',
  'reminder_actions',
  'audit_log',
  'notifications',
  'processing_jobs',
  'document_embeddings',
  'duplicate_signature_embeddings',
  'embedding_lsh_buckets',
  'search_index_state',
  'search_records',
  'document_chunks',
  'family_members',
  'family_permissions',
  'shared_collections',
  'renewal_cases',
  'renewal_steps',
  'renewal_drafts',
  'renewal_events',
  'document_reminders',
  'document_annotations',
  'document_people',
  'document_facts',
  'document_reader_outputs',
  'smart_collections',
  'document_labels',
  'collection_memberships',
  'document_relationships',
  'organization_events',
  'app_settings',
  'schema_migrations',
  'device_clock',
  'paired_devices',
] as const;

export type TableName = (typeof VALID_TABLE_NAMES)[number];

/** The table's columns in order; none when there is no such table. */
export function columnNames(db: DatabaseHandle, table: string): string[] {
  return db.all<{ name: string }>('SELECT name FROM pragma_table_info(?)', table).map((row) => row.name);
}

export function hasTableColumn(db: DatabaseHandle, table: TableName, column: string): boolean {
  // The type is gone at run time, and an unknown table would otherwise look like one that merely
  // lacks the column. `addMissingColumns` also relies on this throw before it puts the name into
  // its statement.
  if (!VALID_TABLE_NAMES.includes(table)) throw new Error(`hasTableColumn: unknown table '${table}'`);
  return columnNames(db, table).includes(column);
}

/** Adds each of the columns, given as name and definition, that the table lacks. */
export function addMissingColumns(
  db: DatabaseHandle,
  table: TableName,
  columns: Readonly<Record<string, string>>,
): void {
  // SQLite cannot bind names or definitions as parameters, so they enter the text as they stand. A
  // NOT NULL column needs a default other than null here.
  for (const [name, definition] of Object.entries(columns))
    if (!hasTableColumn(db, table, name)) db.execute(`ALTER TABLE ${table} ADD COLUMN ${name} ${definition}`);
}
