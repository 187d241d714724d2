import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SharedIdentifierCursor } from '../../store/organization/shared-identifiers.ts';

/** How many documents one call compares; what is left waits for the next one. */
export const IDENTIFIER_DISCOVERY_BUDGET = 200;
/** Where it is noted down how far discovery came for each document. */
export const IDENTIFIER_DISCOVERY_SECTION = 'identifier_discovery_pending';

/** What discovery did since it was last asked. Numbers only. */
export interface DiscoveryCounters {
  fetched: number;
  judged: number;
  truncated: number;
  userDecided: number;
  rejected: number;
  removed: number;
  added: number;
  changed: number;
  written: number;
}

export interface DiscoveryOptions {
  /** Goes on behind this document. */
  readonly cursor?: SharedIdentifierCursor | null;
  readonly budget?: number;
}

type DiscoveryStore = Pick<
  DocumentStoreService,
  'getOrganizationRepository' | 'readInternalState' | 'writeInternalState'
>;

const noCounts = (): DiscoveryCounters => ({
  fetched: 0,
  judged: 0,
  truncated: 0,
  userDecided: 0,
  rejected: 0,
  removed: 0,
  added: 0,
  changed: 0,
  written: 0,
});

/**
 * Which documents are compared with one: those whose texts have the same numbers, as a photograph of it has; those that
 * share an identifier with it; and for one that shares none with any other, the latest of its kind.
 */
export class IdentifierDiscovery {
  readonly #store: DiscoveryStore;
  counters = noCounts();

  constructor(store: DiscoveryStore) {
    this.#store = store;
  }

  /**
   * Ids one by one, newest import first, and null after each look into the tables, so that a turn may end there. How far it
   * came is noted only once all of a page were taken, so that whoever breaks off begins there again.
   */
  *identifierCandidates(
    documentId: string,
    limit: number,
    options: DiscoveryOptions = {},
  ): Generator<string | null> {
    const budget = Math.max(1, options.budget ?? IDENTIFIER_DISCOVERY_BUDGET);
    let cursor = options.cursor ?? null;
    let isFound = cursor !== null;
    let handedOut = 0;
    const twins = cursor ? [] : this.#store.getOrganizationRepository().listTwinIds(documentId, limit);
    yield null;
    yield* twins;
    while (true) {
      const page = this.#store.getOrganizationRepository().pageDocumentsSharingIdentifier(documentId, {
        limit: Math.min(2 * limit, budget - handedOut),
        cursor,
      });
      this.counters.fetched += page.fetched;
      isFound ||= page.documents.length > 0;
      yield null;
      for (const { id } of page.documents) {
        handedOut += 1;
        this.counters.judged += 1;
        if (!twins.includes(id)) yield id;
      }
      cursor = page.nextCursor ?? cursor;
      if (page.remaining === 0 || page.documents.length === 0) {
        this.clearPending(documentId);
        break;
      }
      if (handedOut >= budget) {
        this.counters.truncated += page.remaining;
        this.#write({ ...this.#read(), [documentId]: { importedAt: cursor?.importedAt, id: cursor?.id } });
        break;
      }
    }
    if (!isFound)
      yield* this.duplicateCandidates(documentId, limit).filter(
        (candidateId) => !twins.includes(candidateId),
      );
  }

  /** A letter or a receipt without a number: the latest documents of its kind, and those of its type and issuer. */
  duplicateCandidates(documentId: string, limit: number): string[] {
    const repository = this.#store.getOrganizationRepository();
    const found = [
      ...repository.listMatchingIds(documentId, 'subtype', limit),
      ...repository.listMatchingIds(documentId, 'type and issuer', limit),
    ];
    return [...new Set(found)].slice(0, 2 * limit);
  }

  /** The counts so far, which start again. */
  takeCounters(): DiscoveryCounters {
    const taken = this.counters;
    this.counters = noCounts();
    return taken;
  }

  /** By document, how far its discovery came. */
  pending(): ReadonlyMap<string, SharedIdentifierCursor> {
    return new Map(
      Object.entries(this.#read()).map(([documentId, entry]) => {
        const { id, importedAt } = membersOf(entry);
        return [documentId, { id: textOf(id), importedAt: textOf(importedAt) }];
      }),
    );
  }

  clearPending(documentId: string): void {
    const { [documentId]: entry, ...others } = this.#read();
    if (entry !== undefined) this.#write(others);
  }

  #read(): JsonRecord {
    const { pending } = this.#store.readInternalState(IDENTIFIER_DISCOVERY_SECTION);
    return isRecord(pending) ? pending : {};
  }

  #write(pending: JsonRecord): void {
    this.#store.writeInternalState(IDENTIFIER_DISCOVERY_SECTION, { pending });
  }
}
