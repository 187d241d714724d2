import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import {
  type ChunkRecord,
  type ChunkRow,
  type ChunkVectorRow,
  type PassageChunk,
  SELECT_CHUNKS,
  toChunkRecord,
  vectorOf,
} from './chunk-records.ts';
import { ChunkSearch } from './chunk-search.ts';
import { ChunkWriter } from './chunk-writer.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { type DocumentRow, SELECT_DOCUMENTS, toDocumentRecord } from './document-rows.ts';
import type { ColumnCipher } from './field-cipher.ts';
import { refillPassageIndex } from './passage-index.ts';
import { indexedModelSql, VectorIndexRepository } from './vector-index-repository.ts';

export interface EmbeddingCoverage {
  readonly totalChunks: number;
  readonly missingChunkEmbeddings: number;
  readonly documentsMissingChunkEmbeddings: number;
}

const WITHOUT_CHUNKS = `
  d.deleted_at IS NULL AND NOT EXISTS (SELECT 1 FROM document_chunks WHERE document_id = d.id)
  AND octet_length(d.raw_text) > 0`;

const DEFAULT_REBUILD_LIMIT = 10_000;

/**
 * The passages of the documents' texts, found by their words and by their vectors. Texts and vectors are sealed; the
 * full-text table beside them holds the words. A document's passages are written as a whole set or not at all.
 */
export class ChunkRepository {
  readonly #db: DatabaseHandle;
  readonly #cipher: ColumnCipher;
  readonly #index: VectorIndexRepository;
  readonly #writer: ChunkWriter;
  readonly #search: ChunkSearch;

  constructor(db: DatabaseHandle, cipher: ColumnCipher) {
    this.#db = db;
    this.#cipher = cipher;
    this.#index = new VectorIndexRepository(db);
    this.#writer = new ChunkWriter(db, cipher, this.#index);
    this.#search = new ChunkSearch(db, cipher, this.#index);
  }

  /**
   * Puts the passages in place of the document's former ones and gives the number written; blank ones are skipped.
   * Throws with the code `vault_locked` when there are any and no vault key.
   */
  replaceDocumentChunks(documentId: string, chunks: readonly PassageChunk[] = []): number {
    const id = documentId.trim();
    if (!id) throw new Error('Document id is required for chunk indexing.');
    return this.#writer.replace(id, chunks);
  }

  /**
   * The same without holding anybody up, however many there are. Until the new ones are all there the former ones stand, and
   * for good when `isWanted`, asked before each write, says no. What a power cut undoes is to be made again by the caller.
   */
  async replaceDocumentChunksInTurns(
    documentId: string,
    chunks: readonly PassageChunk[],
    isWanted: () => boolean,
  ): Promise<number> {
    return this.#writer.replaceInTurns(documentId, chunks, isWanted);
  }

