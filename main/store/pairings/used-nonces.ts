import type { DatabaseHandle } from '../db/database-handle.ts';

/** The nonces of signed requests, so that none is taken twice, also across a restart. */
export class UsedNonces {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /**
   * A database from before the table has none; any other trouble is thrown. Removes what is no nonce: earlier builds kept
   * texts of any length, and nothing accepts them any more.
   */
  all(): { readonly nonce: string; readonly expiresAt: number }[] {
    try {
      this.#db.run(
        "DELETE FROM sync_used_nonces WHERE octet_length(nonce) <> 32 OR nonce GLOB '*[^0-9a-fA-F]*'",
      );
      return this.#db.all('SELECT nonce, expires_at AS expiresAt FROM sync_used_nonces');
    } catch (error) {
      if (/no such table/.test((error as Error).message)) return [];
      throw error;
    }
  }

  delete(nonces: readonly string[]): void {
    this.#db.run(
      'DELETE FROM sync_used_nonces WHERE nonce IN (SELECT value FROM json_each(?))',
      JSON.stringify(nonces),
    );
  }

  add(nonce: string, expiresAt: number): void {
    this.#db.run(
      'INSERT OR IGNORE INTO sync_used_nonces (nonce, expires_at) VALUES (?, ?)',
      nonce,
      expiresAt,
    );
  }
}
