import type { DatabaseHandle } from '../db/database-handle.ts';
import { hasTable } from '../db/has-table.ts';

/** FTS5 keeps five tables beside each full-text table, named after it. */
export const FTS_SHADOW_SUFFIXES = ['_data', '_idx', '_content', '_docsize', '_config'] as const;

export const FULL_TEXT_TABLES = ['documents_fts', 'document_chunks_fts'] as const;

type FullTextTable = (typeof FULL_TEXT_TABLES)[number];

/** A shadow table that outlived its full-text table would keep that table from being created again. */
export function purgeOrphanedFtsShadows(db: DatabaseHandle): void {
  for (const table of FULL_TEXT_TABLES) if (!hasTable(db, table)) dropShadows(db, table);
}

/**
 * By itself a full-text table merges its parts with a write every now and then, which then takes a hundred times as long.
 * `mergeWordsOneStep` does it instead, while nobody waits.
 */
export function keepWritesShort(db: DatabaseHandle): void {
  for (const table of FULL_TEXT_TABLES)
    if (db.value(`SELECT v FROM ${table}_config WHERE k = 'automerge'`) !== 0)
      db.run(`INSERT INTO ${table} (${table}, rank) VALUES ('automerge', 0)`);
}

/** Makes the indexes anew from the texts that lie beside them, which takes seconds in a large vault. */
export function remakeWordIndexes(db: DatabaseHandle): void {
  db.transaction(() => {
    for (const table of FULL_TEXT_TABLES) db.run(`INSERT INTO ${table} (${table}) VALUES ('rebuild')`);
  });
}

export function dropFtsTable(db: DatabaseHandle, table: FullTextTable): void {
  dropIfPossible(db, table);
  dropShadows(db, table);
}

function dropShadows(db: DatabaseHandle, table: FullTextTable): void {
  for (const suffix of FTS_SHADOW_SUFFIXES) dropIfPossible(db, `${table}${suffix}`);
}

function dropIfPossible(db: DatabaseHandle, table: string): void {
  try {
    db.execute(`DROP TABLE IF EXISTS "${table}"`);
  } catch {
    // What cannot be dropped shows when the full-text table is created.
  }
}
