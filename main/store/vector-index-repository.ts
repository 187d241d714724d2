import { buildVectorBuckets } from '../domain/vector-index.ts';
import type { DatabaseHandle } from './db/database-handle.ts';

export type VectorEntityType = 'document' | 'chunk' | 'duplicate_signature';

/** Stands for the model of a vector that names none. */
export const UNKNOWN_MODEL = 'unknown';

const DEFAULT_LIMIT = 1000;

/** The model under which a row's vector is indexed. */
export function indexedModelSql(column: string): string {
  return `COALESCE(NULLIF(TRIM(${column}), ''), '${UNKNOWN_MODEL}')`;
}

/**
 * Finds the vectors that point roughly the way of another by the buckets that they share. It only narrows the field:
 * whoever asks compares the vectors themselves. An entity has the buckets of one vector or none.
 */
export class VectorIndexRepository {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** Puts the vector in place of the entity's former one, under whatever model that was. An empty vector has no buckets. */
  replace(
    entityType: VectorEntityType,
    entityId: string,
    model: string | null,
    vector: readonly number[],
  ): void {
    const id = entityId.trim();
    if (!id) return;
    this.remove(entityType, id);
    this.#db.run(
      `INSERT INTO embedding_lsh_buckets (entity_type, entity_id, model, band, bucket, updated_at)
       SELECT ?, ?, ?, json_extract(value, '$.band'), json_extract(value, '$.bucket'), ? FROM json_each(?)`,
      entityType,
      id,
      model?.trim() || UNKNOWN_MODEL,
      new Date().toISOString(),
      JSON.stringify(buildVectorBuckets(vector)),
    );
  }

  remove(entityType: VectorEntityType, entityId: string): void {
    this.#db.run(
      'DELETE FROM embedding_lsh_buckets WHERE entity_type = ? AND entity_id = ?',
      entityType,
      entityId.trim(),
    );
  }

  removeAll(entityType: VectorEntityType): void {
    this.#db.run('DELETE FROM embedding_lsh_buckets WHERE entity_type = ?', entityType);
  }

  /** Forgets the passages of a document. Call it while the document still has them. */
  removeByDocument(documentId: string): void {
    this.#db.run(
      `DELETE FROM embedding_lsh_buckets WHERE entity_type = 'chunk'
         AND entity_id IN (SELECT CAST(id AS TEXT) FROM document_chunks WHERE document_id = ?)`,
      documentId,
    );
  }

  /** The ids of the entities that share a bucket with the vector, those that share most first. No model means any. */
  findCandidates(
    entityType: VectorEntityType,
    model: string,
    vector: readonly number[],
    limit = DEFAULT_LIMIT,
  ): string[] {
    const buckets = buildVectorBuckets(vector);
    if (buckets.length === 0) return [];
    const named = model.trim();
    // A CROSS JOIN keeps the order: eight look-ups in the index rather than a scan of it.
    return this.#db
      .all<{ id: string }>(
        `SELECT entry.entity_id AS id
         FROM json_each(@buckets) wanted CROSS JOIN embedding_lsh_buckets entry
         WHERE entry.entity_type = @entityType ${named && 'AND entry.model = @model'}
           AND entry.band = json_extract(wanted.value, '$.band') AND entry.bucket = json_extract(wanted.value, '$.bucket')
         GROUP BY entry.entity_id ORDER BY COUNT(*) DESC, entry.entity_id LIMIT @limit`,
        {
          entityType,
          buckets: JSON.stringify(buckets),
          limit: Math.max(1, limit || DEFAULT_LIMIT),
          ...(named && { model: named }),
        },
      )
      .map(({ id }) => id);
  }
}