  /** The passages of a live document in their order. */
  listChunksByDocument(documentId: string, limit = 200): ChunkRecord[] {
    return this.#db
      .all<ChunkRow>(
        `${SELECT_CHUNKS} JOIN documents d ON d.id = chunk.document_id
         WHERE chunk.document_id = ? AND d.deleted_at IS NULL ORDER BY chunk.chunk_index LIMIT ?`,
        documentId.trim(),
        Number.isFinite(limit) ? limit : 200,
      )
      .map((row) => toChunkRecord(row, this.#cipher));
  }

  /** Of one document, whatever its state, or of the whole vault. */
  getChunkCount(documentId?: string | null): number {
    const count = 'SELECT COUNT(*) FROM document_chunks';
    return (
      (documentId === undefined || documentId === null
        ? this.#db.value<number>(count)
        : this.#db.value<number>(`${count} WHERE document_id = ?`, documentId.trim())) ?? 0
    );
  }

  /** How far the passages of live documents have vectors, of that model when one is named. */
  getEmbeddingCoverage(model = ''): EmbeddingCoverage {
    // Each count reads an index and no passage; those of trashed documents are few.
    const coverage = this.#db.get<EmbeddingCoverage>(
      `WITH
         trashed AS (SELECT id FROM documents WHERE deleted_at > ''),
         passages AS (
           SELECT document_id, COUNT(*) AS total FROM document_chunks
           WHERE document_id NOT IN trashed GROUP BY document_id),
         vectors AS (
           SELECT document_id, COUNT(*) AS total FROM document_chunks
           WHERE embedding_vector_json IS NOT NULL AND (@model = '' OR embedding_model = @model)
           GROUP BY document_id),
         -- Few documents have vectors of some passages only: there others may be unreadable for the model.
         missing AS (
           SELECT passages.total, passages.total - COALESCE(vectors.total, 0) - CASE
             WHEN vectors.total < passages.total THEN (
               SELECT COUNT(*) FROM document_chunks chunk
               WHERE chunk.document_id = passages.document_id AND chunk.embedding_vector_json IS NULL
                 AND chunk.embedding_model IS NOT NULL AND (@model = '' OR chunk.embedding_model = @model))
             ELSE 0 END AS vectors
           FROM passages LEFT JOIN vectors USING (document_id))
       SELECT COALESCE(SUM(total), 0) AS totalChunks, COALESCE(SUM(vectors), 0) AS missingChunkEmbeddings,
         COUNT(*) FILTER (WHERE vectors > 0) AS documentsMissingChunkEmbeddings
       FROM missing`,
      { model: model.trim() },
    );
    return coverage ?? { totalChunks: 0, missingChunkEmbeddings: 0, documentsMissingChunkEmbeddings: 0 };
  }

  /** How many live documents have a text and no passages. */
  getDocumentsMissingChunksCount(): number {
    return this.#db.value<number>(`SELECT COUNT(*) FROM documents d WHERE ${WITHOUT_CHUNKS}`) ?? 0;
  }

  /** The live documents that have a text and no passages, newest import first. */
  listDocumentsMissingChunks(limit = 500): DocumentRecord[] {
    return this.#db
      .all<DocumentRow>(
        `${SELECT_DOCUMENTS} WHERE ${WITHOUT_CHUNKS} ORDER BY d.imported_at DESC LIMIT ?`,
        Number.isFinite(limit) ? limit : 500,
      )
      .map((row) => toDocumentRecord(row, this.#cipher));
  }

  /** Indexes passages whose vectors the index lacks, up to the limit, and gives how many it lacked. */
  rebuildMissingVectorIndex(limit = DEFAULT_REBUILD_LIMIT): number {
    return this.#db.transaction(() => {
      const missing = this.#db.all<{ id: number; model: string | null }>(
        `SELECT id, embedding_model AS model FROM document_chunks
         WHERE embedding_vector_json IS NOT NULL AND NOT EXISTS (
           SELECT 1 FROM embedding_lsh_buckets WHERE entity_type = 'chunk'
             AND entity_id = CAST(document_chunks.id AS TEXT) AND model = ${indexedModelSql('embedding_model')}
         ) LIMIT ?`,
        Math.max(1, limit || DEFAULT_REBUILD_LIMIT),
      );
      for (const { id, model } of missing) {
        const row = this.#db.get<ChunkVectorRow>(
          `SELECT id, document_id, chunk_index, embedding_vector_json AS vector FROM document_chunks WHERE id = ?`,
          id,
        );
        this.#index.replace('chunk', String(id), model, row ? vectorOf(this.#cipher, row) : []);
      }
      return missing.length;
    });
  }

  /** Fills the full-text table from the sealed passages when it is empty, and gives how many it took in. */
  refillKeywordIndex(): number {
    return refillPassageIndex(this.#db, this.#cipher);
  }

  /** Drops the vectors that older builds stored in the clear, and gives their number. The passages stay. */
  clearUnencryptedEmbeddings(): number {
    return this.#db.transaction(() => {
      const unsealed = this.#db.all<{ id: number }>(
        'SELECT id FROM document_chunks WHERE length(embedding_vector_json) > 0',
      );
      const now = new Date().toISOString();
      for (const { id } of unsealed) {
        this.#index.remove('chunk', String(id));
        this.#db.run(
          'UPDATE document_chunks SET embedding_model = NULL, embedding_vector_json = NULL, updated_at = ? WHERE id = ?',
          now,
          id,
        );
      }
      return unsealed.length;
    });
  }

  /** Drops every passage's vector and gives their number. The passages stay. */
  clearAllEmbeddings(): number {
    return this.#db.transaction(() => {
      this.#index.removeAll('chunk');
      return this.#db.run(
        `UPDATE document_chunks SET embedding_model = NULL, embedding_vector_json = NULL, updated_at = ?
         WHERE embedding_vector_json IS NOT NULL`,
        new Date().toISOString(),
      ).changes;
    });
  }

  /** The passages with the words of the query, best first. Never throws: the diagnostics say why nothing was found. */
  searchChunksByKeyword(...values: Parameters<ChunkSearch['byWords']>): ReturnType<ChunkSearch['byWords']> {
    return this.#search.byWords(...values);
  }

  /** The passages whose vectors are nearest to the query's, nearest first. */
  searchChunksByEmbedding(
    ...values: Parameters<ChunkSearch['byVector']>
  ): ReturnType<ChunkSearch['byVector']> {
    return this.#search.byVector(...values);
  }
}
