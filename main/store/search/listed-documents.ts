import type { FilteredDocument } from '../../domain/keyword-search/document-filter.ts';
import type { SortedDocument } from '../../domain/keyword-search/result-order.ts';
import type { FacetValues } from '../../domain/keyword-search/search-facets.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { WORD_INDEX_STATE } from './word-index-version.ts';

/** What searches filter, sort and count by. */
export interface ListedEntry extends FilteredDocument, SortedDocument {
  /** The place of its values in `facetValues`, which it shares with others. */
  readonly alike: number;
}

/** Every document in use, or every one in the trash, and which of them an entry of the full-text index belongs to. */
export interface ListedDocuments {
  /** The newest import first. */
  readonly documents: readonly ListedEntry[];
  /** At the place that its entry's number names. */
  readonly byEntry: readonly (ListedEntry | undefined)[];
  readonly entryOf: ReadonlyMap<string, number>;
  readonly facetValues: readonly FacetValues[];
}

/** In the order of a row's values. All of them stand in the narrow index of live documents. */
const COLUMNS = `
  id, original_name, imported_at, doc_type, status, source_type, provider_name, issue_date, expiry_date, renewal_date,
  statement_period_start, statement_period_end, NULLIF(folder_id, ''), currency, amount, review_required, size_bytes`;
type DocumentValues = [
  id: string,
  originalName: string,
  importedAt: string,
  docType: string | null,
  status: string,
  sourceType: string,
  providerName: string | null,
  issueDate: string | null,
  expiryDate: string | null,
  renewalDate: string | null,
  statementPeriodStart: string | null,
  statementPeriodEnd: string | null,
  folderId: string | null,
  currency: string | null,
  amount: number | null,
  reviewRequired: number,
  sizeBytes: number,
];
const PLACES = {
  live: 'INDEXED BY idx_documents_live WHERE deleted_at IS NULL',
  trash: "INDEXED BY idx_documents_trashed WHERE deleted_at > ''",
} as const;
type DocumentPlace = keyof typeof PLACES;

/** One text is read many times faster than a row for each document. */
const readDocumentsOf = (place: DocumentPlace): string => `
  SELECT json_group_array(json_array(${COLUMNS}))
  FROM (SELECT * FROM documents ${PLACES[place]} ORDER BY imported_at DESC, id DESC)`;
const READ_ENTRIES = 'SELECT json_group_array(json_array(id, c0)) FROM documents_fts_content';

/**
 * Differs whenever a document or its entry has changed. Whoever searches while papers are read waits for this each time, so
 * it asks for the ends of indexes and counts nothing but the trash.
 */
const STATE = `
  SELECT json_array(
    (SELECT MAX(rowid) FROM documents),
    (SELECT MAX(updated_at) FROM documents INDEXED BY idx_documents_live_changes WHERE deleted_at IS NULL),
    (SELECT COUNT(*) || MAX(deleted_at) FROM documents INDEXED BY idx_documents_trashed WHERE deleted_at > ''),
    ${WORD_INDEX_STATE})`;

export const documentsState = (db: DatabaseHandle): string => db.value<string>(STATE) ?? '';

/** For a connection that reads only: it looks at the documents again when another one has changed them. */
export function listedDocuments(db: DatabaseHandle, place: DocumentPlace = 'live'): () => ListedDocuments {
  let [version, state] = [-1, ''];
  let current: ListedDocuments = { documents: [], byEntry: [], entryOf: new Map(), facetValues: [] };
  return () => {
    const newVersion = db.dataVersion;
    if (newVersion === version) return current;
    const newState = documentsState(db);
    if (newState !== state) current = readDocuments(db, place);
    [version, state] = [newVersion, newState];
    return current;
  };
}

function readDocuments(db: DatabaseHandle, place: DocumentPlace): ListedDocuments {
  const rows: DocumentValues[] = JSON.parse(db.value<string>(readDocumentsOf(place)) ?? '[]');
  const facetValues = new SharedValues();
  const documents = rows.map((row) => toEntry(row, facetValues));
  const byId = new Map(documents.map((document) => [document.id, document]));
  const entries: [number, string][] = JSON.parse(db.value<string>(READ_ENTRIES) ?? '[]');
  const byEntry: ListedEntry[] = [];
  const entryOf = new Map<string, number>();
  for (const [entry, id] of entries) {
    const document = byId.get(id);
    if (!document) continue;
    byEntry[entry] = document;
    entryOf.set(id, entry);
  }
  return { documents, byEntry, entryOf, facetValues: facetValues.all };
}

/** Written out, since objects that are put together name by name are read many times more slowly. */
function toEntry(row: DocumentValues, facetValues: SharedValues): ListedEntry {
  const document = {
    id: row[0],
    originalName: row[1],
    importedAt: row[2],
    docType: row[3],
    status: row[4],
    sourceType: row[5],
    providerName: row[6],
    issueDate: row[7],
    expiryDate: row[8],
    renewalDate: row[9],
    statementPeriodStart: row[10],
    statementPeriodEnd: row[11],
    folderId: row[12],
    currency: row[13],
    amount: row[14],
    reviewRequired: row[15] !== 0,
    sizeBytes: row[16],
    alike: 0,
  };
  document.alike = facetValues.placeOf(document);
  return document;
}

/** Keeps the same values of many documents once. */
class SharedValues {
  readonly all: FacetValues[] = [];
  readonly #places = new Map<string, number>();

  placeOf(document: FilteredDocument): number {
    const { docType, status, sourceType, folderId, currency, expiryDate, renewalDate, reviewRequired } =
      document;
    const values = {
      docType,
      status,
      sourceType,
      folderId,
      currency,
      expiryDate,
      renewalDate,
      reviewRequired,
    };
    const key = Object.values(values).join('\n');
    const known = this.#places.get(key);
    if (known !== undefined) return known;
    this.#places.set(key, this.all.length);
    return this.all.push(values) - 1;
  }
}
