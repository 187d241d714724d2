import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { recentFrom } from '../../domain/keyword-search/document-filter.ts';
import type { FacetedDocuments } from '../../domain/keyword-search/search-facets.ts';
import { hadEndedOnArrivalSql } from '../alert-date-sql.ts';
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

/** The documents of a list of ids, from an index that holds all that is read of them here. */
const SEARCHED = 'documents d INDEXED BY idx_documents_searched WHERE id IN (SELECT value FROM json_each(?))';

/** Documents of one type that lie in one place. */
export interface FoundPlace {
  readonly isTrashed: boolean;
  readonly docType: string | null;
  readonly ids: readonly string[];
}

/** Where those of the documents are that are there. A large list is told by its types, which are few. */
export function findPlaces(db: DatabaseHandle, ids: readonly string[]): FoundPlace[] {
  return db
    .all<{ isTrashed: number; docType: string | null; ids: string }>(
      `SELECT COALESCE(deleted_at, '') <> '' AS isTrashed, doc_type AS docType, json_group_array(id) AS ids
       FROM ${SEARCHED} GROUP BY 1, 2`,
      JSON.stringify(ids),
    )
    .map((place) => ({ ...place, isTrashed: place.isTrashed === 1, ids: JSON.parse(place.ids) }));
}

/**
 * The rows of these documents, each as JSON for `openSearchedRow`. A value for each row, not one for each column, makes this
 * many times faster.
 */
export function readPackedRows(db: DatabaseHandle, ids: readonly string[]): Map<string, string> {
  const rows = db.column<string>(`SELECT ${PACKED_ROW} FROM ${SEARCHED}`, JSON.stringify(ids));
  return new Map(rows.map((row) => [idOf(row), row]));
}

/** How many documents there are of each combination of the values that facets count. */
export function countForFacets(db: DatabaseHandle, ids: readonly string[], now: Date): FacetedDocuments[] {
  return db
    .all<FacetedDocuments>(
      `SELECT doc_type AS docType, status, source_type AS sourceType, folder_id AS folderId, currency,
         expiry_date AS expiryDate, renewal_date AS renewalDate, review_required AS reviewRequired,
         MAX(imported_at) AS importedAt, COUNT(*) AS count, ${hadEndedOnArrivalSql('?')} AS hadEnded
       FROM ${SEARCHED}
       GROUP BY doc_type, status, source_type, folder_id, currency, expiry_date, renewal_date, review_required,
         imported_at >= ?, hadEnded`,
      localIsoDate(now),
      JSON.stringify(ids),
      recentFrom(now),
    )
    .map((row) => ({
      ...row,
      reviewRequired: Boolean(row.reviewRequired),
      hadEnded: Boolean(row.hadEnded),
    }));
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

/** So few are looked up one by one; for more, the whole index is read faster. */
const FEW = 300;

/** The subtype under which each of these documents was recorded; without reading its record, which takes far longer. */
export function readSubtypes(db: DatabaseHandle, ids: readonly string[]): Map<string, string> {
  const subtypes = new Map<string, string>();
  const current =
    ids.length <= FEW
      ? 'search_records WHERE +version = ?'
      : 'search_records INDEXED BY idx_search_records_kind WHERE version = ?';
  for (const { kind, documentIds } of db.all<{ kind: string | null; documentIds: string }>(
    `SELECT kind, json_group_array(document_id) AS documentIds
     FROM ${current} AND document_id IN (SELECT value FROM json_each(?)) GROUP BY kind`,
    SEARCH_RECORD_VERSION,
    JSON.stringify(ids),
  )) {
    const [, subtype] = kind?.split('\n') ?? [];
    if (subtype !== undefined)
      for (const id of JSON.parse(documentIds) as string[]) subtypes.set(id, subtype);
  }
  return subtypes;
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
