import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { normalizeVectorInput } from '@korvano/shared/organization/vector-math.ts';
import type { SearchFilters } from '../domain/keyword-search/search-document-filters.ts';
import { buildFtsExpression, type MatchMode } from '../domain/keyword-search/search-query.ts';
import type { SqlCondition } from './alert-date-sql.ts';
import {
  type ChunkRecord,
  type ChunkRow,
  type ChunkVectorRow,
  SELECT_CHUNKS,
  toChunkRecord,
  vectorOf,
} from './chunk-records.ts';
import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import { documentFilterSql } from './document-filter-sql.ts';
import { documentsById } from './documents-by-id.ts';
import type { ColumnCipher } from './field-cipher.ts';
import {
  MAX_CANDIDATES,
  nearestVectors,
  type VectorSearchDiagnostics,
  vectorSearchDiagnostics,
} from './nearest-vectors.ts';
import { attachDiagnostics, type SearchAnswer } from './search-answer.ts';
import type { VectorIndexRepository } from './vector-index-repository.ts';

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

/** What a row scores whose rank is no number. */
const UNRANKED_SCORE = 0.35;

/** Finds passages by their words and by their vectors. */
export class ChunkSearch {
  readonly #db: DatabaseHandle;
  readonly #cipher: ColumnCipher;
  readonly #index: VectorIndexRepository;

  constructor(db: DatabaseHandle, cipher: ColumnCipher, index: VectorIndexRepository) {
    this.#db = db;
    this.#cipher = cipher;
    this.#index = index;
  }

  /** The passages with the words of the query, best first. Never throws: the diagnostics say why nothing was found. */
  byWords(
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
  byVector(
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
    const { hits, scannedCount } = nearestVectors(query, rows, (row) => vectorOf(this.#cipher, row), limit);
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
