import type { FacetedDocuments } from '../../domain/keyword-search/search-facets.ts';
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
const IN_IDS = 'id IN (SELECT value FROM json_each(?))';

/** Those of the documents that are there. Of a large list hardly any is gone or in the trash, which is found out first. */
export function placesOf(
  db: DatabaseHandle,
  ids: readonly string[],
): { readonly live: readonly string[]; readonly trashed: readonly string[] } {
  const asked = JSON.stringify(ids);
  const from = `FROM ${liveDocuments(ids)} AND ${IN_IDS}`;
  if (db.value<number>(`SELECT COUNT(*) ${from}`, asked) === ids.length) return { live: ids, trashed: [] };
  const live = new Set(db.column<string>(`SELECT id ${from}`, asked));
  const others = ids.filter((id) => !live.has(id));
  const trashed = new Set(
    db.column<string>(`SELECT id FROM ${TRASHED_DOCUMENTS} AND ${IN_IDS}`, JSON.stringify(others)),
  );
  return { live: ids.filter((id) => live.has(id)), trashed: others.filter((id) => trashed.has(id)) };
}

/**
 * The rows of these documents, each as JSON for `openSearchedRow`. A value for each row, not one for each column, makes this
 * many times faster.
 */
export function readPackedRows(db: DatabaseHandle, ids: readonly string[]): Map<string, string> {
  const asked = JSON.stringify(ids);
  const rows = new Map<string, string>();
  for (const documents of [liveDocuments(ids), TRASHED_DOCUMENTS]) {
    if (rows.size === ids.length) break;
    for (const row of db.column<string>(`SELECT ${PACKED_ROW} FROM ${documents} AND ${IN_IDS}`, asked))
      rows.set(idOf(row), row);
  }
  return rows;
}

const TRASHED_DOCUMENTS = "documents INDEXED BY idx_documents_trashed WHERE deleted_at > ''";
const liveDocuments = ({ length }: readonly string[]): string =>
  `documents${length > FEW ? ' INDEXED BY idx_documents_live' : ''} WHERE deleted_at IS NULL`;

/** How many documents there are of each combination of the values that facets count. */
export function countForFacets(
  db: DatabaseHandle,
  ids: readonly string[],
  recentFrom: string,
): FacetedDocuments[] {
  const asked = JSON.stringify(ids);
  return [liveDocuments(ids), TRASHED_DOCUMENTS].flatMap((documents) =>
    db
      .all<FacetedDocuments>(
        `SELECT doc_type AS docType, status, source_type AS sourceType, folder_id AS folderId, currency,
           expiry_date AS expiryDate, renewal_date AS renewalDate, review_required AS reviewRequired,
           MAX(imported_at) AS importedAt, COUNT(*) AS count
         FROM ${documents} AND ${IN_IDS}
         GROUP BY doc_type, status, source_type, folder_id, currency, expiry_date, renewal_date, review_required,
           imported_at >= ?`,
        asked,
        recentFrom,
      )
      .map((row) => ({ ...row, reviewRequired: Boolean(row.reviewRequired) })),
  );
}

/** The records of these documents in JSON; none of one that was not looked at yet. */
export function readPackedRecords(db: DatabaseHandle, ids: readonly string[]): Map<string, string> {
  const lines = db.column<string>(
    `SELECT document_id || record_json FROM search_records
     WHERE +version = ? AND document_id IN (SELECT value FROM json_each(?))`,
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

/** The type and subtype under which each of these documents was recorded. */
export function readKinds(db: DatabaseHandle, ids: readonly string[]): Map<string, readonly string[]> {
  const kinds = new Map<string, readonly string[]>();
  for (const { kind, documentIds } of db.all<{ kind: string | null; documentIds: string }>(
    `SELECT kind, json_group_array(document_id) AS documentIds
     FROM search_records INDEXED BY idx_search_records_kind
     WHERE version = ? AND document_id IN (SELECT value FROM json_each(?)) GROUP BY kind`,
    SEARCH_RECORD_VERSION,
    JSON.stringify(ids),
  )) {
    const typeAndSubtype = kind?.split('\n');
    if (typeAndSubtype) for (const id of JSON.parse(documentIds) as string[]) kinds.set(id, typeAndSubtype);
  }
  return kinds;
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
