import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { type FilteredDocument, hadEnded } from '../../domain/keyword-search/document-filter.ts';
import type { SortedDocument } from '../../domain/keyword-search/result-order.ts';
import type { FacetValues } from '../../domain/keyword-search/search-facets.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { changesSince, KEPT_COLUMNS, NO_PLACE } from './noted-changes.ts';

/** What searches filter, sort and count by. */
export interface ListedEntry extends FilteredDocument, SortedDocument {
  /** The place of its values in `facetValues`, which it shares with others. */
  readonly alike: number;
}

/**
 * Every document in use, or every one in the trash, and which of them an entry of the full-text index belongs to. It holds
 * until somebody asks for it again, and then takes in what has changed.
 */
export interface ListedDocuments {
  /** The newest import first. */
  readonly documents: readonly ListedEntry[];
  /** At the place that its entry's number names. */
  readonly byEntry: readonly (ListedEntry | undefined)[];
  readonly entryOf: ReadonlyMap<string, number>;
  readonly facetValues: readonly FacetValues[];
}

/** In the order of `KEPT_COLUMNS`, all of which stand in narrow indexes. */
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
  live: { index: 'idx_documents_live', condition: 'deleted_at IS NULL' },
  trash: { index: 'idx_documents_trashed', condition: "deleted_at > ''" },
} as const;
type DocumentPlace = keyof typeof PLACES;

/** One text is read many times faster than a row for each document. */
const readRows = (from: string) => `
  SELECT json_group_array(json_array(${KEPT_COLUMNS.join(', ')}))
  FROM (SELECT * FROM documents INDEXED BY ${from} ORDER BY imported_at DESC, id DESC)`;
const READ_ENTRIES = 'SELECT json_group_array(json_array(id, c0)) FROM documents_fts_content';
const THESE = 'IN (SELECT value FROM json_each(?))';

/** For a connection that reads only: it takes in those documents that another one has changed. */
export function listedDocuments(db: DatabaseHandle, place: DocumentPlace = 'live'): () => ListedDocuments {
  const { index, condition } = PLACES[place];
  const readList = <Item>(sql: string, ...ids: string[]): Item[] =>
    JSON.parse(db.value<string>(sql, ...ids) ?? '[]');
  let version = -1;
  let seen = NO_PLACE;
  let kept = new KeptDocuments();
  return () => {
    const newVersion = db.dataVersion;
    if (newVersion === version) return kept;
    const changes = changesSince(db, seen);
    if (!changes.ids) {
      const rows = readList<DocumentValues>(readRows(`${index} WHERE ${condition}`));
      const entries = readList<EntryValues>(READ_ENTRIES);
      kept = new KeptDocuments();
      kept.add(rows, entries);
    } else if (changes.ids.length > 0) {
      const ids = JSON.stringify(changes.ids);
      const rows = readList<DocumentValues>(
        readRows(`idx_documents_searched WHERE id ${THESE} AND ${condition}`),
        ids,
      );
      const entries = readList<EntryValues>(`${READ_ENTRIES} WHERE c0 ${THESE}`, ids);
      kept.remove(changes.ids);
      kept.add(rows, entries);
    }
    [version, seen] = [newVersion, changes.place];
    return kept;
  };
}

type EntryValues = [entry: number, documentId: string];

class KeptDocuments implements ListedDocuments {
  documents: readonly ListedEntry[] = [];
  readonly byEntry: (ListedEntry | undefined)[] = [];
  readonly entryOf = new Map<string, number>();
  readonly #values = new SharedValues();

  get facetValues(): readonly FacetValues[] {
    return this.#values.all;
  }

  /** Documents that are not there, the newest import first, and the entries of these and of any others. */
  add(rows: readonly DocumentValues[], entries: readonly EntryValues[]): void {
    const added = rows.map((row) => toEntry(row, this.#values));
    if (this.documents.length === 0) this.documents = added;
    // Two lists that are in order already are merged in one pass.
    else if (added.length > 0) this.documents = [...this.documents, ...added].sort(newestFirst);
    const byId = new Map(added.map((document) => [document.id, document]));
    for (const [entry, id] of entries) {
      const document = byId.get(id);
      if (!document) continue;
      this.byEntry[entry] = document;
      this.entryOf.set(id, entry);
    }
  }

  remove(ids: readonly string[]): void {
    const removed = new Set(ids);
    this.documents = this.documents.filter(({ id }) => !removed.has(id));
    for (const id of ids) {
      const entry = this.entryOf.get(id);
      if (entry !== undefined) this.byEntry[entry] = undefined;
      this.entryOf.delete(id);
    }
  }
}

/** As the database orders them. */
function newestFirst(left: ListedEntry, right: ListedEntry): number {
  if (left.importedAt !== right.importedAt) return left.importedAt < right.importedAt ? 1 : -1;
  return left.id < right.id ? 1 : -1;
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
    folderId: row[12] || null,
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
  readonly #today = localIsoDate(new Date());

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
      hadEnded: hadEnded(document, this.#today),
    };
    const key = Object.values(values).join('\n');
    const known = this.#places.get(key);
    if (known !== undefined) return known;
    this.#places.set(key, this.all.length);
    return this.all.push(values) - 1;
  }
}
