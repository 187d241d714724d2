import type { DatabaseHandle } from '../db/database-handle.ts';

/**
 * Reads rows by their keys, and keeps the latest until another connection changes the database: who types on, narrows a
 * search or leafs through it sees the same documents again. A key without a row is absent.
 */
export function keptRows<Key, Row extends {}>(
  db: DatabaseHandle,
  most: number,
  read: (keys: readonly Key[]) => ReadonlyMap<Key, Row>,
): (keys: readonly Key[]) => ReadonlyMap<Key, Row> {
  const kept = new Map<Key, Row | undefined>();
  let version = -1;
  return (keys) => {
    const newVersion = db.dataVersion;
    if (newVersion !== version) kept.clear();
    version = newVersion;
    const missing = keys.filter((key) => !kept.has(key));
    if (missing.length > 0) {
      const rows = read(missing);
      for (const key of missing) kept.set(key, rows.get(key));
    }
    const found = new Map<Key, Row>();
    for (const key of keys) {
      const row = kept.get(key);
      if (row !== undefined) found.set(key, row);
    }
    for (const key of kept.keys()) {
      if (kept.size <= most) break;
      kept.delete(key);
    }
    return found;
  };
}
