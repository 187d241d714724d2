import type { VaultDatabase } from './vault-database.ts';

export interface SemanticVectors {
  /** Deletes every vector of the vault, to be made again by another model. Documents and passages stay. */
  clearSemanticEmbeddings(reason?: string): {
    readonly documentEmbeddingsCleared: number;
    readonly chunkEmbeddingsCleared: number;
  };
}

export function semanticVectors(store: VaultDatabase): SemanticVectors {
  return {
    clearSemanticEmbeddings(reason = 'embedding_profile_changed') {
      return store.db.transaction(() => {
        const { audit, chunks, embeddings } = store.repositories;
        const cleared = {
          documentEmbeddingsCleared: embeddings.clearAll(),
          chunkEmbeddingsCleared: chunks.clearAllEmbeddings(),
        };
        audit.logAuditEvent('semantic_embeddings_cleared', null, { reason, ...cleared });
        return cleared;
      });
    },
  };
}
