/**
 * Reads rows by their keys, and keeps the latest until what they are read from has another version: who types on, narrows a
 * search or leafs through it sees the same documents again. A key without a row is absent.
 */
export function keptRows<Key, Row extends {}>(
  readVersion: () => number | string,
  most: number,
  read: (keys: readonly Key[]) => ReadonlyMap<Key, Row>,
): (keys: readonly Key[]) => ReadonlyMap<Key, Row> {
  const kept = new Map<Key, Row | undefined>();
  let version: number | string = '';
  return (keys) => {
    const newVersion = readVersion();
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
