import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { normalizeVectorInput } from '@korvano/shared/organization/vector-math.ts';
import type { SearchFilters } from '../domain/search-document-filters.ts';
import { buildFtsExpression, type MatchMode } from '../domain/search-query.ts';
import type { SqlCondition } from './alert-date-sql.ts';
import {
  type ChunkRecord,
  type ChunkRow,
  type PassageChunk,
  SELECT_CHUNKS,
  toChunkRecord,
} from './chunk-records.ts';
import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import { documentFilterSql } from './document-filter-sql.ts';
import { type DocumentRow, SELECT_DOCUMENTS, toDocumentRecord } from './document-rows.ts';
import { documentsById } from './documents-by-id.ts';
import type { ColumnCipher } from './field-cipher.ts';
import {
  MAX_CANDIDATES,
  nearestVectors,
  type VectorSearchDiagnostics,
  vectorSearchDiagnostics,
} from './nearest-vectors.ts';
import { refillPassageIndex } from './passage-index.ts';
import { attachDiagnostics, type SearchAnswer } from './search-answer.ts';
import { decodeVector, encodeVector } from './vector-field.ts';
import { indexedModelSql, VectorIndexRepository } from './vector-index-repository.ts';

export interface KeywordChunkHit extends ChunkRecord {
  readonly document: DocumentRecord;
  /** 1 for the best match of the search, less for the others. */
  readonly keywordScore: number;
}

export interface SemanticChunkHit extends ChunkRecord {
  readonly document: DocumentRecord;
  readonly semanticScore: number;
}

export interface KeywordSearchDiagnostics {
  /** `none` for an empty query, `no-terms` for one without a word, `unavailable` when the index refused it. */
  readonly lexicalMode: 'none' | 'no-terms' | 'fts' | 'unavailable';
  readonly lexicalError: string;
}

/** The filters of a document search, and the documents whose passages are meant. */
export interface PassageFilters extends SearchFilters {
  readonly documentId?: string;
  readonly documentIds?: readonly string[];
}

export interface EmbeddingCoverage {
  readonly totalChunks: number;
  readonly missingChunkEmbeddings: number;
  readonly documentsMissingChunkEmbeddings: number;
}

interface ChunkVectorRow {
  readonly id: number;
  readonly document_id: string;
  readonly chunk_index: number;
  readonly vector: string;
}

const WITHOUT_CHUNKS = `
  d.deleted_at IS NULL AND NOT EXISTS (SELECT 1 FROM document_chunks WHERE document_id = d.id)
  AND octet_length(d.raw_text) > 0`;

/** What a row scores whose rank is no number. */
const UNRANKED_SCORE = 0.35;
const DEFAULT_REBUILD_LIMIT = 10_000;

/**
 * The passages of the documents' texts, found by their words and by their vectors. Texts and vectors are sealed; the
 * full-text table beside them holds the words. A document's passages are written as a whole set or not at all.
 */
export class ChunkRepository {
  readonly #db: DatabaseHandle;
  readonly #cipher: ColumnCipher;
  readonly #index: VectorIndexRepository;

  constructor(db: DatabaseHandle, cipher: ColumnCipher) {
    this.#db = db;
    this.#cipher = cipher;
    this.#index = new VectorIndexRepository(db);
  }

