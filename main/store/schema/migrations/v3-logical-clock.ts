import { addMissingColumns } from '../columns.ts';
import { DEVICE_CLOCK } from '../tables/sync.ts';
import type { Migration } from './migration.ts';

/** Rows from before the clock keep sequence 0 and so order before every stamped one. */
export const logicalClock: Migration = {
  targetVersion: 3,
  name: 'add_logical_clock_v3',
  up(db) {
    for (const table of ['documents', 'credential_entries'] as const)
      addMissingColumns(db, table, { device_seq: 'INTEGER NOT NULL DEFAULT 0' });
    db.execute(`
      ${DEVICE_CLOCK}
      CREATE INDEX IF NOT EXISTS idx_documents_device_clock ON documents(device_seq, origin_device_id);
      CREATE INDEX IF NOT EXISTS idx_credentials_device_clock ON credential_entries(device_seq, origin_device_id);
    `);
  },
};
