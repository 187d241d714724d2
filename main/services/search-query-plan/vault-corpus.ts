import type { PlanScope, SearchPredicate } from '../../domain/search-query-plan/search-plan.ts';
import type { DocumentPage } from '../../domain/unified-search/searchable-document.ts';
import type { PlanSelection } from '../../store/search/plan-selection.ts';
import type { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import { type DocumentCorpus, selectAmong } from './document-corpus.ts';
import { type DocumentSource, ProjectedDocument } from './projected-document.ts';

/** Of more documents than these that changed since they were indexed, the others are searched as they were. */
const MOST_UNINDEXED = 300;

/** The vault's documents, read as a search asks for them. */
export class VaultCorpus implements DocumentCorpus<ProjectedDocument>, DocumentSource {
  readonly known = new Map<string, ProjectedDocument>();
  readonly pendingIds: readonly string[];
  /** What the indexes tell of these may be wrong. */
  readonly unindexed: ReadonlySet<string>;
  readonly #snapshot: SearchSnapshot;
  readonly #pending: ReadonlySet<string>;
  readonly #records = new Map<string, string>();
  /** Documents whose records nobody has asked for yet: all are read when the first is. */
  #withoutRecord: string[] = [];
  #unreadablePages = 0;

  constructor(snapshot: SearchSnapshot) {
    this.#snapshot = snapshot;
    this.pendingIds = snapshot.listPendingDocumentIds();
    this.#pending = new Set(this.pendingIds);
    this.unindexed = new Set(snapshot.listUnindexedDocumentIds(MOST_UNINDEXED));
  }

  get unreadablePages(): number {
    return this.#unreadablePages;
  }

  find(ids: Iterable<string>): readonly ProjectedDocument[] {
    const wanted = [...new Set(ids)];
    const missing = wanted.filter((id) => !this.known.has(id));
    if (missing.length > 0) {
      for (const packed of this.#snapshot.readDocuments(missing))
        this.known.set(packed.id, new ProjectedDocument(packed, this));
      this.#withoutRecord.push(...missing);
    }
    return wanted.flatMap((id) => this.known.get(id) ?? []);
  }

  select(scope: PlanScope, predicates: readonly SearchPredicate[]): PlanSelection {
    const stored = this.#snapshot.selectDocuments(scope, predicates);
    if (this.unindexed.size === 0 || predicates.length === 0) return stored;
    const current = selectAmong(this.find(this.unindexed), scope, predicates);
    const together = (name: keyof PlanSelection) => [
      ...stored[name].filter((id) => !this.unindexed.has(id)),
      ...current[name],
    ];
    return { selected: together('selected'), undecided: together('undecided') };
  }

  readRelated(ids: readonly string[]): void {
    this.find(this.#snapshot.listRelatedIds(ids));
  }

  recordOf(id: string): string | undefined {
    if (this.#withoutRecord.length > 0) {
      for (const [documentId, record] of this.#snapshot.readRecords(this.#withoutRecord))
        if (!this.unindexed.has(documentId)) this.#records.set(documentId, record);
      this.#withoutRecord = [];
    }
    const record = this.#records.get(id);
    return record === undefined && this.unindexed.has(id) ? this.#makeRecord(id) : record;
  }

  isPending(id: string): boolean {
    return this.#pending.has(id);
  }

  isReviewed(id: string): boolean {
    return this.#snapshot.isReviewed(id);
  }

  listFactTexts(id: string): readonly string[] {
    return this.#snapshot.listFactTexts(id);
  }

  readPages(id: string): readonly DocumentPage[] {
    const { pages, unreadable } = this.#snapshot.readPages(id);
    this.#unreadablePages += unreadable;
    return pages;
  }

  #makeRecord(id: string): string {
    const record = JSON.stringify(this.#snapshot.makeSearchRecord(id));
    this.#records.set(id, record);
    return record;
  }
}
