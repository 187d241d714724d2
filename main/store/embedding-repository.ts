import { normalizeVectorInput } from '@korvano/shared/organization/vector-math.ts';
import { BUILT_IN_EMBEDDING_SIGNATURE } from '../domain/local-models/embedding-runtime-profile.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import type { ColumnCipher } from './field-cipher.ts';
import {
  MAX_CANDIDATES,
  nearestVectors,
  type ScoredRow,
  type VectorSearchDiagnostics,
  vectorSearchDiagnostics,
} from './nearest-vectors.ts';
import { attachDiagnostics, type SearchAnswer } from './search-answer.ts';
import { decodeVector, encodeVector } from './vector-field.ts';
import {
  indexedModelSql,
  UNKNOWN_MODEL,
  type VectorEntityType,
  VectorIndexRepository,
} from './vector-index-repository.ts';

export interface EmbeddingHit {
  readonly docId: string;
  readonly score: number;
}

export interface EmbeddingSearchOptions {
  /** The model signature of the query's vector; without it every vector of the query's length is compared. */
  readonly model?: string;
  /** Compares every vector instead of those that the index proposes. */
  readonly exactScan?: boolean;
}

/** One table with a vector for each document. */
interface VectorTable {
  readonly name: string;
  readonly idColumn: string;
  readonly entityType: VectorEntityType;
}

const DOCUMENT_VECTORS: VectorTable = {
  name: 'document_embeddings',
  idColumn: 'doc_id',
  entityType: 'document',
};
/** Older builds made them, and nothing reads them. */
const SIGNATURE_VECTORS: VectorTable = {
  name: 'duplicate_signature_embeddings',
  idColumn: 'document_id',
  entityType: 'duplicate_signature',
};
const VECTOR_TABLES = [DOCUMENT_VECTORS, SIGNATURE_VECTORS] as const;

interface StoredVectorRow {
  readonly docId: string;
  readonly vector: string;
}

const RECORD_TYPE = 'document_embedding';
const DEFAULT_LIMIT = 50;
const DEFAULT_REBUILD_LIMIT = 5000;

/**
 * The vectors of whole documents. A document has at most one, sealed, and keeps it in the trash, where no search finds it.
 * Writing a vector throws with the code `vault_locked` when there is no vault key.
 */
export class EmbeddingRepository {
  readonly #db: DatabaseHandle;
  readonly #cipher: ColumnCipher;
  readonly #index: VectorIndexRepository;

  constructor(db: DatabaseHandle, cipher: ColumnCipher) {
    this.#db = db;
    this.#cipher = cipher;
    this.#index = new VectorIndexRepository(db);
  }

