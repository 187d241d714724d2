import type { DatabaseHandle } from '../db/database-handle.ts';

/** The nonces of signed requests, so that none is taken twice, also across a restart. */
export class UsedNonces {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** A database from before the table has none; any other trouble is thrown. */
  has(nonce: string, now: number): boolean {
    try {
      this.#db.run('DELETE FROM sync_used_nonces WHERE expires_at < ?', now);
      return this.#db.get('SELECT 1 FROM sync_used_nonces WHERE nonce = ?', nonce) !== undefined;
    } catch (error) {
      if (/no such table/.test((error as Error).message)) return false;
      throw error;
    }
  }

  add(nonce: string, expiresAt: number): void {
    this.#db.run(
      'INSERT OR IGNORE INTO sync_used_nonces (nonce, expires_at) VALUES (?, ?)',
      nonce,
      expiresAt,
    );
  }
}
