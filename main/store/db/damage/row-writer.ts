import { quoted } from '../copy-rows.ts';
import type { DatabaseHandle, SqlValue } from '../database-handle.ts';
import type { StoredRow } from './tree-reader.ts';

export interface Column {
  readonly name: string;
  /** `text`, `integer` or `real`. */
  readonly type: string;
  readonly required: 0 | 1;
  readonly hasDefault: 0 | 1;
  /** Stored as the row's number, and as nothing in its record. */
  readonly isRowid: 0 | 1;
}

/** Writes rows as they were stored into tables of the same declaration, and remembers their numbers. */
export class RowWriter {
  readonly #database: DatabaseHandle;
  readonly #columns = new Map<string, readonly Column[]>();
  readonly #written = new Map<string, Set<number>>();

  constructor(database: DatabaseHandle) {
    this.#database = database;
  }

  /** In the order in which rows store them. */
  columnsOf(table: string): readonly Column[] {
    const known = this.#columns.get(table);
    if (known) return known;
    const columns = this.#database.all<Column>(
      `SELECT name, lower(type) AS type, "notnull" AS required, dflt_value IS NOT NULL AS hasDefault,
         pk = 1 AND lower(type) = 'integer' AS isRowid FROM pragma_table_info(?)`,
      table,
    );
    this.#columns.set(table, columns);
    return columns;
  }

  /** Whether the row can be one of the table, by the number and the kinds of its values. */
  fits(table: string, { values }: StoredRow): boolean {
    const columns = this.columnsOf(table);
    return (
      values.length > 0 &&
      values.length <= columns.length &&
      values.every((value, index) => canHold(columns[index] as Column, value))
    );
  }

  writtenTo(table: string): ReadonlySet<number> {
    return this.#written.get(table) ?? new Set();
  }

  /** False when the table refuses the row. Values that are lost take the column's default. */
  write(table: string, { rowid, values }: StoredRow): boolean {
    const columns = this.columnsOf(table);
    if (values.length === 0 || values.length > columns.length) return false;
    const told = columns.flatMap(({ name, isRowid }, index) => {
      const value = isRowid ? BigInt(rowid) : values[index];
      return value === undefined ? [] : [[name, value] as const];
    });
    // Nothing is left of a row of which every value is lost.
    if (told.length === 0 || !this.writeValues(table, told)) return false;
    const written = this.#written.get(table) ?? new Set();
    this.#written.set(table, written.add(rowid));
    return true;
  }

  writeValues(table: string, values: readonly (readonly [column: string, value: SqlValue])[]): boolean {
    const names = values.map(([name]) => quoted(name)).join(', ');
    const places = values.map(() => '?').join(', ');
    const { changes } = this.#database.run(
      `INSERT OR IGNORE INTO ${quoted(table)} (${names}) VALUES (${places})`,
      ...values.map(([, value]) => value),
    );
    return changes > 0;
  }
}

function canHold({ type, required, isRowid }: Column, value: SqlValue | undefined): boolean {
  if (value === undefined) return true;
  if (value === null) return isRowid === 1 || required === 0;
  if (isRowid) return false;
  if (type === 'text') return typeof value === 'string';
  return type !== 'integer' && type !== 'real'
    ? true
    : typeof value === 'bigint' || typeof value === 'number';
}
