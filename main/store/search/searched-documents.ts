import type { DatabaseHandle } from '../db/database-handle.ts';
import { SEARCH_RECORD_VERSION } from './search-records.ts';

/** What a search reads of every document's row. */
export interface SearchedRow {
  readonly id: string;
  readonly originalName: string;
  readonly docType: string | null;
  readonly providerName: string | null;
  readonly status: string;
  readonly importedAt: string;
  readonly issueDate: string | null;
  readonly expiryDate: string | null;
  readonly renewalDate: string | null;
  readonly statementPeriodStart: string | null;
  readonly statementPeriodEnd: string | null;
  readonly amount: number | null;
  readonly currency: string | null;
  readonly folderId: string | null;
  readonly sourceType: string;
  readonly reviewRequired: boolean;
  readonly sizeBytes: number;
}

/** The rows of one document as it was read: most searches open few of them. */
export interface PackedDocument {
  readonly id: string;
  readonly isTrashed: boolean;
  /** JSON for `openSearchedRow`. */
  readonly row: string;
}

/** In the order of the values in a packed row. */
const COLUMNS = {
  id: 'id',
  originalName: 'original_name',
  docType: 'doc_type',
  providerName: 'provider_name',
  status: 'status',
  importedAt: 'imported_at',
  issueDate: 'issue_date',
  expiryDate: 'expiry_date',
  renewalDate: 'renewal_date',
  statementPeriodStart: 'statement_period_start',
  statementPeriodEnd: 'statement_period_end',
  amount: 'amount',
  currency: 'currency',
  folderId: 'folder_id',
  sourceType: 'source_type',
  reviewRequired: 'review_required',
  sizeBytes: 'size_bytes',
} as const satisfies Readonly<Record<keyof SearchedRow, string>>;
const NAMES = Object.keys(COLUMNS) as readonly (keyof SearchedRow)[];
const PACKED_ROW = `json_array(${Object.values(COLUMNS).join(', ')})`;

/** To look up more of them one by one takes longer than to go through an index that holds all that is read. */
const FEW = 200;

/**
 * The documents with these ids; one that is gone is left out. A value for each row, not one for each column, makes this many
 * times faster.
 */
export function readPackedDocuments(db: DatabaseHandle, ids: readonly string[]): PackedDocument[] {
  const found: PackedDocument[] = [];
  const read = (from: string, isTrashed: boolean, wanted: readonly string[]) => {
    const sql = `SELECT ${PACKED_ROW} FROM ${from} AND id IN (SELECT value FROM json_each(?))`;
    for (const row of db.column<string>(sql, JSON.stringify(wanted)))
      found.push({ id: idOf(row), isTrashed, row });
  };
  const live = ids.length > FEW ? 'documents INDEXED BY idx_documents_live' : 'documents';
  read(`${live} WHERE deleted_at IS NULL`, false, ids);
  if (found.length === ids.length) return found;
  const known = new Set(found.map(({ id }) => id));
  read(
    "documents WHERE deleted_at > ''",
    true,
    ids.filter((id) => !known.has(id)),
  );
  return found;
}

/** The records of these documents in JSON; none of one that was not looked at yet. */
export function readPackedRecords(db: DatabaseHandle, ids: readonly string[]): Map<string, string> {
  const lines = db.column<string>(
    `SELECT document_id || record_json FROM search_records
     WHERE version = ? AND document_id IN (SELECT value FROM json_each(?))`,
    SEARCH_RECORD_VERSION,
    JSON.stringify(ids),
  );
  return new Map(
    lines.map((line) => {
      const start = line.indexOf('{');
      return [line.slice(0, start), line.slice(start)];
    }),
  );
}

export function openSearchedRow(packed: string): SearchedRow {
  const values: unknown[] = JSON.parse(packed);
  const row: Record<string, unknown> = {};
  for (let place = 0; place < NAMES.length; place++) row[NAMES[place] as string] = values[place];
  row['reviewRequired'] = Boolean(row['reviewRequired']);
  return row as unknown as SearchedRow;
}

/** After an unlock the entries of all others are made again. */
const LATELY_CHANGED = 1000;

/**
 * Of the live documents that changed last those whose index entries are older than they are, or missing. What the index and
 * the records tell of them may be wrong.
 */
export function listUnindexedDocumentIds(db: DatabaseHandle, most: number): string[] {
  return db.column<string>(
    `SELECT d.id FROM (
       SELECT id, updated_at FROM documents WHERE deleted_at IS NULL ORDER BY updated_at DESC, id DESC LIMIT ?) d
     LEFT JOIN search_index_state state ON state.doc_id = d.id
     WHERE state.source_updated_at IS NOT d.updated_at LIMIT ?`,
    LATELY_CHANGED,
    most,
  );
}

/** Ids are UUIDs, which JSON writes as they are. */
function idOf(row: string): string {
  return row.slice(2, row.indexOf('"', 2));
}
