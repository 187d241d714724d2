import type { DatabaseHandle } from '../db/database-handle.ts';

/** Which migrations a database has climbed; 0 for a new file and for one from before versions were kept. */
export function getUserVersion(db: DatabaseHandle): number {
  return Number(db.pragma('user_version')) || 0;
}

/** Joins the caller's transaction: the version commits or rolls back with it. */
export function setUserVersion(db: DatabaseHandle, version: number): void {
  db.pragma(`user_version = ${Math.trunc(version) | 0}`);
}

/** Keeps the time of the first recording. Joins the caller's transaction. */
export function recordMigration(db: DatabaseHandle, name: string): void {
  db.run(
    'INSERT OR IGNORE INTO schema_migrations (name, applied_at) VALUES (?, ?)',
    name,
    new Date().toISOString(),
  );
}

export function hasMigration(db: DatabaseHandle, name: string): boolean {
  try {
    return db.get('SELECT 1 FROM schema_migrations WHERE name = ?', name) !== undefined;
  } catch {
    return false;
  }
}
