import { createHash } from 'node:crypto';
import { membersOf } from '@korvano/shared/json/records.ts';
import { normalizeVectorInput } from '@korvano/shared/organization/vector-math.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Vector } from './description-floor.ts';

export const DESCRIPTION_VECTOR_SECTION = 'collection_description_vectors';

/** A description's vector; null for one that has none, undefined for one that wasn't embedded yet. */
export type KnownVector = Vector | null | undefined;

export interface DescriptionEmbedder {
  getModelSignature?(): string;
  getReadiness?(): { readonly ready: boolean; readonly isBuiltIn?: boolean };
  embed?(text: string, options: { readonly task: 'document' }): Promise<{ readonly vector: Vector } | null>;
}

export interface DescriptionVectorStore {
  read(key: string): Vector | undefined;
  /** Vectors of other models are dropped with it. */
  write(key: string, vector: Vector, signature: string): void;
}

/** What collections say of themselves, as vectors: embedded once for each text and model. Nothing here throws. */
export interface CollectionDescriptionVectors {
  /** May load the model. */
  vectorFor(description: string | null): Promise<Vector | null>;
  /** Never loads it. */
  cachedVectorFor(description: string | null): KnownVector;
  signature(): string;
}

export function createCollectionDescriptionVectors({
  embeddingService,
  store,
}: {
  readonly embeddingService?: DescriptionEmbedder;
  readonly store?: DescriptionVectorStore;
}): CollectionDescriptionVectors {
  const known = new Map<string, Vector | null>();

  const signature = () => {
    try {
      return embeddingService?.getModelSignature?.() || 'unknown';
    } catch {
      return 'unknown';
    }
  };
  const keyOf = (text: string, model: string) =>
    `${model}::${createHash('sha256').update(text).digest('hex')}`;

  const cachedVectorFor = (description: string | null): KnownVector => {
    const text = description?.trim();
    if (!text) return null;
    const key = keyOf(text, signature());
    const cached = known.get(key);
    if (cached !== undefined) return cached;
    const stored = attempt('read', () => store?.read(key));
    if (!stored?.length) return undefined;
    known.set(key, stored);
    return stored;
  };

  return {
    signature,
    cachedVectorFor,
    async vectorFor(description) {
      const text = description?.trim();
      if (!text || !embeddingService?.embed) return null;
      const cached = cachedVectorFor(text);
      if (cached !== undefined) return cached;
      // Asked again once the model is there.
      const readiness = embeddingService.getReadiness?.();
      // The built-in model makes no vectors that documents are filed by.
      if (readiness?.ready === false || readiness?.isBuiltIn) return null;
      const model = signature();
      let vector: Vector | null = null;
      try {
        const embedded = await embeddingService.embed(text, { task: 'document' });
        if (embedded?.vector.length) vector = embedded.vector;
      } catch (error) {
        // Asked again after the next unlock.
        if (isVaultLockedError(error)) return null;
        console.warn('[collection-descriptions] could not embed:', (error as Error)?.message);
      }
      const key = keyOf(text, model);
      known.set(key, vector);
      if (vector) {
        const found = vector;
        attempt('store', () => store?.write(key, found, model));
      }
      return vector;
    },
  };
}

/** Keeps them in the vault, so that the next start needs no model for them. */
export function createDescriptionVectorStore(
  store: Pick<DocumentStoreService, 'readInternalState' | 'writeInternalState'>,
): DescriptionVectorStore {
  const readAll = () => membersOf(store.readInternalState(DESCRIPTION_VECTOR_SECTION)['vectors']);
  return {
    read: (key) => normalizeVectorInput(readAll()[key]),
    write(key, vector, signature) {
      const ofModel = Object.entries(readAll()).filter(([stored]) => stored.startsWith(`${signature}::`));
      store.writeInternalState(DESCRIPTION_VECTOR_SECTION, {
        vectors: { ...Object.fromEntries(ofModel), [key]: vector },
      });
    },
  };
}

/** Without the vault's database there is nothing stored; what was found out serves this run all the same. */
function attempt<Result>(action: 'read' | 'store', work: () => Result): Result | undefined {
  try {
    return work();
  } catch (error) {
    if (action === 'store')
      console.warn('[collection-descriptions] could not store a vector:', (error as Error)?.message);
    return undefined;
  }
}
