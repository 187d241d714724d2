import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type {
  CollectionRecord,
  CustomCollectionInput,
  DocumentCounts,
} from '../../store/organization/collections.ts';
import type { CollectionDocumentsOptions, MembershipSource } from '../../store/organization/memberships.ts';

export interface FilingOptions {
  /** A person, unless told otherwise. */
  readonly source?: MembershipSource;
  readonly confidence?: number;
  readonly reasonJson?: JsonRecord;
}

const NO_PLACE_SLUGS = ['other', 'unclassified'];

/** The collections as a person sees and fills them. A refusal is an error with a message for them. */
export class CollectionService {
  readonly #store: DocumentStoreService;

  constructor({ documentStoreService }: { readonly documentStoreService: DocumentStoreService }) {
    this.#store = documentStoreService;
  }

  /** A restore replaces it. */
  get #repository() {
    return this.#store.getOrganizationRepository();
  }

  /** With 0 documents each unless they are to be counted. */
  async listCollections({ isCounted = true } = {}): Promise<CollectionRecord[]> {
    const documentCounts = isCounted ? await this.#countDocuments() : new Map();
    return this.#repository.listSmartCollections(undefined, documentCounts);
  }

  getCollectionDocuments(collectionId: string, filters: CollectionDocumentsOptions = {}) {
    return this.#repository.listCollectionDocuments(collectionId, filters);
  }

  pinCollection(collectionId: string, pinned: boolean) {
    return this.#repository.updateCollectionPin(collectionId, pinned);
  }

  createCustomCollection(payload: CustomCollectionInput) {
    return this.#repository.createCustomCollection(payload);
  }

  updateCustomCollection(collectionId: string, payload: { readonly name: string }) {
    return this.#repository.updateCustomCollection(collectionId, payload);
  }

  deleteCustomCollection(collectionId: string) {
    return this.#repository.deleteCustomCollection(collectionId);
  }

  /**
   * Files a live document. Where a person does, the collection isn't declined any more, and the document leaves the
   * places for documents without one.
   */
  addDocToCollection(documentId: string, collectionId: string, options: FilingOptions = {}) {
    const { source = 'user', reasonJson = { reason: 'manual' }, confidence } = options;
    const repository = this.#repository;
    if (!this.#store.getListedDocument(documentId)) throw new Error('Document not found.');
    const collections = repository.listCollectionPlaces();
    const collection = collections.find(({ id }) => id === collectionId);
    if (!collection) throw new Error('Collection not found.');
    repository.runInTransaction(() => {
      repository.upsertCollectionMembership({ documentId, collectionId, source, reasonJson, confidence });
      if (source !== 'user') return;
      repository.forgetRejectedCollection(documentId, collectionId);
      if (collection.kind === 'action' || NO_PLACE_SLUGS.includes(collection.slug)) return;
      for (const { id, slug } of collections)
        if (NO_PLACE_SLUGS.includes(slug)) repository.leaveCollection(documentId, id);
    });
    return { ok: true, collectionId, documentId } as const;
  }

  /** Takes the document out, whoever filed it. Rules may file it there again: see `declineCollection`. */
  removeDocFromCollection(documentId: string, collectionId: string) {
    this.#repository.leaveCollection(documentId, collectionId);
    return { ok: true, collectionId, documentId } as const;
  }

  /** In turns: after the start of the computer the index has to come from the disk. */
  async #countDocuments(): Promise<DocumentCounts> {
    const turns = new WorkInTurns();
    const counts = new Map<string, number>();
    for (const { id } of this.#repository.listCollectionPlaces()) {
      await turns.pauseWhenDue();
      counts.set(id, this.#repository.countFiledDocuments(id));
    }
    return counts;
  }

  /** Takes the document out for a person, and remembers it: no rule files or proposes it there again. */
  declineCollection(documentId: string, collectionId: string, collectionName = ''): void {
    const repository = this.#repository;
    repository.runInTransaction(() => {
      repository.rejectCollectionSuggestion(documentId, collectionId, { collectionName });
      repository.removeCollectionMembership(documentId, collectionId);
    });
  }
}
