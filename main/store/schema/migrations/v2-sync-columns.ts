import { addMissingColumns } from '../columns.ts';
import type { Migration } from './migration.ts';

/** What a record's sync needs to know of it; rows that exist are at their first revision. */
export const syncColumns: Migration = {
  targetVersion: 2,
  name: 'add_sync_columns_v2',
  up(db) {
    for (const table of ['documents', 'credential_entries'] as const)
      addMissingColumns(db, table, {
        rev: 'INTEGER NOT NULL DEFAULT 1',
        space_id: 'TEXT',
        origin_device_id: 'TEXT',
      });
  },
};
