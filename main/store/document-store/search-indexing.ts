import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { RowsInTurn, takeInTurns, WorkInTurns } from '../../background/work-in-turns.ts';
import { buildSearchIndexPayload } from '../../domain/keyword-search/search-index-payload.ts';
import type { ChangePlace } from '../search/search-entries.ts';
import { storeSearchRecord } from '../search/search-records.ts';
import type { DocumentAnnotations } from './annotations.ts';
import type { FactValues } from './fact-rows.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface SearchRepair {
  /** Entries that were made again. */
  readonly total: number;
  /** How many were older than their documents, and how many held sealed text. */
  readonly stale: number;
  readonly encryptedPayloads: number;
}

/** A rebuild that failed; what was indexed before that stays. */
class SearchRebuildError extends Error {
  readonly indexedCount: number;

  constructor(cause: unknown, indexedCount: number) {
    super((cause as Error)?.message || 'Search index rebuild failed.', { cause });
    this.indexedCount = indexedCount;
  }
}

/** What is known of a document, as the other tables tell it. */
interface IndexedContents extends Pick<DocumentAnnotations, 'annotationOf'> {
  listDocumentFactValues(documentId: string, limit?: number): FactValues[];
}

/** Keeps what searches read in line with what is stored. */
export interface SearchIndexing {
  /**
   * Writes the document's search entry anew. Does nothing for one that is missing or in the trash, and leaves one whose
   * text a locked vault hides to the next unlock.
   */
  reindexDocument(documentId: string): void;
  /**
   * The same as a part of another write: once for everything that its transaction writes, at the end of it. A damaged
   * index undoes none of that: the entry is then made later.
   */
  indexWrittenDocument(documentId: string): void;
  /**
   * Runs the work, and leaves the entries of the documents that it writes as they are: the caller has them made by
   * `indexInTurns`, as that takes a while for a long text.
   */
  withoutIndexing<Result>(work: () => Result): Result;
  /** `indexOutdatedDocument` in several turns of the event loop. `mayGoOn` throws when the caller's work has ended. */
  indexInTurns(documentId: string, mayGoOn: () => void): Promise<void>;
  /**
   * `indexOutdatedDocument` for many short documents. What a lock leaves undone is made after the next unlock. Never
   * fails.
   */
  indexAllInTurns(documentIds: readonly string[]): Promise<void>;
  /** Writes the entry anew unless it is up to date. */
  indexOutdatedDocument(documentId: string): void;
  /**
   * Indexes the documents that were imported last, or only those with an outdated entry, and gives their number. Throws
   * `SearchRebuildError`.
   */
  rebuildSearchIndex(limit?: number, options?: { readonly onlyStale?: boolean }): number;
  /**
   * Makes outdated entries again, one in each turn of the event loop, so that the window stays free. Ends early when the
   * vault is locked, since texts cannot be read then, or closed.
   */
  repairSearchIndexAfterUnlock(limit?: number): Promise<SearchRepair>;
}

/** The facts that count most come first; more would hide what a search is after. */
const INDEXED_FACT_LIMIT = 120;
/** So many entries are made again at a time. */
export const REBUILD_LIMIT = 5000;
const BEFORE_ALL: ChangePlace = { updatedAt: '', id: '' };

