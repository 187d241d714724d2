import type { DatabaseHandle } from '../db/database-handle.ts';
import { fillFacetValues } from '../documents/facet-values.ts';
import { fillKnownColumns } from '../documents/known-columns.ts';
import { SCHEMA_VERSION } from '../versions.ts';
import { keepWritesShort, purgeOrphanedFtsShadows } from './full-text-tables.ts';
import { getUserVersion, setUserVersion } from './migration-record.ts';
import { READY_VERSION, runMigrations } from './migrations/ladder.ts';
import { reconcileDeclaredColumns } from './reconcile-columns.ts';
import { runRepairs } from './repairs.ts';
import { LATE_INDEXES_SQL, SCHEMA_SQL } from './schema-sql.ts';
import { indexEmptyTables } from './unhurried-indexes.ts';

/** As many documents of an earlier build as take no time that is felt. The others follow while the person works. */
const FILLED_AT_ONCE = 200;

/**
 * Brings an open, keyed database of any supported version to the current schema, on every open. Throws, with
 * the version where it was, when a step fails; the next open does the rest. A database of a newer build is
 * refused untouched.
 */
export function initializeSchema(db: DatabaseHandle): void {
  refuseNewerSchema(db);
  const version = getUserVersion(db);
  purgeOrphanedFtsShadows(db);
  db.execute(SCHEMA_SQL);
  runMigrations(db);
  runRepairs(db);
  keepWritesShort(db);
  reconcileDeclaredColumns(db);
  // A full disk keeps nobody from reading what is filled in by now.
  db.note(() => fillKnownColumns(db, FILLED_AT_ONCE));
  db.note(() => fillFacetValues(db, FILLED_AT_ONCE));
  db.execute(LATE_INDEXES_SQL);
  indexEmptyTables(db);
  // A current database stays unwritten: its disk may be full.
  if (version < READY_VERSION) setUserVersion(db, READY_VERSION);
}

/** Throws when a newer build wrote the database. Only reads. */
export function refuseNewerSchema(db: DatabaseHandle): void {
  if (getUserVersion(db) > SCHEMA_VERSION)
    throw new Error(
      'This vault was created by a newer version of Korvano. Please update the app to open it.',
    );
}
