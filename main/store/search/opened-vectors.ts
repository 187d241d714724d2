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
const WITH_PASSAGES =
  'SELECT json_group_array(document_id) FROM (SELECT DISTINCT document_id FROM document_chunks)';
/** Differs whenever a vector has come or gone: whatever is stored anew gets a higher id. Both parts stand in an index. */
const STATE = `
  SELECT (SELECT COUNT(*) || '|' || COALESCE(MAX(id), 0) FROM document_chunks
    WHERE embedding_vector_json IS NOT NULL AND embedding_model = @model)
    || '|' || (SELECT COUNT(*) FROM document_embeddings WHERE model = @model)`;

/**
 * All vectors of a model, for a thread that compares them with one query after another. Opening them takes most of the
 * time, so each is opened once and kept until it is gone from the vault. The key is needed only while they are opened.
 */
export class OpenedVectors {
  readonly #db: DatabaseHandle;
  readonly #model: string;
  readonly #passages = new Map<number, OpenedVector>();
  readonly #documents = new Map<string, OpenedVector>();
  /** Whatever has any. */
  #compared: ReadonlySet<string> = new Set();
  #version: unknown;
  #state = '';

  constructor(db: DatabaseHandle, model: string) {
    this.#db = db;
    this.#model = model;
  }

  /** Takes in what has changed since the last time. */
  refresh(vaultKey: Uint8Array): void {
    const model = this.#model;
    const version = this.#db.dataVersion;
    if (version === this.#version) return;
    const state = this.#db.value<string>(STATE, { model }) ?? '';
    if (state !== this.#state) {
      const cipher = new ColumnCipher(this.#db, () => vaultKey);
      const reread = this.#refreshPassages(model, cipher);
      this.#refreshDocuments(model, cipher, reread);
      const ofPassages = [...this.#passages.values()].map(({ documentId }) => documentId);
      this.#compared = new Set([...this.#documents.keys(), ...ofPassages]);
    }
    this.#state = state;
    this.#version = version;
  }

  /** Which of the documents have no vector, each with whether it has passages, of which some will be made. */
  lackedBy(documentIds: ReadonlySet<string>): ReadonlyMap<string, boolean> {
    const lacking = [...documentIds].filter((id) => !this.#compared.has(id));
    if (lacking.length === 0) return new Map();
    const withPassages = new Set<string>(JSON.parse(this.#db.value<string>(WITH_PASSAGES) ?? '[]'));
    return new Map(lacking.map((id) => [id, withPassages.has(id)]));
  }

  /** Those of passages first. Vectors of another length than the query's are passed over. */
  *compare(query: readonly number[]): Generator<Nearness> {
    const wanted = directionOf(query);
    for (const vectors of [this.#passages, this.#documents])
      for (const { documentId, passageId, direction } of vectors.values())
        if (direction.length === wanted.length && wanted.length > 0)
          yield { documentId, passageId, score: dotProduct(wanted, direction) };
  }

  /** The id of a passage is never given again, and its vector comes and goes with it. Gives the documents of new ones. */
  #refreshPassages(model: string, cipher: ColumnCipher): ReadonlySet<string> {
    const reread = new Set<string>();
    const current = this.#readList<number>(
      `SELECT json_group_array(id) FROM document_chunks
       WHERE embedding_vector_json IS NOT NULL AND embedding_model = ?`,
      model,
    );
    const ids = new Set(current);
    for (const id of this.#passages.keys()) if (!ids.has(id)) this.#passages.delete(id);
    const missing = current.filter((id) => !this.#passages.has(id));
    for (const { id, documentId, place, stored } of this.#db.iterate<PassageRow>(
      NEW_PASSAGES,
      JSON.stringify(missing),
    )) {
      reread.add(documentId);
      this.#passages.set(id, {
        documentId,
        passageId: id,
        direction: directionOf(decodeVector(cipher, 'chunk_embedding', [documentId, place], stored)),
      });
    }
    return reread;
  }

  /** A document's own vector is made anew together with its passages, before them. */
  #refreshDocuments(model: string, cipher: ColumnCipher, reread: ReadonlySet<string>): void {
    const current = this.#readList<string>(
      'SELECT json_group_array(doc_id) FROM document_embeddings WHERE model = ?',
      model,
    );
    const ids = new Set(current);
    for (const id of this.#documents.keys()) if (!ids.has(id)) this.#documents.delete(id);
    const missing = current.filter((id) => !this.#documents.has(id) || reread.has(id));
    for (const { documentId, stored } of this.#db.iterate<{ documentId: string; stored: string }>(
      `SELECT doc_id AS documentId, vector_json AS stored FROM document_embeddings
       WHERE doc_id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(missing),
    ))
      this.#documents.set(documentId, {
        documentId,
        passageId: null,
        direction: directionOf(decodeVector(cipher, 'document_embedding', [documentId], stored)),
      });
  }

  /** One text is read many times faster than so many rows. Both lists stand in an index. */
  #readList<Id>(query: string, model: string): Id[] {
    return JSON.parse(this.#db.value<string>(query, model) ?? '[]');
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
