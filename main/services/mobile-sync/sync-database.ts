import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { hasTable } from '../../store/db/has-table.ts';
import { OwnKey } from '../../store/pairings/own-key.ts';
import { PairingRepository } from '../../store/pairings/pairing-repository.ts';
import { UsedNonces } from '../../store/pairings/used-nonces.ts';
import { OWN_KEY_TABLE } from '../../store/schema/tables/sync.ts';
import { DatabaseUnavailableError } from './sync-errors.ts';

export interface PairingTables {
  readonly handle: DatabaseHandle;
  readonly pairings: PairingRepository;
  readonly nonces: UsedNonces;
  /** Null in a database that is no vault's. */
  readonly ownKey: OwnKey | null;
}

/** The database that holds the pairings now: the vault's, or that of a computer which waits for a phone's vault. */
export class SyncDatabase {
  #tables: PairingTables | null = null;

  get tables(): PairingTables | null {
    return this.#tables;
  }

  set(handle: DatabaseHandle | null): void {
    this.#tables = handle && {
      handle,
      pairings: new PairingRepository(handle),
      nonces: new UsedNonces(handle),
      ownKey: hasTable(handle, OWN_KEY_TABLE) ? new OwnKey(handle) : null,
    };
  }

  /** Throws `DatabaseUnavailableError` for every trouble that the database makes. */
  ask<Answer>(question: (tables: PairingTables) => Answer): Answer {
    if (!this.#tables) throw new DatabaseUnavailableError();
    try {
      return question(this.#tables);
    } catch (error) {
      throw new DatabaseUnavailableError(error);
    }
  }
}