  /**
   * Puts the passages in place of the document's former ones and gives the number written; blank ones are skipped.
   * Throws with the code `vault_locked` when there are any and no vault key.
   */
  replaceDocumentChunks(documentId: string, chunks: readonly PassageChunk[] = []): number {
    const id = documentId.trim();
    if (!id) throw new Error('Document id is required for chunk indexing.');
    const now = new Date().toISOString();
    return this.#db.transaction(() => {
      this.#deleteChunks(id);
      let inserted = 0;
      for (const chunk of chunks) {
        const text = chunk.text.trim();
        if (!text) continue;
        const chunkIndex = Number.isInteger(chunk.chunkIndex) ? (chunk.chunkIndex ?? 0) : inserted;
        this.#insertChunk(id, chunkIndex, { ...chunk, text }, now);
        inserted++;
      }
      return inserted;
    });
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
           GROUP BY document_id)
       SELECT COALESCE(SUM(passages.total), 0) AS totalChunks,
         COALESCE(SUM(passages.total - COALESCE(vectors.total, 0)), 0) AS missingChunkEmbeddings,
         COUNT(*) FILTER (WHERE passages.total > COALESCE(vectors.total, 0)) AS documentsMissingChunkEmbeddings
       FROM passages LEFT JOIN vectors USING (document_id)`,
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
        this.#index.replace('chunk', String(id), model, row ? this.#vectorOf(row) : []);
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
  searchChunksByKeyword(
    query: string,
    options: {
      readonly limit?: number;
      readonly filters?: PassageFilters;
      readonly matchMode?: MatchMode;
    } = {},
  ): SearchAnswer<KeywordChunkHit, KeywordSearchDiagnostics> {
    const { limit = 30, filters = {}, matchMode = 'all' } = options;
    const nothing = (lexicalMode: KeywordSearchDiagnostics['lexicalMode'], lexicalError: string) =>
      attachDiagnostics([], { lexicalMode, lexicalError });
    if (!query.trim()) return nothing('none', '');
    const { expression } = buildFtsExpression(query, matchMode);
    if (!expression) return nothing('no-terms', 'The search had no words to match on.');
    try {
      const hits = this.#matching(expression, filters, Number.isFinite(limit) ? limit : 30);
      return attachDiagnostics(hits, { lexicalMode: 'fts', lexicalError: '' });
    } catch (error) {
      return nothing('unavailable', (error as Error)?.message || 'Chunk FTS query failed.');
    }
  }

  /**
   * The passages whose vectors are nearest to the query's, nearest first. Within named documents, and when told so,
   * every passage is compared.
   */
  searchChunksByEmbedding(
    vector: readonly number[],
    options: {
      readonly limit?: number;
      readonly filters?: PassageFilters;
      readonly model?: string;
      readonly exactScan?: boolean;
    } = {},
  ): SearchAnswer<SemanticChunkHit, VectorSearchDiagnostics | undefined> {
    const { filters = {}, model = '' } = options;
    const limit = Number.isFinite(options.limit) ? (options.limit ?? 50) : 50;
    const query = normalizeVectorInput(vector);
    if (query.length === 0) return attachDiagnostics([], undefined);
    const exactScan = options.exactScan || namedDocumentIds(filters) !== null;
    const proposed = exactScan
      ? []
      : this.#index.findCandidates('chunk', model, query, Math.min(MAX_CANDIDATES, Math.max(12 * limit, 96)));
    const candidates = proposed.length > 0 ? proposed : null;

    const filter = passageFilterSql(filters);
    const values: SqlValue[] = [model.trim(), model.trim(), ...filter.values];
    if (candidates) values.push(JSON.stringify(candidates));
    const rows = this.#db.iterate<ChunkVectorRow>(
      `SELECT chunk.id, chunk.document_id, chunk.chunk_index, chunk.embedding_vector_json AS vector
       FROM document_chunks chunk JOIN documents d ON d.id = chunk.document_id
       WHERE chunk.embedding_vector_json IS NOT NULL AND (? = '' OR chunk.embedding_model = ?) AND ${filter.sql}
         ${candidates ? 'AND chunk.id IN (SELECT CAST(value AS INTEGER) FROM json_each(?))' : ''}`,
      ...values,
    );
    const { hits, scannedCount } = nearestVectors(query, rows, (row) => this.#vectorOf(row), limit);
    const scores = new Map(hits.map(({ id, score }) => [id, score]));
    const found = this.#withDocuments(this.#chunksById([...scores.keys()])).map((chunk) => ({
      ...chunk,
      semanticScore: scores.get(chunk.chunkId) ?? 0,
    }));
    return attachDiagnostics(found, vectorSearchDiagnostics(candidates, scannedCount));
  }

  #matching(expression: string, filters: PassageFilters, limit: number): KeywordChunkHit[] {
    const filter = passageFilterSql(filters);
    // FTS5 gives its rows in the order of `rank`, so that the joins end with the last one wanted.
    const ranked = this.#db.all<{ id: number; rank: number | null }>(
      `SELECT chunk.id, document_chunks_fts.rank
       FROM document_chunks_fts
       JOIN document_chunks chunk ON chunk.id = document_chunks_fts.chunk_id
       JOIN documents d ON d.id = chunk.document_id
       WHERE document_chunks_fts MATCH ? AND ${filter.sql}
       ORDER BY document_chunks_fts.rank LIMIT ?`,
      expression,
      ...filter.values,
      limit,
    );
    const ranks = new Map(ranked.map(({ id, rank }) => [id, rank ?? 0]));
    const best = Math.min(...ranks.values());
    return this.#withDocuments(this.#chunksById([...ranks.keys()])).map((chunk) => ({
      ...chunk,
      embeddingModel: null,
      keywordScore: keywordScoreOf(ranks.get(chunk.chunkId) ?? 0, best),
    }));
  }

  /** In the order of the ids. */
  #chunksById(ids: readonly number[]): ChunkRecord[] {
    const rows = this.#db.all<ChunkRow>(
      `${SELECT_CHUNKS} JOIN json_each(?) wanted ON wanted.value = chunk.id ORDER BY wanted.key`,
      JSON.stringify(ids),
    );
    return rows.map((row) => toChunkRecord(row, this.#cipher));
  }

  #withDocuments(chunks: readonly ChunkRecord[]): (ChunkRecord & { readonly document: DocumentRecord })[] {
    const documents = documentsById(
      this.#db,
      this.#cipher,
      chunks.map(({ documentId }) => documentId),
    );
    return chunks.flatMap((chunk) => {
      const document = documents.get(chunk.documentId);
      return document ? [{ ...chunk, document }] : [];
    });
  }

  #deleteChunks(documentId: string): void {
    this.#index.removeByDocument(documentId);
    this.#db.run('DELETE FROM document_chunks WHERE document_id = ?', documentId);
    // Only the content table knows a document's rows without reading all of them.
    this.#db.run(
      `DELETE FROM document_chunks_fts
       WHERE rowid IN (SELECT id FROM document_chunks_fts_content WHERE c1 = ?)`,
      documentId,
    );
  }

  #insertChunk(documentId: string, chunkIndex: number, chunk: PassageChunk, now: string): void {
    const vector = normalizeVectorInput(chunk.embeddingVector);
    const model = chunk.embeddingModel?.trim() || null;
    const { lastInsertRowid: id } = this.#db.run(
      `INSERT INTO document_chunks (document_id, chunk_index, page_label, section_label, chunk_text, token_count,
         start_offset, end_offset, embedding_model, embedding_vector_json, created_at, updated_at)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      documentId,
      chunkIndex,
      chunk.pageLabel?.trim() || null,
      chunk.sectionLabel?.trim() || null,
      this.#cipher.seal('chunk_text', [documentId, chunkIndex], chunk.text),
      chunk.tokenCount ?? wordCount(chunk.text),
      chunk.startOffset ?? 0,
      chunk.endOffset ?? 0,
      model,
      encodeVector(this.#cipher, 'chunk_embedding', [documentId, chunkIndex], vector),
      now,
      now,
    );
    this.#db.run(
      'INSERT INTO document_chunks_fts (chunk_id, document_id, content) VALUES (?, ?, ?)',
      id,
      documentId,
      chunk.text,
    );
    if (vector.length > 0) this.#index.replace('chunk', String(id), model, vector);
  }

  #vectorOf(row: ChunkVectorRow): number[] {
    return decodeVector(this.#cipher, 'chunk_embedding', [row.document_id, row.chunk_index], row.vector);
  }
}

/** The passages that the filters let through, as a condition over rows named `chunk` and `d`. */
function passageFilterSql(filters: PassageFilters): SqlCondition {
  const documents = documentFilterSql(filters);
  const ids = namedDocumentIds(filters);
  if (!ids) return documents;
  return {
    sql: `chunk.document_id IN (SELECT value FROM json_each(?)) AND ${documents.sql}`,
    values: [JSON.stringify(ids), ...documents.values],
  };
}

/** The only documents whose passages are meant, or null for any. */
function namedDocumentIds({ documentId, documentIds = [] }: PassageFilters): string[] | null {
  const listed = documentIds.map((id) => id.trim()).filter(Boolean);
  const single = documentId?.trim();
  if (!single) return listed.length > 0 ? listed : null;
  return listed.length === 0 || listed.includes(single) ? [single] : [];
}

/** FTS5 ranks better matches lower. */
function keywordScoreOf(rank: number, best: number): number {
  return Number.isFinite(rank) ? 1 / (1 + Math.max(rank - best, 0)) : UNRANKED_SCORE;
}

function wordCount(text: string): number {
  return Math.max(text.split(/\s+/).filter(Boolean).length, 1);
}
