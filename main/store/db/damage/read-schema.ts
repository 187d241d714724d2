import type { StoredRow, TreeReader } from './tree-reader.ts';

/** A table or an index, and the page that its tree begins with. */
export interface SchemaEntry {
  readonly type: 'table' | 'index';
  readonly name: string;
  readonly table: string;
  readonly root: number;
  /** Empty for an index that belongs to a declaration of its table. */
  readonly sql: string;
}

export const SCHEMA_ROOT = 1;

/** Every table and index that the damaged file still declares. */
export function readSchema(reader: TreeReader): SchemaEntry[] {
  const rows = [...reader.read(SCHEMA_ROOT)];
  if (reader.incomplete.has(SCHEMA_ROOT)) {
    const declares = (page: readonly StoredRow[]) => page.length > 0 && page.every(schemaEntryIn);
    for (const page of reader.readStrayPages(declares)) rows.push(...page);
  }
  return rows.flatMap((row) => schemaEntryIn(row) ?? []);
}

/** Nothing for a row of another table, and for triggers and views, of which the vault has none. */
function schemaEntryIn({ values }: StoredRow): SchemaEntry | undefined {
  const [type, name, table, root, sql] = values;
  if (values.length !== 5 || (type !== 'table' && type !== 'index')) return undefined;
  if (typeof name !== 'string' || typeof table !== 'string' || typeof root !== 'bigint') return undefined;
  return { type, name, table, root: Number(root), sql: typeof sql === 'string' ? sql : '' };
}
