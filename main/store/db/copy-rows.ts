import { columnNames } from '../schema/columns.ts';
import { FTS_SHADOW_SUFFIXES } from '../schema/full-text-tables.ts';
import type { DatabaseHandle, SqlValue } from './database-handle.ts';

/** Columns that the phone keeps as base64 text and the desktop as bytes. */
const PHONE_TEXT_BLOB_COLUMNS: Readonly<Record<string, readonly string[]>> = {
  credential_entries: ['encrypted_payload', 'encrypted_secret'],
};

/** Phone tables whose rows the desktop keeps under another name. */
const PHONE_TABLE_TARGETS: Readonly<Record<string, string>> = {
  synced_reminders: 'document_reminders',
  reminder_actions_local: 'reminder_actions',
};

/** Its rows are written with the schema, and say the same of this database as the source's said of itself. */
const SCHEMA_RECORD = 'schema_migrations';

type Row = Readonly<Record<string, SqlValue>>;

interface TargetColumn {
  readonly name: string;
  readonly required: 0 | 1;
  readonly defaultSql: string | null;
}

/**
 * Copies a plaintext database, this desktop's own or a phone's, into one that holds the current schema and no
 * data. All of it or nothing: a row that would be lost fails the copy, since the caller deletes the source
 * afterwards. Only rows that belong to records long gone are left out. Full-text tables stay empty.
 *
 * Gives the source's tables that have no place here, as `table (rows)`: a phone's own queues and notices.
 */
export function copyDatabaseRows(source: DatabaseHandle, destination: DatabaseHandle): string[] {
  // Rows arrive before what they refer to; the references are settled once all are there.
  destination.pragma('foreign_keys = OFF');
  try {
    const notCarried = destination.transaction(() => {
      const left = tablesToCopy(source).filter((table) => !copyTable(source, destination, table));
      settleOrphans(destination);
      return left.map((table) => `${table} (${countRows(source, table)})`);
    });
    if (notCarried.length > 0)
      console.warn(`[db] rows with no desktop table were not carried over: ${notCarried.join(', ')}`);
    return notCarried;
  } finally {
    destination.pragma('foreign_keys = ON');
  }
}

/**
 * Turns phone-format values inside an open desktop database into bytes and gives their number. Writes nothing
 * when there are none.
 */
export function healPhoneTextColumns(db: DatabaseHandle): number {
  let healed = 0;
  for (const [table, columns] of Object.entries(PHONE_TEXT_BLOB_COLUMNS)) {
    const stored = columnNames(db, table);
    const existing = columns.filter((name) => stored.includes(name));
    const isText = existing.map((column) => `typeof(${column}) = 'text'`).join(' OR ');
    // One look at a table that is large for whoever has thousands of passwords.
    if (!isText || !db.get(`SELECT 1 FROM ${table} WHERE ${isText} LIMIT 1`)) continue;
    for (const column of existing) {
      const rows = db.all<{ row: number; value: string }>(
        `SELECT rowid AS row, ${column} AS value FROM ${table} WHERE typeof(${column}) = 'text'`,
      );
      if (rows.length === 0) continue;
      db.transaction(() => {
        for (const { row, value } of rows)
          db.run(
            `UPDATE ${table} SET ${column} = ? WHERE rowid = ?`,
            toDesktopValue(table, column, value),
            row,
          );
      });
      healed += rows.length;
    }
  }
  return healed;
}

/** The tables of a schema that hold data of their own: no full-text tables, and none that SQLite keeps for itself. */
export function ordinaryTables<Table extends { readonly name: string; readonly sql: string }>(
  tables: readonly Table[],
): Table[] {
  const fullText = tables.filter(({ sql }) => /^CREATE VIRTUAL/i.test(sql)).map(({ name }) => name);
  const skipped = new Set(fullText.flatMap((name) => ['', ...FTS_SHADOW_SUFFIXES].map((end) => name + end)));
  return tables.filter(({ name }) => !skipped.has(name) && !name.startsWith('sqlite_'));
}

/** Ordinary tables in the order of their creation, then the phone's, whose rows replace and refer to theirs. */
function tablesToCopy(source: DatabaseHandle): string[] {
  const tables = source.all<{ name: string; sql: string }>(
    "SELECT name, sql FROM sqlite_master WHERE type = 'table' ORDER BY rowid",
  );
  const names = ordinaryTables(tables).map(({ name }) => name);
  return [...names.filter((name) => !isPhoneTable(name)), ...names.filter((name) => isPhoneTable(name))];
}

const isPhoneTable = (table: string) => Object.hasOwn(PHONE_TABLE_TARGETS, table);

