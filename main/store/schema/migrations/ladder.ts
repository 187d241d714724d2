import type { DatabaseHandle } from '../../db/database-handle.ts';
import { MIN_SUPPORTED_SCHEMA_VERSION, SCHEMA_VERSION } from '../../versions.ts';
import { getUserVersion, recordMigration } from '../migration-record.ts';
import type { Migration } from './migration.ts';
import { baseline } from './v1-baseline.ts';
import { syncColumns } from './v2-sync-columns.ts';
import { logicalClock } from './v3-logical-clock.ts';
import { perDocumentKeys } from './v4-per-document-keys.ts';
import { retiredChangeHistory } from './v5-retired-change-history.ts';
import { versionDocumentKeys } from './v6-version-document-keys.ts';
import { dropChangeHistory } from './v7-drop-change-history.ts';

/** In the order in which a database climbs them. */
const MIGRATIONS: readonly Migration[] = [
  baseline,
  syncColumns,
  logicalClock,
  perDocumentKeys,
  retiredChangeHistory,
  versionDocumentKeys,
  dropChangeHistory,
];

/** The last version needs the vault key: the catalogue's installer climbs to it at unlock and stamps it. */
export const INSTALLED_AT_UNLOCK = { targetVersion: 8, name: 'install_catalogue_v8' } as const;

/** How far a database climbs without the vault key. */
export const READY_VERSION = MIGRATIONS.at(-1)?.targetVersion ?? 0;

if (
  (MIGRATIONS[0]?.targetVersion ?? Infinity) > MIN_SUPPORTED_SCHEMA_VERSION ||
  INSTALLED_AT_UNLOCK.targetVersion !== SCHEMA_VERSION
)
  throw new Error('[schema] migration ladder does not span the supported version range.');

/** Runs what the database has not climbed yet. Stamps nothing: the version moves once all else is right. */
export function runMigrations(db: DatabaseHandle): void {
  const version = getUserVersion(db);
  for (const migration of MIGRATIONS) {
    if (migration.targetVersion <= version) continue;
    const climb = () => {
      migration.up(db);
      recordMigration(db, migration.name);
    };
    if (migration.useTransaction === false) climb();
    else db.transaction(climb);
  }
}
