import { isId } from '@korvano/shared/sync/catalog/admission.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { getUserVersion, recordMigration, setUserVersion } from '../schema/migration-record.ts';
import { INSTALLED_AT_UNLOCK, READY_VERSION } from '../schema/migrations/ladder.ts';
import { vaultIdFor } from '../vault-identity.ts';
import { catalogBaseline } from './catalog-baseline.ts';
import { type CatalogContext, readCatalogMeta } from './catalog-context.ts';
import { COMMON_SQL, DESKTOP_SQL } from './catalog-ddl.ts';
import { type CatalogInventory, inventoryCatalogBaseline } from './catalog-inventory.ts';
import { beginGeneration, removeHistory } from './catalog-reset.ts';
import {
  hasMissedChanges,
  MISSED_SQL,
  noteEverythingMissed,
  noteMissedChanges,
  noteMissedPurges,
  takeMissedDocuments,
  takeMissedTree,
} from './missed-changes.ts';

/*
 * A vault gets its catalogue once, and never loses it again. Until the last step the vault is the old one: `beginInstall`
 * makes the tables and notes that everything is missing from them, `bringInMissed` fills them, as many documents at a time
 * as the caller likes, and `finishInstall` does what remains and makes it the catalogue. People go on working in between;
 * a process that ends in between goes on with the next unlock.
 *
 * The same three steps bring in what was written while an installed catalogue was detached. Nothing may decide meanwhile.
 */

export type InstallState =
  | { readonly status: 'installing' | 'installed' }
  /** Nothing was written: a person has to decide first. */
  | { readonly status: 'blocked'; readonly report: CatalogInventory };

export function isCatalogueInstalled(db: DatabaseHandle): boolean {
  return getUserVersion(db) >= INSTALLED_AT_UNLOCK.targetVersion;
}

/**
 * Removes some of the history that `beginInstall` is going to close, because the vault was changed past it. Says whether
 * more may be left.
 */
export function removeMissedHistory({ db }: CatalogContext, limit: number): boolean {
  return isCatalogueInstalled(db) && hasMissedChanges(db) && removeHistory(db, limit);
}

export function beginInstall(context: CatalogContext): InstallState {
  const { db } = context;
  if (isCatalogueInstalled(db)) {
    noteMissedPurges(db);
    // Phones have heard nothing of it, and start anew.
    if (hasMissedChanges(db)) db.transaction(() => beginGeneration(context));
    return { status: 'installed' };
  }
  const version = getUserVersion(db);
  if (version !== READY_VERSION)
    throw new Error(`catalogue install needs schema ${READY_VERSION}, found ${version}`);
  const report = inventoryCatalogBaseline(db);
  if (report.blocking.length > 0) return { status: 'blocked', report };
  db.transaction(() => {
    if (!hasOwnBeginning(context)) {
      removeCatalogue(db);
      createTables(context);
    }
    noteEverythingMissed(db);
    noteMissedChanges(db);
  });
  return { status: 'installing' };
}

/** Brings in the folders and collections, and so many documents. Says whether any may be left. */
export function bringInMissed(context: CatalogContext, limit: number): boolean {
  const { db } = context;
  return db.transactionInPassing(() => {
    const baseline = catalogBaseline(context);
    if (takeMissedTree(db)) baseline.alignTree();
    const ids = takeMissedDocuments(db, limit);
    // The vault's own rows are all that there is of the others (`deciderAbout`).
    const kept = ids.filter(isId);
    if (kept.length > 0) baseline.alignDocuments(kept);
    return ids.length === limit;
  });
}

/** Says whether the vault had no catalogue before. From then on a build that doesn't know of it refuses the vault. */
export function finishInstall(context: CatalogContext): boolean {
  const { db } = context;
  return db.transaction(() => {
    // What is brought in may itself put a filing right, which is noted once more.
    while (hasMissedChanges(db)) bringInMissed(context, AT_ONCE);
    enableCatalogue(db);
    if (isCatalogueInstalled(db)) return false;
    rebuildFolderForeignKey(db);
    recordMigration(db, INSTALLED_AT_UNLOCK.name);
    setUserVersion(db, INSTALLED_AT_UNLOCK.targetVersion);
    return true;
  });
}

