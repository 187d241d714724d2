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
import { decodeVector, encodeVector, type VectorRecordType } from './vector-field.ts';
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

export interface DuplicateSignatureHit extends EmbeddingHit {
  readonly signatureHash: string;
}

export interface DuplicateSignatureEmbedding {
  readonly docId: string;
  readonly model: string;
  readonly signatureHash: string;
  readonly vector: readonly number[];
  readonly updatedAt: string;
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
  readonly recordType: VectorRecordType;
}

const DOCUMENT_VECTORS: VectorTable = {
  name: 'document_embeddings',
  idColumn: 'doc_id',
  entityType: 'document',
  recordType: 'document_embedding',
};
const SIGNATURE_VECTORS: VectorTable = {
  name: 'duplicate_signature_embeddings',
  idColumn: 'document_id',
  entityType: 'duplicate_signature',
  recordType: 'duplicate_signature_embedding',
};
const VECTOR_TABLES = [DOCUMENT_VECTORS, SIGNATURE_VECTORS] as const;

interface StoredVectorRow {
  readonly docId: string;
  readonly vector: string;
}

interface SignatureRow extends StoredVectorRow {
  readonly signatureHash: string;
}

const DEFAULT_LIMIT = 50;
const DEFAULT_REBUILD_LIMIT = 5000;

