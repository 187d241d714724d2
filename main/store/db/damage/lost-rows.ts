import type { DatabaseHandle, SqlValue } from '../database-handle.ts';
import type { SchemaEntry } from './read-schema.ts';
import type { TreeReader } from './tree-reader.ts';

/** What the indexes still tell of a row that is gone, by column. */
export type Remains = Readonly<Record<string, SqlValue>>;

/**
 * The rows of a table that its indexes name and that were not found. `database` has the same indexes, and
 * so tells their columns.
 */
export function findLostRows(
  database: DatabaseHandle,
  reader: TreeReader,
  indexes: readonly SchemaEntry[],
  found: ReadonlySet<number>,
): Remains[] {
  const lost = new Map<number, Remains>();
  for (const { name, root } of indexes) {
    const columns = database
      .all<{ name: string | null }>('SELECT name FROM pragma_index_info(?) ORDER BY seqno', name)
      .map((column) => column.name);
    if (columns.length === 0) continue;
    for (const { values } of reader.read(root)) {
      const rowid = Number(values[columns.length]);
      if (!Number.isSafeInteger(rowid) || found.has(rowid)) continue;
      const told = columns.flatMap((column, index) => {
        const value = values[index];
        return column === null || value === undefined ? [] : [[column, value] as const];
      });
      lost.set(rowid, { ...lost.get(rowid), ...Object.fromEntries(told) });
    }
  }
  return [...lost.values()];
}