const AT_ONCE = 500;

/** Whether an install that was interrupted can go on: another computer's would have sealed its own id. */
function hasOwnBeginning({ db, authorityDeviceId }: CatalogContext): boolean {
  const meta = readCatalogMeta(db);
  return meta?.authorityDeviceId === authorityDeviceId && meta.vaultId === vaultIdFor(db);
}

function createTables({ db, authorityDeviceId, catalogCrypto, newUuid }: CatalogContext): void {
  db.execute(COMMON_SQL);
  db.execute(DESKTOP_SQL);
  db.execute(MISSED_SQL);
  db.run(
    `INSERT INTO catalog_meta (singleton, vault_id, authority_generation, authority_device_id,
       normalization_version, logical_counter, commit_seq, name_key_id, digest_key_id)
     VALUES (1, ?, ?, ?, 'kv-name-v1', 0, 0, ?, ?)`,
    vaultIdFor(db),
    newUuid(),
    authorityDeviceId,
    catalogCrypto.keyIds.nameIndex,
    catalogCrypto.keyIds.digest,
  );
}

/** Leaves the vault's own folders, collections and documents as they are. Belongs in a transaction. */
export function removeCatalogue(db: DatabaseHandle): void {
  const named = (type: 'table' | 'trigger') =>
    db.column<string>(
      "SELECT name FROM sqlite_master WHERE type = ? AND name LIKE 'catalog\\_%' ESCAPE '\\' ORDER BY rowid DESC",
      type,
    );
  for (const trigger of named('trigger')) db.execute(`DROP TRIGGER ${trigger}`);
  // What refers to others comes first; two that refer to each other are both gone when that is checked.
  const tables = named('table');
  for (const table of tables) db.run(`DELETE FROM ${table}`);
  for (const table of tables) db.execute(`DROP TABLE ${table}`);
}

/** Lets everybody in: this computer's commands, those of phones, and phones that read. */
function enableCatalogue(db: DatabaseHandle): void {
  db.run(
    `UPDATE catalog_meta SET accept_intent = 1, drain_writes = 1, publish_reads = 1
     WHERE 0 IN (accept_intent, drain_writes, publish_reads)`,
  );
}

/** Deleting a folder used to delete everything in it. The catalogue does that itself, one by one. */
function rebuildFolderForeignKey(db: DatabaseHandle): void {
  // Of a catalogue that the vault has had before.
  if (db.get("SELECT 1 FROM pragma_foreign_key_list('vault_folders') WHERE on_delete = 'RESTRICT'")) return;
  db.execute(`
    CREATE TABLE vault_folders_restrict (
      id TEXT PRIMARY KEY,
      parent_folder_id TEXT,
      name TEXT NOT NULL,
      created_at TEXT NOT NULL,
      updated_at TEXT NOT NULL,
      FOREIGN KEY (parent_folder_id) REFERENCES vault_folders_restrict(id) ON DELETE RESTRICT
    );
    WITH RECURSIVE placed(id, depth) AS (
      SELECT id, 1 FROM vault_folders WHERE parent_folder_id IS NULL
      UNION ALL
      SELECT folder.id, depth + 1 FROM vault_folders folder JOIN placed ON folder.parent_folder_id = placed.id
    )
    INSERT INTO vault_folders_restrict
    SELECT id, parent_folder_id, name, created_at, updated_at FROM placed JOIN vault_folders USING (id) ORDER BY depth;`);
  const count = (table: string) => db.value<number>(`SELECT COUNT(*) FROM ${table}`) ?? 0;
  if (count('vault_folders_restrict') < count('vault_folders'))
    throw new Error('vault_folders could not be copied parent first');
  db.execute(`
    DROP TABLE vault_folders;
    ALTER TABLE vault_folders_restrict RENAME TO vault_folders;
    CREATE INDEX IF NOT EXISTS idx_vault_folders_parent ON vault_folders(parent_folder_id);`);
}
