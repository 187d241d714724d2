import type { DatabaseHandle } from '../db/database-handle.ts';
import { hasTable } from '../db/has-table.ts';
import { hasMigration, recordMigration } from '../schema/migration-record.ts';

const PURGES_MENDED = 'catalog_purges_mended';

/**
 * What was written into the vault's own tables while no catalogue decided about it: the documents by their ids, and an
 * empty id for folders and collections. It outlives the process, so that nothing is forgotten between two unlocks.
 */
export const MISSED_SQL = `
CREATE TABLE catalog_missed (
  entity_id TEXT PRIMARY KEY
) STRICT;`;

const TREE = '';

/** What each table's changes concern. An update counts when it touches one of the columns. */
const WATCHED = [
  { table: 'documents', columns: ['folder_id', 'deleted_at'], id: 'id' },
  { table: 'document_deletions', columns: ['document_id'], id: 'document_id' },
  {
    table: 'collection_memberships',
    columns: ['collection_id', 'document_id', 'source'],
    id: 'document_id',
  },
  { table: 'vault_folders', columns: ['parent_folder_id', 'name'], id: null },
  {
    table: 'smart_collections',
    columns: ['slug', 'name', 'kind', 'description', 'pinned'],
    id: null,
  },
] as const;

const triggers = WATCHED.flatMap(({ table, columns, id }) => {
  const valuesOf = (row: string) => `(${columns.map((column) => `${row}.${column}`).join(', ')})`;
  const events = [
    { change: 'insert', when: 'INSERT', row: 'NEW' },
    {
      change: 'update',
      when: `UPDATE OF ${columns.join(', ')}`,
      condition: `WHEN ${valuesOf('NEW')} IS NOT ${valuesOf('OLD')}`,
      row: 'NEW',
    },
    { change: 'delete', when: 'DELETE', row: 'OLD' },
  ];
  return events.map(({ change, when, condition = '', row }) => ({
    name: `catalog_missed_${table}_${change}`,
    sql: `AFTER ${when} ON main.${table} ${condition}
      BEGIN INSERT INTO catalog_missed VALUES (${id ? `${row}.${id}` : `'${TREE}'`}) ON CONFLICT DO NOTHING; END`,
  }));
});

/** From now on this connection notes what it changes. Does nothing in a vault that has no catalogue. */
export function noteMissedChanges(db: DatabaseHandle): void {
  if (!hasTable(db, 'catalog_missed')) return;
  for (const { name, sql } of triggers) db.execute(`CREATE TEMP TRIGGER IF NOT EXISTS ${name} ${sql}`);
}

/** For a catalogue that decides about every change itself. */
export function stopNotingChanges(db: DatabaseHandle): void {
  for (const { name } of triggers) db.execute(`DROP TRIGGER IF EXISTS temp.${name}`);
}

export function noteEverythingMissed(db: DatabaseHandle): void {
  db.run(
    `INSERT INTO catalog_missed SELECT id FROM documents UNION SELECT document_id FROM document_deletions
     UNION SELECT entity_id FROM catalog_identities WHERE kind = 'document' UNION SELECT '${TREE}'
     WHERE TRUE ON CONFLICT DO NOTHING`,
  );
}

/**
 * An earlier build brought papers back into the catalogue's trash that had been deleted for good. Each has a barrier, and so
 * has every other paper that was deleted: they are looked through once.
 */
export function noteMissedPurges(db: DatabaseHandle): void {
  if (hasMigration(db, PURGES_MENDED)) return;
  db.transaction(() => {
    db.run(
      `INSERT INTO catalog_missed
       SELECT entity_id FROM catalog_barriers CROSS JOIN catalog_lifetimes USING (entity_id, incarnation_id)
         CROSS JOIN catalog_identities USING (entity_id)
       WHERE lifecycle = 'trashed' AND incarnation_id = current_incarnation
         AND NOT EXISTS (SELECT 1 FROM documents WHERE id = entity_id)
       ON CONFLICT DO NOTHING`,
    );
    recordMigration(db, PURGES_MENDED);
  });
}

export function hasMissedChanges(db: DatabaseHandle): boolean {
  return db.get('SELECT 1 FROM catalog_missed') !== undefined;
}

/** Those in the trash included. */
export function countDocuments(db: DatabaseHandle): number {
  return db.value<number>('SELECT COUNT(*) FROM documents') ?? 0;
}

export function countMissedDocuments(db: DatabaseHandle): number {
  return db.value<number>(`SELECT COUNT(*) FROM catalog_missed WHERE entity_id <> '${TREE}'`) ?? 0;
}

/** Whether folders or collections have changed. Whoever asks brings them in. */
export function takeMissedTree(db: DatabaseHandle): boolean {
  return db.run(`DELETE FROM catalog_missed WHERE entity_id = '${TREE}'`).changes > 0;
}

/** Some of the documents, which the caller brings in. */
export function takeMissedDocuments(db: DatabaseHandle, limit: number): string[] {
  return db.column(
    `DELETE FROM catalog_missed WHERE entity_id IN (
       SELECT entity_id FROM catalog_missed WHERE entity_id <> '${TREE}' LIMIT ?
     ) RETURNING entity_id`,
    limit,
  );
}
