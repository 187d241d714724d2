import { cosineSimilarity } from '@korvano/shared/organization/vector-math.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { hasStrongerRelationship, symmetricRelation } from './relationship-rules.ts';
import {
  type BaselineOptions,
  measureBaseline,
  type ResolvedFloor,
  resolveSimilarityFloor,
} from './similarity-baseline.ts';

export interface SimilarityOptions {
  /** Pins the floor of "similar" for any vault. */
  readonly similarThreshold?: number;
  readonly baseline?: BaselineOptions;
}

const FIXED_FLOOR = 0.86;
const MIN_NEIGHBOURS = 40;

/** Documents whose vectors lie closer together than this vault's documents normally do. Without a model there are none. */
export class RelatedByMeaning {
  readonly #store: DocumentStoreService;
  readonly #options: SimilarityOptions;
  /** The floor belongs to the vectors it was measured on. */
  #measured: { readonly stamp: string; readonly detail: ResolvedFloor } | null = null;

  constructor(store: DocumentStoreService, options: SimilarityOptions) {
    this.#store = store;
    this.#options = options;
  }

  async detect(documentId: string, limit: number): Promise<void> {
    const own = this.#store.getOrganizationRepository().getEmbeddingForDocument(documentId);
    if (!own) return;
    const floor = await this.floor();
    const turns = new WorkInTurns();
    const neighbours: { readonly id: string; readonly score: number }[] = [];
    const count = Math.max(2 * limit, MIN_NEIGHBOURS);
    for (const id of this.#store.listNeighbourIds(own.vector, count, own.model)) {
      await turns.pauseWhenDue();
      const other = this.#store.getOrganizationRepository().getEmbeddingForDocument(id);
      const score = other?.model === own.model ? cosineSimilarity(own.vector, other.vector) : 0;
      if (id !== documentId && score >= floor) neighbours.push({ id, score });
    }
    if (!this.#store.getListedDocument(documentId)) return;
    const repository = this.#store.getOrganizationRepository();
    neighbours
      .sort((one, other) => other.score - one.score)
      .slice(0, count)
      .filter(
        ({ id }) => this.#store.getListedDocument(id) && !hasStrongerRelationship(repository, documentId, id),
      )
      .slice(0, limit)
      .forEach(({ id, score }) =>
        repository.upsertDocumentRelationship({
          ...symmetricRelation(documentId, id, 'similar'),
          score,
          reasonJson: { reason: 'document_embedding_similarity', model: own.model, similarity: score },
        }),
      );
  }

  /** How close two documents of this vault must be to count as similar. Measured once for each set of vectors. */
  async floor(): Promise<number> {
    const { similarThreshold } = this.#options;
    if (similarThreshold !== undefined) return similarThreshold || FIXED_FLOOR;
    const repository = this.#store.getOrganizationRepository();
    const stamp = repository.embeddingPopulationStamp();
    if (this.#measured?.stamp !== stamp) {
      const turns = new WorkInTurns();
      const baseline = await measureBaseline(
        () => repository.listEmbeddedDocumentIds(),
        async (id) => {
          await turns.pauseWhenDue();
          return this.#store.getOrganizationRepository().getEmbeddingForDocument(id)?.vector;
        },
        this.#options.baseline,
      );
      if (!this.#store.hasVaultKey()) throw vaultLockedError();
      this.#measured = { stamp, detail: resolveSimilarityFloor(FIXED_FLOOR, baseline) };
    }
    return this.#measured.detail.floor;
  }

  /** What the floor was last measured on; null before. */
  floorDetail(): ResolvedFloor | null {
    return this.#measured?.detail ?? null;
  }
}
