import { addMissingColumns } from '../columns.ts';
import type { Migration } from './migration.ts';

/** The partial index makes asking which documents still lack a key of their own cost nothing. */
export const perDocumentKeys: Migration = {
  targetVersion: 4,
  name: 'add_per_document_keys_v4',
  up(db) {
    addMissingColumns(db, 'documents', { wrapped_dek: 'TEXT' });
    db.execute(
      'CREATE INDEX IF NOT EXISTS idx_documents_unwrapped ON documents(id) WHERE wrapped_dek IS NULL',
    );
  },
};
