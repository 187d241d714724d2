import type { DatabaseHandle } from '../db/database-handle.ts';
import type { ColumnCipher } from '../field-cipher.ts';
import { decodeVector } from '../vector-field.ts';
import { VectorIndexRepository } from '../vector-index-repository.ts';

/** A vector of one passage of a document, or of the document as a whole. */
export interface StoredVector {
  readonly documentId: string;
  /** Null for the document as a whole. */
  readonly pageId: string | null;
  /** Empty when it cannot be opened. */
  readonly open: () => readonly number[];
}

/** More are not all compared: the index of vectors then names those that may be near. */
const MOST_COMPARED = 2000;

const PASSAGES = {
  entityType: 'chunk',
  from: `document_chunks WHERE embedding_model = @model AND embedding_vector_json IS NOT NULL`,
  columns: 'document_id AS documentId, chunk_index AS place, id, embedding_vector_json AS stored',
  id: 'id',
} as const;
const DOCUMENTS = {
  entityType: 'document',
  from: `document_embeddings WHERE model = @model`,
  columns: 'doc_id AS documentId, NULL AS place, NULL AS id, vector_json AS stored',
  id: 'doc_id',
} as const;

interface VectorRow {
  readonly documentId: string;
  readonly place: number | null;
  readonly id: number | null;
  readonly stored: string;
}

/** The vectors of that model, those of passages first. */
export function* storedVectors(
  db: DatabaseHandle,
  cipher: ColumnCipher,
  model: string,
  query: readonly number[],
): Generator<StoredVector> {
  const index = new VectorIndexRepository(db);
  for (const { entityType, from, columns, id } of [PASSAGES, DOCUMENTS]) {
    const count = db.value<number>(`SELECT COUNT(*) FROM ${from}`, { model }) ?? 0;
    const near = count > MOST_COMPARED ? index.findCandidates(entityType, model, query, MOST_COMPARED) : null;
    const rows = db.iterate<VectorRow>(
      `SELECT ${columns} FROM ${from} ${near ? `AND ${id} IN (SELECT value FROM json_each(@near))` : ''}`,
      { model, ...(near && { near: JSON.stringify(near) }) },
    );
    for (const { documentId, place, id: passage, stored } of rows)
      yield {
        documentId,
        pageId: passage === null ? null : String(passage),
        open: () =>
          place === null
            ? decodeVector(cipher, 'document_embedding', [documentId], stored)
            : decodeVector(cipher, 'chunk_embedding', [documentId, place], stored),
      };
  }
}
