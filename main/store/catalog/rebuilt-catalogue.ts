import { DatabaseHandle } from '../db/database-handle.ts';
import { setUserVersion } from '../schema/migration-record.ts';
import { READY_VERSION } from '../schema/migrations/ladder.ts';
import { COMMON_SQL, DESKTOP_SQL } from './catalog-ddl.ts';
import { removeCatalogue } from './catalog-install.ts';

/**
 * For a database that was built anew from the rows of a damaged one: the catalogue gets back the indexes and triggers that
 * hold its rules. Where rows are missing it would tell phones of a vault that never was, so the next unlock makes another.
 */
export function mendCatalogue(db: DatabaseHandle, hasAllRows: boolean): void {
  if (!db.get("SELECT 1 FROM sqlite_master WHERE name LIKE 'catalog\\_%' ESCAPE '\\'")) return;
  if (hasAllRows) {
    for (const sql of rulesOfCatalogue(db)) db.execute(sql);
    return;
  }
  db.transaction(() => {
    removeCatalogue(db);
    setUserVersion(db, READY_VERSION);
  });
}

/** The statements that make them, without those that the database has. */
function rulesOfCatalogue(db: DatabaseHandle): string[] {
  const model = new DatabaseHandle(':memory:');
  try {
    model.execute(COMMON_SQL + DESKTOP_SQL);
    return model
      .all<{ name: string; sql: string }>(
        "SELECT name, sql FROM sqlite_master WHERE type IN ('index', 'trigger') AND sql IS NOT NULL",
      )
      .filter(({ name }) => !db.get('SELECT 1 FROM sqlite_master WHERE name = ?', name))
      .map(({ sql }) => sql);
  } finally {
    model.close();
  }
}
