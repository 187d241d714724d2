import type { DatabaseHandle } from '../db/database-handle.ts';
import { columnNames } from './columns.ts';
import { SCHEMA_SQL } from './schema-sql.ts';

export interface DeclaredColumn {
  readonly name: string;
  readonly definition: string;
}

/** What a column may not say to be added unseen: its value for existing rows would be somebody's decision. */
const AUTO_ADD_DISQUALIFIERS =
  /\b(?:NOT\s+NULL|DEFAULT|PRIMARY\s+KEY|REFERENCES|UNIQUE|CHECK|GENERATED|AS\s*\()/i;

const TABLE_CONSTRAINT = /^(?:PRIMARY|FOREIGN|UNIQUE|CHECK|CONSTRAINT)$/i;

/**
 * Adds every bare nullable column that the schema text declares and the database lacks, and names what it
 * added as `table.column`. A safety net for a column filed under a migration that existing vaults had
 * already climbed; it runs after the migrations, never before: some decide by a column's absence what to do.
 */
export function reconcileDeclaredColumns(db: DatabaseHandle, schemaSql: string = SCHEMA_SQL): string[] {
  const added: string[] = [];
  for (const [table, columns] of declaredNullableColumns(schemaSql)) {
    const existing = existingColumns(db, table);
    if (existing.length === 0) continue;
    for (const column of columns) {
      if (existing.includes(column.name)) continue;
      db.execute(`ALTER TABLE ${table} ADD COLUMN ${column.definition}`);
      added.push(`${table}.${column.name}`);
    }
  }
  if (added.length > 0)
    console.warn(
      `[schema] reconciled ${added.length} declared column(s) missing from this database: ${added.join(', ')}. ` +
        'Each one means an additive migration was filed on a rung this vault had already passed — ' +
        'fix it at the source so a fresh install and an upgrade agree.',
    );
  return added;
}

/** The bare nullable columns that each ordinary table of the text declares, tables in the text's order. */
export function declaredNullableColumns(schemaSql: string): Map<string, DeclaredColumn[]> {
  const text = schemaSql.replace(/\/\*[^]*?\*\//g, ' ').replace(/--[^\n]*/g, ' ');
  const tables = new Map<string, DeclaredColumn[]>();
  for (const match of text.matchAll(/\bCREATE\s+TABLE\s+(?:IF\s+NOT\s+EXISTS\s+)?([A-Za-z_]\w*)\s*\(/gi)) {
    const columns = splitTopLevel(bracketed(text, match.index + match[0].length)).flatMap(nullableColumn);
    if (match[1] && columns.length > 0) tables.set(match[1], columns);
  }
  return tables;
}

/** The text split at the commas outside parentheses, pieces trimmed, empty ones dropped. */
export function splitTopLevel(text: string): string[] {
  const pieces = [''];
  let depth = 0;
  for (const character of text) {
    if (character === '(') depth++;
    if (character === ')') depth--;
    if (character === ',' && depth === 0) pieces.push('');
    else pieces[pieces.length - 1] += character;
  }
  return pieces.map((piece) => piece.trim()).filter(Boolean);
}

function existingColumns(db: DatabaseHandle, table: string): string[] {
  try {
    return columnNames(db, table);
  } catch {
    return [];
  }
}

/** The text from a position inside parentheses up to the one that closes them. */
function bracketed(text: string, start: number): string {
  let depth = 1;
  let end = start;
  for (; end < text.length && depth > 0; end++) {
    if (text[end] === '(') depth++;
    if (text[end] === ')') depth--;
  }
  return text.slice(start, depth === 0 ? end - 1 : end);
}

function nullableColumn(definition: string): DeclaredColumn[] {
  const name = /^([A-Za-z_]\w*)\s/.exec(definition)?.[1];
  if (!name || TABLE_CONSTRAINT.test(name)) return [];
  if (AUTO_ADD_DISQUALIFIERS.test(definition.slice(name.length))) return [];
  return [{ name, definition: definition.replace(/\s+/g, ' ') }];
}
