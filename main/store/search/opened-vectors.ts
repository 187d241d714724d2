import type { DatabaseHandle } from '../db/database-handle.ts';
import { ColumnCipher } from '../field-cipher.ts';
import { decodeVector } from '../vector-field.ts';

/** How near a text is to the query: 1 for the same direction, 0 for nothing in common. */
export interface Nearness {
  readonly documentId: string;
  /** Null for the document as a whole. */
  readonly passageId: number | null;
  readonly score: number;
}

interface OpenedVector {
  readonly documentId: string;
  readonly passageId: number | null;
  /** Of length 1; without components when it could not be opened. */
  readonly direction: Float32Array;
}

interface PassageRow {
  readonly id: number;
  readonly documentId: string;
  readonly place: number;
  readonly stored: string;
}

const NEW_PASSAGES = `
  SELECT id, document_id AS documentId, chunk_index AS place, embedding_vector_json AS stored
  FROM document_chunks WHERE id IN (SELECT value FROM json_each(?))`;
/** The buckets of a vector are written with it, and tell its age without the vector itself being read. */
const DOCUMENTS = `
  SELECT json_group_array(json_array(entity_id, updated_at)) FROM embedding_lsh_buckets
  WHERE entity_type = 'document' AND model = ? AND band = 0`;

/**
 * All vectors of a model, for a thread that compares them with one query after another. Opening them takes most of the
 * time, so each is opened once and kept until it is gone from the vault. The key is needed only while they are opened.
 */
export class OpenedVectors {
  readonly #db: DatabaseHandle;
  readonly #passages = new Map<number, OpenedVector>();
  readonly #documents = new Map<string, OpenedVector & { readonly updatedAt: string }>();
  #model = '';
  #version: unknown;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** Takes in what has changed since the last time. */
  refresh(model: string, vaultKey: Uint8Array): void {
    const version = this.#db.pragma('data_version');
    if (model === this.#model && version === this.#version) return;
    if (model !== this.#model) {
      this.#passages.clear();
      this.#documents.clear();
    }
    const cipher = new ColumnCipher(this.#db, () => vaultKey);
    this.#refreshPassages(model, cipher);
    this.#refreshDocuments(model, cipher);
    this.#model = model;
    this.#version = version;
  }

  /** Those of passages first. Vectors of another length than the query's are passed over. */
  *compare(query: readonly number[]): Generator<Nearness> {
    const wanted = directionOf(query);
    for (const vectors of [this.#passages, this.#documents])
      for (const { documentId, passageId, direction } of vectors.values())
        if (direction.length === wanted.length && wanted.length > 0)
          yield { documentId, passageId, score: dotProduct(wanted, direction) };
  }

  /** The id of a passage is never given again, and its vector comes and goes with it. */
  #refreshPassages(model: string, cipher: ColumnCipher): void {
    const current: number[] = JSON.parse(
      this.#db.value<string>(
        `SELECT json_group_array(id) FROM document_chunks
         WHERE embedding_vector_json IS NOT NULL AND embedding_model = ?`,
        model,
      ) ?? '[]',
    );
    const ids = new Set(current);
    for (const id of this.#passages.keys()) if (!ids.has(id)) this.#passages.delete(id);
    const missing = current.filter((id) => !this.#passages.has(id));
    for (const { id, documentId, place, stored } of this.#db.iterate<PassageRow>(
      NEW_PASSAGES,
      JSON.stringify(missing),
    ))
      this.#passages.set(id, {
        documentId,
        passageId: id,
        direction: directionOf(decodeVector(cipher, 'chunk_embedding', [documentId, place], stored)),
      });
  }

  #refreshDocuments(model: string, cipher: ColumnCipher): void {
    const current: [string, string][] = JSON.parse(this.#db.value<string>(DOCUMENTS, model) ?? '[]');
    const ages = new Map(current);
    for (const [id, { updatedAt }] of this.#documents)
      if (ages.get(id) !== updatedAt) this.#documents.delete(id);
    const missing = current.filter(([id]) => !this.#documents.has(id)).map(([id]) => id);
    for (const { documentId, stored } of this.#db.iterate<{ documentId: string; stored: string }>(
      `SELECT doc_id AS documentId, vector_json AS stored FROM document_embeddings
       WHERE doc_id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(missing),
    ))
      this.#documents.set(documentId, {
        documentId,
        passageId: null,
        updatedAt: ages.get(documentId) ?? '',
        direction: directionOf(decodeVector(cipher, 'document_embedding', [documentId], stored)),
      });
  }
}

function directionOf(vector: readonly number[]): Float32Array {
  const direction = Float32Array.from(vector);
  const length = Math.sqrt(dotProduct(direction, direction));
  if (length === 0) return new Float32Array();
  for (let index = 0; index < direction.length; index += 1)
    direction[index] = (direction[index] as number) / length;
  return direction;
}

function dotProduct(left: Float32Array, right: Float32Array): number {
  let sum = 0;
  for (let index = 0; index < left.length; index += 1)
    sum += (left[index] as number) * (right[index] as number);
  return sum;
}