/**
 * The vectors of whole documents, and those of their duplicate signatures. A document has at most one of each, sealed,
 * and keeps them in the trash, where no search finds them. Writing a vector throws with the code `vault_locked` when
 * there is no vault key.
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
    this.#upsert(DOCUMENT_VECTORS, documentId, model, vector, {});
  }

  /** The same for the vector of the document's duplicate signature. */
  upsertDuplicateSignatureEmbedding(
    documentId: string,
    model: string | null,
    signatureHash: string | null,
    vector: readonly number[],
  ): void {
    this.#upsert(SIGNATURE_VECTORS, documentId, model, vector, { signature_hash: signatureHash ?? '' });
  }

  /** Nothing when there is no vector or it cannot be read now. */
  getDuplicateSignatureEmbedding(documentId: string): DuplicateSignatureEmbedding | undefined {
    const row = this.#db.get<SignatureRow & { model: string; updatedAt: string }>(
      `SELECT document_id AS docId, model, signature_hash AS signatureHash, vector_json AS vector,
         updated_at AS updatedAt
       FROM duplicate_signature_embeddings WHERE document_id = ?`,
      documentId,
    );
    const vector = row ? this.#decode(SIGNATURE_VECTORS, row) : [];
    return row && vector.length > 0 ? { ...row, vector } : undefined;
  }

  /** The documents whose vectors are nearest to the query's, nearest first. */
  searchByEmbedding(
    vector: readonly number[],
    limit = DEFAULT_LIMIT,
    { model = '', exactScan = false }: EmbeddingSearchOptions = {},
  ): SearchAnswer<EmbeddingHit, VectorSearchDiagnostics | undefined> {
    const query = normalizeVectorInput(vector);
    if (query.length === 0) return attachDiagnostics([], undefined);
    const proposed = exactScan ? [] : this.#candidates(DOCUMENT_VECTORS, model, query, limit);
    const candidates = proposed.length > 0 ? proposed : null;
    const { hits, scannedCount } = this.#nearest<StoredVectorRow>(
      DOCUMENT_VECTORS,
      query,
      { model, candidates, limit },
      '',
    );
    return attachDiagnostics(hits, vectorSearchDiagnostics(candidates, scannedCount));
  }

  /** The same for duplicate signatures, of which only those that the index proposes are compared. */
  searchDuplicateSignaturesByEmbedding(
    vector: readonly number[],
    limit = DEFAULT_LIMIT,
    { model = '' }: Pick<EmbeddingSearchOptions, 'model'> = {},
  ): readonly DuplicateSignatureHit[] {
    const query = normalizeVectorInput(vector);
    const candidates = this.#candidates(SIGNATURE_VECTORS, model, query, limit);
    return this.#nearest<SignatureRow>(
      SIGNATURE_VECTORS,
      query,
      { model, candidates, limit },
      ', entry.signature_hash AS signatureHash',
    ).hits;
  }

  /** The documents that the index proposes as near, in no order: whoever compares them decides when. */
  listNeighbourIds(vector: readonly number[], limit: number, model: string): readonly string[] {
    const query = normalizeVectorInput(vector);
    return query.length > 0 ? this.#candidates(DOCUMENT_VECTORS, model, query, limit) : [];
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

  /** Deletes every vector of both kinds and gives their number. */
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

  /** Indexes vectors of live documents that the index lacks, up to the limit for each kind; gives how many it lacked. */
  rebuildMissingVectorIndex(limit = DEFAULT_REBUILD_LIMIT): number {
    return this.#db.transaction(() => sum(VECTOR_TABLES.map((table) => this.#indexMissing(table, limit))));
  }

  #upsert(
    table: VectorTable,
    documentId: string,
    model: string | null,
    vector: readonly number[],
    others: Readonly<Record<string, string>>,
  ): void {
    const finite = normalizeVectorInput(vector);
    if (!documentId || finite.length === 0) return;
    const values = {
      model: model?.trim() || UNKNOWN_MODEL,
      vector_json: encodeVector(this.#cipher, table.recordType, [documentId], finite),
      updated_at: new Date().toISOString(),
      ...others,
    };
    const columns = Object.keys(values);
    this.#db.transactionInPassing(() => {
      this.#db.run(
        `INSERT INTO ${table.name} (${table.idColumn}, ${columns.join(', ')})
         VALUES (@documentId, ${columns.map((column) => `@${column}`).join(', ')})
         ON CONFLICT (${table.idColumn}) DO UPDATE SET
           ${columns.map((column) => `${column} = excluded.${column}`).join(', ')}`,
        { documentId, ...values },
      );
      this.#index.replace(table.entityType, documentId, values.model, finite);
    });
  }

  #candidates(table: VectorTable, model: string, query: readonly number[], limit: number): string[] {
    const count = Math.min(MAX_CANDIDATES, Math.max(24 * (limit || DEFAULT_LIMIT), 120));
    return this.#index.findCandidates(table.entityType, model, query, count);
  }

  /** Compares the candidates, or every vector when they are null. */
  #nearest<Row extends StoredVectorRow>(
    table: VectorTable,
    query: readonly number[],
    {
      model,
      candidates,
      limit,
    }: { readonly model: string; readonly candidates: readonly string[] | null; readonly limit: number },
    moreColumns: string,
  ): { hits: readonly ScoredRow<Row>[]; scannedCount: number } {
    const named = model.trim();
    const rows = this.#db.iterate<Row>(
      `SELECT entry.${table.idColumn} AS docId, entry.vector_json AS vector${moreColumns}
       FROM ${table.name} entry JOIN documents d ON d.id = entry.${table.idColumn}
       WHERE d.deleted_at IS NULL AND (@model = '' OR entry.model = @model)
         ${candidates ? `AND entry.${table.idColumn} IN (SELECT value FROM json_each(@candidates))` : ''}`,
      { model: named, ...(candidates && { candidates: JSON.stringify(candidates) }) },
    );
    return nearestVectors(query, rows, (row) => this.#decode(table, row), limit || DEFAULT_LIMIT);
  }

  #decode(table: VectorTable, row: StoredVectorRow): number[] {
    return decodeVector(this.#cipher, table.recordType, [row.docId], row.vector);
  }

  #delete(table: VectorTable, rows: readonly { readonly docId: string }[]): number {
    for (const { docId } of rows) {
      this.#index.remove(table.entityType, docId);
      this.#db.run(`DELETE FROM ${table.name} WHERE ${table.idColumn} = ?`, docId);
    }
    return rows.length;
  }

  #indexMissing(table: VectorTable, limit: number): number {
    const missing = this.#db.all<{ docId: string; model: string }>(
      `SELECT entry.${table.idColumn} AS docId, entry.model
       FROM ${table.name} entry
       WHERE NOT EXISTS (
           SELECT 1 FROM embedding_lsh_buckets WHERE entity_type = ? AND entity_id = entry.${table.idColumn}
             AND model = ${indexedModelSql('entry.model')})
         AND EXISTS (SELECT 1 FROM documents WHERE id = entry.${table.idColumn} AND deleted_at IS NULL)
       LIMIT ?`,
      table.entityType,
      Math.max(1, limit || DEFAULT_REBUILD_LIMIT),
    );
    for (const { docId, model } of missing) {
      const row = this.#db.get<StoredVectorRow>(
        `SELECT ${table.idColumn} AS docId, vector_json AS vector FROM ${table.name} WHERE ${table.idColumn} = ?`,
        docId,
      );
      this.#index.replace(table.entityType, docId, model, row ? this.#decode(table, row) : []);
    }
    return missing.length;
  }
}

const sum = (counts: readonly number[]) => counts.reduce((total, count) => total + count, 0);
