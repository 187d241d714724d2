import type { FilteredDocument } from '../../domain/keyword-search/document-filter.ts';
import type { SortedDocument } from '../../domain/keyword-search/result-order.ts';
import type { FacetValues } from '../../domain/keyword-search/search-facets.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';

/** What searches filter, sort and count by. */
export interface ListedEntry extends FilteredDocument, SortedDocument {
  /** One record for all documents that have the same. */
  readonly facetValues: FacetValues;
}

/** Every live document, and which of them an entry of the full-text index belongs to. */
export interface ListedDocuments {
  /** The newest import first. */
  readonly documents: readonly ListedEntry[];
  readonly byEntry: ReadonlyMap<number, ListedEntry>;
  readonly entryOf: ReadonlyMap<string, number>;
}

/** In the order of the columns read. All of them stand in the narrow index of live documents. */
const COLUMNS = {
  id: 'id',
  originalName: 'original_name',
  importedAt: 'imported_at',
  docType: 'doc_type',
  status: 'status',
  sourceType: 'source_type',
  providerName: 'provider_name',
  issueDate: 'issue_date',
  expiryDate: 'expiry_date',
  renewalDate: 'renewal_date',
  statementPeriodStart: 'statement_period_start',
  statementPeriodEnd: 'statement_period_end',
  folderId: "NULLIF(folder_id, '')",
  currency: 'currency',
  amount: 'amount',
  reviewRequired: 'review_required',
  sizeBytes: 'size_bytes',
} as const satisfies Readonly<Record<Exclude<keyof ListedEntry, 'searchScore' | 'facetValues'>, string>>;

const NAMES = Object.keys(COLUMNS);
/** One text is read many times faster than a row for each document. */
const READ_DOCUMENTS = `
  SELECT json_group_array(json_array(${Object.values(COLUMNS).join(', ')}))
  FROM (SELECT * FROM documents INDEXED BY idx_documents_live WHERE deleted_at IS NULL
    ORDER BY imported_at DESC, id DESC)`;
const READ_ENTRIES = 'SELECT json_group_array(json_array(id, c0)) FROM documents_fts_content';

/** Differs whenever a document or its entry has changed. Every part is read from an index or a narrow table. */
const STATE = `
  SELECT (SELECT COUNT(*) || '|' || COALESCE(MAX(updated_at), '') FROM documents WHERE deleted_at IS NULL)
    || '|' || (SELECT COUNT(*) || '|' || COALESCE(MAX(indexed_at), '') FROM search_index_state)`;

/** For a connection that reads only: it looks at the documents again when another one has changed them. */
export function listedDocuments(db: DatabaseHandle): () => ListedDocuments {
  let [version, state] = [-1, ''];
  let current: ListedDocuments = { documents: [], byEntry: new Map(), entryOf: new Map() };
  return () => {
    const newVersion = Number(db.pragma('data_version'));
    if (newVersion === version) return current;
    const newState = db.value<string>(STATE) ?? '';
    if (newState !== state) current = readDocuments(db);
    [version, state] = [newVersion, newState];
    return current;
  };
}

function readDocuments(db: DatabaseHandle): ListedDocuments {
  const rows: unknown[][] = JSON.parse(db.value<string>(READ_DOCUMENTS) ?? '[]');
  const known = new Map<string, FacetValues>();
  const documents = rows.map((row) => {
    const document = Object.fromEntries(NAMES.map((name, index) => [name, row[index]]));
    document['reviewRequired'] = Boolean(document['reviewRequired']);
    return { ...document, facetValues: facetValuesOf(document as unknown as FilteredDocument, known) };
  }) as unknown as ListedEntry[];
  const byId = new Map(documents.map((document) => [document.id, document]));
  const entries: [number, string][] = JSON.parse(db.value<string>(READ_ENTRIES) ?? '[]');
  const byEntry = new Map<number, ListedEntry>();
  const entryOf = new Map<string, number>();
  for (const [entry, id] of entries) {
    const document = byId.get(id);
    if (!document) continue;
    byEntry.set(entry, document);
    entryOf.set(id, entry);
  }
  return { documents, byEntry, entryOf };
}

function facetValuesOf(document: FilteredDocument, known: Map<string, FacetValues>): FacetValues {
  const { docType, status, sourceType, folderId, currency, expiryDate, renewalDate, reviewRequired } =
    document;
  const key = [docType, status, sourceType, folderId, currency, expiryDate, renewalDate, reviewRequired].join(
    '\n',
  );
  const values = known.get(key) ?? {
    docType,
    status,
    sourceType,
    folderId,
    currency,
    expiryDate,
    renewalDate,
    reviewRequired,
  };
  known.set(key, values);
  return values;
}