/** False when the table has rows and no place in the destination. */
function copyTable(source: DatabaseHandle, destination: DatabaseHandle, table: string): boolean {
  const target = PHONE_TABLE_TARGETS[table] ?? table;
  const offered = columnNames(source, table);
  const columns = destination
    .all<TargetColumn>(
      'SELECT name, "notnull" AS required, dflt_value AS defaultSql FROM pragma_table_info(?)',
      target,
    )
    .filter(({ name }) => offered.includes(name));
  if (columns.length === 0) return countRows(source, table) === 0;

  const names = columns.map(({ name }) => quoted(name));
  const insert = insertStatement(target, columns, isPhoneTable(table));
  const sameValues = columns.map((column) => `${quoted(column.name)} IS ${valueFor(column)}`);
  const alreadyThere = `SELECT 1 FROM ${quoted(target)} WHERE ${sameValues.join(' AND ')}`;
  let repeated = 0;
  for (const row of source.iterate<Row>(`SELECT ${names.join(', ')} FROM ${quoted(table)}`)) {
    if (isPhoneTable(table) && belongsToNothing(destination, row)) continue;
    const values = columns.map(({ name }) => toDesktopValue(target, name, row[name] ?? null));
    if (insertRow(destination, insert, values, target)) continue;
    if (target !== SCHEMA_RECORD && !destination.get(alreadyThere, ...values))
      throw new RowLostError(target, 'another row has its key');
    repeated++;
  }
  if (repeated > 0)
    console.warn(`[db] ${repeated} row(s) of ${table} were not copied (duplicate or incomplete)`);
  return true;
}

function insertStatement(target: string, columns: readonly TargetColumn[], replaces: boolean): string {
  const names = columns.map(({ name }) => quoted(name)).join(', ');
  const values = columns.map(valueFor).join(', ');
  return replaces
    ? `INSERT OR REPLACE INTO ${quoted(target)} (${names}) VALUES (${values})`
    : `INSERT INTO ${quoted(target)} (${names}) VALUES (${values}) ON CONFLICT DO NOTHING`;
}

/** An empty value where the destination requires one takes its default, as a column that is missing does. */
function valueFor({ required, defaultSql }: TargetColumn): string {
  return required && defaultSql !== null ? `COALESCE(?, ${defaultSql})` : '?';
}

/** False when a row with its key is there already. */
function insertRow(db: DatabaseHandle, sql: string, values: readonly SqlValue[], target: string): boolean {
  try {
    return db.run(sql, ...values).changes > 0;
  } catch (error) {
    throw new RowLostError(target, error instanceof Error ? error.message : String(error), { cause: error });
  }
}

class RowLostError extends Error {
  constructor(table: string, reason: string, options?: ErrorOptions) {
    super(
      `The vault's database could not be encrypted: a row of ${table} would be lost (${reason}). Nothing was changed.`,
      options,
    );
  }
}

/** The phone may still hold reminders of documents that are gone. */
function belongsToNothing(destination: DatabaseHandle, { document_id: documentId }: Row): boolean {
  return Boolean(documentId) && !destination.get('SELECT 1 FROM documents WHERE id = ?', documentId ?? null);
}

/**
 * Rows whose reference leads nowhere lose the reference where the table allows that, and are left out
 * otherwise; so is then what belonged to them.
 */
export function settleOrphans(db: DatabaseHandle): void {
  const leftOut = new Map<string, number>();
  for (;;) {
    const orphans = db.all<{ table: string; rowid: number; fkid: number }>('PRAGMA foreign_key_check');
    if (orphans.length === 0) break;
    for (const { table, rowid, fkid } of orphans) {
      const column = optionalReference(db, table, fkid);
      if (column) db.run(`UPDATE ${quoted(table)} SET ${quoted(column)} = NULL WHERE rowid = ?`, rowid);
      else {
        const { changes } = db.run(`DELETE FROM ${quoted(table)} WHERE rowid = ?`, rowid);
        leftOut.set(table, (leftOut.get(table) ?? 0) + changes);
      }
    }
  }
  for (const [table, count] of leftOut)
    console.warn(`[db] ${count} row(s) of ${table} were not copied (what they belong to is gone)`);
}

function optionalReference(db: DatabaseHandle, table: string, foreignKey: number): string | undefined {
  return db.value<string>(
    `SELECT reference."from" FROM pragma_foreign_key_list(?) AS reference
       JOIN pragma_table_info(?) AS info ON info.name = reference."from"
       WHERE reference.id = ? AND info."notnull" = 0 AND info.pk = 0`,
    table,
    table,
    foreignKey,
  );
}

function toDesktopValue(table: string, column: string, value: SqlValue): SqlValue {
  const isBase64 = typeof value === 'string' && PHONE_TEXT_BLOB_COLUMNS[table]?.includes(column);
  return isBase64 ? Buffer.from(value, 'base64') : value;
}

function countRows(db: DatabaseHandle, table: string): number {
  return db.value<number>(`SELECT COUNT(*) FROM ${quoted(table)}`) ?? 0;
}

/** Table names come from the file that is copied. */
export const quoted = (name: string) => `"${name.replaceAll('"', '""')}"`;
