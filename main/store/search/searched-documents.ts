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

/** One document as it was read: most searches open few of them. */
export interface PackedDocument {
  readonly id: string;
  readonly isTrashed: boolean;
  /** JSON for `openSearchedRow`. */
  readonly row: string;
  /** The JSON of its `SearchRecord`; undefined for a document that was not looked at yet. */
  readonly record: string | undefined;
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

/**
 * Every document of the vault, the trashed ones last. A value for each row, not one for each column, makes this many times
 * faster; an index holds all that is read of the live ones.
 */
export function listPackedDocuments(db: DatabaseHandle): PackedDocument[] {
  const records = recordsById(db);
  const pack = (isTrashed: boolean) => (row: string) => {
    const id = idOf(row);
    return { id, isTrashed, row, record: records.get(id) };
  };
  const live = db.column<string>(`SELECT ${PACKED_ROW} FROM documents WHERE deleted_at IS NULL`);
  const trashed = db.column<string>(`SELECT ${PACKED_ROW} FROM documents WHERE deleted_at > ''`);
  return [...live.map(pack(false)), ...trashed.map(pack(true))];
}

export function openSearchedRow(packed: string): SearchedRow {
  const values: unknown[] = JSON.parse(packed);
  const row: Record<string, unknown> = {};
  for (let place = 0; place < NAMES.length; place++) row[NAMES[place] as string] = values[place];
  row['reviewRequired'] = Boolean(row['reviewRequired']);
  return row as unknown as SearchedRow;
}

/**
 * The live documents whose index entries are older than they are, or missing, the latest changed first. What the index and
 * the records tell of them may be wrong.
 */
export function listUnindexedDocumentIds(db: DatabaseHandle, most: number): string[] {
  return db.column<string>(
    `SELECT d.id FROM documents d LEFT JOIN search_index_state state ON state.doc_id = d.id
     WHERE d.deleted_at IS NULL AND state.source_updated_at IS NOT d.updated_at
     ORDER BY d.updated_at DESC LIMIT ?`,
    most,
  );
}

function recordsById(db: DatabaseHandle): Map<string, string> {
  const select = (column: string) =>
    db.column<string>(
      `SELECT ${column} FROM search_records WHERE version = ? ORDER BY document_id`,
      SEARCH_RECORD_VERSION,
    );
  const records = select('record_json');
  return new Map(select('document_id').map((id, index) => [id, records[index] as string]));
}

/** Ids are UUIDs, which JSON writes as they are. */
function idOf(row: string): string {
  return row.slice(2, row.indexOf('"', 2));
}
