import { addMissingColumns } from '../columns.ts';
import type { Migration } from './migration.ts';

/**
 * Versions open with a key of their own. For a version from before that, the document's row still holds the
 * key of the earlier body, which is the one that the version needs.
 */
export const versionDocumentKeys: Migration = {
  targetVersion: 6,
  name: 'add_version_document_keys_v6',
  up(db) {
    addMissingColumns(db, 'document_versions', { wrapped_dek: 'TEXT' });
    db.run(`UPDATE document_versions
      SET wrapped_dek = (SELECT wrapped_dek FROM documents WHERE documents.id = document_versions.document_id)
      WHERE wrapped_dek IS NULL`);
  },
};