export function searchIndexing(store: VaultDatabase & IndexedContents): SearchIndexing {
  const reindexDocument = (documentId: string) => {
    updateRecord(documentId);
    updateEntry(documentId);
  };

  /** A locked vault hides what the record is made from. */
  const updateRecord = (documentId: string) => {
    if (store.hasVaultKey() && store.repositories.documents.getListedDocument(documentId))
      storeSearchRecord(store.db, store.cipher, documentId);
  };

  const updateEntry = (documentId: string) => {
    const document = store.repositories.documents.getDocument(documentId);
    if (!document) return;
    const { search } = store.repositories;
    // Without its text the entry would lose its words for good.
    if (document.rawText === null && !store.hasVaultKey()) return search.markSearchEntryStale(documentId);
    search.updateSearchIndex(
      buildSearchIndexPayload({
        document,
        core: store.annotationOf(documentId, 'metadata_core_v1') ?? {},
        trustedMetadata: store.annotationOf(documentId, 'trusted_metadata_v1') ?? {},
        reliability: store.annotationOf(documentId, 'extraction_reliability_v1') ?? {},
        facts: store.listDocumentFactValues(documentId, INDEXED_FACT_LIMIT),
      }),
    );
  };

  const newestDocumentIds = (limit: number) =>
    store.db
      .all<{ id: string }>(
        'SELECT id FROM documents WHERE deleted_at IS NULL ORDER BY imported_at DESC LIMIT ?',
        limit,
      )
      .map(({ id }) => id);

  const indexOutdatedDocument = (documentId: string) => {
    if (!store.repositories.search.isEntryUpToDate(documentId)) reindexDocument(documentId);
  };

  let isLeftToCaller = false;
  return {
    reindexDocument,

    withoutIndexing(work) {
      isLeftToCaller = true;
      try {
        return work();
      } finally {
        isLeftToCaller = false;
      }
    },

    indexWrittenDocument(documentId) {
      if (isLeftToCaller) return store.repositories.search.markSearchEntryStale(documentId);
      store.db.beforeCommit(`index ${documentId}`, () => {
        try {
          store.db.transaction(() => reindexDocument(documentId));
        } catch (error) {
          console.warn('[search] a changed document could not be indexed:', (error as Error)?.message);
          store.repositories.search.markSearchEntryStale(documentId);
        }
      });
    },

    async indexInTurns(documentId, mayGoOn) {
      const turns = new WorkInTurns();
      for (const update of [updateRecord, updateEntry]) {
        await turns.pause();
        mayGoOn();
        if (store.repositories.search.isEntryUpToDate(documentId)) return;
        // What a power cut undoes is made again after the next unlock.
        store.db.transactionInPassing(() => update(documentId));
      }
    },

    async indexAllInTurns(documentIds) {
      const isOpen = () => store.hasVaultKey() && store.isDatabaseReady();
      try {
        await takeInTurns(documentIds.values(), {
          prepare: () => (isOpen() ? store : null),
          step: (_store, documentId) => indexOutdatedDocument(documentId),
          inTransaction: (work) => (isOpen() ? store.db.transactionInPassing(work) : work()),
        });
      } catch (error) {
        console.warn('[search] new documents are indexed later:', (error as Error)?.message);
      }
    },

    indexOutdatedDocument,

    rebuildSearchIndex(limit = REBUILD_LIMIT, { onlyStale = false } = {}) {
      let indexedCount = 0;
      try {
        const documentIds = onlyStale
          ? store.repositories.search.listStaleDocumentIds(limit)
          : newestDocumentIds(limit);
        for (const documentId of documentIds) {
          reindexDocument(documentId);
          indexedCount++;
        }
        return indexedCount;
      } catch (error) {
        throw new SearchRebuildError(error, indexedCount);
      }
    },

    async repairSearchIndexAfterUnlock(limit) {
      if (!store.hasVaultKey()) return { total: 0, stale: 0, encryptedPayloads: 0 };
      const most = limitWithin(limit, REBUILD_LIMIT, REBUILD_LIMIT);
      const stale: string[] = [];
      const turns = new WorkInTurns();
      const rows = new RowsInTurn();
      for (let place: ChangePlace | null = BEFORE_ALL; place && stale.length < most; ) {
        await turns.pause();
        if (!store.hasVaultKey() || !store.isDatabaseReady()) return repairOf(0, stale, []);
        const from: ChangePlace = place;
        const found = rows.read((count) => store.repositories.search.findStaleAfter(from, count));
        stale.push(...found.ids);
        place = found.next;
      }
      await turns.pause();
      const sealed = store.repositories.search.listEncryptedPayloadDocumentIds(most);
      const documentIds = [...new Set([...stale, ...sealed])].slice(0, most);
      for (const [index, documentId] of documentIds.entries()) {
        if (!store.hasVaultKey() || !store.isDatabaseReady()) return repairOf(index, stale, sealed);
        reindexDocument(documentId);
        await turns.pause();
      }
      return repairOf(documentIds.length, stale, sealed);
    },
  };
}

function repairOf(total: number, stale: readonly string[], sealed: readonly string[]): SearchRepair {
  return { total, stale: stale.length, encryptedPayloads: sealed.length };
}
