import type { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DatabaseHandle, SqlValue } from '../db/database-handle.ts';

export type DeliveryMode = 'changes' | 'snapshot';

/** What one phone is being given. */
export interface Session {
  /** The token itself is known to the phone alone. */
  readonly tokenHash: Uint8Array;
  readonly generation: string;
  readonly actor: string;
  readonly mode: DeliveryMode;
  readonly objectId: string | null;
  readonly fromSeq: number;
  readonly highWater: number;
  /** All up to this commit was served. */
  servedThrough: number;
  readonly expiresAt: number;
}

/** So many chunks are removed at a time. */
const REMOVED_AT_ONCE = 8;

export class DeliverySessions {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  find(tokenHash: Uint8Array): Session | undefined {
    return this.#db.get<Session>(
      `SELECT token_hash AS tokenHash, generation, origin_device_id AS actor, mode, object_id AS objectId,
         from_seq AS fromSeq, high_water AS highWater, served_through AS servedThrough, expires_at_ms AS expiresAt
       FROM catalog_delivery_sessions WHERE token_hash = ?`,
      tokenHash,
    );
  }

  insert(session: Session): void {
    this.#db.run(
      `INSERT INTO catalog_delivery_sessions (token_hash, generation, origin_device_id, mode, object_id, from_seq,
         high_water, served_through, expires_at_ms)
       VALUES (@tokenHash, @generation, @actor, @mode, @objectId, @fromSeq, @highWater, @servedThrough, @expiresAt)`,
      { ...session },
    );
  }

  /** Removes what else the phone was given. `goOn` throws when the work has to end. */
  async removeOthers({ actor, tokenHash }: Session, turns: WorkInTurns, goOn: () => void): Promise<void> {
    const others = `
      SELECT token_hash FROM catalog_delivery_sessions
      WHERE origin_device_id = ? AND mode <> 'subtree' AND token_hash <> ?`;
    await this.#removeChunks(others, [actor, tokenHash], turns, goOn);
    this.#db.run(`DELETE FROM catalog_delivery_sessions WHERE token_hash IN (${others})`, actor, tokenHash);
  }

  /** Removes what was prepared for phones that have stored it, or that took too long. */
  async removeSpent(now: number, turns: WorkInTurns, goOn: () => void): Promise<void> {
    const spent = `
      SELECT session.token_hash FROM catalog_delivery_sessions session
      WHERE expires_at_ms <= ? OR EXISTS (
        SELECT 1 FROM catalog_peer_acks
        WHERE token_hash = session.token_hash AND committed_through >= session.high_water)`;
    await this.#removeChunks(spent, [now], turns, goOn);
  }

  async #removeChunks(
    sessions: string,
    values: readonly SqlValue[],
    turns: WorkInTurns,
    goOn: () => void,
  ): Promise<void> {
    const remove = () =>
      this.#db.run(
        `DELETE FROM catalog_delivery_chunks WHERE rowid IN (
           SELECT rowid FROM catalog_delivery_chunks WHERE token_hash IN (${sessions}) LIMIT ${REMOVED_AT_ONCE})`,
        ...values,
      ).changes;
    while (this.#db.transactionInPassing(remove) > 0) {
      await turns.pauseWhenDue();
      goOn();
    }
  }

  /** Moves what was served on, unless something before it is missing. */
  advance(session: Session, after: number, through: number): void {
    if (after > session.servedThrough || through <= session.servedThrough) return;
    session.servedThrough = through;
    this.#db.run(
      'UPDATE catalog_delivery_sessions SET served_through = ? WHERE token_hash = ?',
      through,
      session.tokenHash,
    );
  }

  /** False when the phone had stored more already. */
  acknowledge({ generation, actor, tokenHash }: Session, through: number): boolean {
    const before = this.#db.value<number>(
      'SELECT committed_through FROM catalog_peer_acks WHERE generation = ? AND origin_device_id = ?',
      generation,
      actor,
    );
    if (before !== undefined && through < before) return false;
    this.#db.run(
      `INSERT INTO catalog_peer_acks (generation, origin_device_id, committed_through, token_hash)
       VALUES (?, ?, ?, ?)
       ON CONFLICT DO UPDATE SET committed_through = excluded.committed_through, token_hash = excluded.token_hash`,
      generation,
      actor,
      through,
      tokenHash,
    );
    return true;
  }
}
