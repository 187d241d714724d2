import type { DatabaseHandle } from './database-handle.ts';

export function hasTable(db: DatabaseHandle, name: string): boolean {
  return db.get("SELECT 1 FROM sqlite_master WHERE type = 'table' AND name = ?", name) !== undefined;
}
