/*
 * Cuts an object's bytes into chunks, seals each one and keeps it as a database row that belongs
 * to one session, then reads the chunks back singly and tracks which were served. Rows are found
 * by the session's token hash, the object id and the chunk index, so two sessions never share a
 * chunk. Storing can be broken off and repeated, since it skips rows that exist. It has to be
 * complete before the answer of markServed means anything, because that looks only at rows already
 * there.
 */
import { toHex } from '@korvano/shared/sync/catalog/digest.ts';
import type { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { CatalogCrypto } from './catalog-crypto.ts';
import type { Session } from './delivery-sessions.ts';
import { sha256 } from './values.ts';

export type ObjectType = 'group' | 'snapshot';

export interface DeliveredObject {
  readonly id: string;
  readonly kind: ObjectType;
  readonly bytes: Uint8Array;
  readonly sha256: Uint8Array;
}

/** What is sealed as one chunk. It tells all about its object, so that no other has to be read with it. */
interface ChunkRecord {
  readonly kind: ObjectType;
  readonly count: number;
  readonly totalBytes: number;
  readonly objectSha256: string;
  readonly bytesBase64: string;
}

/** What is too large for one answer, cut into chunks for the session that fetches it. */
export class DeliveryObjects {
  readonly #db: DatabaseHandle;
  readonly #crypto: Pick<CatalogCrypto, 'seal' | 'open'>;
  readonly #chunkBytes: number;

  constructor(db: DatabaseHandle, crypto: Pick<CatalogCrypto, 'seal' | 'open'>, chunkBytes: number) {
    this.#db = db;
    this.#crypto = crypto;
    this.#chunkBytes = chunkBytes;
  }

  /** Gives the number of chunks. Those that are there already stay; `goOn` throws when the work has to end. */
  async store(
    session: Session,
    { id, kind, bytes, sha256: objectHash }: DeliveredObject,
    turns: WorkInTurns,
    goOn: () => void,
  ): Promise<number> {
    // With chunks of 1000 bytes, an object of 2500 gives 3, the last holding 500, as subarray
    // stops at the end of the bytes. An empty object gives 0 and leaves no row.
    const count = Math.ceil(bytes.length / this.#chunkBytes);
    const facts = { kind, count, totalBytes: bytes.length, objectSha256: toHex(objectHash) };
    for (let index = 0; index < count; index += 1) {
      const chunk = bytes.subarray(index * this.#chunkBytes, (index + 1) * this.#chunkBytes);
      // No await stands between the check and the insert, so no other task of this process can
      // store the same chunk in between.
      if (!this.#isStored(session, id, index)) this.#insert(session, id, index, chunk, facts);
      await turns.pauseWhenDue();
      // A throw here comes after the chunk was stored, so a later call for the same session and
      // object resumes behind it.
      goOn();
    }
    return count;
  }

  read(
    session: Session,
    generation: string,
    objectId: string,
    index: number,
  ): { readonly record: ChunkRecord; readonly sha256: Uint8Array } | undefined {
    const row = this.#db.get<{ payload: Uint8Array; sha256: Uint8Array }>(
      `SELECT payload_cipher AS payload, sha256 FROM catalog_delivery_chunks
       WHERE token_hash = ? AND object_id = ? AND chunk_index = ?`,
      session.tokenHash,
      objectId,
      index,
    );
    if (!row) return undefined;
    const key = chunkKey(session, objectId, index);
    const record = this.#crypto.open('delivery_chunk', key, generation, row.payload);
    // This hash covers the plain bytes of the one chunk, whereas objectSha256 in the record covers
    // the whole object.
    return { record: record as unknown as ChunkRecord, sha256: row.sha256 };
  }

  /** Whether the whole object has now been served. */
  markServed({ tokenHash }: Session, objectId: string, index: number): boolean {
    // Serving a chunk again matches no row, so a repeated request does no harm to the count.
    this.#db.run(
      `UPDATE catalog_delivery_chunks SET served = 1
       WHERE token_hash = ? AND object_id = ? AND chunk_index = ? AND served = 0`,
      tokenHash,
      objectId,
      index,
    );
    const unserved = this.#db.get(
      'SELECT 1 FROM catalog_delivery_chunks WHERE token_hash = ? AND object_id = ? AND served = 0',
      tokenHash,
      objectId,
    );
    return unserved === undefined;
  }

  #isStored({ tokenHash }: Session, objectId: string, index: number): boolean {
    const stored = this.#db.get(
      'SELECT 1 FROM catalog_delivery_chunks WHERE token_hash = ? AND object_id = ? AND chunk_index = ?',
      tokenHash,
      objectId,
      index,
    );
    return stored !== undefined;
  }

  #insert(
    session: Session,
    objectId: string,
    index: number,
    chunk: Uint8Array,
    facts: Omit<ChunkRecord, 'bytesBase64'>,
  ): void {
    // The chunk is a view into the whole object's memory. Without the offset and length, the
    // entire underlying buffer would be encoded.
    const bytesBase64 = Buffer.from(chunk.buffer, chunk.byteOffset, chunk.length).toString('base64');
    const record: ChunkRecord = { ...facts, bytesBase64 };
    const key = chunkKey(session, objectId, index);
    const payload = this.#crypto.seal('delivery_chunk', key, session.generation, record);
    // What a power cut undoes is fetched anew.
    this.#db.transactionInPassing(() =>
      this.#db.run(
        `INSERT INTO catalog_delivery_chunks (token_hash, object_id, chunk_index, payload_cipher, byte_count, sha256)
         VALUES (?, ?, ?, ?, ?, ?)`,
        session.tokenHash,
        objectId,
        index,
        payload,
        chunk.length,
        sha256(chunk),
      ),
    );
  }
}

/**
 * Sealing and opening must both use this key, with its parts in the same order.
 */
function chunkKey({ tokenHash }: Session, objectId: string, index: number): string[] {
  return [toHex(tokenHash), objectId, String(index)];
}
