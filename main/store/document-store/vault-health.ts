import type { DocumentAnnotations } from './annotations.ts';
import type { VaultDatabase } from './vault-database.ts';

/** How far a document's values can be relied on: confirmed as trusted, reviewed by a person, or only read. */
export type SearchTrust = 'trusted' | 'reviewed' | 'extracted';

/** How complete the indexes are that searches rest on. */
export interface SearchIndexStats {
  readonly totalDocuments: number;
  readonly indexedDocuments: number;
  readonly missingEmbeddingDocuments: number;
  readonly chunkCount: number;
  readonly missingChunkDocuments: number;
  readonly missingChunkEmbeddings: number;
  readonly documentsMissingChunkEmbeddings: number;
}

export interface VaultHealth {
  /** `extracted` also for a document that is missing or in the trash. */
  getDocumentSearchTrust(documentId: string): SearchTrust;
  /** Vectors of another model than the named one count as missing. */
  getSearchIndexStats(embeddingModel?: string): SearchIndexStats;
  /** How many failed jobs a restore would lose; those whose documents keep an earlier reading are none. */
  getRestoreBlockingFailedJobCount(): number;
}

export function vaultHealth(store: VaultDatabase & DocumentAnnotations): VaultHealth {
  const countDocumentsWithoutVector = (model: string) =>
    store.db.value<number>(
      `SELECT COUNT(*) FROM documents d LEFT JOIN document_embeddings e ON e.doc_id = d.id
       WHERE d.deleted_at IS NULL AND (e.doc_id IS NULL OR (@model <> '' AND e.model <> @model))
         AND octet_length(d.raw_text) > 0`,
      { model },
    ) ?? 0;

  return {
    getDocumentSearchTrust(documentId) {
      const trusted = store.getDocumentAnnotationByType(documentId, 'trusted_metadata_v1');
      if (trusted && trusted.content['active'] !== false) return 'trusted';
      const isReviewed = store.db.get(
        `SELECT 1 FROM documents
         WHERE id = ? AND deleted_at IS NULL AND reviewed_at <> '' AND review_required = 0`,
        documentId,
      );
      return isReviewed ? 'reviewed' : 'extracted';
    },

    getSearchIndexStats(embeddingModel = '') {
      const model = embeddingModel.trim();
      const { chunks, search } = store.repositories;
      const coverage = chunks.getEmbeddingCoverage(model);
      return {
        totalDocuments:
          store.db.value<number>('SELECT COUNT(*) FROM documents WHERE deleted_at IS NULL') ?? 0,
        indexedDocuments: search.getIndexedDocumentCount(),
        missingEmbeddingDocuments: countDocumentsWithoutVector(model),
        chunkCount: coverage.totalChunks,
        missingChunkDocuments: chunks.getDocumentsMissingChunksCount(),
        missingChunkEmbeddings: coverage.missingChunkEmbeddings,
        documentsMissingChunkEmbeddings: coverage.documentsMissingChunkEmbeddings,
      };
    },

    getRestoreBlockingFailedJobCount: () =>
      store.db.value<number>(
        `SELECT COUNT(*) FROM processing_jobs job JOIN documents d ON d.id = job.document_id
         WHERE job.status = 'failed' AND d.deleted_at IS NULL AND d.status NOT IN ('ready', 'needs_review')`,
      ) ?? 0,
  };
}
