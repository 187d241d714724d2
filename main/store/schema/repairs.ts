import type { DatabaseHandle } from '../db/database-handle.ts';
import { addMissingColumns } from './columns.ts';
import { DOCUMENT_RENAME_RECEIPTS } from './tables/sync.ts';

/**
 * Changes that must reach vaults already past the migration they belong to. They run on every open, change
 * nothing where all is right, and stamp no version: an older build that ignores the addition can still open
 * the vault.
 */
export function runRepairs(db: DatabaseHandle): void {
  ensureDocumentRenameSchema(db);
  addMissingColumns(db, 'documents', { review_required: 'INTEGER NOT NULL DEFAULT 1' });
  migrateCredentialSecretSchema(db);
  addMissingColumns(db, 'documents', {
    owner_name: 'TEXT',
    preview_subtype: 'TEXT',
    is_subtype_guess: 'INTEGER',
    asked_date: 'TEXT',
    other_date: 'TEXT',
  });
  dropExtractionLearningStores(db);
}

/** Rows from before vault items had a secret half read as key version 1. */
export function migrateCredentialSecretSchema(db: DatabaseHandle): void {
  addMissingColumns(db, 'credential_entries', {
    encrypted_secret: 'BLOB',
    secret_iv: 'TEXT',
    secret_tag: 'TEXT',
    secret_seq: 'INTEGER',
    secret_device: 'TEXT',
    secret_updated_at: 'TEXT',
    secret_history: 'TEXT',
    known_phones: 'TEXT',
    key_version: 'INTEGER NOT NULL DEFAULT 1',
  });
}

function ensureDocumentRenameSchema(db: DatabaseHandle): void {
  addMissingColumns(db, 'documents', {
    rename_rev: 'INTEGER NOT NULL DEFAULT 0',
    name_seq: 'INTEGER NOT NULL DEFAULT 0',
    name_device: 'TEXT',
  });
  db.execute(DOCUMENT_RENAME_RECEIPTS);
}

/** An older build that opens the same vault may create these again; readings must not depend on vault state. */
function dropExtractionLearningStores(db: DatabaseHandle): void {
  db.execute(`
    DROP TABLE IF EXISTS metadata_correction_memory;
    DROP TABLE IF EXISTS label_vocabulary_memory;
  `);
}