  /** Replaces the document's vector. One without a finite number writes nothing. */
  upsertEmbedding(documentId: string, model: string | null, vector: readonly number[]): void {
    const finite = normalizeVectorInput(vector);
    if (!documentId || finite.length === 0) return;
    const named = model?.trim() || UNKNOWN_MODEL;
    const sealed = encodeVector(this.#cipher, RECORD_TYPE, [documentId], finite);
    this.#db.transactionInPassing(() => {
      this.#db.run(
        `INSERT INTO document_embeddings (doc_id, model, vector_json, updated_at) VALUES (?, ?, ?, ?)
         ON CONFLICT (doc_id) DO UPDATE SET
           model = excluded.model, vector_json = excluded.vector_json, updated_at = excluded.updated_at`,
        documentId,
        named,
        sealed,
        new Date().toISOString(),
      );
      this.#index.replace('document', documentId, named, finite);
    });
  }

  /** The documents whose vectors are nearest to the query's, nearest first. */
  searchByEmbedding(
    vector: readonly number[],
    limit = DEFAULT_LIMIT,
    { model = '', exactScan = false }: EmbeddingSearchOptions = {},
  ): SearchAnswer<EmbeddingHit, VectorSearchDiagnostics | undefined> {
    const query = normalizeVectorInput(vector);
    if (query.length === 0) return attachDiagnostics([], undefined);
    const proposed = exactScan ? [] : this.#candidates(model, query, limit);
    const candidates = proposed.length > 0 ? proposed : null;
    const { hits, scannedCount } = this.#nearest(query, { model, candidates, limit });
    return attachDiagnostics(hits, vectorSearchDiagnostics(candidates, scannedCount));
  }

  /** The documents that the index proposes as near, in no order: whoever compares them decides when. */
  listNeighbourIds(vector: readonly number[], limit: number, model: string): readonly string[] {
    const query = normalizeVectorInput(vector);
    return query.length > 0 ? this.#candidates(model, query, limit) : [];
  }

  /**
   * Deletes the document vectors of every other model, to be made again, and gives their number. Those of the model that comes
   * with the application can still be searched, and stay until others take their place.
   */
  clearEmbeddingsForStaleModel(currentModel: string): number {
    const model = currentModel.trim();
    if (!model) return 0;
    return this.#db.transaction(() =>
      this.#delete(
        DOCUMENT_VECTORS,
        this.#db.all(
          'SELECT doc_id AS docId FROM document_embeddings WHERE model NOT IN (?, ?)',
          model,
          BUILT_IN_EMBEDDING_SIGNATURE,
        ),
      ),
    );
  }

  /** Deletes the vectors that older builds stored in the clear, and gives their number. They are made again. */
  clearUnencryptedEmbeddings(): number {
    return this.#db.transaction(() => {
      const cleared = VECTOR_TABLES.map((table) =>
        this.#delete(
          table,
          this.#db.all(`SELECT ${table.idColumn} AS docId FROM ${table.name} WHERE length(vector_json) > 0`),
        ),
      );
      return sum(cleared);
    });
  }

  /** Whether any document has a vector of the model. */
  hasDocumentEmbeddings(model: string): boolean {
    return this.#db.get('SELECT 1 FROM document_embeddings WHERE model = ? LIMIT 1', model) !== undefined;
  }

  /** Deletes every vector and gives their number. */
  clearAll(): number {
    return this.#db.transaction(() =>
      sum(
        VECTOR_TABLES.map(({ name, entityType }) => {
          this.#index.removeAll(entityType);
          return this.#db.run(`DELETE FROM ${name}`).changes;
        }),
      ),
    );
  }

  /** Indexes vectors of live documents that the index lacks, up to the limit; gives how many it lacked. */
  rebuildMissingVectorIndex(limit = DEFAULT_REBUILD_LIMIT): number {
    return this.#db.transaction(() => {
      const missing = this.#db.all<{ docId: string; model: string }>(
        `SELECT entry.doc_id AS docId, entry.model FROM document_embeddings entry
         WHERE NOT EXISTS (
             SELECT 1 FROM embedding_lsh_buckets WHERE entity_type = 'document' AND entity_id = entry.doc_id
               AND model = ${indexedModelSql('entry.model')})
           AND EXISTS (SELECT 1 FROM documents WHERE id = entry.doc_id AND deleted_at IS NULL)
         LIMIT ?`,
        Math.max(1, limit || DEFAULT_REBUILD_LIMIT),
      );
      for (const { docId, model } of missing) {
        const vector = this.#db.value<string>(
          'SELECT vector_json FROM document_embeddings WHERE doc_id = ?',
          docId,
        );
        this.#index.replace('document', docId, model, vector ? this.#decode({ docId, vector }) : []);
      }
      return missing.length;
    });
  }

  #candidates(model: string, query: readonly number[], limit: number): string[] {
    const count = Math.min(MAX_CANDIDATES, Math.max(24 * (limit || DEFAULT_LIMIT), 120));
    return this.#index.findCandidates('document', model, query, count);
  }

  /** Compares the candidates, or every vector when they are null. */
  #nearest(
    query: readonly number[],
    {
      model,
      candidates,
      limit,
    }: { readonly model: string; readonly candidates: readonly string[] | null; readonly limit: number },
  ): { hits: readonly ScoredRow<StoredVectorRow>[]; scannedCount: number } {
    const rows = this.#db.iterate<StoredVectorRow>(
      `SELECT entry.doc_id AS docId, entry.vector_json AS vector
       FROM document_embeddings entry JOIN documents d ON d.id = entry.doc_id
       WHERE d.deleted_at IS NULL AND (@model = '' OR entry.model = @model)
         ${candidates ? 'AND entry.doc_id IN (SELECT value FROM json_each(@candidates))' : ''}`,
      { model: model.trim(), ...(candidates && { candidates: JSON.stringify(candidates) }) },
    );
    return nearestVectors(query, rows, (row) => this.#decode(row), limit || DEFAULT_LIMIT);
  }

  #decode({ docId, vector }: StoredVectorRow): number[] {
    return decodeVector(this.#cipher, RECORD_TYPE, [docId], vector);
  }

  #delete(table: VectorTable, rows: readonly { readonly docId: string }[]): number {
    for (const { docId } of rows) {
      this.#index.remove(table.entityType, docId);
      this.#db.run(`DELETE FROM ${table.name} WHERE ${table.idColumn} = ?`, docId);
    }
    return rows.length;
  }
}

const sum = (counts: readonly number[]) => counts.reduce((total, count) => total + count, 0);
