import type { DatabaseHandle } from '../db/database-handle.ts';
import { OWN_KEY_TABLE } from '../schema/tables/sync.ts';

export interface KeyPair {
  readonly privateKey: Uint8Array;
  readonly publicKey: Uint8Array;
}

/**
 * The key by which phones know this computer, where it has no keyring. It goes with the phones wherever another database takes
 * this one's place, and no copy that leaves the computer has it.
 */
export class OwnKey {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  find(): KeyPair | undefined {
    return this.#db.get<KeyPair>(
      `SELECT private_key AS privateKey, public_key AS publicKey FROM ${OWN_KEY_TABLE}`,
    );
  }

  /** For good: phones refuse another one. */
  keep({ privateKey, publicKey }: KeyPair): void {
    this.#db.run(
      `INSERT INTO ${OWN_KEY_TABLE} (id, private_key, public_key) VALUES (1, ?, ?)`,
      privateKey,
      publicKey,
    );
  }
}
