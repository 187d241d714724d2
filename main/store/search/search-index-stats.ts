import type { ChunkRepository } from '../chunk-repository.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { SearchEntries } from './search-entries.ts';

/** How complete the indexes are that searches rest on. */
export interface SearchIndexStats {
  readonly totalDocuments: number;
  readonly indexedDocuments: number;
  /** They get their entries as they are read. */
  readonly waitingDocuments: number;
  readonly missingEmbeddingDocuments: number;
  readonly chunkCount: number;
  readonly missingChunkDocuments: number;
  readonly missingChunkEmbeddings: number;
  readonly documentsMissingChunkEmbeddings: number;
}

const WAITING = "'queued', 'processing', 'ocr', 'ocr_processing', 'extracting', 'password_required'";

/** Vectors of another model than the named one count as missing. Of a large vault it takes seconds. */
export function readSearchIndexStats(
  db: DatabaseHandle,
  {
    chunks,
    search,
  }: {
    readonly chunks: Pick<ChunkRepository, 'getEmbeddingCoverage' | 'getDocumentsMissingChunksCount'>;
    readonly search: Pick<SearchEntries, 'getIndexedDocumentCount'>;
  },
  embeddingModel = '',
): SearchIndexStats {
  const model = embeddingModel.trim();
  const coverage = chunks.getEmbeddingCoverage(model);
  const missingEmbeddingDocuments = db.value<number>(
    `SELECT COUNT(*) FROM documents d LEFT JOIN document_embeddings e ON e.doc_id = d.id
     WHERE d.deleted_at IS NULL AND (e.doc_id IS NULL OR (@model <> '' AND e.model <> @model))
       AND octet_length(d.raw_text) > 0`,
    { model },
  );
  return {
    totalDocuments: db.value<number>('SELECT COUNT(*) FROM documents WHERE deleted_at IS NULL') ?? 0,
    indexedDocuments: search.getIndexedDocumentCount(),
    waitingDocuments:
      db.value<number>(
        `SELECT COUNT(*) FROM documents d WHERE deleted_at IS NULL AND status IN (${WAITING})
           AND NOT EXISTS (SELECT 1 FROM documents_fts_content WHERE c0 = d.id)`,
      ) ?? 0,
    missingEmbeddingDocuments: missingEmbeddingDocuments ?? 0,
    chunkCount: coverage.totalChunks,
    missingChunkDocuments: chunks.getDocumentsMissingChunksCount(),
    missingChunkEmbeddings: coverage.missingChunkEmbeddings,
    documentsMissingChunkEmbeddings: coverage.documentsMissingChunkEmbeddings,
  };
}
